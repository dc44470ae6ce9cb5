/** The pictures on the option panel for what a person can wear. Names end with the option's number. */
import { type Box, type Card, card } from '../kit';

/** Things on cards, each option on its own colour. `part` is what the cards show of the drawings: for all, or for each. */
export const thingCards =
  (colours: readonly string[]) =>
  (prefix: string, part: Box | readonly Box[], draw: (index: number) => string, look?: Card) =>
    colours.map((colour, i) =>
      card(
        `${prefix}${i + 1}`,
        typeof part[0] === 'number' ? (part as Box) : (part as readonly Box[])[i],
        () => draw(i),
        {
          colour,
          ...look,
        },
      ),
    );

/** Make-up on a piece of the person's own face, which fills the card. */
export const faceCards =
  (face: () => string, colours: readonly (string | undefined)[] = [undefined]) =>
  <T>(prefix: string, options: readonly T[], part: Box, draw: (option: T) => string) =>
    options.map((option, i) =>
      card(`${prefix}${i + 1}`, part, () => face() + draw(option), { full: true, colour: colours[i % colours.length] }),
    );

/** The attic's worn walls, window, stairs and rail, and its only lamp. */
import {
  at,
  box,
  clip,
  deep,
  dust,
  fill,
  glow,
  lin,
  line,
  mix,
  onWall,
  oval,
  pair,
  pale,
  rect,
  soft,
  type Theme,
  web,
} from '../../kit';
import { form } from '../../room/form';
import { EXTENT } from '../roomLayout';
import { note } from './beforeThings';
import { GAP, RAIL_START, RISE } from './motifs';
import { stepShape } from './shell';

/** The only lamp, and it hangs from its own wire. */
export const bareBulb = (x: number, y: number, wire: number) =>
  glow(x, y, 420, '#FFE9B8', 0.42) +
  glow(x, y, 150, '#FFE9B0', 0.55) +
  line(`M${x} ${y - 26}V${y - wire}`, '#5E4A52', 4) +
  form(box(x - 9, y - 36, 18, 20, 4), '#7A6A70', 3) +
  fill(oval(x, y, 17, 19), '#FFF6D2') +
  line(`M${x - 6} ${y + 2}l4 -7l4 7l4 -7`, '#E8A23C', 2.4);

export function oldGable({ wall }: Theme, width: number, height: number): string {
  const [left, top] = [-width / 2 - 1, -height / 2];
  const boards = Array.from({ length: 5 }, (_, i) => {
    const x = -width / 2 + (i * width) / 5;
    return (
      fill(
        rect(x, top, width / 5, height),
        mix(wall, ['#CDB59C', '#B39A88', '#C6AE92', '#BCA394', '#D2BCA2'][i], 0.75),
      ) +
      line(`M${x} ${top}v${height}`, '#7A5A54', 3.4, 0.55) +
      line(`M${x + 4} ${top}v${height}`, '#EBD9C2', 1.8, 0.5) +
      line(`M${x + 18} ${top + 60 + i * 80}q12 60 2 130`, '#8A6A5C', 2, 0.35) +
      fill(oval(x + 26, height / 2 - 60 - i * 90, 6, 9), '#8A6A5C', 0.4)
    );
  });
  return (
    fill(rect(left, top, width + 2, height), wall) +
    boards.join('') +
    fill(rect(left, height / 2 - 20, width + 2, 20), lin(['#A98F7C', '#8A6E68']))
  );
}

export function oldFront(theme: Theme, width: number, height: number): string {
  const [left, top] = [-width / 2 - 1, -height / 2];
  return (
    fill(rect(left, top, width + 2, height), lin(['#9A7F74', '#B79C88', '#A08478'])) +
    [0, 1, 2, 3]
      .map(
        (i) =>
          line(`M${left} ${top + 60 + i * 36}h${width + 2}`, '#7A5A54', 3, 0.5) +
          line(`M${left} ${top + 64 + i * 36}h${width + 2}`, '#E6D2BC', 1.6, 0.5),
      )
      .join('') +
    fill(rect(left, top, width + 2, 32), lin([pale(theme.wood, 0.3), theme.wood, deep(theme.wood, 0.6)]))
  );
}

/** Six steps, of which one is a stack of files. */
export const oldStairs = ({ wood }: Theme) =>
  soft(rect(-70, -14, 148, 22), '#3F2F45', 0.4, 8) +
  Array.from({ length: 6 }, (_, i) => 5 - i)
    .map((i) => {
      const { half, y } = stepShape(i);
      if (i === 2)
        return ['#7F97BE', '#C2716A', '#A9B08A', '#B9A27C']
          .map((colour, k) =>
            form(
              box(-half + 6 + (k % 2) * 9, y - 12 - k * 12, half * 2 - 18, 12, 3),
              colour,
              2.4,
              fill(rect(30, y - 12 - k * 12, 20, 12), '#F3EADB'),
            ),
          )
          .join('');
      const colour = mix(wood, '#9A8C8E', 0.2 + (i % 3) * 0.15);
      const { riser, tread } = stepShape(i);
      return (
        fill(riser, lin([deep(colour, 1), '#5F4C55'])) +
        form(tread, pale(colour, 0.12), 3, line(`M-40 ${y - 40}q30 -5 70 1`, deep(colour, 1), 2, 0.5)) +
        (i === 4 ? line(`M${half - 30} ${y - 50}l-8 20l10 16`, '#4F3D45', 3, 0.7) : '')
      );
    })
    .join('') +
  pair((m) => form(`M${m * 84 - 6} 2V-30L${m * 56 - 4} ${-RISE - 4}H${m * 56 + 4}L${m * 84 + 6} -30V2Z`, wood, 4));

/** Barrier tape between broom and umbrella has to do for a rail. */
export function oldRail(): string {
  const stripe = (from: number, to: number, y: number, sag: number) => {
    const d = `M${from} ${y}Q${(from + to) / 2} ${y + sag} ${to} ${y}`;
    return line(d, '#E9DFD2', 12) + line(d, '#C2645E', 12, 1, 'stroke-dasharray="16 18" style="stroke-linecap:butt"');
  };
  const post = (x: number, colour: string) =>
    line(`M${x} 0V-70`, deep(colour, 0.7), 11) + line(`M${x - 2} 0V-70`, colour, 7);
  const spots = [RAIL_START, -510, -400, GAP[0] - 6, GAP[1] + 6, 90, 330, 560, 760, EXTENT.x];
  return (
    spots
      .slice(1)
      .map((x, i) => (i === 3 ? '' : stripe(spots[i], x, -52, 26 + (i % 3) * 9)))
      .join('') + spots.map((x, i) => post(x, ['#A88A62', '#8E94A6', '#9A7C66'][i % 3])).join('')
  );
}

/** A small window, stuffed with a folder; the blind hangs by one cord. */
export function oldWindow(): string {
  const pane = box(-98, -88, 196, 190, 4);
  return (
    onWall(box(-116, -106, 232, 226, 8), 6, 10) +
    form(box(-116, -106, 232, 226, 8), '#9C8C84', 7) +
    fill(pane, lin(['#59608E', '#8C86A8', '#B9A2A8'])) +
    clip(
      pane,
      fill('M-98 102V40L-60 18L-20 44V30L30 4L74 36L98 26V102Z', '#4C4A6E') +
        glow(40, -44, 40, '#E9E2C4', 0.6) +
        fill(oval(40, -44, 15), '#E4DCC0', 0.8) +
        dust(-30, 70, 180, 60) +
        line('M60 -88L34 -30L56 4L30 40M34 -30L-6 -44M56 4L98 14', '#E6EAF2', 3, 0.9),
    ) +
    line('M0 -90V104M-98 8H98', '#84757A', 11) +
    line('M-2 -90V104M-98 5H98', '#B3A49C', 5) +
    at(
      -6,
      -92,
      Array.from({ length: 7 }, (_, i) => form(box(-112, i * 13, 224, 10, 4), '#C4B9A8', 2.4)).join(''),
      1,
      9,
    ) +
    form(box(-128, 112, 256, 18, 6), '#A39286', 4) +
    web(-98, 8, 60) +
    note(58, 62, 0, 8, '明天看')
  );
}

/** What lies about on the floor where somebody lives. Each thing stands on 0,0; nearer to us than the furniture, it is large. */
import { at, blur, box, curve, deep, fill, glow, heart, line, mix, oval, type Point, pair, star, text } from '../kit';
import { form } from './form';

const under = (w: number, x = 6, y = 2) =>
  at(x, y, blur(fill(oval(0, 0, w * 0.54, 7 + w * 0.06), '#5B3A5E'), 6, 0.34)) +
  blur(fill(oval(2, 0, w * 0.46, 5), '#4A2334'), 2.5, 0.4);

/** A braided rug to sit on while one reads or plays; it goes with every style. Its middle is 0,0. */
export function sittingRug(width: number, edge: string, wool = '#F3DFC2'): string {
  const ring = (share: number) => oval(0, 0, (width / 2) * share, (width / 2) * share * 0.24 - (1 - share) * 4);
  return (
    at(4, 10, blur(fill(ring(1), '#5B3A5E'), 7, 0.3)) +
    form(ring(1), edge, 6) +
    form(ring(0.93), wool, 3) +
    [0.84, 0.74, 0.64, 0.53, 0.42, 0.3, 0.17]
      .map((share, i) => line(ring(share), i === 1 ? edge : deep(wool, 0.6), i === 1 ? 9 : 2.6, i === 1 ? 0.6 : 0.5))
      .join('')
  );
}

/** A ball of wool that has run away; its thread leads back. */
export function wool(colour: string): string {
  const winds = [-20, -8, 6, 20].map((x) => `M${x - 16} ${-12 - Math.abs(x) * 0.3}Q${x} -50 ${x + 18} -58`);
  const thread: Point[] = [
    [28, -6],
    [70, 6],
    [112, -8],
    [96, -28],
    [78, -10],
    [118, 12],
    [176, 2],
  ];
  return (
    at(2, 4, line(curve(thread, false), '#5B3A5E', 5, 0.22)) +
    line(curve(thread, false), colour, 5) +
    under(70) +
    form(oval(0, -32, 36, 33), colour, 10, line(winds.join(''), deep(colour, 0.8), 3, 0.45)) +
    line('M-24 -22Q0 -8 26 -24M-30 -38Q0 -22 30 -40', mix(colour, '#FFFFFF', 0.5), 3, 0.7)
  );
}

/** Slippers with ears. */
export const slippers = (colour: string) =>
  under(104) +
  [
    [-27, 0, -8],
    [26, -7, 7],
  ]
    .map(([x, y, turn]) =>
      at(
        x,
        y,

        form(box(-22, -66, 44, 50, 20), mix(colour, '#FFFFFF', 0.35), 5) +
          fill(oval(0, -45, 16, 13), mix(colour, '#FFFFFF', 0.72)) +
          form(box(-25, -40, 50, 40, [17, 17, 22, 22]), colour, 8) +
          pair((side) => form(`M${side * 6} -36L${side * 17} -50L${side * 21} -33Z`, colour, 3)) +
          pair((side) => fill(oval(side * 8, -17, 2.4, 3), '#5B3A4E')) +
          line('M-4 -10q4 4 8 0', '#5B3A4E', 2.2),
        1,
        turn,
      ),
    )
    .join('');

/** An open book or album; `page` draws on its right page, flat. */
export const openBook = (cover: string, page = '') =>
  under(150) +
  form('M-78 -4L-58 -46H60L80 -4Q40 4 0 -2Q-40 4 -78 -4Z', cover, 4) +
  form('M-70 -8L-52 -46Q-24 -54 0 -45Q26 -54 54 -46L72 -8Q34 -14 0 -6Q-34 -14 -70 -8Z', '#FFFBF0', 4) +
  line('M0 -45V-6', '#D9C2B4', 3, 0.8) +
  line('M-44 -38Q-26 -43 -10 -39M-49 -29Q-28 -34 -9 -30M-54 -20Q-30 -25 -8 -21', '#C9B6B8', 2.6, 0.8) +
  at(32, -27, `<g transform="scale(1 .55)">${page}</g>`);

/** Pencils beside what they drew. */
export const pencils = (colours: readonly string[]) =>
  colours
    .map((colour, i) =>
      at(
        i * 20 - 20,
        i % 2 ? -4 : 3,
        at(3, 4, line('M-22 0H20', '#5B3A5E', 7, 0.25)) +
          line('M-22 0H14', colour, 7) +
          line('M-20 -1.6H12', '#FFFFFF', 1.8, 0.5) +
          fill('M14 -3.6L27 0L14 3.6Z', '#F6DDB4') +
          fill(oval(25, 0, 2.4, 1.4), colour),
        1,
        [-34, 12, -12, 40][i % 4],
      ),
    )
    .join('');

/** It has an important patient on board. */
export const toyAmbulance = () =>
  under(116) +
  form(box(-58, -64, 80, 54, 10), '#FFFDF6', 8) +
  form('M18 -50H38Q54 -48 58 -26V-10H18Z', '#FFFDF6', 7) +
  fill('M26 -43H37Q46 -41 49 -27H26Z', '#8FC8E6') +
  fill(box(-58, -30, 116, 9, 0), '#F07A5A') +
  fill(`${box(-24, -58, 9, 25, 2)}${box(-32, -50, 25, 9, 2)}`, '#E4574E') +
  form(box(-6, -75, 22, 12, 6), '#5AA7E8', 3) +
  [-32, 34].map((x) => form(oval(x, -9, 13), '#5D4E63', 4) + fill(oval(x, -9, 5), '#F3E3CF')).join('');

/** Folded by thankful hands, on threads from the ceiling; the middle one hangs from 0,0. */
export function paperBirds(colours: readonly string[], count = 7, shortest = 74): string {
  const bird = (colour: string, turn: number) =>
    at(
      0,
      0,
      fill('M-4 0L-34 -24L10 -8Z', mix(colour, '#5B3A5E', 0.16)) +
        fill('M-2 4L20 -36L14 4Z', mix(colour, '#FFFFFF', 0.5)) +
        fill('M-40 6L-8 -10L18 2L4 16Z', colour) +
        fill('M10 4L34 -16L42 -10L36 -10L16 14Z', mix(colour, '#FFFFFF', 0.25)),
      0.95,
      turn,
    );
  return Array.from({ length: count }, (_, i) => {
    const x = (i - (count - 1) / 2) * 54;
    const long = shortest + ((i * 47) % 96);
    const birds = long - 74 > 46 && shortest < 100 ? [long - 74, long] : [long];
    return (
      line(`M${x} 0V${long}`, '#B98F7A', 1.8, 0.7) +
      birds
        .map((y, k) => {
          const drawn = bird(colours[(i * 2 + k) % colours.length], (i % 3) * 8 - 8);
          return at(x + 12, y + 12, blur(fill(oval(0, 0, 26, 11), '#7A3F5E'), 7, 0.24)) + at(x, y, drawn);
        })
        .join('')
    );
  }).join('');
}

/** Bricks with a word begun on them. */
export const toyBricks = (colours: readonly [string, string, string], words: string) =>
  under(112) +
  [
    [-32, 0, -3],
    [28, 3, 5],
    [-5, -47, 4],
  ]
    .map(([x, y, turn], i) =>
      at(
        x,
        y,
        form(box(-24, -48, 48, 48, 7), colours[i], 7) + text(0, -24, words[i] ?? '', { size: 25, colour: '#FFFDF6' }),
        1,
        turn,
      ),
    )
    .join('');

/** Magazines, read to the last page, with a cup on top. */
export const magazines = (colours: readonly string[], cup: string) =>
  under(140) +
  colours
    .map((colour, i) =>
      at(
        [0, 5, -4, 3][i % 4],
        -i * 11,
        form(box(-62, -13, 124, 13, 4), colour, 3) + line('M-54 -4H54', '#FFFDF6', 3.4, 0.85),
      ),
    )
    .join('') +
  at(
    10,
    -colours.length * 11,
    line('M18 -20q17 2 1 15', cup, 5) +
      form(box(-19, -29, 38, 29, [4, 4, 15, 15]), cup, 6) +
      fill(oval(0, -28, 17, 4.4), '#7A4A3A'),
  );

/** A basket with rolls of cloth. */
export const clothBasket = (colours: readonly string[], wicker = '#D9A768') =>
  under(124) +
  colours
    .map((colour, i) => {
      const x = (i - (colours.length - 1) / 2) * 25;
      return at(
        x,
        -34,
        form(box(-12, -78 + (i % 3) * 13, 24, 82, 8), colour, 5) +
          fill(oval(0, -75 + (i % 3) * 13, 10, 4), mix(colour, '#FFFFFF', 0.45)),
        1,
        (i - 1.5) * 7,
      );
    })
    .join('') +
  form(
    'M-60 -56H60L48 0H-48Z',
    wicker,
    9,
    line('M-60 -42H60M-58 -28H58M-52 -14H52', deep(wicker, 0.9), 3, 0.4) +
      line('M-36 -56L-30 0M-12 -56L-10 0M12 -56L10 0M36 -56L30 0', deep(wicker, 0.9), 3, 0.3),
  ) +
  form(box(-65, -62, 130, 13, 6), wicker, 4);

/** The first evening in new walls: cartons, a paint pot, and a lamp on the floor. */
export const movingIn = (words: string, paint: string) =>
  glow(30, -70, 210, '#FFE39A', 0.62, 120) +
  glow(30, 0, 250, '#FFE39A', 0.6, 56) +
  at(
    -104,
    0,
    under(136) +
      form(box(-50, -142, 100, 62, 26), '#FFF6E6', 10, line('M-14 -140Q-8 -118 -20 -100', '#D9C6D6', 3, 0.7)) +
      form('M-62 -96L-88 -76L-76 -70L-60 -86Z', '#E6B67C', 3) +
      form('M62 -96L88 -76L76 -70L60 -86Z', '#E6B67C', 3) +
      form(box(-62, -96, 124, 96, 6), '#DDA668', 8, fill(box(-12, -96, 24, 40, 0), '#F4DDB0', 0.9)) +
      text(0, -34, words, { size: 25, colour: '#7A4A3A' }),
  ) +
  at(
    30,
    -4,
    under(50) +
      line('M0 -8V-58', '#B98A5A', 6) +
      form(box(-19, -12, 38, 12, 6), '#C9935C', 4) +
      form('M-19 -94H19L33 -50H-33Z', '#FFEAB0', 8),
  ) +
  at(
    112,
    6,
    under(70) +
      form(box(-29, -54, 58, 54, 7), '#E8E6F2', 7, fill(box(-30, -40, 60, 25, 0), paint)) +
      form(oval(0, -54, 30, 9), paint, 2) +
      fill('M-20 -52Q-18 -34 -13 -34Q-9 -34 -9 -50Z', paint) +
      at(22, -62, form(box(-6, -46, 12, 40, 5), '#C9935C', 4) + form(box(-12, -12, 24, 18, 3), '#F2DDB6', 3), 1, 34),
  ) +
  at(
    196,
    0,
    under(100) +
      form(box(-62, -40, 124, 40, 20), paint, 9) +
      form(oval(-48, -20, 15, 19), '#FFF6E6', 4) +
      line('M-48 -20m-7 0a7 9 0 1 0 7 -9', mix(paint, '#5B3A5E', 0.3), 3) +
      fill(box(16, -40, 10, 40, 0), '#FFD36B'),
  );

/** Small marks for pages and walls. */
export const pageHeart = (colour: string) => fill(heart(0, 0, 18), colour);
export const pageStar = (colour: string) => fill(star(0, 0, 20), colour);

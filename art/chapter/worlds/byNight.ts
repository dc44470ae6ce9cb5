/** The worlds whose windows are lit. */
import { at, blur, box, clip, curve, fill, glow, lin, line, mix, oval, pair, random, rect, WHITE } from '../../kit';
import { cloud, FOOT, ground, LEFT, many, RIGHT, sky, TOP, WIDTH, windows } from './scenery';

// ---- the assistant's roofs, in the blue hour ----

/** On top of the office: beside her, and above every wave of her hand. */
const cat = at(
  186,
  -252,
  fill('M-17 0C-21 -26 -9 -33 -8 -42L-12 -59L-2 -52H7L17 -59L14 -40C20 -26 18 -10 16 0Z', '#1F2456') +
    line('M-13 -4Q-40 0 -38 -25', '#1F2456', 6),
  1.15,
);
/** They open when nobody looks. */
export const catEyes = () =>
  pair(
    (s) =>
      glow(s * 7.5, 0, 9, '#FFE27A', 0.7) +
      fill(oval(s * 7.5, 0, 5, 5.4), '#FFE888') +
      fill(oval(s * 7.5 + 1.6, 0, 1.5, 4.6), '#1F2456'),
  );

export function roofs(): string {
  const next = random(19);
  const stars = many(40, () =>
    fill(oval(LEFT + next() * WIDTH, TOP + next() * 420, 1.4 + next() * 2.2), '#FFF8DC', 0.4 + next() * 0.6),
  );
  /** A house with a gable towards us. */
  const house = (x: number, top: number, w: number, wall: string, roof: string, lit: readonly number[]) => {
    const eaves = top + w * 0.42;
    return (
      fill(
        `M${x} ${eaves}L${x + w / 2} ${top}L${x + w} ${eaves}V${FOOT}H${x}Z`,
        lin([wall, mix(wall, '#1F2A5E', 0.5)]),
      ) +
      fill(
        `M${x - 12} ${eaves + 10}L${x + w / 2} ${top - 8}L${x + w + 12} ${eaves + 10}L${x + w + 4} ${eaves + 20}L${x + w / 2} ${top + 16}L${x - 4} ${eaves + 20}Z`,
        roof,
      ) +
      line(`M${x - 12} ${eaves + 9}L${x + w / 2} ${top - 9}`, '#B9C8FF', 3, 0.7) +
      many(4, (i) =>
        fill(
          box(x + w * (i % 2 ? 0.58 : 0.2), eaves + 30 + Math.floor(i / 2) * 62, w * 0.22, 36, 4),
          lit.includes(i) ? '#FFD87A' : '#33418A',
        ),
      )
    );
  };
  // All others have gone home.
  const office = [104, -250, 190, 600] as const;
  const desk =
    glow(153, -139, 120, '#FFD56A', 0.85) +
    fill(rect(120, -166, 66, 54), lin(['#FFF6C4', '#FFD160'])) +
    fill('M128 -112V-126H166V-112ZM137 -126V-146H157V-126Z', '#7A4A6C') +
    fill(oval(174, -128, 7, 9), '#7A4A6C') +
    line('M174 -112V-124', '#7A4A6C', 12) +
    line('M153 -166V-112', '#E9A84A', 3);
  return (
    sky('#27327F', '#4156B4', '#7C8FE0', '#C9B4E8', '#F3C3D2') +
    stars +
    glow(-118, -340, 230, '#E9EEFF', 0.85) +
    fill(oval(-118, -340, 76), lin(['#FFFDF0', '#FFEFC4'])) +
    fill(oval(-140, -362, 13) + oval(-94, -322, 18) + oval(-132, -304, 9), '#F3DCAE', 0.8) +
    cloud(-30, -290, 0.7, '#9FAEF0', '#6C7FD0', 0.85) +
    cloud(-210, -262, 0.5, '#9FAEF0', '#6C7FD0', 0.85) +
    blur(
      many(9, (i) => fill(rect(LEFT + i * 62, -70 + ((i * 53) % 90), 50, 420), '#7C83CC')),
      2,
    ) +
    fill(rect(...office), lin(['#4A5AB4', '#2C3787'])) +
    fill(rect(office[0], office[1], 8, office[3]), '#8FA2F0', 0.8) +
    many(24, (i) =>
      fill(rect(120 + (i % 2) * 76, -232 + Math.floor(i / 2) * 66, 66, 54), lin(['#36459C', '#2A357F'])),
    ) +
    desk +
    line('M122 -250V-320', '#2C3787', 6) +
    fill(oval(122, -322, 5), '#FF7A8E') +
    cat +
    house(-60, 40, 104, '#5A66B8', '#39448F', [1]) +
    house(-268, -20, 176, '#6A70C0', '#333C86', [3]) +
    fill(rect(-222, -34, 22, 60), '#333C86') +
    house(30, 120, 140, '#5560B4', '#2E3780', []) +
    house(150, 76, 130, '#636CC0', '#333C86', [2]) +
    // Washing that nobody had time to take in
    line('M-96 116Q-30 150 42 166', '#C9D2FF', 3) +
    fill('M-74 126L-50 136L-56 176L-80 168ZM-34 142L-12 150L-14 190L-38 184Z', '#E6DCFF') +
    ground(
      [
        [LEFT - 20, 256],
        [0, 246],
        [RIGHT + 20, 256],
      ],
      lin(['#343E8C', '#232B6A']),
    )
  );
}

// ---- the doctor's river, in the first light ----

export function river(): string {
  const deck = 74;
  const cables = (from: number, to: number, sag: number) => {
    const height = (share: number) => -150 + (1 - (2 * share - 1) ** 2) * sag;
    return (
      line(`M${from} -150Q${(from + to) / 2} ${-150 + sag * 2} ${to} -150`, '#7A4A7E', 6) +
      many(13, (i) => {
        const share = (i + 1) / 14;
        return line(`M${from + (to - from) * share} ${height(share)}V${deck}`, '#7A4A7E', 2, 0.8);
      })
    );
  };
  const pylon = (x: number) =>
    fill(
      `M${x - 15} 156L${x - 11} -170H${x + 11}L${x + 15} 156Z`,
      lin(['#FFB58E', '#8E5488', '#6A3F78'], [0, 0, 1, 0]),
    ) + fill(oval(x, -178, 8), '#FFE7A8');
  const next = random(8);
  const shine = many(54, () => {
    const depth = next();
    return line(
      `M${(next() - 0.5) * (60 + depth * 200) - 10} ${104 + depth * 190}h${10 + depth * 44}`,
      '#FFE3A6',
      2 + depth * 3,
      0.4 + next() * 0.5,
    );
  });
  const hospital = at(
    -196,
    20,
    fill(rect(-70, -96, 116, 150), '#8A6298') +
      windows([-60, -60, 96, 100], 5, 4, ['#FFE9A6', '#FFD27A'], 9, 0.5) +
      fill(box(-30, -124, 36, 36, 6), '#FFF6EE') +
      fill('M-16 -118h8v10h10v8h-10v10h-8v-10h-10v-8h10Z', '#F0566E'),
  );
  const reeds = pair((s) =>
    many(9, (i) => {
      const x = s * (132 + i * 14);
      const top = 214 - ((i * 37) % 60);
      return (
        line(`M${x} ${FOOT}Q${x} 250 ${x + s * 8} ${top}`, '#4A3466', 4) +
        line(`M${x + s * 8} ${top}v24`, '#5E3E62', 10)
      );
    }),
  );
  return (
    sky('#4A4A98', '#8A68B4', '#E58FA6', '#FFC188', '#FFEBB4') +
    many(14, () => fill(oval(LEFT + next() * WIDTH, TOP + next() * 210, 1.6 + next() * 1.6), '#FFF6E0', 0.8)) +
    glow(0, 84, 380, '#FFF0B0', 1, 330) +
    // The sun is not quite there yet.
    clip(rect(LEFT, TOP, WIDTH, 84 - TOP), fill(oval(0, 96, 78), lin(['#FFFDE8', '#FFE08A']))) +
    many(4, (i) => fill(oval(-130 + i * 96, -190 + (i % 2) * 64, 120, 9), '#FFC0A6', 0.65)) +
    many(3, (i) => fill(oval(120 - i * 120, -300 - i * 26, 130, 8), '#C48AC0', 0.6)) +
    fill(
      curve([
        [LEFT - 20, 60],
        [-120, 34],
        [-30, 66],
        [70, 44],
        [170, 22],
        [RIGHT + 20, 44],
        [RIGHT + 20, 96, true],
        [LEFT - 20, 96, true],
      ]),
      '#B8769A',
      0.8,
    ) +
    hospital +
    fill(rect(LEFT, 92, WIDTH, 240), lin(['#FFD79A', '#E08EA4', '#7A5AA8'])) +
    shine +
    blur(fill(oval(-120, 98, 150, 10) + oval(150, 108, 130, 9), '#FFF3E0', 0.75), 6) +
    cables(-142, 142, 96) +
    cables(-420, -142, 96) +
    cables(142, 420, 96) +
    pylon(-142) +
    pylon(142) +
    fill(rect(LEFT, deck, WIDTH, 13), '#6A3F78') +
    line(`M${LEFT} ${deck}H${RIGHT}`, '#FFC69A', 3) +
    // The first tram takes the night shift home.
    at(
      72,
      deck - 24,
      fill(box(-44, -10, 88, 32, 8), '#FFF0D8') +
        fill(rect(-36, -3, 72, 12), '#F59A6A') +
        many(5, (i) => fill(rect(-33 + i * 15, -3, 10, 12), '#FFF9C8')),
    ) +
    many(3, (i) => line(`M${-80 + i * 24} ${-40 - i * 20}q8 -8 14 0q6 -8 14 0`, '#6A3F78', 3)) +
    reeds
  );
}

// ---- the model's skyline, at night ----

export function skyline(): string {
  const next = random(5);
  const lights = ['#FFE28A', '#FFC4E0', '#9FE6FF', '#FFF6D8'];
  const block = (x: number, top: number, w: number, colour: string, seed: number) =>
    fill(rect(x, top, w, FOOT - top), lin([colour, mix(colour, '#B04A9E', 0.35)])) +
    fill(rect(x, top, 4, FOOT - top), '#C9A6FF', 0.6) +
    windows(
      [x + 8, top + 12, w - 14, 190 - top],
      Math.max(2, Math.round(w / 15)),
      Math.round((190 - top) / 22),
      lights,
      seed,
    );
  const beam = (x: number, angle: number, colour: string) =>
    at(
      x,
      110,
      fill(
        'M-5 0L-62 -760H62L5 0Z',
        lin([
          [colour, 0],
          [colour, 0.3],
          [colour, 0.85],
        ]),
      ) + glow(0, 0, 40, WHITE, 0.9),
      1,
      angle,
    );
  const spire = (x: number) =>
    fill(
      `M${x - 36} 200V-180L${x - 25} -196V-282L${x - 13} -300V-354L${x} -470L${x + 13} -354V-300L${x + 25} -282V-196L${x + 36} -180V200Z`,
      lin(['#8A6AE0', '#4A3696', '#7A3F96']),
    ) +
    many(17, (i) =>
      line(
        `M${x - 23 + (i < 5 ? 9 : 0)} ${-284 + i * 27}h${i < 5 ? 28 : 46}`,
        '#FFE9A0',
        5,
        0.8,
        'stroke-dasharray="6 11"',
      ),
    ) +
    line(`M${x} -470V-508`, '#FFD0F0', 4) +
    glow(x, -508, 26, '#FF7AB8', 1);
  return (
    sky('#17123F', '#2E2272', '#6A389C', '#D85E9E') +
    many(50, () => fill(oval(LEFT + next() * WIDTH, TOP + next() * 400, 1 + next() * 2), WHITE, 0.35 + next() * 0.6)) +
    glow(0, 130, 340, '#FF9CC4', 0.9, 220) +
    beam(-96, 13, '#BFEFFF') +
    beam(104, -17, '#FFD6F2') +
    blur(
      many(10, (i) => fill(rect(LEFT + i * 54, -60 + ((i * 71) % 130), 46, 400), '#5A3A9E')),
      2,
    ) +
    block(-118, -20, 62, '#4A3594', 21) +
    block(52, 10, 58, '#46328E', 22) +
    block(-52, 70, 98, '#54399C', 23) +
    spire(168) +
    block(-250, -330, 74, '#3A2A84', 24) +
    block(-180, -190, 66, '#473290', 25) +
    block(204, -150, 62, '#3A2A84', 26) +
    block(100, -60, 46, '#4B3594', 27) +
    // A billboard with a star, and everybody knows whose it is.
    at(
      -166,
      -60,
      glow(0, 0, 110, '#FF6FB4', 0.7) +
        fill(box(-48, -66, 96, 132, 8), '#2A1B66') +
        line(box(-48, -66, 96, 132, 8), '#FF86C2', 6) +
        line('M0 -40L10 -12L40 -10L17 8L25 38L0 21L-25 38L-17 8L-40 -10L-10 -12Z', '#FFF0A6', 6),
    ) +
    // The river doubles everything.
    fill(rect(LEFT, 186, WIDTH, 150), lin(['#6A3A96', '#2A1E66'])) +
    many(70, () => {
      const y = 194 + next() * 120;
      return line(
        `M${LEFT + next() * WIDTH} ${y}h${12 + next() * 34}`,
        lights[Math.floor(next() * 4)],
        3,
        0.3 + next() * 0.5,
      );
    }) +
    fill(rect(LEFT, 180, WIDTH, 8), '#FFB6DA') +
    many(13, (i) => glow(LEFT + 20 + i * 40, 180, 15, '#FFF3B8', 1))
  );
}

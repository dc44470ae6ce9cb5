import { bloom, box, C, chip, clay, fill, lin, line, oval, pair, soft, TONES } from '../kit';

const WALL = '#FFF3E4';
const pane = (x: number, y: number, w: number, h: number) =>
  chip(box(x - w / 2 - 7, y - 7, w + 14, h + 14, 8), '#FFFBF4') +
  fill(box(x - w / 2, y, w, h, 5), lin(['#8FDDF7', '#DDF6F4'])) +
  line(`M${x} ${y}V${y + h}M${x - w / 2} ${y + h / 2}H${x + w / 2}`, '#FFFBF4', 5) +
  chip(box(x - w / 2 - 12, y + h + 8, w + 24, 11, 4), TONES.coral.base) +
  [-0.3, 0, 0.3].map((k) => bloom(x + w * k, y + h + 4, 9, k ? '#FFB3C4' : '#CDB7FB')).join('');

const roof = (x: number, y: number, half: number, rise: number) => {
  const d = `M${x - half} ${y}L${x - half * 0.62} ${y - rise}Q${x - half * 0.58} ${y - rise - 8} ${x - half * 0.5} ${y - rise - 8}H${x + half * 0.5}Q${x + half * 0.58} ${y - rise - 8} ${x + half * 0.62} ${y - rise}L${x + half} ${y}Q${x + half} ${y + 12} ${x + half - 12} ${y + 12}H${x - half + 12}Q${x - half} ${y + 12} ${x - half} ${y}Z`;
  return clay(d, TONES.coral, {
    depth: 9,
    inside: [0.3, 0.6].map((k) => line(`M${x - half} ${y - rise * k}H${x + half}`, TONES.coral.deep, 4, 0.3)).join(''),
  });
};

/** The first prize: a villa with towers and a balcony, standing on 0,0. */
export function villa(): string {
  const tower = (side: number) =>
    clay(box(side * 222 - 66, -330, 132, 330, 8), WALL, { depth: 9 }) +
    clay(
      `M${side * 222 - 86} -326L${side * 222 - 6} -452Q${side * 222} -460 ${side * 222 + 6} -452L${side * 222 + 86} -326Q${side * 222 + 84} -314 ${side * 222 + 72} -314H${side * 222 - 72}Q${side * 222 - 84} -314 ${side * 222 - 86} -326Z`,
      TONES.lavender,
      { depth: 9 },
    ) +
    line(`M${side * 222} -458V-500`, C.gold, 6) +
    fill(`M${side * 222} -500L${side * 222 + 40} -486L${side * 222} -470Z`, TONES.gold.base) +
    pane(side * 222, -276, 54, 70) +
    pane(side * 222, -136, 54, 78);
  const rails = Array.from({ length: 11 }, (_, i) => box(-92 + i * 18, -198, 6, 40, 3)).join('');
  return (
    soft(oval(0, 4, 340, 26), '#2F6B4F', 0.45, 12) +
    clay(box(-176, -360, 352, 360, 8), WALL, { depth: 12 }) +
    roof(0, -352, 206, 96) +
    pair(tower) +
    pane(-112, -300, 56, 74) +
    pane(112, -300, 56, 74) +
    clay('M-52 -158V-270Q-52 -322 0 -322Q52 -322 52 -270V-158Z', '#FFFBF4', { depth: 5 }) +
    fill('M-38 -158V-268Q-38 -308 0 -308Q38 -308 38 -268V-158Z', lin(['#8FDDF7', '#DDF6F4'])) +
    line('M0 -306V-160', '#FFFBF4', 5) +
    chip(rails, '#FFFBF4', 1) +
    clay(box(-104, -206, 208, 14, 6), TONES.gold, { depth: 3 }) +
    clay(box(-112, -164, 224, 20, 7), '#FFF9F0', { depth: 4 }) +
    pair(
      (side) => clay(box(side * 84 - 10, -146, 20, 146, 5), '#FFFBF4', { depth: 4 }) + pane(side * 132, -116, 44, 62),
    ) +
    clay('M-48 0V-82Q-48 -122 0 -122Q48 -122 48 -82V0Z', '#C98A58', { depth: 7 }) +
    line('M0 -118V0', '#8A5233', 4, 0.6) +
    chip(oval(-11, -52, 5) + oval(11, -52, 5), C.gold) +
    clay(box(-84, -12, 168, 18, 6), '#FFE9D2', { depth: 4 }) +
    pair(
      (side) =>
        clay(oval(side * 300, -26, 46, 36), '#62C08C', { depth: 7 }) +
        bloom(side * 290, -36, 10, '#FFFFFF') +
        bloom(side * 312, -20, 9, '#FFB3C4') +
        clay(oval(side * 168, -18, 30, 26), '#7AD0A2', { depth: 5 }),
    )
  );
}

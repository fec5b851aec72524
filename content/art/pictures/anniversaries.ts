/** The path through the history: its stones, the shoes and their footprints, the lines to the texts, and a lantern. */
import { type Tone, tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { own } from '../items/own';
import { sticker, stuck } from '../items/sticker';
import { pale } from '../motifs';
import type { Picture } from '../picture';
import { across, at, blur, box, contour, disc, down, each, group, oval, path, times } from '../svg';

const FOLDER = 'res/ui/anniversary';

const stone = (name: string, tone: Tone, sign = ''): Picture => ({
  path: `${FOLDER}/${name}.png`,
  width: 84,
  height: 84,
  draw: () =>
    oval(42, 46, 37, 35, { fill: tone.deep }) +
    oval(42, 41, 37, 35, { fill: pale(tone), stroke: '#fff', 'stroke-width': 4 }) +
    oval(42, 41, 27, 25, contour('#fff', 2.5, { 'stroke-dasharray': '6 7', opacity: 0.8 })) +
    sign,
});

const TRAIL = { width: 260, height: 64 };
/** The footprints of small heels, which continue on the other side of the path. */
const trail = (name: string, tone: Tone): Picture => ({
  path: `${FOLDER}/${name}.png`,
  ...TRAIL,
  draw: () =>
    times(5, (step) =>
      at(
        26 + step * 52,
        step % 2 === 0 ? 20 : 44,
        1,
        90,
        oval(0, -7, 7.5, 11, { fill: tone.main, stroke: '#fff', 'stroke-width': 2.5 }),
        disc(0, 11, 4.5, { fill: tone.main, stroke: '#fff', 'stroke-width': 2.5 }),
      ),
    ),
});

const line = (name: string, width: number): Picture => ({
  path: `${FOLDER}/${name}.png`,
  width,
  height: 8,
  draw: () => box(1, 1, width - 2, 6, 3, { fill: across(tones.pink.main, tones.gold.main) }),
});

/**
 * The path itself: a rainbow ribbon from stone to stone, which ends behind the button below. Its point 288, 420 is the
 * middle of the screen.
 */
const WAY = { width: 576, height: 880 };
const way = (): string => {
  const left = 72;
  const right = 504;
  const turn = (from: number, to: number, y: number) => {
    const side = Math.sign(to - from);
    const cross = y + 82;
    return (
      `V${cross - 50} Q${from},${cross} ${from + 50 * side},${cross} H${to - 50 * side} ` +
      `Q${to},${cross} ${to},${cross + 50} V${y + 240} `
    );
  };
  const line = `M${left},70 V168 ${turn(left, right, 168)}${turn(right, left, 408)}V680 Q${left},730 ${left + 50},730 H342 Q376,730 376,764 V826`;
  const band = (width: number, stroke: string, opacity = 1) =>
    path(line, { fill: 'none', stroke, 'stroke-width': width, opacity, 'stroke-linejoin': 'round' });
  const { pink, sky } = tones;
  return (
    group({ filter: blur(5), transform: 'translate(0 8)' }, band(72, '#8a6bc9', 0.28)) +
    band(72, '#ffffff') +
    band(62, pink.light) +
    band(44, '#fff3c4') +
    band(26, sky.light) +
    band(10, '#ffffff', 0.9) +
    each(
      [
        [left, 64],
        [left + 34, 76],
        [left - 34, 78],
      ],
      ([x, y]) => oval(x, y, 34, 26, { fill: down('#ffffff', '#f4ecff') }),
    )
  );
};

export default [
  { path: `${FOLDER}/way.png`, ...WAY, draw: way, isSoft: true },
  stone('stone', tones.pink),
  stone('stone_gold', tones.gold),
  stone('marker', tones.gold, stuck(own('star', 'gold'), 42, 40, 62)),
  trail('trail', tones.pink),
  trail('trail_gold', tones.gold),
  line('line_long', 300),
  line('line_short', 40),
  sticker(`${FOLDER}/shoe.png`, own('shoe', 'rose', 'gold'), 72),
  sticker(`${FOLDER}/lantern.png`, emoji('red-paper-lantern'), 72),
] satisfies Picture[];

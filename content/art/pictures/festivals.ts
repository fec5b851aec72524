/** The rice dumplings of the dragon-boat festival, and the candy box that they win. */
import { dumplingParts } from '../../crafts/dumplings';
import { type Tone, tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import { figureInLight, jigsaw } from '../jigsaw';
import { letters } from '../letters';
import { rich, softShadow } from '../motifs';
import { FULL_SCREEN, type Picture } from '../picture';
import { riverFestival } from '../scenes/riverFestival';
import { contour, down, each, oval, round } from '../svg';

const FOLDER = 'res/ui/pnl_make_zongzi';

const STEAMER = { width: 500, height: 420 };
/** A bamboo steamer, seen from above, with three little plates: for the filling, the flavour and the shape. */
function steamer(): string {
  const x = STEAMER.width / 2;
  const plate = (dx: number, y: number) =>
    oval(x + dx, y + 9, 82, 72, softShadow(0.3, 5, '#b98048')) +
    oval(x + dx, y, 81, 71, { fill: down('#ffffff', '#e6f4ff'), stroke: tones.sky.main, 'stroke-width': 3 }) +
    oval(x + dx, y, 64, 55, {
      fill: down('#eef7ff', '#ffffff'),
      stroke: tones.sky.main,
      'stroke-width': 2.5,
      'stroke-dasharray': '7 7',
    });
  return (
    oval(x, 224, 240, 186, softShadow(0.3, 9)) +
    oval(x, 214, 243, 190, { fill: down('#e0a468', '#b8723c') }) +
    oval(x, 202, 243, 190, { fill: down('#ffe2b0', '#f4bc7c', '#e0a060'), stroke: '#b06c3c', 'stroke-width': 3 }) +
    oval(x, 202, 214, 164, { fill: down('#cc8c50', '#f0c088') }) +
    oval(x, 208, 208, 156, { fill: round(['#fff8e4', '#fdeac4', '#f6d6a0']) }) +
    plate(0, 118) +
    plate(-104, 252) +
    plate(104, 252)
  );
}

const PLATFORM = { width: 568, height: 132 };
/** Where two friends meet: a round platform of ice cream, seen from the side, with a place for each. */
function platform(): string {
  const x = PLATFORM.width / 2;
  return (
    oval(x, 78, 270, 44, softShadow(0.3, 7)) +
    oval(x, 68, 272, 47, { fill: rich(tones.pink) }) +
    oval(x, 57, 272, 47, { fill: down('#fff7e6', '#ffe3f0'), stroke: '#ffffff', 'stroke-width': 4 }) +
    oval(x, 57, 250, 40, contour(tones.pink.main, 3, { 'stroke-dasharray': '3 11' })) +
    each(
      [-144, 144],
      (dx) =>
        oval(x + dx, 57, 92, 21, { fill: tones.pink.light, opacity: 0.7 }) +
        oval(x + dx, 57, 78, 16, { fill: '#ffffff', opacity: 0.8 }) +
        oval(x + dx, 58, 52, 9, softShadow(0.3, 5)),
    )
  );
}

/** A line of text that says what to choose. */
const tip = (file: string, words: string, tone: Tone): Picture => ({
  path: `${FOLDER}/${file}.png`,
  width: 360,
  height: 64,
  draw: () => letters(words, 180, 44, 36, tone),
});

export default [
  { path: `${FOLDER}/bg.jpg`, ...FULL_SCREEN, draw: riverFestival },
  { path: 'res/ui/pnl_send_gift/platform.png', ...PLATFORM, draw: platform },
  { path: `${FOLDER}/steamer.png`, ...STEAMER, draw: steamer },
  {
    path: `${FOLDER}/title.png`,
    width: 300,
    height: 96,
    draw: () => letters('包粽子', 150, 70, 62, tones.mint),
  },
  tip('art_06', '选一种馅料吧', tones.rose),
  tip('art_07', '选一种口味吧', tones.gold),
  tip('art_05', '选一种形状吧', tones.mint),
  sticker(`${FOLDER}/box.png`, emoji('wrapped-gift'), 260),
  ...dumplingParts.map(({ row, draw }) => sticker(row.icon, draw, 150)),
  ...jigsaw('res/icon_staff_fragment/26008', 4, figureInLight('content/taken/res/icon/part/26008.png')),
] satisfies Picture[];

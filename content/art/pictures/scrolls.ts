/** New-year scrolls, two in each picture: the doll unrolls them. */
import { tones } from '../../kit/theme/color';
import { letters } from '../letters';
import { flower } from '../motifs';
import type { Picture } from '../picture';
import { across, box, contour, each, filled, moved } from '../svg';

const WIDTH = 128;
const HEIGHT = 512;
const { gold, rose } = tones;

const scroll = (words: string) =>
  filled(WIDTH, HEIGHT, across('#e0405c', '#ff6a78', '#e0405c')) +
  box(10, 14, WIDTH - 20, HEIGHT - 28, 10, contour(gold.main, 5)) +
  each([40, HEIGHT - 40], (y) => flower(WIDTH / 2, y, 34, 0, rose)) +
  each([...words], (word, i) => letters(word, WIDTH / 2, 138 + i * 90, 78, gold));

export default [
  ['新年快乐', '万事如意'],
  ['花开富贵', '喜迎新春'],
  ['平安吉祥', '福满人间'],
].map(
  (pair, i): Picture => ({
    path: `res/texture/other/duilian_0${i + 1}.png`,
    width: WIDTH * 2,
    height: HEIGHT,
    in3D: true,
    draw: () => each(pair, (words, side) => moved(side * WIDTH, 0, scroll(words))),
  }),
);

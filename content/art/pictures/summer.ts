/** The summer run: the questions on its gates, the words for its ends, and the heart that fills with charm. */
import { type Tone, tones } from '../../kit/theme/color';
import { type Place, questions } from '../../summer/questions';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import { letters } from '../letters';
import { edged } from '../motifs';
import type { Picture } from '../picture';
import { resultWords } from '../resultWords';
import { at, down, path } from '../svg';

/** Each place has its colour and its sign. */
const BOARDS: Readonly<Record<Place, readonly [tone: Tone, sign: string]>> = {
  beach: [tones.sky, 'spiral-shell'],
  forest: [tones.mint, 'four-leaf-clover'],
  ball: [tones.pink, 'crown'],
  ice: [tones.lilac, 'snowflake'],
  lanterns: [tones.gold, 'red-paper-lantern'],
};
const BOARD = { width: 384, height: 96 };
const board = (place: Place, words: string, picture: string): Picture => {
  const [tone, sign] = BOARDS[place];
  const plate = 'M30,6 H354 A24,24 0 0 1 378,30 V66 A24,24 0 0 1 354,90 H30 A24,24 0 0 1 6,66 V30 A24,24 0 0 1 30,6Z';
  return {
    path: picture,
    ...BOARD,
    in3D: true,
    draw: () =>
      path(plate, { fill: down('#ffffff', tone.light, tone.main), ...edged(tone, 6) }) +
      at(50, 48, 0.6, 0, emoji(sign)()) +
      letters(words, 226, 62, words.length > 6 ? 37 : 42, tone),
  };
};

const result = (name: string, words: string, tone: Tone, stars: number) =>
  resultWords(`res/ui/summer/${name}.png`, words, tone, stars);

export default [
  ...questions.map(({ place, words, picture }) => board(place, words, picture)),
  result('won', '闯关成功', tones.pink, 4),
  result('lost', '差一点点', tones.lilac, 0),
  sticker('res/ui/summer/charm.png', emoji('sparkling-heart'), 210),
  sticker('res/ui/summer/energy.png', emoji('butterfly')),
] satisfies Picture[];

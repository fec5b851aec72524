/** The picture quiz: its stages, and the photographs, windows and badges made from them. */
import type { Triple } from '../../../src/tables/types';
import { areasOf, PICTURE, paint, signOf } from '../../hidden/hidden';
import { type PictureName, pictures } from '../../hidden/pictures';
import { snapshot } from '../../hidden/snapshot';
import { filesOf, stages } from '../../hidden/stages';
import { finished } from '../../houses/playthings/finish';
import { type Tone, tones } from '../../kit/theme/color';
import { drawAtRest } from '../../skeletons/atRest';
import ningheng from '../../skeletons/spine/q_ningheng';
import { around } from '../arranged';
import { emoji } from '../items/emoji';
import { sticker, stuck } from '../items/sticker';
import { pale, rimmed, star } from '../motifs';
import type { Picture } from '../picture';
import { at, box, clipped, disc, each, moved, oval, ring } from '../svg';

const { gold, pink, lilac } = tones;

/** A part of a picture around x, y, counted from its middle. `span` is its width in the picture. */
const part = (name: PictureName, width: number, height: number, [x, y, span]: Triple) => {
  const scale = width / span;
  const left = width / 2 - (PICTURE.width / 2 + x) * scale;
  return at(left, height / 2 - (PICTURE.height / 2 + y) * scale, scale, 0, snapshot(name));
};

const photo = (name: PictureName, width: number, height: number) =>
  clipped(box(0, 0, width, height, 18), part(name, width, height, [0, -10, 560]));

const BADGE = 200;
/** The answer to the first question, in a golden ring. */
const badge = (name: PictureName) => {
  const { x, y, width, height } = [...areasOf(pictures[name]).values()][0]!;
  const span = Math.max(width, height) * 2.4;
  return (
    around(100, 100, 12, star(0, -88, 20, { fill: gold.light })) +
    disc(100, 100, 84, rimmed(gold, 3)) +
    clipped(disc(100, 100, 70), part(name, BADGE, BADGE, [x, y, span])) +
    ring(100, 100, 70, '#fff', 5)
  );
};

const CARD = { width: 210, height: 176 };
/** Two photographs that overlap. */
const pair = (one: PictureName, other: PictureName, lean: number) => {
  const card = (name: PictureName) =>
    finished(
      moved(
        -CARD.width / 2,
        -CARD.height / 2,
        box(0, 0, CARD.width, CARD.height, 20, { fill: '#fff' }),
        moved(10, 10, photo(name, CARD.width - 20, CARD.height - 42)),
        star(CARD.width / 2, CARD.height - 16, 20, { fill: pink.main }),
      ),
    );
  return at(140, 118, 1, lean, card(one)) + at(150, 312, 1, -lean * 0.8, card(other));
};

/** The girl who hosts the quiz, with a large magnifying glass. */
const host = () =>
  oval(210, 540, 150, 20, { fill: lilac.deep, 'fill-opacity': 0.35 }) +
  at(210, 540, 1.7, 0, finished(drawAtRest(ningheng))) +
  at(318, 400, 1.7, 8, finished(emoji('magnifying-glass-tilted-left')()));

const SIGN = 84;
/** Where the icons of a sign are, by their number: x, y and size. */
const SPOTS: Readonly<Record<number, readonly Triple[]>> = {
  1: [[42, 42, 60]],
  2: [
    [25, 32, 42],
    [59, 52, 42],
  ],
  3: [
    [42, 23, 36],
    [23, 59, 36],
    [61, 59, 36],
  ],
  4: [
    [23, 23, 34],
    [61, 23, 34],
    [23, 61, 34],
    [61, 61, 34],
  ],
};
/** The signs of all questions. Some pictures ask for the same. */
const signs = new Map(
  Object.values(pictures)
    .flatMap(({ questions }) => questions)
    .map(([, sign, ...answers]): [string, Picture] => {
      const path = signOf(sign, answers.length);
      const draw = () => each(SPOTS[answers.length]!, ([x, y, size]) => stuck(emoji(sign), x, y, size));
      return [path, { path, width: SIGN, height: SIGN, draw }];
    }),
);

/** The marks of the questions: still to come, current, answered. */
const mark = (tone: Tone, sign: string) =>
  disc(18, 18, 16, { fill: pale(tone), stroke: '#fff', 'stroke-width': 3 }) + sign;
const marks: Readonly<Record<string, string>> = {
  mark: mark({ ...lilac, main: lilac.light }, ''),
  focus: mark(pink, disc(18, 18, 5, { fill: '#fff' })),
  finished: mark(gold, star(18, 18, 20, { fill: '#fff' })),
};

export default [
  ...stages.flatMap(({ picture }, index): Picture[] => {
    const files = filesOf(`${index + 1}`);
    return [
      { path: files.stage, ...PICTURE, draw: () => paint(pictures[picture]) },
      { path: files.photo, width: 232, height: 150, draw: () => photo(picture, 232, 150) },
      { path: files.window, width: 400, height: 280, draw: () => photo(picture, 400, 280) },
      { path: files.badge, width: BADGE, height: BADGE, draw: () => badge(picture) },
    ];
  }),
  ...signs.values(),
  ...Object.entries(marks).map(([name, drawing]) => ({
    path: `res/ui/quiz/${name}.png`,
    width: 36,
    height: 36,
    draw: () => drawing,
  })),
  { path: 'res/ui/quiz/left.png', width: 290, height: 430, draw: () => pair('garden', 'snow', -9) },
  { path: 'res/ui/quiz/right.png', width: 290, height: 430, draw: () => pair('fair', 'beach', 8) },
  { path: 'res/ui/quiz/host.png', width: 420, height: 570, draw: host },
  sticker('res/ui/quiz/heart.png', emoji('sparkling-heart'), 72),
] satisfies Picture[];

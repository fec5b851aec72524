/** Greeting cards: the poses, as on their pictures, and the frames. */
import { CARD, cardFrames, drawFrame, drawListedFrame } from '../../crafts/cardFrames';
import { cardPoses } from '../../crafts/cardPoses';
import { tones } from '../../kit/theme/color';
import { letters } from '../letters';
import type { Picture } from '../picture';
import { scaled } from '../svg';

const FOLDER = 'res/ui/pnl_greeting_card';
const POSE = { width: 118, height: 148 };
const SMALL = { width: 116, height: 148 };

const title = (file: string, words: string): Picture => ({
  path: `${FOLDER}/${file}.png`,
  width: 320,
  height: 72,
  draw: () => letters(words, 160, 52, 44, tones.pink),
});

export default [
  title('pose', '摆个姿势吧'),
  title('frame', '选个相框吧'),
  ...cardPoses.map(
    ({ suit }, index): Picture => ({
      path: `res/icon/greeting/pose${index + 1}.png`,
      ...POSE,
      draw: () => '',
      paste: [{ file: `content/taken/res/icon/suitPosed/${suit}.png`, x: 8, y: 1, width: 102 }],
    }),
  ),
  ...cardFrames.flatMap((frame, index): Picture[] => [
    { path: `${FOLDER}/frame${index + 1}.png`, ...CARD, draw: () => drawFrame(frame) },
    {
      path: `res/icon/greeting/small${index + 1}.png`,
      ...SMALL,
      draw: () => scaled(SMALL.width / CARD.width, drawListedFrame(frame)),
    },
  ]),
] satisfies Picture[];

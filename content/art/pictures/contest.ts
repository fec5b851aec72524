/** The like contest: its mirror, its stage, the faces for rating a doll, and the cards with the doll's acts. */
import { type ToneName, tones } from '../../kit/theme/color';
import { contestActs } from '../contestActs';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import { FULL_SCREEN, type Picture } from '../picture';
import { contestStage, magicMirror, mirrorSize } from '../scenes/magicMirror';
import { box, down, oval, round } from '../svg';

const FOLDER = 'res/ui/pnl_szz';
/** From "so so" to "I love it". */
const FACES = ['face-with-raised-eyebrow', 'smiling-face-with-smiling-eyes', 'smiling-face-with-heart-eyes'];

const CARD = { width: 168, height: 236 };
/** The shape of the pictures that `npm run taken` has made. */
const BUST_SHAPE = 288 / 450;
const CARD_TONES: readonly ToneName[] = ['sky', 'pink', 'gold'];

const actCards = contestActs.map(({ picture }, index): Picture => {
  const { width, height } = CARD;
  const { light, main } = tones[CARD_TONES[index]!];
  const bust = { width: 148, height: Math.round(148 / BUST_SHAPE) };
  return {
    path: `${FOLDER}/act${index + 1}.png`,
    ...CARD,
    draw: () =>
      box(0, 0, width, height, 18, { fill: down('#fff', light, main) }) +
      oval(width / 2, height * 0.45, 80, 96, { fill: round(['#fff/.9', '#fff/0']) }),
    paste: [{ file: picture, x: (width - bust.width) / 2, y: height - bust.height, width: bust.width }],
  };
});

export default [
  { path: 'res/texture/mirror.png', ...mirrorSize, draw: magicMirror },
  { path: 'res/ui/bg/szz_stage.jpg', ...FULL_SCREEN, draw: contestStage },
  ...FACES.map((name, index) => sticker(`${FOLDER}/face${index + 1}.png`, emoji(name), 128)),
  ...actCards,
] satisfies Picture[];

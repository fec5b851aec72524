/** The duel: the opponent on the left, the player on the right, and the theme above them. */
import {
  backdrop,
  box,
  button,
  digits,
  group,
  hidden,
  icon,
  image,
  middle,
  plate,
  root,
  roundButton,
  shareBlock,
  type ViewNode,
  wholeScreen,
} from '../../kit';
import { crystals, FOLDER, theme } from './pieces';

/**
 * The middle of a frame is 134 from the centre of the screen, less than half its width of 156. The
 * two frames therefore overlap by 44 in the centre, from -22 to 22.
 */
const FRAME = { width: 312, height: 588, middle: 134 };

/** One side of the duel. Code fills the portrait, cuts it with the mask, and slides the whole side in. */
function side(name: 'Left' | 'Right'): ViewNode {
  // Mirrors the places: the left frame starts at -134 - 156 = -290, the right one at 134 - 156 =
  // -22.
  const direction = name === 'Left' ? -1 : 1;
  const frame = { x: FRAME.middle * direction - FRAME.width / 2, y: -FRAME.height / 2 };
  // The portrait, crown, score and speech bubble share this axis, which lies 16 further out than
  // the middle of the frame.
  const middleX = 150 * direction;
  const file = name.toLowerCase();
  // Later entries lie on top, so the crown and the texts stay above the portrait. The bubble hangs
  // by its lower edge at 222 and grows upwards, 10 clear of the name plate at 232.
  return group({ name: `box${name}` }, [
    image(`${FOLDER}/frame_${file}.png`, frame),
    group({ name: `portrait${name}`, x: middleX }),
    image(`${FOLDER}/mask_${file}.png`, { name: `mask${name}`, ...frame }),
    hidden(image(icon('type_7'), { name: `crown${name}`, x: middleX, y: -282, width: 130, height: 130, ...middle })),
    plate('pill', '', 216, 46, {
      x: middleX + 6 * direction - 108,
      y: 232,
      textName: `labelName${name}`,
      fontSize: 24,
    }),
    digits('0', 'over', 250, { name: `labelScore${name}`, x: middleX - 125, y: 280, height: 80, fontSize: 62 }),
    plate('card', '', 252, 78, {
      name: `bubble${name}`,
      anchorX: 0.5,
      anchorY: 1,
      x: middleX,
      y: 222,
      textName: `labelDeclare${name}`,
      fontSize: 22,
    }),
  ]);
}

/**
 * The order decides what covers what: the right side lies over the left one where they overlap,
 * and the "vs" over both. The box for sharing fills the screen, so buttonOk and the share block
 * come after it to stay on top.
 */
export default root([
  backdrop('res/ui/bg/duel.jpg'),
  group({ centerX: 0, centerY: -34 }, [
    side('Left'),
    side('Right'),
    image('res/ui/pnl_fashion_show/vs.png', { ...middle, y: -214, scale: 0.5 }),
  ]),
  group({ right: 178, top: 14 }, [theme]),
  group({ left: 0, top: 0 }, [roundButton('back', { name: 'buttonBack', x: 46, y: 140 }), crystals(78, 52)]),
  box({ name: 'buttonFullScreenShare', ...wholeScreen }),
  group({ centerX: 0, bottom: 92 }, [
    button('确 定', { name: 'buttonOk', size: 'large', width: 240 }),
    shareBlock({}, 'onNight'),
  ]),
]);

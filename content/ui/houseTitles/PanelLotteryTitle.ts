/** The title lottery: three windows, of which the player chooses one. */
import {
  besideClose,
  box,
  button,
  called,
  group,
  hidden,
  holding,
  image,
  middle,
  paper,
  pictureBox,
  pressable,
  ribbon,
  TICK,
} from '../../kit';
import { TITLE } from './wardrobe';

const WIDTH = 500;
const CENTRE = WIDTH / 2;

const slot = (number: number) =>
  pressable(
    holding(image('res/ui/pnl_lottery_title/bg_02.png', { name: `button${number}`, x: CENTRE, y: number * 128 + 12 }), [
      called(
        'mask',
        box({ width: 290, height: 86, x: 20, y: 13 }, [
          called('tiltname', pictureBox(TITLE.width, TITLE.height, { x: 145, y: 47, ...middle })),
        ]),
      ),
      called('nodeGou', hidden(image(TICK, { x: 286, y: -10, width: 50, height: 50 }))),
    ]),
    1.04,
  );

export default paper({ width: WIDTH, height: 620, close: 'buttonClose' }, [
  ribbon('选择一个喜欢的称号领取吧！', { y: -30, maxWidth: besideClose(WIDTH) }),
  slot(1),
  slot(2),
  slot(3),
  // It blocks touches on the windows while they turn.
  box({ name: 'spriteInput', width: 460, height: 390, x: 20, y: 70, mouseEnabled: true }),
  group({ x: CENTRE, y: 538 }, [
    button('领取', { name: 'buttonStart', width: 200 }),
    button('换一批', { name: 'buttonStartAd', sign: 'video', width: 210, x: 115 }),
  ]),
]);

/** A shining egg over the screen. Code shows a button to collect it, or the remaining time and a button for an ad. */
import {
  box,
  button,
  buttonFace,
  celebration,
  group,
  halo,
  label,
  middle,
  pressable,
  ribbon,
  root,
  roundButton,
  type ViewNode,
} from '../../kit';

const WIDTH = 520;
const MIDDLE = WIDTH / 2;

/** A tap on the egg also collects it. The button pulses around the middle of its face. */
const REACH = { width: 300, height: 440 };
const FACE_Y = 398;
const collect = pressable(
  box({ name: 'buttonGet', ...REACH, anchorX: 0.5, anchorY: FACE_Y / REACH.height }, [
    buttonFace('收 下', { size: 'large', width: 250, x: REACH.width / 2, y: FACE_Y }),
  ]),
  1.04,
);

/** `egg` is the picture of the egg, around its middle. */
export const eggDialog = (egg: ViewNode): ViewNode =>
  root([
    celebration(60),
    box({ name: 'bg', width: WIDTH, height: 640, ...middle, centerX: 0, centerY: 0 }, [
      halo({ name: 'spriteLight', x: MIDDLE, y: 260 }),
      group({ x: MIDDLE, y: 262 }, [egg]),
      ribbon('发现彩蛋', { width: 260 }),
      label('', 'onNight', 360, { name: 'labelTime', x: 80, y: 452, height: 44 }),
      group({ x: MIDDLE, y: 560 }, [
        collect,
        button('放 弃', { name: 'buttonCancel', tone: 'lilac', size: 'large', width: 180 }),
        button('马上领取', {
          name: 'buttonAdvGet',
          size: 'large',
          width: 270,
          sign: 'video',
          signName: 'spriteAdFlag',
        }),
      ]),
      roundButton('close', { name: 'buttonClose', x: WIDTH - 40, y: 44 }),
    ]),
  ]);

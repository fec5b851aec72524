/**
 * The hall in which the slipper was lost, with the girl who searches for its owner. Code lets bubble and bar pop up.
 */
import {
  atEdge,
  backButton,
  backdrop,
  button,
  group,
  image,
  label,
  middle,
  otherGamesPlace,
  panel,
  plate,
  ribbon,
  root,
} from '../../kit';

const BAR = { width: 520, height: 190 };
const SPEECH = { width: 300, height: 112 };

export default root([
  backdrop('res/ui/bg/slipper_hall.jpg'),
  group({ centerX: 0, centerY: 238 }, [
    image('res/ui/pnl_shoe/cushion.png', { ...middle, x: 148, y: -40 }),
    group({ name: 'nodeSpine', x: -104, scale: 1.62 }),
    // The bubble grows out of the girl's mouth.
    group({ name: 'spriteDialog', x: -14, y: -344 }, [
      image('res/ui/pnl_shoe/speech.png', { x: -20, y: -SPEECH.height - 22 }),
      label('是哪位公主遗失了水晶鞋呢？', 'body', SPEECH.width - 36, {
        name: 'textDialog',
        x: -2,
        y: -SPEECH.height - 14,
        height: SPEECH.height - 16,
        fontSize: 23,
        wordWrap: true,
      }),
    ]),
  ]),
  atEdge('nodeBtn', { centerX: 0, bottom: 0 }, [
    panel('dialog', { ...BAR, centerX: 0, bottom: 14 }),
    label('选择一位公主，让她来试穿水晶鞋吧！', 'body', BAR.width - 60, {
      x: -BAR.width / 2 + 30,
      y: -BAR.height + 8,
      height: 40,
      fontSize: 23,
    }),
    button('选择公主', { name: 'buttonFind', size: 'large', width: 260, y: -82 }),
  ]),
  atEdge('topCenterNode', { centerX: 0, top: 0 }, [
    ribbon('水晶鞋', { y: 30, width: 300 }),
    plate('pill', '', 200, 44, { x: -100, y: 102, textName: 'labelTitle', fontSize: 22 }),
  ]),
  backButton({ y: 58 }),
  otherGamesPlace({ left: 0, centerY: -60 }),
]);

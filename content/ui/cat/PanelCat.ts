/** The game of the lucky cat. The player may tap the cat or the text below it: both are one button. */
import {
  box,
  buttonFace,
  celebration,
  group,
  halo,
  icon,
  image,
  label,
  middle,
  root,
  roundButton,
  tappable,
} from '../../kit';

const CAT = 430;

export default root([
  celebration(20),
  group({ name: 'bg', centerX: 0, centerY: 0 }, [
    halo({ width: 640, height: 640, y: -20 }),
    box({ name: 'catSprite', width: CAT, height: CAT, y: 200, anchorX: 0.5, anchorY: 1 }),
    image(icon('coin'), { name: 'coinSprite', width: 76, height: 76, ...middle }),
  ]),
  group({ name: 'bottomNode', centerX: 0, centerY: 0 }, [
    label('快点我！摇出金币！', 'onNight', 500, { x: -250, y: -400, fontSize: 34 }),
    tappable(
      box({ name: 'buttonGet', width: 560, height: 720, y: 60, ...middle }, [
        buttonFace('摇一摇', { size: 'large', width: 260, x: 280, y: 630 }),
      ]),
    ),
  ]),
  group({ name: 'topLeftNode', left: 0, top: 0 }, [roundButton('close', { name: 'buttonClose', x: 56, y: 60 })]),
]);

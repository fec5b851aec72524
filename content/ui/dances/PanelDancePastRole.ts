/** The character of the ball looks over the edge of a dialog that says how to win her. */
import { dancePicture, moodPicture, soloDances } from '../../dances/dances';
import {
  box,
  button,
  group,
  hidden,
  image,
  mask,
  middle,
  panel,
  progress,
  rays,
  ribbon,
  root,
  roundButton,
} from '../../kit';
import { largeFigureOf } from '../../models/wardrobe/characters';

const ROLE = 9;
const FRAME = { width: 500, height: 420 };
const FIGURE = { width: 255, height: 364 };
const dance = soloDances.find(({ clip }) => clip === 'mirror')!;
const MEDAL = 132;

export default root([
  mask(),
  box({ name: 'bg', ...FRAME, ...middle, centerX: 0, centerY: 150 }, [
    rays({ x: FRAME.width / 2, y: -170 }),
    image(largeFigureOf(ROLE), { ...FIGURE, centerX: 0, y: -386 }),
    panel('dialog', FRAME),
    ribbon('热门角色', { width: 300, y: -30 }),
    box({ width: MEDAL, height: MEDAL, x: 38, y: 78 }, [
      image('res/ui/pnl_dance/dance_frame.png', { x: -9, y: -9, width: MEDAL + 18, height: MEDAL + 18 }),
      image(moodPicture(dance.mood), { width: MEDAL, height: MEDAL }),
      image(dancePicture(dance), { name: 'spriteDanceIcon', x: 17, y: 17, width: 98, height: 98 }),
    ]),
    group({ name: 'nodeDesc', x: 332, y: 94 }),
    progress(230, 'pink', { name: 'barMaskProgress', countName: 'labelProgress', x: 216, y: 176 }),
    group({ x: FRAME.width / 2, y: 322 }, [
      hidden(button('教我跳', { name: 'buttonShow', size: 'large', width: 220 })),
      hidden(button('教我跳', { name: 'buttonAdv', size: 'large', width: 200, flag: true })),
      hidden(button('放 弃', { name: 'buttonCancel', tone: 'lilac', size: 'large', width: 200 })),
    ]),
    roundButton('close', { name: 'buttonClose', x: FRAME.width - 14, y: 12 }),
  ]),
]);

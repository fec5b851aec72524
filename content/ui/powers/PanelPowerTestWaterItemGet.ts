/** A new drop, and above it the five places where drops are collected. Code lets it fly to its own place. */
import {
  button,
  celebration,
  group,
  halo,
  label,
  middle,
  panel,
  pictureBox,
  ribbon,
  root,
  roundButton,
} from '../../kit';
import { token } from './scene';

const ITEM = 170;
/** Code lets the drops pulse between this size and their full one. */
const SMALL = 0.6;

const place = (index: number) =>
  token(index + 1, {
    x: (index - 2) * 100,
    width: ITEM,
    height: ITEM,
    scale: SMALL,
    count: label('', 'caption', 110, { x: 82, y: 122, fontSize: 34 }),
  });

export default root([
  celebration(-10),
  group({ name: 'bg', centerX: 0, centerY: 0 }, [
    halo({ y: 10 }),
    panel('dialog_lilac', { width: 540, height: 162, x: -270, y: -369 }),
    ribbon('获得水滴', { tone: 'lilac', width: 330, y: -410 }),
    group({ name: 'nodeAllItem', y: -288 }, [0, 1, 2, 3, 4].map(place)),
    group({ name: 'nodeItem', y: 10 }, [
      pictureBox(ITEM, ITEM, { name: 'spriteIcon', ...middle }),
      label('', 'onNight', 90, { name: 'labelCount', x: 40, y: 50, height: 46, fontSize: 36 }),
    ]),
    group({ name: 'spriteBottom', y: 240 }, [button('收 下', { name: 'buttonSure', size: 'large', width: 250 })]),
    roundButton('close', { name: 'buttonClose', x: 252, y: -366 }),
  ]),
]);

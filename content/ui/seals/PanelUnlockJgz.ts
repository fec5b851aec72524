/** Six gems around a princess. Each brings a part of the mirror suit, and with the last one she comes. */
import { box, button, dialog, image, label, middle, rays, stack, type ViewNode } from '../../kit';
import { TURN } from '../../models/shape/numbers';
import { figureOf } from '../../models/wardrobe/characters';

const SIZE = 420;
const RADIUS = 162;

/** One of the two layers of gems, which code shows one by one. */
const ring = (name: string, pictureOf: (index: number) => string): ViewNode =>
  box(
    { name, width: SIZE, height: SIZE },
    Array.from({ length: 6 }, (_, index) => {
      const angle = ((index - 2.5) / 6) * TURN;
      const place = { x: SIZE / 2 + Math.sin(angle) * RADIUS, y: SIZE / 2 - Math.cos(angle) * RADIUS };
      return image(`res/ui/seals/${pictureOf(index)}.png`, { ...middle, ...place });
    }),
  );

export default dialog({
  title: '绛公主的宝石',
  width: 500,
  close: 'buttonClose',
  body: [
    stack({}, [
      rays({ width: 420, height: 420 }),
      image(figureOf(27), { width: 240, height: 343 }),
      ring('spriteHsItems', () => 'gem_socket'),
      ring('spriteUnItems', (index) => `gem_${index}`),
    ]),
    label('每颗宝石，都会带来一件魔镜妆饰！', 'note', SIZE, { fontSize: 21 }),
  ],
  buttons: [
    button('150', { name: 'buttonBuy', cost: 'diamond', width: 180 }),
    button('免费领取', { name: 'buttonAdv', sign: 'video', width: 226 }),
    button('召唤绛公主', { name: 'buttonUnlock', size: 'large', width: 270 }),
  ],
});

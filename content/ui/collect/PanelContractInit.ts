import { box, button, group, image, middle, root, tappable } from '../../kit';
import { degrees } from '../../models/shape/numbers';
import { figureOf } from '../../models/wardrobe/characters';
import { WHEEL_ORDER } from './wheel';

const art = (name: string) => `res/ui/pnl_contract_init/${name}`;
const SECTOR = 360 / WHEEL_ORDER.length;
/** A petal reacts to taps in this box, whose bottom edge is this far from the middle of the wheel. */
const PETAL = { width: 128, height: 232, from: 46 };
/** How far to the side and how far up or down the middles of the dolls are. No feet may touch the head below them. */
const FIGURE = { aside: 188, up: 212, width: 125, height: 180 };

const petal = (doll: number, index: number) => {
  const over = { centerX: 0, bottom: -6 };
  return tappable(
    box(
      {
        name: `buttonRole${doll}`,
        width: PETAL.width,
        height: PETAL.height,
        anchorX: 0.5,
        anchorY: 1 + PETAL.from / PETAL.height,
        rotation: index * SECTOR,
      },
      [image(art(`petal_${doll}.png`), over), image(art('petal_light.png'), { name: `spriteActive${doll}`, ...over })],
    ),
  );
};
const figure = (doll: number, index: number) => {
  const angle = degrees(index * SECTOR);
  const { aside, up, width, height } = FIGURE;
  // The doll grows from her feet.
  const place = { anchorX: 0.5, anchorY: 1, x: Math.sin(angle) * aside, y: height / 2 - Math.cos(angle) * up };
  return image(figureOf(doll), { name: `spriteRole${doll}`, ...place, width, height });
};

export default root([
  group({ name: 'anchorCenter', centerX: 0, centerY: 0 }, [group({ name: 'bg' }, [image(art('bg.jpg'), middle)])]),
  group({ centerX: 0, centerY: 0 }, [
    // The chosen petal grows, and must still fit on the narrowest screen.
    group({ scale: 0.92 }, [
      group({ name: 'boxButtons' }, WHEEL_ORDER.map(petal)),
      image(art('circle.png'), { name: 'spriteCenterCircle', ...middle }),
      ...WHEEL_ORDER.map(figure),
    ]),
    image(art('title.png'), { name: 'spriteTitle', ...middle, y: -392 }),
    button('就选她啦', { name: 'buttonOk', size: 'large', width: 260, y: 394 }),
  ]),
]);

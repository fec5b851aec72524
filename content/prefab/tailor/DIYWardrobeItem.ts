/** A garment of the handmade wardrobe. The flag says that it has not been painted yet. */
import { box, hidden, icon, image, label, panel, sprite } from '../../kit';

const CARD = { width: 140, height: 184 };

export default box({ width: 150, height: 196 }, [
  panel('card', { ...CARD, x: 5, y: 4 }),
  hidden(panel('card_on', { name: 'select', ...CARD, x: 5, y: 4 })),
  sprite(116, 116, { name: 'icon', x: 17, y: 20 }),
  box({ name: 'falg', width: 130, height: 40, x: 10, y: 142 }, [
    panel('pill', { width: 112, height: 34, x: 9 }, [
      image(icon('brush'), { x: 6, y: 2, width: 28, height: 28 }),
      label('去喷绘', 'name', 70, { x: 34, y: 2, height: 29, fontSize: 18 }),
    ]),
  ]),
]);

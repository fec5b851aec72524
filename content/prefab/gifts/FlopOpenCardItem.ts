/** A card in front of the others. Its origin is its middle. */
import { button, group, image, label, middle, panel, rays, sprite } from '../../kit';

const CARD = { width: 240, height: 296 };
/**
 * This puts the middle of the front on the origin: its corner is at -120, -148. The back gets
 * there by its anchor instead.
 */
const place = { x: -CARD.width / 2, y: -CARD.height / 2 };

/**
 * The back comes after the front, so it covers the prize until code takes it away.
 */
export default group({}, [
  group({ name: 'spriteEffect' }, [rays({ width: 460, height: 460 })]),
  panel('card_gold', { name: 'spriteOpenCard', ...CARD, ...place }, [
    sprite(160, 160, { name: 'imageIcon', x: 40, y: 36 }),
    label('', 'count', CARD.width, { name: 'labelAwardCount', y: 214, height: 44, fontSize: 34 }),
  ]),
  image('res/ui/gifts/card_back.png', { name: 'spriteOffCard', ...CARD, ...middle }),
  button('确定', { name: 'buttonOpenSure', width: 200, y: 210 }),
]);

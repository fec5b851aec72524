/** An activity: its picture, and a button below the title. */
import { BANNER } from '../../hot/banner';
import { box, button, hidden, image, kit, ofCard, sprite } from '../../kit';

/**
 * Three buttons share this place, so at most one of them may be visible.
 */
const GO = { size: 'small', width: 158, x: 374, y: 134 } as const;

/**
 * Only the picture shows at first: both flags and all three buttons wait for code. The two flags
 * share a corner as well, so they exclude each other. The 8 extra in height stay free below the
 * picture.
 */
export default box({ ...BANNER, height: BANNER.height + 8 }, [
  sprite(BANNER.width, BANNER.height, { name: 'spriteBg' }),
  hidden(image(kit('flag_hot'), { name: 'spriteHotFlag', x: 12, y: 10 })),
  hidden(image(kit('flag_fresh'), { name: 'spriteNewFlag', x: 12, y: 10 })),
  hidden(ofCard(BANNER, button('前 往', { name: 'buttonGo', ...GO }))),
  hidden(button('解锁', { name: 'buttonUnlock', tone: 'gold', flag: true, ...GO })),
  hidden(button('前往', { name: 'buttonGoAd', tone: 'gold', flag: true, ...GO })),
]);

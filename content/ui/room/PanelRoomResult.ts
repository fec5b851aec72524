import { backdrop, button, group, middle, plate, root } from '../../kit';

export default root([
  // The background is centred, so that the doll's feet are on its stage on every screen.
  backdrop('res/ui/bg/suit_bg.jpg'),
  plate('card_pink', '', 440, 92, { name: 'boxTip', ...middle, centerX: 0, top: 70, textName: 'labelTip' }),
  group({ centerX: 0, bottom: 160 }, [
    button('返回', { name: 'buttonBack', size: 'large', width: 220 }),
    group({ name: 'spriteBannerBtn', x: 123 }),
  ]),
]);

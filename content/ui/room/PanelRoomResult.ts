import { backdrop, button, group, label, middle, panel, root } from '../../kit';

export default root([
  // The background is centred, so that the doll's feet are on its stage on every screen.
  backdrop('res/ui/bg/suit_bg.jpg'),
  panel('card_pink', { name: 'boxTip', width: 440, height: 92, ...middle, centerX: 0, top: 70 }, [
    label('', 'name', 400, { name: 'labelTip', x: 20, y: 22, height: 44 }),
  ]),
  group({ centerX: 0, bottom: 160 }, [
    button('返回', { name: 'buttonBack', size: 'large', width: 220 }),
    group({ name: 'spriteBannerBtn', x: 123 }),
  ]),
]);

import { backdrop, healthAdvice, image, logos, middle, root } from '../../kit';

export default root([
  backdrop('res/ui/pnl_loading/loadin_bg1.jpg', { name: 'bg' }),
  image('res/ui/pnl_loading/role0.png', { centerX: 0, centerY: 40 }),
  logos,
  healthAdvice([image('res/ui/pnl_loading/art_01.png', { name: 'spriteTips', ...middle, centerX: 0, bottom: 12 })]),
]);

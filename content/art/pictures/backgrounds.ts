import { FULL_SCREEN, type Picture } from '../picture';
import { boutique } from '../scenes/boutique';
import { photoWall, photoWallSize } from '../scenes/photoWall';
import { showcase } from '../scenes/showcase';

export default [
  { path: 'res/ui/bg/over_bg.jpg', ...photoWallSize, draw: photoWall, in3D: true },
  { path: 'res/ui/bg/suit_bg.jpg', ...FULL_SCREEN, draw: showcase },
  { path: 'res/ui/bg/shop_bg.jpg', ...FULL_SCREEN, draw: boutique },
] satisfies Picture[];

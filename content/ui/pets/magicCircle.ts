/** The magic circle that calls the deer, and its gems. */
import { group, image, middle } from '../../kit';

export const magicCircle = group({ name: 'nodeFaZheng' }, [
  image('res/ui/pnl_pet/circle.png', { ...middle, width: 330, height: 330 }),
]);

/** A gem in its socket. */
export const gemInSocket = (gem: string, index: number, x: number, y: number, size: number) =>
  group({ name: `spriteDiamondBg${index + 1}`, x, y }, [
    image('res/ui/pnl_pet/socket.png', { ...middle, width: size, height: size }),
    image(`res/ui/pnl_pet/gem_${gem}.png`, {
      name: `spriteDiamond${index + 1}`,
      ...middle,
      width: size - 8,
      height: size - 8,
    }),
  ]);

/** What the screens of the life story share. */
import { image, type ViewNode } from '../../kit';

export const picture = (name: string) => `res/ui/zhenzhen_life/${name}.png`;
export const garden = (): ViewNode => image('res/ui/zhenzhen_life/bg.jpg', { centerX: 0, centerY: 0 });

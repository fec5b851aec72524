/** What the screens of the life story share. */
import { backdrop, type ViewNode } from '../../kit';

export const picture = (name: string) => `res/ui/zhenzhen_life/${name}.png`;
export const garden: ViewNode = backdrop('res/ui/zhenzhen_life/bg.jpg');

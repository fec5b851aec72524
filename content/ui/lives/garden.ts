/** What the entry page and the game of the life story share. */
import { image, label, middleRow, panel, type ViewNode } from '../../kit';

export const picture = (name: string) => `res/ui/zhenzhen_life/${name}.png`;
export const garden = (): ViewNode => image('res/ui/zhenzhen_life/bg.jpg', { centerX: 0, centerY: 0 });

const KINDS = [
  ['music', '音乐'],
  ['wisdom', '智慧'],
  ['kindness', '爱心'],
] as const;
/** Explains the symbols on the choices. */
export const legend = (y: number): ViewNode =>
  panel('pill', { width: 360, height: 46, x: -180, y }, [
    middleRow(
      { x: 180, y: 4, gap: 4 },
      KINDS.flatMap(([sign, word]) => [
        image(picture(`sign_${sign}`), { width: 38, height: 38 }),
        label(word, 'name', 58, { height: 38, fontSize: 22 }),
      ]),
    ),
  ]);

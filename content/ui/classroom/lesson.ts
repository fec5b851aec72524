/** What the canteen and the music room share. */
import { box, group, image, label, middle, middleRow, panel, type ViewNode, withScript } from '../../kit';

const picture = (name: string) => `res/ui/pnl_canteen/${name}.png`;

const mark = (number: number) =>
  box({ width: 48, height: 48 }, [
    image(picture('undone'), { width: 48, height: 48 }),
    image(picture('done'), { name: `spriteProgress${number}`, x: 24, y: 24, ...middle }),
  ]);

/** How much of the lesson is done. The numbers are those of the three marks, from left to right. */
export const lessonProgress = (words: string, marks: readonly [number, number, number]): ViewNode =>
  group({ centerX: 0, top: 0 }, [
    panel('pill', { width: 330, height: 62, x: -165, y: 30 }, [
      label(words, 'name', 116, { x: 20, y: 12, height: 34, fontSize: 23 }),
      middleRow({ gap: 6, x: 228, y: 6 }, marks.map(mark)),
    ]),
  ]);

const plate = (number: number) => group({ name: `nodePlate${number}` }, [image(picture('plate'), { x: -78, y: 12 })]);
/** Two plates, whose middles are this far apart. */
export const plates = (x: number, y: number, apart: number): ViewNode =>
  withScript(group({ name: 'layoutPlates', x, y }, [plate(1), plate(2)]), 'UIHVLayout', { itemSize: apart });

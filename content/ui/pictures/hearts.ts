/** The energy of the picture quiz. */
import { box, group, image, kit, label, middle, panel, pressable, row, type ViewNode } from '../../kit';

export const HEART = 'res/ui/quiz/heart.png';

/** The player's energy, with a button to get more. */
export const energy = (): ViewNode =>
  group({ right: 0, top: 0 }, [
    box({ width: 172, height: 64, x: -180, y: 20 }, [
      panel('pill', { x: 10, y: 9, width: 134, height: 46 }),
      image(HEART, { x: -6, y: 2, width: 60, height: 60 }),
      label('', 'count', 80, { name: 'labelEnergy', x: 46, y: 16, height: 32 }),
      pressable(
        box({ name: 'buttonStrengthAdd', width: 64, height: 64, x: 146, y: 32, ...middle }, [
          image(kit('add'), { x: 12, y: 12, width: 40, height: 40 }),
        ]),
      ),
    ]),
  ]);

/** An amount of it. */
export const hearts = (words: string, size = 48): ViewNode =>
  row({ gap: 4 }, [
    image(HEART, { width: size, height: size }),
    label(words, 'name', size * 1.6, { height: size, fontSize: Math.round(size * 0.62), align: 'left' }),
  ]);

/** The energy of the picture quiz. */
import { energyCounter, group, image, label, place, row, type ViewNode } from '../../kit';

export const HEART = 'res/ui/quiz/heart.png';

/** The player's energy, in the top right corner. */
export const energy: ViewNode = group({ right: 0, top: 0 }, [place(-180, 20, energyCounter(HEART))]);

/** An amount of it. */
export const hearts = (words: string, size = 48): ViewNode =>
  row({ gap: 4 }, [
    image(HEART, { width: size, height: size }),
    label(words, 'name', size * 1.6, { height: size, fontSize: Math.round(size * 0.62), align: 'left' }),
  ]);

import { box, hidden, icon, image, middle } from '../../kit';

const SIZE = 76;

/** A gift bag that can be found in a lesson. `showGiftBag` shows one of them. */
export const giftBag = (number: number, x: number, y: number) =>
  hidden(
    box({ name: `nodeGiftBag${number}`, width: SIZE, height: SIZE, x, y, ...middle }, [
      image(icon('gift'), { width: SIZE, height: SIZE }),
    ]),
  );

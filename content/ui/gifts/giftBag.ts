import { box, hidden, image, middle } from '../../kit';

const SIZE = 76;

/** A gift bag that can be found in a lesson. `GiftBags` shows one of them. */
export const giftBag = (number: number, x: number, y: number) =>
  hidden(
    box({ name: `nodeGiftBag${number}`, width: SIZE, height: SIZE, x, y, ...middle }, [
      image('res/ui/icon/gift.png', { width: SIZE, height: SIZE }),
    ]),
  );

/** The mark of a rarity above a list of cards. It has two looks, of which code shows one. */
import { box, called, hidden, middle, pressable, tabFace, type ViewNode } from '../kit';
import { touch } from '../kit/theme/metrics';

/** `x`, `y` is the middle of the mark. */
interface Place {
  readonly x: number;
  readonly y: number;
  readonly width: number;
}

export const rarityMark = (name: string, words: string, place: Place): ViewNode =>
  pressable(
    box({ name, height: touch, ...middle, ...place }, [
      called('spriteActive', hidden(tabFace(words, 'pink', place.width))),
      called('spriteNormal', tabFace(words, 'lilac', place.width)),
    ]),
  );

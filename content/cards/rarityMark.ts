/** The mark of a rarity above a list of cards. It has two looks, of which code shows one. */
import { box, buttonFace, called, hidden, middle, pressable, type ViewNode } from '../kit';
import { touch } from '../kit/theme/metrics';

/** `x`, `y` is the middle of the mark. */
interface Place {
  readonly x: number;
  readonly y: number;
  readonly width: number;
}

export function rarityMark(name: string, words: string, place: Place): ViewNode {
  const look = (tone: 'pink' | 'lilac') =>
    buttonFace(words, { tone, size: 'small', width: place.width, anchorX: 0, anchorY: 0 });
  return pressable(
    box({ name, height: touch, ...middle, ...place }, [
      called('spriteActive', hidden(look('pink'))),
      called('spriteNormal', look('lilac')),
    ]),
  );
}

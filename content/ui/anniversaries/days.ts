/**
 * What the presents and the quests of the anniversaries share: the tabs of the three days, and the chips that were won.
 */
import { box, group, hidden, image, panel, pressable, type Sized, type ViewNode } from '../../kit';

/** The tab of a day. While the day is chosen, code shows its mark, which covers the rest. */
export const dayTab = (day: number, size: Sized, look: ViewNode, mark: ViewNode): ViewNode =>
  pressable(box({ name: `buttonType${day}`, ...size }, [look, hidden(mark)]));

/** Where what is beside the character starts. */
export const BESIDE = 198;

/** A place for each chip, beside the character. Code shows as many of them as the player has. */
export const chipRow = (chip: string, count: number, size: number, y: number): ViewNode => {
  const places = Array.from({ length: count }, (_, index) => index * (size + 6));
  const inside = size - 8;
  return group({ x: BESIDE, y }, [
    ...places.map((left) => panel('well', { width: size, height: size, x: left })),
    box(
      { name: 'spriteFragment', width: count * (size + 6), height: size },
      places.map((left) => image(`res/icon/${chip}.png`, { x: left + 4, y: 4, width: inside, height: inside })),
    ),
  ]);
};

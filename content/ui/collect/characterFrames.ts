/**
 * The frames of a character's card: dolls have a blue one, humans a pink one. The name is on the plate at the bottom.
 */
import { image, kit, panel, type ViewNode } from '../../kit';

interface Card {
  readonly width: number;
  readonly height: number;
  /** The height of the plate. */
  readonly plate: number;
}

const EDGE = 5;

export const characterFrames = ({ width, height, plate }: Card): readonly ViewNode[] => {
  const frame = (name: string, tone: 'sky' | 'pink') =>
    panel(`card_${tone}`, { name, width, height }, [
      image(kit(`flag_${tone}`), { x: EDGE, y: height - plate - 8, width: width - 2 * EDGE, height: plate }),
    ]);
  return [frame('spriteBoderDoll', 'sky'), frame('spriteBoderHuman', 'pink')];
};

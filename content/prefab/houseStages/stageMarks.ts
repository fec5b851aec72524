/** The marks that any stage in a list can have: a lock, the flag of an ad, and the mark for a solved stage. */
import { adFlag, hidden, image, kit, type ViewNode } from '../../kit';

/** `x` and `y` are those of the bottom right corner. */
export const stageMarks = (x: number, y: number, size: number): readonly ViewNode[] => {
  const corner = { x: x - size, y: y - size, width: size, height: size };
  return [
    hidden(image(kit('card_lock'), { name: 'lockNode', ...corner })),
    hidden(adFlag(size, { name: 'spriteAdv', x: corner.x, y: corner.y })),
    hidden(image('res/ui/house_stage/solved.png', { name: 'spriteFinished', ...corner })),
  ];
};

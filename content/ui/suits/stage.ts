/** What all pages with the doll on her stage share. */
import { box, image, kit, list, type ViewNode } from '../../kit';

/** The sky behind the stage. It is centred, as she is. */
export const sky = image('res/ui/bg/suit_bg.jpg', { centerX: 0, centerY: 0 });

/** A drag here turns her. */
export const touchArea = (bottom: number) =>
  box({ name: 'touchNode', width: 576, height: 700, left: 0, right: 0, top: 0, bottom });

/** As wide as the widest screen. */
const WIDTH = 768;

/** The parts below her, in rows that scroll sideways. Code slides them in from below. */
export function partsBelow(
  cell: readonly [width: number, height: number],
  rows: number,
  more: readonly ViewNode[] = [],
) {
  const height = cell[1] * rows + 36;
  // The sheet reaches down to the edge of tall screens.
  const shelf = image(kit('sheet'), { name: 'imagePartBg', width: WIDTH, height: height + 140 });
  const parts = list('reuseScrollParts', 552, cell[1] * rows, { cell, columns: rows, vertical: false, x: 108, y: 24 });
  return box({ width: WIDTH, height, centerX: 0, bottom: 0 }, [
    box({ name: 'bottomNode', width: WIDTH, height }, [shelf, parts, ...more]),
  ]);
}

/** A song: its disc, its name, and how to get it. */
import { adFlag, box, group, image, kit, label, panel, sprite } from '../../kit';

const ROW = { width: 436, height: 108 };
/**
 * The x makes room for a flag before the words. With 0 they run from 6 to 106, with 30 from 36 to
 * 106, so they end at the same place in both tags.
 */
const tag = (frame: 'card_pink' | 'card_gold', x: number) =>
  panel(frame, { width: 112, height: 50 }, [
    label('选它', 'name', 100 - x, { x: 6 + x, y: 8, height: 32, fontSize: 21 }),
  ]);

/**
 * The lock and both tags lie on the same part of the row, and nothing here hides them, so the
 * state of the song must decide which one is seen.
 */
export default box({ width: ROW.width, height: ROW.height + 10 }, [
  panel('row', { ...ROW, y: 5 }),
  sprite(92, 92, { name: 'spriteCdBg', x: 14, y: 13 }),
  label('', 'name', 190, { name: 'labelName', x: 116, y: 40, height: 38, fontSize: 25, align: 'left' }),
  image(kit('card_lock'), { name: 'lockNode', x: 342, y: 34, width: 50, height: 50 }),
  group({ name: 'nodeNormal', x: 308, y: 34 }, [tag('card_pink', 0)]),
  group({ name: 'nodeAdv', x: 308, y: 34 }, [tag('card_gold', 30), adFlag(36, { x: 8, y: 6 })]),
]);

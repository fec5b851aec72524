/** A row of the ranking of recordings. */
import { box, hidden, icon, image, kit, label, middle, panel } from '../../kit';

/**
 * The three flags share one place and start hidden. The place goes only into the name, "rank1" to
 * "rank3", by which code can find the flag to show.
 */
const medal = (place: number, frame: 'flag_gold' | 'flag_sky' | 'flag_pink') =>
  hidden(image(kit(frame), { name: `rank${place}`, x: 8, y: 32, width: 112, height: 46 }));

/**
 * The rank label follows the flags, so its text lies on top of the one that is shown.
 */
const row = panel('row', { y: 8, width: 470, height: 108 }, [
  image('res/icon_head/main.png', { name: 'head', x: 164, y: 54, width: 76, height: 76, ...middle }),
  medal(1, 'flag_gold'),
  medal(2, 'flag_sky'),
  medal(3, 'flag_pink'),
  label('', 'name', 104, { name: 'rank', x: 12, y: 36, height: 40 }),
  label('', 'name', 150, { name: 'name', x: 214, y: 34, height: 40, align: 'left', fontSize: 23 }),
  box({ x: 368, y: 38, width: 90, height: 36 }, [
    image(icon('heart'), { width: 34, height: 34 }),
    label('', 'count', 56, { name: 'desc', x: 36, height: 34, align: 'left' }),
  ]),
]);

/**
 * The row covers 8 to 116 of the 120, which leaves a gap between neighbours.
 */
export default box({ width: 470, height: 120 }, [row]);

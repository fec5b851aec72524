/** What both screens with a hand share: the table, the hand's holder, and the brush. */
import { backdrop, type Extra, group, image, middle, type ViewNode } from '../../kit';

export const pictureOf = (name: string) => `res/ui/pnl_manicure/${name}.png`;
export const TABLE = 'res/ui/bg/manicure_table.jpg';

/** The table covers the screen, and stays in its middle. */
export const table: ViewNode = backdrop(TABLE, { name: 'bg' });

/** The hand slides in from above. `nodeOperate` is the middle of the area where things can be dropped. */
export const handPlace = (edges: Extra): ViewNode =>
  group(edges, [group({ name: 'nodeAvatar' }), group({ name: 'nodeOperate', y: 40 })]);

/** The handle and the golden ring of a brush, whose wet tip code puts at -32, -35. */
export const brushLayers = (prefix: string): { body: ViewNode; head: ViewNode; light: ViewNode } => ({
  body: image(pictureOf('brush_body'), { name: `${prefix}Body`, ...middle, x: 18, y: 15 }),
  head: image(pictureOf('brush_head'), { name: `${prefix}Head`, ...middle, x: -14, y: -17 }),
  light: image(pictureOf('brush_light'), { name: `${prefix}Light`, ...middle, x: 14, y: 11 }),
});

/** The little dish on which the next thing lies. */
export const dish = (children: readonly ViewNode[], extra: Extra): ViewNode =>
  group({ name: 'nodeIcon', ...extra }, [image(pictureOf('dish'), middle), ...children]);

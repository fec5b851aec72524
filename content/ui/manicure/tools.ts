/** What both screens with a hand share: the table, the hand's holder, and the brush. */
import { backdrop, type Extra, group, image, middle, type ViewNode } from '../../kit';

export const pictureOf = (name: string) => `res/ui/pnl_manicure/${name}.png`;
export const TABLE = 'res/ui/bg/manicure_table.jpg';

/** The table covers the screen, and stays in its middle. */
export const table: ViewNode = backdrop(TABLE, { name: 'bg' });

/** The hand slides in from above. `nodeOperate` is the middle of the area where things can be dropped. */
export const handPlace = (edges: Extra): ViewNode =>
  group(edges, [group({ name: 'nodeAvatar' }), group({ name: 'nodeOperate', y: 40 })]);

/**
 * The handle and the golden ring of a brush, whose wet tip code puts at -32, -35. `name` begins the names of the layers
 * if code moves them.
 */
export function brushLayers(name?: string) {
  const layer = (layerName: string, picture: string, x: number, y: number) =>
    image(pictureOf(picture), { name: name && name + layerName, ...middle, x, y });
  return {
    body: layer('Body', 'brush_body', 18, 15),
    head: layer('Head', 'brush_head', -14, -17),
    light: layer('Light', 'brush_light', 14, 11),
  };
}

/** The little dish on which the next thing lies. */
export const dish = (children: readonly ViewNode[], extra: Extra): ViewNode =>
  group({ name: 'nodeIcon', ...extra }, [image(pictureOf('dish'), middle), ...children]);

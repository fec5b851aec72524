/**
 * Panels are made on the smallest screen. What reaches its edge must also reach the edge of tall phones, which show
 * more above and below the panel, and of tablets, which are wider.
 */
import { Prefab, type Sprite, type ViewNode } from '../../src/platform';
import { fitScreen } from '../../src/start/scene/fitScreen';
import { beyond, screen } from '../kit/theme/metrics';
import type { ViewSource } from '../pipeline/views';
import { openPicture } from './openPicture';

const sideways = (screen.maxWidth - screen.width) / 2;
/** Screens that show more than the smallest one on two of their sides. */
const SHAPES = [
  { name: 'tall phones', width: screen.width, height: screen.maxHeight, sides: ['top', 'bottom'], more: beyond },
  { name: 'tablets', width: screen.maxWidth, height: screen.height, sides: ['left', 'right'], more: sideways },
] as const;
type Shape = (typeof SHAPES)[number];
type Side = Shape['sides'][number];

/** Edges within this many pixels count as the same. */
const NEAR = 8;
/** A frame reaches at most this far beyond its list. */
const FRAME = 48;
/** A picture ends in a hard line if at least this fraction of its outermost pixels is opaque. */
const HARD = 0.5;
const OPAQUE = 200;

/** A node as it is seen from one side of the screen. */
interface Seen {
  readonly json: ViewNode;
  /** Where it starts and ends, counted from that side. */
  readonly from: number;
  readonly to: number;
  /** Its middle along that side, and its size there. */
  readonly middle: number;
  readonly breadth: number;
}

/** The content of a view file, without its scripts. */
const nodesOf = (view: ViewNode): ViewNode =>
  JSON.parse(JSON.stringify(view, (key, value) => (key === 'scripts' ? undefined : value)));
/** Lays a view out on a screen. As in the game, the mask covers all of it. */
export function layOut(view: ViewNode, { width, height }: Pick<Shape, 'width' | 'height'>): Sprite {
  const { canvasFitWidth, canvasFitHeight } = fitScreen(width, height);
  const root = new Prefab(nodesOf(view)).create();
  root.pos((width - canvasFitWidth) / 2, (height - canvasFitHeight) / 2);
  Object.assign(root, { width: canvasFitWidth, height: canvasFitHeight });
  const mask = root.children.find(({ name }) => name === 'cc_mask');
  if (mask) Object.assign(mask, { x: -root.x, y: -root.y, width, height });
  return root;
}
function look(node: Sprite, json: ViewNode, side: Side, shape: Shape): Seen[] {
  const start = node.localToGlobal({ x: 0, y: 0 });
  const end = node.localToGlobal({ x: node.width, y: node.height });
  const [along, across, size] =
    side === 'top' || side === 'bottom' ? (['y', 'x', 'height'] as const) : (['x', 'y', 'width'] as const);
  const ends = [start[along], end[along]].map((edge) =>
    side === 'top' || side === 'left' ? edge : shape[size] - edge,
  );
  const seen = {
    json,
    from: Math.min(...ends),
    to: Math.max(...ends),
    middle: (start[across] + end[across]) / 2,
    breadth: Math.abs(end[across] - start[across]),
  };
  return [seen, ...node.children.flatMap((child, index) => look(child, json.children![index]!, side, shape))];
}

/** Whether a picture ends in a hard line at this side. */
async function endsHard(skin: string, side: Side): Promise<boolean> {
  const whole = await openPicture(skin);
  const size = await whole.metadata();
  const line = {
    top: { left: 0, top: 1, width: size.width, height: 1 },
    bottom: { left: 0, top: size.height - 2, width: size.width, height: 1 },
    left: { left: 1, top: 0, width: 1, height: size.height },
    right: { left: size.width - 2, top: 0, width: 1, height: size.height },
  }[side];
  const pixels = await whole.extract(line).ensureAlpha().extractChannel('alpha').raw().toBuffer();
  return pixels.filter((alpha) => alpha > OPAQUE).length >= HARD * pixels.length;
}

const skinOf = ({ json: { name, props } }: Seen) => (name === 'cc_mask' ? '' : `${props?.skin ?? ''}`);
/** Whether something scrolls towards the sides of a shape, and does not reach them by itself. */
const scrollsTo = ({ sides }: Shape, { json: { scripts = [] } }: Seen) =>
  scripts.some(
    ({ path, props }) =>
      /Scroll(List|View)$/.test(path) && !props?.isSpread && (props?.vertical === false) === (sides[0] === 'left'),
  );

async function faultsAt(side: Side, shape: Shape, seen: readonly Seen[]): Promise<string[]> {
  const pictures = seen.filter(skinOf);
  const isTablet = shape.name === 'tablets';
  const cut = pictures.filter(({ from, to }) => {
    if (from < 1 || from > shape.more + 1) return false;
    // Something at one side of a tablet may end anywhere.
    if (isTablet && to < shape.width - shape.more - 1) return false;
    return !pictures.some((next) => next.from < 1 && Math.abs(next.to - from) < NEAR);
  });
  const hard = await Promise.all(cut.map((picture) => endsHard(skinOf(picture), side)));
  const lists = seen.filter((list) => {
    if (!scrollsTo(shape, list) || list.from < 1 || (!isTablet && list.from > shape.more + 1)) return false;
    const around = pictures.filter(({ middle, breadth }) => Math.abs(middle - list.middle) < breadth / 2);
    return !around.some(({ from }) => from > 1 && from < list.from + NEAR && from > list.from - FRAME);
  });
  const place = `before the ${side} edge of ${shape.name}`;
  return [
    ...cut
      .filter((_, index) => hard[index])
      .map((picture) => `${skinOf(picture)} ends ${Math.round(picture.from)} ${place}`),
    ...lists.map(({ json, from }) => `the list ${json.name} is cut off ${Math.round(from)} ${place}`),
  ];
}

export async function checkEdges(views: Iterable<ViewSource>): Promise<string[]> {
  const faults: string[] = [];
  for (const { source, root } of views) {
    if (!source.startsWith('content/ui/')) continue;
    for (const shape of SHAPES) {
      const laidOut = layOut(root, shape);
      for (const side of shape.sides) {
        const found = await faultsAt(side, shape, look(laidOut, root, side, shape));
        faults.push(...found.map((fault) => `${source}: ${fault}`));
      }
    }
  }
  return faults;
}

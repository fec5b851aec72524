/** Functions that place nodes without counting pixels. */
import { box, change, type Extra, type ViewNode, withScript } from './node';

/** The size of a node on the screen, with its scale. */
export const sizeOf = ({ props }: ViewNode) => ({
  width: (props.width ?? 0) * (props.scaleX ?? 1),
  height: (props.height ?? 0) * (props.scaleY ?? 1),
});

/** Puts the top left corner of a node at x, y, whatever its anchor. */
export function place(x: number, y: number, node: ViewNode): ViewNode {
  const { width, height } = sizeOf(node);
  const { anchorX = 0, anchorY = 0 } = node.props;
  return { ...node, props: { ...node.props, x: x + width * anchorX, y: y + height * anchorY } };
}

interface Line extends Extra {
  gap?: number;
  /** The line closes up when code hides one of its nodes. */
  live?: boolean;
}

/** Lays nodes side by side, centred on one line. */
export const row = (options: Line, children: readonly ViewNode[]) => line(true, options, children);
/** Lays nodes one below the other, centred on one line. */
export const column = (options: Line, children: readonly ViewNode[]) => line(false, options, children);

function line(horizon: boolean, { gap = 12, live, ...extra }: Line, children: readonly ViewNode[]): ViewNode {
  const sizes = children.map(sizeOf);
  const thickness = Math.max(0, ...sizes.map(({ width, height }) => (horizon ? height : width)));
  let start = 0;
  const placed = children.map((child, index) => {
    const { width, height } = sizes[index]!;
    const here = horizon ? place(start, (thickness - height) / 2, child) : place((thickness - width) / 2, start, child);
    start += (horizon ? width : height) + gap;
    return here;
  });
  const length = Math.max(0, start - gap);
  const size = horizon ? { width: length, height: thickness } : { width: thickness, height: length };
  const node = box({ ...size, ...extra }, placed);
  return live ? withScript(node, 'UIHVLayout', { horizon, align: 'head', space: gap }) : node;
}

/** A row that is centred on x 0. It closes up and stays centred when code hides one of its nodes. */
export function middleRow({ gap = 12, ...extra }: Extra & { gap?: number }, children: readonly ViewNode[]): ViewNode {
  const laid = row({ gap }, children);
  const { width, height } = sizeOf(laid);
  const moved = laid.children?.map((child) => change(child, { x: (child.props.x ?? 0) - width / 2 }));
  return withScript(box({ ...extra, width: 0, height }, moved), 'UIHVLayout', { space: gap });
}

/** Lays nodes on top of each other, all centred on the same point. */
export function stack(options: Extra, children: readonly ViewNode[]): ViewNode {
  const width = options.width ?? Math.max(...children.map((child) => sizeOf(child).width));
  const height = options.height ?? Math.max(...children.map((child) => sizeOf(child).height));
  const centred = children.map((child) => {
    const own = sizeOf(child);
    return place((width - own.width) / 2, (height - own.height) / 2, child);
  });
  return box({ ...options, width, height }, centred);
}

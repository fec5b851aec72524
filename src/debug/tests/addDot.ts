import { Sprite } from '../../platform';

/** A white square with its middle at a given place, which shows developers where things are. */
export function addDot(parent: Sprite, x: number, y: number, size = 2): Sprite {
  const dot = parent.addChild(new Sprite());
  dot.graphics.drawRect(-size / 2, -size / 2, size, size, '#ffffff');
  dot.pos(x, y);
  return dot;
}

/** Nodes that jump and glide to other places. Positions are points of the node's parent unless said otherwise. */
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { jumpTo, OPTION, PROP, scaleTo, tween } from '../../core/motion/tween';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { registry } from '../../core/registry';
import { Mathf } from '../../core/tools/Mathf';
import { Sprite, type XY } from '../../platform';
import { getSelfGlobalPos, placeIn } from '../helper/places';

/** Pops a node up, then makes it jump to a point. The jump takes from 0.3 to 1 second, depending on its length. */
export function playScaleAndJump(node: Sprite, point: XY, scaleX = 1, scaleY = 1, alpha = 1, done: Done = () => {}) {
  const seconds = Mathf.lerpFromInverseLerp(0.3, 1, 100, 800, Mathf.distance(node, point));
  tween(node)
    .to(0.2, { scaleX: node.scaleX * 1.2, scaleY: node.scaleY * 1.2 }, OPTION.BACK_OUT)
    .parallel(
      tween<Sprite>().to(seconds, { scaleX, scaleY }),
      tween<Sprite>()
        .delay(seconds * 0.7)
        .to(seconds * 0.3, { alpha }),
      jumpTo(seconds, point.x, point.y, 100),
    )
    .call(done)
    .start();
}

/** The scale at which a node appears on the stage. */
function stageScale(node: Sprite | null): { scaleX: number; scaleY: number } {
  if (!node) return PROP.SCALE1;
  const above = stageScale(node.parent);
  return { scaleX: above.scaleX * node.scaleX, scaleY: above.scaleY * node.scaleY };
}

/**
 * Makes a node jump from the position and size of one node to those of another. @public For things that land on the
 * screen.
 */
export function playNodeScaleAndJump(
  node: Sprite,
  from: Sprite,
  to: Sprite,
  takeFromScale = true,
  takeToScale = true,
  parent = mgrPanel.getLayerNode(PANEL_LAYER.DIALOG),
  done?: Done,
) {
  const { x, y } = placeIn(parent, from);
  const target = placeIn(parent, to);
  node.pos(x, y);
  if (takeFromScale) Object.assign(node, stageScale(from));
  const { scaleX, scaleY } = takeToScale ? stageScale(to) : node;
  parent.addChild(node);
  playScaleAndJump(node, target, scaleX, scaleY, 1, done);
}

/** Makes a node vanish, spring up again and glide to a point. With `withMask` everything else is veiled meanwhile. */
export function playElasticAndMove(node: Sprite, point: XY, scale: XY, withMask = false, done: Done = () => {}) {
  if (withMask) showVeil();
  const scaleX = Math.abs(node.scaleX) * Mathf.sign(scale.x);
  const scaleY = Math.abs(node.scaleY) * Mathf.sign(scale.y);
  tween(node)
    .delay(0.2)
    .to(0.1, PROP.SCALE0)
    .to(0.3, { scaleX: scaleX * 1.2, scaleY: scaleY * 1.2 }, OPTION.BACK_OUT)
    .delay(0.2)
    .to(1, { x: point.x, y: point.y, scaleX: scale.x, scaleY: scale.y }, OPTION.SINE_IN_OUT)
    .call(done)
    .start();
}
function showVeil() {
  const veil = new Sprite();
  veil.loadImage(registry.GConfig.img_alpha_mask);
  Object.assign(veil, { width: _G.canvasWidth, height: _G.canvasHeight, alpha: 0 });
  mgrPanel.getLayerNode(PANEL_LAYER.DIALOG).addChild(veil);
  tween(veil).to(0.3, PROP.ALPHA1).delay(1.3).to(0.2, PROP.ALPHA0).removeSelf().start();
}
/**
 * Like `playElasticAndMove`, from the position of one node to that of another, in the given parent or on the stage.
 * @public For things that fly to their place.
 */
export function playNodeElasticAndMove(
  node: Sprite,
  from: Sprite,
  to: Sprite,
  parent?: Sprite | null,
  withMask?: boolean,
  done?: Done,
) {
  parent?.addChild(node);
  const { x, y } = parent ? placeIn(parent, from) : getSelfGlobalPos(from);
  const target = parent ? placeIn(parent, to) : getSelfGlobalPos(to);
  node.pos(x, y);
  Object.assign(node, stageScale(from));
  const { scaleX, scaleY } = stageScale(to);
  playElasticAndMove(node, target, { x: scaleX, y: scaleY }, withMask, done);
}

/** Makes an egg that was found jump to a point, where it vanishes. */
export function playColorEgg(node: Sprite, point: XY) {
  tween(node)
    .to(0.3, { scaleX: node.scaleX * 1.5, scaleY: node.scaleY * 1.5 }, OPTION.BACK_OUT)
    .parallel(tween<Sprite>().to(0.5, PROP.SCALE1), jumpTo(0.5, point.x, point.y, 100))
    .hide()
    .start();
}

/** Moves the node to a point of its parent. */
export function playMoveTo(node: Sprite, { x, y }: XY, scale: number, done: Done = () => {}) {
  tween(node)
    .delay(0.2)
    .to(1, { x, y, ...scaleTo(scale) }, OPTION.SINE_IN_OUT)
    .call(done)
    .start();
}
/** @public For things that fly to their place. */
export function playScaleAndMoveTo(node: Sprite, { x, y }: XY, middle: number, scale: number, done: Done = () => {}) {
  tween(node)
    .delay(0.2)
    .to(0.2, scaleTo(middle), OPTION.BACK_OUT)
    .to(1, { x, y, ...scaleTo(scale) }, OPTION.SINE_IN_OUT)
    .call(done)
    .start();
}

/** Makes a node jump to a point, growing from nothing on its way. */
export function playJumpTo(node: Sprite, seconds: number, { x, y }: XY, done: Done = () => {}) {
  Object.assign(node, PROP.SCALE_ALPHA0);
  tween(node)
    .parallel(jumpTo(seconds, x, y, 200), tween<Sprite>().to(seconds, PROP.SCALE_ALPHA1))
    .call(done)
    .start();
}

/**
 * Returns the height of a circular arc at each x up to the width, either above its ends or below its top.
 * @public For things that move in a ring.
 */
export function getCircleConverter(rise: number, width: number, upward = true): (x: number) => number {
  const middle = width / 2;
  const radius = (rise ** 2 + middle ** 2) / (2 * rise);
  const height = (x: number) => Math.sqrt(radius ** 2 - (x - middle) ** 2);
  return upward ? (x) => height(x) - (radius - rise) : (x) => radius - height(x);
}

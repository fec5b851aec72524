/** Nodes that come and go. */
import type { Done } from '../../contracts/shared';
import { Ease, OPTION, PROP, scaleTo, tween } from '../../core/motion/tween';
import { type Label, Sprite, type XY } from '../../platform';
import type { ViewBase } from '../base/ViewBase';
import { pivotOnMiddle } from '../helper/places';

export function playFadein(node: Sprite | null | undefined, delay = 0) {
  if (!node) return;
  node.alpha = 0;
  tween(node).delay(delay).to(0.2, PROP.ALPHA1).start();
}
/** Loads a list entry, and fades it in after this many seconds. */
export function fadeInEntry<Entry extends ViewBase>(entry: Entry, delay = 0): Entry {
  entry.tryCreate();
  entry.callIfLoaded(() => playFadein(entry.resNode, delay));
  return entry;
}
/** Shows a node by fading it in. */
export function fadeIn(node: Sprite, seconds = 0.3, delay = 0, done: Done = () => {}) {
  Object.assign(node, PROP.ALPHA0, { visible: true });
  tween(node, true).delay(delay).to(seconds, PROP.ALPHA1).call(done).start();
}
/** Shows a node that was faded out. If it is still visible, it comes back from there. */
export function fadeBack(node: Sprite, seconds = 0.3) {
  if (!node.visible) Object.assign(node, PROP.ALPHA0, { visible: true });
  tween(node, true).to(seconds, PROP.ALPHA1).start();
}
/** Hides a node by fading it out. */
export function fadeOut(node: Sprite, seconds = 0.3, done: Done = () => {}) {
  tween(node, true).to(seconds, PROP.ALPHA0).hide().call(done).start();
}
interface Growth {
  readonly delay?: number;
  readonly seconds?: number;
  readonly grown?: Done;
}
/** Shows a node by growing it from nothing. */
export function growIn(node: Sprite, { delay = 0, seconds = 0.3, grown = () => {} }: Growth = {}) {
  Object.assign(node, PROP.SCALE0, { visible: true });
  tween(node, true).delay(delay).to(seconds, PROP.SCALE1, OPTION.BACK_OUT).call(grown).start();
}
/** Hides a node by shrinking it to nothing. */
export function shrinkOut(node: Sprite, seconds = 0.3, done: Done = () => {}) {
  tween(node, true).to(seconds, PROP.SCALE0, OPTION.BACK_IN).hide().call(done).start();
}
/** Makes a speech bubble pop up, stay for this many seconds, and vanish. */
export function popBubble(bubble: Sprite, stays: number) {
  tween(bubble, true)
    .show()
    .to(0.3, PROP.SCALE1, OPTION.BACK_OUT)
    .delay(stays)
    .to(0.3, PROP.SCALE0, OPTION.BACK_IN)
    .start();
}
export function playScaleOnce(node: Sprite, delay = 0, seconds = 0.2) {
  Object.assign(node, PROP.SCALE_ALPHA0);
  tween(node).delay(delay).to(seconds, PROP.SCALE_ALPHA1, OPTION.BACK_OUT).start();
}
/** Brings a node down from this scale. It bounces once. */
export function playLanding(node: Sprite, from: number, landed: Done = () => {}) {
  Object.assign(node, scaleTo(from));
  tween(node, true).to(0.3, PROP.SCALE1).to(0.1, PROP.SCALE1_3).to(0.1, PROP.SCALE1).call(landed).start();
}
/** Pops the nodes up one after the other, and skips missing ones. */
export function playScaleOneByOne(delay: number, step: number, ...nodes: (Sprite | null | undefined)[]) {
  for (const [index, node] of nodes.filter((each) => !!each).entries()) playScaleOnce(node, delay + step * index);
}
/** @public For things that are visible for a moment. */
export function playScaleThenFadeOut(node: Sprite | null | undefined, done: Done = () => {}) {
  if (!node) return;
  const larger = { scaleX: node.scaleX * 1.5, scaleY: node.scaleY * 1.5 };
  tween(node)
    .parallel(tween<Sprite>().to(0.5, larger), tween<Sprite>().delay(0.4).to(0.1, PROP.ALPHA0))
    .call(done)
    .start();
}

/**
 * Makes a node spring up like jelly. With `float` it then floats up and down. @public For things that should catch the
 * eye.
 */
export function playAlert(node: Sprite, float = false) {
  Object.assign(node, PROP.SCALE0);
  const { quadOut } = Ease;
  const motion = tween(node, true)
    .to(0.2, { scaleX: 0.2, scaleY: 1.2 })
    .to(0.2, { scaleX: 1.1, scaleY: 0.9 }, { easing: quadOut })
    .to(0.1, { scaleX: 0.9, scaleY: 1.1 }, { easing: quadOut })
    .to(0.1, PROP.SCALE1, OPTION.BACK_OUT);
  if (float) motion.repeatForever(tween<Sprite>().to(0.8, { y: 60 }).to(0.8, { y: 74 }));
  motion.start();
}

/** Shows a node and slides it in. */
export function playMoveIn(node: Sprite, x = 0, seconds = 0.3, delay = 0) {
  node.visible = true;
  tween(node, true).delay(delay).to(seconds, { x }, OPTION.BACK_OUT).start();
}
/** Slides a node out and hides it. */
export function playMoveOut(node: Sprite, x: number, seconds = 0.3) {
  tween(node, true).to(seconds, { x }, OPTION.SINE_OUT).hide().start();
}
/** Slides a node to its place from this far away. */
export function playUiBackOutFrom(node: Sprite, offsetX: number, offsetY = 0, delay = 0, seconds = 0.3) {
  const { x, y } = node;
  node.pos(x + offsetX, y + offsetY);
  tween(node).delay(delay).to(seconds, { x, y }, OPTION.BACK_OUT).start();
}

/** Where groups of nodes wait outside the screen, by the names of their fields. They all slide in to 0. */
type Waiting<Name extends string> = Readonly<Record<Name, Partial<XY>>>;
type Groups<Name extends string> = NoInfer<Readonly<Record<Name, Sprite>>>;

export function placeGroupsOutside<Name extends string>(view: Groups<Name>, waiting: Waiting<Name>) {
  for (const name of Object.keys(waiting) as Name[]) Object.assign(view[name], waiting[name]);
}
export function slideGroupsIn<Name extends string>(view: Groups<Name>, waiting: Waiting<Name>) {
  for (const name of Object.keys(waiting) as Name[]) {
    tween<Sprite>(view[name], true).to(0.3, { x: 0, y: 0 }, OPTION.BACK_OUT).start();
  }
}

export function playTextOneByOne(label: Label, text: string, done?: Done | null, step = 0.1) {
  label.text = '';
  const motion = tween(label, true);
  const signs = [...text];
  for (const index of signs.keys()) {
    motion.delay(step).call(() => {
      label.text = signs.slice(0, index + 1).join('');
    });
  }
  if (signs.length === 0) done?.();
  else if (done) motion.call(done);
  motion.start();
}

/** Brings a node down like a stamp; it stays, and its print fades away around it. */
export function playStampEffect(stamp: Sprite, done: Done = () => {}, hold = 2) {
  const { texture } = stamp;
  if (texture && !texture.ready) {
    texture.once('ready', stamp, () => playStampEffect(stamp, done, hold));
    return;
  }
  pivotOnMiddle(stamp);
  Object.assign(stamp, scaleTo(3));
  tween(stamp)
    .to(0.2, PROP.SCALE1)
    .call(() => showPrint(stamp))
    .delay(hold)
    .call(done)
    .start();
}
function showPrint(stamp: Sprite) {
  const { parent, texture, width, height, pivotX, pivotY, x, y } = stamp;
  const print = Object.assign(new Sprite(), { texture, width, height, pivotX, pivotY, x, y });
  parent?.addChild(print);
  tween(print).to(0.2, { scaleX: 1.4, scaleY: 1.4, alpha: 0 }).removeSelf().start();
}

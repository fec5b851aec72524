/** Pictures that fly or pop up in front of the panels. Positions are points of the parent, by default the layer TIP. */
import type { EffectId, ItemId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { mgrRes } from '../../core/load/mgrRes';
import { bezierFromTo, OPTION, PROP, scaleTo, tween } from '../../core/motion/tween';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { Mathf } from '../../core/tools/Mathf';
import { db } from '../../data/tables/db';
import { Sprite, type XY } from '../../platform';
import { pivotOnMiddle } from '../helper/places';
import { playJumpTo, playScaleAndJump } from './jumps';
import { ReuseSprite } from './ReuseSprite';
import { TRAIL_EFFECT } from './trail';

/** Pixels per second. */
const SPEED = 500;

/** Takes a flying picture from the pool. The caller returns it at the end. */
function takeFlying(picture: string, { x, y }: XY, parent?: Sprite | null, trail: EffectId = TRAIL_EFFECT) {
  const flying = _G.poolManager.get(ReuseSprite, trail);
  (parent ?? mgrPanel.getLayerNode(PANEL_LAYER.TIP)).addChild(flying);
  flying.loadUrl(picture);
  flying.pos(x, y);
  return flying;
}
function jumpAway(flying: ReuseSprite, to: XY, scale: number, alpha: number, done?: Done) {
  playScaleAndJump(flying, to, scale, scale, alpha, () => {
    _G.poolManager.put(flying);
    done?.();
  });
  return flying;
}

export function playImageScaleAndJump(picture: string, from: XY, to: XY, parent?: Sprite | null, done?: Done) {
  return jumpAway(takeFlying(picture, from, parent), to, 1, 1, done);
}
export function playItemScaleAndJump(item: ItemId, from: XY, to: XY, parent?: Sprite | null, done?: Done) {
  const row = db.get_item_db(item);
  if (row) playImageScaleAndJump(row.icon, from, to, parent, done);
}
/** Makes an item's icon jump to a place, where it shrinks away. */
export function playItemScaleAndJumpToEmpty(item: ItemId, from: XY, to: XY, parent?: Sprite | null, done?: Done) {
  const row = db.get_item_db(item);
  if (row) jumpAway(takeFlying(row.icon, from, parent), to, 0.3, 0, done);
}
export function playItemJumpFromTo(item: ItemId, from: XY, to: XY, done?: Done) {
  const row = db.get_item_db(item);
  if (!row) return;
  const flying = takeFlying(row.icon, from);
  playJumpTo(flying, 0.5, to, () => {
    _G.poolManager.put(flying);
    done?.();
  });
}

/** Flies a picture along a curve that bends to a random side. */
export function playBezierTo(
  picture: string,
  from: XY,
  to: XY,
  seconds: number,
  scale = 1,
  done?: Done | null,
  trail?: EffectId,
) {
  const flying = takeFlying(picture, from, null, trail);
  Object.assign(flying, scaleTo(scale));
  tween(flying, true)
    .then(bezierFromTo(seconds, from, to))
    .call(() => {
      done?.();
      _G.poolManager.put(flying);
    })
    .start();
}
/** Like `playBezierTo`, but with a speed in pixels per second instead of a time. */
export function playBezierToBySpeed(
  picture: string,
  from: XY,
  to: XY,
  speed?: number,
  scale?: number,
  done?: Done | null,
  trail?: EffectId,
) {
  playBezierTo(picture, from, to, Mathf.distance(from, to) / (speed || SPEED), scale, done, trail);
}

/** Shows a picture for a moment, unless it fails to load. */
export function playPopup(picture: string, { x, y }: XY) {
  mgrRes.loadImage(picture, (texture) => {
    if (!texture) return;
    const popup = mgrPanel.getLayerNode(PANEL_LAYER.TIP).addChild(new Sprite());
    popup.texture = texture;
    pivotOnMiddle(popup);
    Object.assign(popup, { x, y, ...PROP.SCALE0 });
    tween(popup)
      .parallel(
        tween<Sprite>().to(0.3, PROP.SCALE1, OPTION.BACK_OUT),
        tween<Sprite>().by(1, { y: -100 }),
        tween<Sprite>().delay(0.5).to(0.2, PROP.ALPHA0),
      )
      .removeSelf()
      .start();
  });
}

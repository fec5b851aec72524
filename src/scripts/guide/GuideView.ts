import type { PanelContexts } from '../../contracts/panels';
import type { SpineId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import type { TweenBuilder } from '../../core/motion/TweenBuilder';
import { clearTween, follow2d, OPTION, PROP, tween } from '../../core/motion/tween';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { Mathf } from '../../core/tools/Mathf';
import { Sprite, timer, type XY } from '../../platform';
import type { Particle } from '../../render/models/Particle';
import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { withNodes } from '../../ui/base/withNodes';
import { FINGER_EFFECT } from '../../ui/effects/GuideFinger';
import { strokeThrough } from '../../ui/effects/MoveHint';
import { registerTouchEvent, stopEventHandler } from '../../ui/helper/taps';
import { Spine } from '../../ui/spine/Spine';
import { HOLE_SIZE, MaskStyle } from '../constants';

const NO_OFFSET: XY = { x: 0, y: 0 };
/** The hole may extend this far beyond the left and the bottom edge. */
const HOLE_OVERHANG = 65;
/** If a hole starts closer than this to the right edge, the hand comes from the left. */
const ROOM_FOR_HAND = 150;
/** The hand reaches this far below its fingertip. Closer to the bottom edge it comes from above. */
const HAND_HEIGHT = 90;
/** Between the buttons of the hub, below the fairy's bubble. */
const SKIP_MARGIN = { right: 10, bottom: 300 };

/** The hand in the bubble that asks for a tap. */
const CONTINUE_HINT: SpineId = 'yindao';
/** Seconds in which a finger or the mask appears or disappears. */
const FADE = 0.2;
/** Seconds in which the bubble, its mask or its hand appears. */
const BUBBLE_FADE = 0.3;
const HINT_DELAY = 1.3;

const NODES = {
  cc_blockNode: 'Sprite',
  cc_msgMask: 'UIButton',
  cc_maskNode: 'Sprite',
  cc_leftNode: 'Image',
  cc_rightNode: 'Image',
  cc_topNode: 'Image',
  cc_bottomNode: 'Image',
  cc_centerNode: 'UIButton',
  cc_anchorCenter: 'Sprite',
  cc_msgNode: 'Sprite',
  cc_msgPnl: 'Sprite',
  cc_headSprite: 'Sprite',
  cc_msgLabel: 'Label',
  cc_nameLabel: 'Label',
  cc_continueSprite: 'Sprite',
  cc_btnJump: 'UIButton',
  cc_fingerNode: 'Sprite',
  cc_fingerAnimNode: 'Sprite',
  cc_moveFinger: 'Sprite',
} as const;

function place(node: Sprite, x: number, y: number, width: number, height: number) {
  Object.assign(node, { x, y, width, height });
}

/**
 * What a guide shows: a dark mask with a hole, a tapping finger and a sliding one, and the fairy's bubble. All
 * positions are canvas positions. Steps may run even after the guide has closed; then they have no effect.
 */
export abstract class GuideView extends withNodes(PanelBase3D<PanelContexts['PanelGuide']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;
  override bResetRootNode = false;
  override btnsClickSound = { centerNode: '' };

  private fingerAnim!: Particle;
  private _msgFingerAnim: Spine | null = null;
  private msgNodeOffset = NO_OFFSET;
  /** Moves the hole to the current position of its node. */
  private followTarget: Done | null = null;

  override buildUi() {
    const { canvasWidth, canvasHeight } = _G;
    this.resNode.touchThrough = true;
    place(this.blockNode, 0, 0, canvasWidth, canvasHeight);
    registerTouchEvent(this.blockNode, stopEventHandler, stopEventHandler, stopEventHandler);
    place(this.msgMask.node, 0, 0, canvasWidth, canvasHeight);
    this.msgMask.node.alpha = 0;
    this.maskNode.alpha = 0;
    this.anchorCenter.pos(canvasWidth / 2, canvasHeight / 2);

    const skip = this.btnJump.node;
    skip.pos(canvasWidth - skip.pivotX - SKIP_MARGIN.right, canvasHeight - skip.pivotY - SKIP_MARGIN.bottom);
    this.btnJump.clickDelta = 0;

    this.fingerAnim = this.addEffect(FINGER_EFFECT);
    this.fingerAnim.followTarget(this.fingerAnimNode, this.cameraEffect);
    this.fingerAnim.hide();
    for (const node of [this.msgMask.node, this.maskNode, this.msgNode, this.moveFinger, skip]) node.visible = false;
  }

  /** The blocker catches every touch that is not meant for the guide. It is on at first. */
  setBlockEnabled(isOn: boolean) {
    this.blockNode.visible = isOn;
  }
  setJumpEnable(isShown: boolean) {
    this.btnJump.node.visible = isShown;
  }

  // The hole and the masks.

  /** Puts the middle of the hole on a point, or on a node's pivot plus the offset. It follows a moving node. */
  moveTo(target: Sprite | XY, offset = NO_OFFSET, width = HOLE_SIZE, height = HOLE_SIZE) {
    if (this.isDisposed) return;
    this.stopMoveToTimer();
    if (!(target instanceof Sprite)) return this.placeHole(target, width, height);
    let last: XY | null = null;
    this.followTarget = () => {
      if (target.destroyed) return this.stopMoveToTimer();
      const middle = target.localToGlobal({ x: target.pivotX + offset.x, y: target.pivotY + offset.y });
      if (middle.x === last?.x && middle.y === last.y) return;
      last = middle;
      this.placeHole(middle, width, height);
    };
    timer.frameLoop(1, this, this.followTarget);
    this.followTarget();
  }
  stopMoveToTimer() {
    if (this.followTarget) this.unschedule(this.followTarget);
    this.followTarget = null;
  }
  private placeHole(middle: XY, width: number, height: number) {
    const { canvasWidth, canvasHeight } = _G;
    const x = Math.floor(Mathf.clamp(middle.x - width / 2, -HOLE_OVERHANG, canvasWidth - width));
    const y = Math.floor(Mathf.clamp(middle.y - height / 2, 0, canvasHeight - height + HOLE_OVERHANG));
    place(this.centerNode.node, x, y, width, height);
    place(this.leftNode, 0, 0, Math.max(0, x), canvasHeight);
    place(this.rightNode, x + width, 0, canvasWidth - x - width, canvasHeight);
    place(this.topNode, x, 0, width, y);
    place(this.bottomNode, x, y + height, width, Math.max(0, canvasHeight - y - height));
    this.fingerNode.pos(x, y);
    this.fingerAnimNode.pos(width / 2, height / 2);
    this.moveBubbleAway(y, y + height);
  }
  /** The bubble makes room for the hole: it moves above it, or below if there is not enough room. */
  private moveBubbleAway(top: number, bottom: number) {
    const { msgNode, msgPnl, anchorCenter } = this;
    const middle = anchorCenter.y + msgNode.y + msgPnl.y;
    const half = msgPnl.height / 2;
    if (middle + half <= top || middle - half >= bottom) return;
    msgNode.y += (top >= msgPnl.height ? top - half : bottom + half) - middle;
  }

  /** Chooses the pieces of the mask; `setMaskVisible` shows them. */
  setMaskStyle(style: MaskStyle) {
    const hole = this.centerNode.node;
    for (const piece of [hole, this.leftNode, this.rightNode, this.topNode, this.bottomNode]) {
      piece.visible = style !== MaskStyle.None;
    }
    hole.mouseEnabled = style === MaskStyle.All;
  }
  /** This mask replaces the bubble's mask. The tapping finger appears and disappears with it. */
  setMaskVisible(isShown: boolean, seconds = FADE) {
    if (this.isDisposed) return;
    if (isShown) {
      showMask(this.maskNode, 1, seconds);
      this.setMsgMaskVisible(false);
    } else {
      hideMask(this.maskNode, seconds);
      this.stopMoveToTimer();
      this.hideClickFinger();
    }
  }
  /** The mask behind a bubble that waits for a tap. It replaces the mask with the hole. */
  setMsgMaskVisible(isShown: boolean, alpha = 1, seconds = BUBBLE_FADE) {
    if (this.isDisposed) return;
    if (!isShown) return hideMask(this.msgMask.node, seconds);
    showMask(this.msgMask.node, alpha, seconds);
    this.setMaskVisible(false);
  }

  // The fingers.

  /** Shows a finger that taps in the hole. */
  showFingerClickAnim() {
    if (this.isDisposed) return;
    const { fingerAnim, fingerAnimNode } = this;
    this.hideMoveFinger();
    this.fingerNode.visible = true;
    const hole = this.centerNode.node;
    const scaleX = hole.x > _G.canvasWidth - ROOM_FOR_HAND ? -1 : 1;
    const scaleY = hole.y + hole.height / 2 > _G.canvasHeight - HAND_HEIGHT ? -1 : 1;
    fingerAnimNode.scaleX = scaleX;
    fingerAnim.setScale(scaleX, scaleY, 1);
    fingerAnim.show();
    fingerAnim.play();
    tween(fingerAnimNode, true).set(PROP.ALPHA0).to(FADE, PROP.ALPHA1).start();
  }
  private hideClickFinger() {
    this.fingerAnim.stop();
    this.fingerAnim.hide();
  }

  /** Shows a finger that keeps sliding from one point to another. */
  showFingerMoveAnim(from: XY, to: XY, isBackAndForth = false, seconds = 1) {
    const start = { x: from.x, y: from.y };
    const end = { x: to.x, y: to.y };
    const stroke = tween<Sprite>();
    if (isBackAndForth) {
      stroke.set({ ...start, alpha: 1 });
      stroke.to(seconds, end).to(seconds, start);
    } else {
      stroke.set({ ...start, alpha: 0 });
      stroke.to(FADE, PROP.ALPHA1).to(seconds, end, OPTION.SINE_OUT).to(FADE, PROP.ALPHA0);
    }
    this.repeatStroke(stroke);
  }
  /** Shows a finger that keeps sliding through the points, at this many pixels per second. */
  showFingerMovePathAnim(points: readonly XY[], speed = 450, pause = 0) {
    this.repeatStroke(strokeThrough(points, speed).delay(pause));
  }
  private repeatStroke(stroke: TweenBuilder<Sprite>) {
    if (this.isDisposed) return;
    this.fingerNode.visible = false;
    this.stopMoveToTimer();
    this.hideClickFinger();
    this.moveFinger.visible = true;
    this.moveFinger.alpha = 0;
    tween(this.moveFinger, true).repeatForever(stroke).start();
  }
  /** Makes the sliding finger follow a node. @public For guides with a moving node. */
  followSprite(sprite: Sprite) {
    if (this.isDisposed) return;
    this.moveFinger.alpha = 1;
    tween(this.moveFinger, true).then(follow2d(sprite)).start();
  }
  hideMoveFinger() {
    clearTween(this.moveFinger);
    this.moveFinger.visible = false;
  }

  // The bubble.

  /** The position is relative to the middle of the canvas. In a mirrored bubble the fairy is on the right. */
  protected popBubble(text: string, x: number, y: number, isMirrored: boolean) {
    const scaleX = isMirrored ? -1 : 1;
    this.msgNode.pos(x, y + this.msgNodeOffset.y);
    this.msgNode.visible = true;
    this.msgLabel.text = text;
    Object.assign(this.msgPnl, PROP.SCALE0);
    tween(this.msgPnl, true).to(BUBBLE_FADE, { scaleX, scaleY: 1 }, OPTION.BACK_OUT).start();
    for (const node of [this.msgLabel, this.nameLabel, this.headSprite]) node.scaleX = scaleX;
    clearTween(this.continueSprite);
    this.continueSprite.alpha = 0;
  }
  /** After a while a hand in the bubble shows that a tap continues. */
  protected showContinueHint() {
    const { continueSprite } = this;
    if (!this._msgFingerAnim) {
      this._msgFingerAnim = this.takeFromPool(Spine, CONTINUE_HINT);
      this._msgFingerAnim.setParent(continueSprite);
      this._msgFingerAnim.setPosition(continueSprite.pivotX, continueSprite.pivotY);
    }
    continueSprite.alpha = 0;
    tween(continueSprite, true).delay(HINT_DELAY).to(BUBBLE_FADE, PROP.ALPHA1).start();
  }
  hideMsg() {
    this.msgNode.visible = false;
  }
  /** Sets another speaker. Without a picture the head does not change. */
  setHead(name: string, picture: string | null, x: number, y: number) {
    this.nameLabel.text = name;
    if (picture) this.headSprite.loadImage(picture);
    this.headSprite.pos(x, y);
  }
  /** Moves all later bubbles by this much. @public For guides whose bubble hides a button. */
  setMsgNodeOffset(x: number, y: number) {
    this.msgNodeOffset = { x, y };
  }
}

function showMask(node: Sprite, alpha: number, seconds: number) {
  node.visible = true;
  node.mouseEnabled = true;
  tween(node, true).to(seconds, { alpha }).start();
}
function hideMask(node: Sprite, seconds: number) {
  // A mask that is fading out must not get between a finger and what it taps or drags.
  node.mouseEnabled = false;
  if (node.visible) tween(node, true).to(seconds, PROP.ALPHA0).hide().start();
}

/*
 * Keeps the named nodes of a story on one layer and runs timed changes on them, beside figures and
 * effects that play once. `load` creates or reuses a node, `startChange` animates it, and
 * `finishChange` puts it at its end values immediately; both take those values from `endOf`, so a
 * change that is cut short ends where a full one does. One-shot figures and effects are held apart
 * from the named nodes, so `unload` does not touch them.
 */
import type { Numbers } from '../../core/motion/TweenBuilder';
import { tween } from '../../core/motion/tween';
import type { Sprite } from '../../platform';
import type { Particle } from '../../render/models/Particle';
import type { PanelBase3D } from '../../ui/base/PanelBase3D';
import type { Clip, ClipData } from './clips';
import { ORDER_TALK_EFFECT, ResourceType } from './constants';
import { ResNode } from './ResNode';

// Each node runs at most one action for each of these tags.
const ACTION_TAG_MOVE = 1;
const ACTION_TAG_SCALE = 2;
/**
 * `rotateRes` and `rotateByRes` share this tag, so starting either one stops the other on the same
 * node.
 */
const ACTION_TAG_ROTATE = 4;
const ACTION_TAG_ALPHA = 5;

/** This node id means every node. */
const ALL_NODES = 'all';

const CHANGES = ['moveRes', 'scaleRes', 'alphaRes', 'rotateRes', 'rotateByRes'] as const;
/** A clip that changes a node over time. */
type Change = Clip<(typeof CHANGES)[number]>;
/**
 * `colorRes` is not in the list, so such a clip does not count as a change.
 */
export const isChange = (clip: Clip): clip is Change => CHANGES.some((command) => command === clip.cmd);

/** Returns the tag of a change, and the node's values at its end. */
function endOf({ cmd, clipData }: Change, node: ResNode): { tag: number; values: Numbers<Sprite> } {
  switch (cmd) {
    case 'moveRes':
      return { tag: ACTION_TAG_MOVE, values: { ...clipData.targetPos } };
    case 'scaleRes':
      return { tag: ACTION_TAG_SCALE, values: { scaleX: clipData.targetScaleX, scaleY: clipData.targetScaleY } };
    case 'alphaRes':
      return { tag: ACTION_TAG_ALPHA, values: { alpha: clipData.targetAlpha } };
    case 'rotateRes':
      return { tag: ACTION_TAG_ROTATE, values: { rotation: clipData.targetRotation } };
    case 'rotateByRes':
      return { tag: ACTION_TAG_ROTATE, values: { rotation: node.__rotateBy_targetRotation ?? node.rotation } };
  }
}

/** The pictures, figures and effects that a story puts on its layer. A command for a missing node does nothing. */
export class CinemaStage {
  private readonly resNodes = new Map<string, ResNode>();
  private readonly playOnceResNodes = new Set<ResNode>();
  private readonly playOnceParticles: Particle[] = [];

  /** Effects that play once belong to the panel. */
  constructor(
    private readonly layer: Sprite,
    private readonly panel: PanelBase3D,
  ) {}

  has(nodeId: string) {
    return this.resNodes.has(nodeId);
  }
  private idsOf(nodeId: string) {
    return nodeId === ALL_NODES ? [...this.resNodes.keys()] : [nodeId];
  }

  load({ nodeId, resType, resId1, resId2, loop, startPos, order }: ClipData<'loadRes'>) {
    // A second load with the same id reuses the node, which keeps its place and order unless the
    // row gives new ones.
    const node = this.resNodes.get(nodeId) ?? this.layer.addChild(new ResNode());
    this.resNodes.set(nodeId, node);
    node.name = nodeId;
    if (startPos) node.position = startPos;
    node.setRes(resType, resId1, resId2, loop);
    if (!Number.isNaN(order)) node.zOrder = order;
  }
  unload(nodeId = ALL_NODES) {
    for (const id of this.idsOf(nodeId)) {
      this.resNodes.get(id)?.destroy();
      this.resNodes.delete(id);
    }
  }
  setOrder({ nodeId, order }: ClipData<'orderRes'>) {
    if (Number.isNaN(order)) return;
    for (const id of this.idsOf(nodeId)) {
      const node = this.resNodes.get(id);
      if (node) node.zOrder = order;
    }
  }

  /** Returns how many seconds the change takes. */
  startChange(change: Change): number {
    const { nodeId, duration, ease } = change.clipData;
    const node = this.resNodes.get(nodeId);
    if (!node) return 0;
    // Fixes the final angle before `endOf` reads it. A node at 30 that turns by 90 stores 120; if
    // it is cut short at 75, `finishChange` still sets 120 instead of adding 90 again.
    if (change.cmd === 'rotateByRes') node.__rotateBy_targetRotation = node.rotation + change.clipData.deltaAngle;
    if (duration <= 0) {
      this.finishChange(change);
      return 0;
    }
    const { tag, values } = endOf(change, node);
    node.runAction(tween<Sprite>().to(duration, values, { easing: ease }), tag);
    return duration;
  }
  finishChange(change: Change) {
    const node = this.resNodes.get(change.clipData.nodeId);
    if (!node) return;
    const { tag, values } = endOf(change, node);
    // A tween still running under this tag would overwrite the values assigned below. Actions with
    // other tags go on.
    node.stopActionByTag(tag);
    Object.assign(node, values);
  }

  /** While such a figure plays, a step does not end by itself. */
  get isSpinePlaying() {
    return this.playOnceResNodes.size > 0;
  }
  playSpineOnce({ spineId, movName, startPos, scale }: ClipData<'playSpineOnce'>) {
    const node = this.layer.addChild(new ResNode());
    Object.assign(node, { zOrder: ORDER_TALK_EFFECT, scaleX: scale, scaleY: scale, ...startPos });
    node.setRes(ResourceType.spine, spineId, movName);
    // Added before playback starts, because the callback below runs at once if nothing is loading
    // and the animation is missing. Added later, the destroyed node would stay in the set and keep
    // `isSpinePlaying` true.
    this.playOnceResNodes.add(node);
    node.tryPlaySpineMov(movName, () => {
      this.playOnceResNodes.delete(node);
      node.destroy();
    });
  }
  removeSpines() {
    for (const node of this.playOnceResNodes) node.destroy();
    this.playOnceResNodes.clear();
  }

  playParticleOnce({ particleId, startPos, scale }: ClipData<'playParticleOnce'>) {
    const particle = this.panel.addEffect(particleId);
    particle.align(this.layer, this.panel.cameraEffect, startPos?.x ?? 0, startPos?.y ?? 0);
    particle.setScale(scale);
    particle.play();
    this.playOnceParticles.push(particle);
  }
  removeParticles() {
    // `splice(0)` empties the list as it hands over the entries, so a second call does not remove
    // an effect again.
    for (const { effectId } of this.playOnceParticles.splice(0)) this.panel.removeEffect(effectId);
  }
}

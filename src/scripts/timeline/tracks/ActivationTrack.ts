/*
 * Ties the active flag and the particles of one node to the times of the clips. A reset binds the
 * node and leaves it off; after that a clip's start switches it on and its end switches it off.
 */
import { TimelineTools } from '../TimelineTools';
import { TimelineClip } from './TimelineClip';
import { type ClipInfo, TrackBase } from './TrackBase';

/** Switches a node on during the clips, and off between them. */
export class ActivationTrack extends TrackBase {
  override getClipInfo(): ClipInfo {
    return { makeClip: (data) => new ActivationClip(this, data), clipList: this.data.clipList };
  }
  override reset() {
    // The node must be bound before the clips reset, because their reset switches off whatever is
    // bound.
    this.genericBinding(this.findOwner('ActivationTrack: 缺少Node! owner:'));
    super.reset();
  }
}

export class ActivationClip extends TimelineClip {
  override onReset() {
    this.onEnd();
  }
  protected override onStart() {
    const { node, director } = this.track;
    if (!node) return;
    node.active = true;
    TimelineTools.playParticleNode(node);
    director.event('NODE_ACTIVE', node);
  }
  protected override onEnd() {
    const { node } = this.track;
    if (!node) return;
    TimelineTools.stopParticleNode(node);
    node.active = false;
  }
}

import { Logger } from '../../../core/Logger';
import { mgrRes } from '../../../core/load/mgrRes';
import { RES_TYPE } from '../../../core/load/RES_TYPE';
import { Prefab3D, type Sprite3D } from '../../../platform';
import { ControlType } from '../../constants';
import { TimelineTools } from '../TimelineTools';
import { TimelineClip } from './TimelineClip';
import { type ClipInfo, TrackBase } from './TrackBase';

/** The effects of a film. Each clip has its own node, so the track has none. */
export class ControlTrack extends TrackBase {
  override getClipInfo(): ClipInfo {
    return { makeClip: (data) => new ControlClip(this, data), clipList: this.data.clipList };
  }
}

/**
 * Switches a node of the scene on, or adds a model, during its time. A loop or a jump within that time changes nothing.
 */
export class ControlClip extends TimelineClip {
  private readonly controlType = this.data.assetPath ? ControlType.Resource : ControlType.ChildNode;
  private _node: Sprite3D | null = null;

  override onReset() {
    if (this.controlType === ControlType.Resource) return;
    this._node = this.track.director.findChildPath(this.data.parent);
    if (this._node) this.onEnd();
    else Logger.error('找不到需要控制的子节点:', this.data.parent);
  }

  protected override onStart() {
    if (this.controlType === ControlType.Resource) this._node ??= this.bringIn();
    if (!this._node) return;
    this._node.active = true;
    TimelineTools.playParticleNode(this._node);
  }
  private bringIn(): Sprite3D | null {
    const { assetPath, parent } = this.data;
    const prefab = mgrRes.tryLoadRes(assetPath ?? '', RES_TYPE.PREFAB3D);
    if (!(prefab instanceof Prefab3D)) {
      Logger.error('ControlClip.onStart: 节点未加载:', assetPath);
      return null;
    }
    return this.track.director.findChildPath(parent ?? '')?.addChild(prefab.create()) ?? null;
  }

  protected override onEnd() {
    if (!this._node) return;
    if (this.controlType === ControlType.Resource) {
      this._node.destroy();
      this._node = null;
    } else {
      TimelineTools.stopParticleNode(this._node);
      this._node.active = false;
    }
  }
}

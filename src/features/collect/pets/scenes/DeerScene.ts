import type { AnimationId, EffectId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { mgrPanel } from '../../../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../../../core/panel/PANEL_LAYER';
import { Timer } from '../../../../core/Timer';
import { MODEL_DB_ID } from '../../../../data/constants/resourceIds';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { type Camera, Scene3D, type Sprite3D } from '../../../../platform';
import { fieldOfViewFor } from '../../../../render/camera/fieldOfViewFor';
import { Model } from '../../../../render/models/Model';
import { ParticleNode } from '../../../../render/models/ParticleNode';
import { CoverScene } from '../../../../ui/base/CoverScene';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { SKY, SURPRISE } from '../../contracts/ceremony/steps';

/** The model that carries the camera. */
export const RIG = MODEL_DB_ID.shexiangji_come;
/** Other nodes of the rig, which only the contracts of dolls use. */
const FOR_CONTRACTS = [SURPRISE, SKY];
const NEAR_PLANE = 0.01;

interface SceneContext {
  /** Runs when the hub has opened. */
  readonly finishCallback?: Done;
}

/** A scene of the deer, in front of all panels. It plays once and ends on the hub. */
export abstract class DeerScene extends CoverScene {
  private readonly scene = this.addChild(new Scene3D());
  private readonly rig = new Model(RIG);
  private bStart = false;

  constructor(protected readonly context: SceneContext = {}) {
    super();
  }

  protected abstract getResLoader(): ResLoader;
  /** Begins the scene. Everything that could be loaded is in memory. */
  protected abstract build(): void;

  startAnim(onLoaded?: Done) {
    if (this.bStart) return;
    this.bStart = true;
    mgrAlert.openWait(this.keep(this.getResLoader()), () => {
      if (this.destroyed) return;
      onLoaded?.();
      mgrPanel.closeLayer(PANEL_LAYER.UI);
      this.build();
    });
  }

  get root(): Sprite3D {
    return this.scene.root;
  }
  /** The camera that the rig carries. */
  protected get camera(): Camera | null {
    return this.rig.callable ? (this.rig.getChild('camera') as Camera | null) : null;
  }
  protected film(...clips: readonly AnimationId[]) {
    const { rig } = this;
    rig.tryCreate();
    rig.setParent(this.root);
    rig.playAnims(0, clips, false);
    rig.callIfLoaded(() => {
      const { camera } = this;
      if (!camera || camera.children.length > 0) return;
      camera.nearPlane = NEAR_PLANE;
      camera.fieldOfView = fieldOfViewFor(camera.fieldOfView);
      camera.addChild(PanelBase3D.createLight());
      for (const name of FOR_CONTRACTS) {
        const node = rig.getChild(name);
        if (node) node.active = false;
      }
    });
  }
  protected addEffect(id: EffectId, parent: Sprite3D = this.root): ParticleNode {
    const effect = parent.addChild(new ParticleNode(id));
    effect.play();
    return effect;
  }
  protected later(seconds: number, call: Done) {
    Timer.callLater(seconds, call, this);
  }

  override destroy() {
    if (this.destroyed) return;
    this.rig.dispose();
    super.destroy();
  }
}

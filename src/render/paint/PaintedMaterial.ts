import type { Done } from '../../contracts/shared';
import { callAll } from '../../core/guarded';
import { mgrRes } from '../../core/load/mgrRes';
import { RES_TYPE } from '../../core/load/RES_TYPE';
import { ResLoader } from '../../core/load/ResLoader';
import { Timer } from '../../core/Timer';
import { Scene3D, type Sprite } from '../../platform';
import { CartoonMaterial } from '../materials/CartoonMaterial';
import { PaintBrush, UNTILED } from './PaintBrush';
import { type PaintCommand, PaintRecorder } from './PaintRecorder';
import { showPaint } from './paintedCloth';

/** How many seconds it waits before it asks again for a lost picture. Each pause is twice as long as the last. */
const FIRST_PAUSE = 10;

/**
 * What the player has painted on a garment, painted again from the saved steps, for all cloth that shows it. It ends
 * with the last doll that wears it.
 */
export class PaintedMaterial extends CartoonMaterial {
  private isDone = false;
  /** Whether all pictures were there when it was painted. */
  isComplete = false;
  private waiting: Done[] = [];
  private cloth: readonly CartoonMaterial[] = [];

  /** The brushes belong to the parent while they paint. If it is destroyed, the painting ends without a result. */
  constructor(
    private readonly steps: readonly PaintCommand[],
    private readonly parent: Sprite,
  ) {
    super();
    this.paint();
  }
  private paint() {
    const scene = this.parent.addChild(new Scene3D());
    const createBrush = () => scene.root.addChild(new PaintBrush());
    const recorder = new PaintRecorder();
    recorder.commands.push(...this.steps);
    recorder.restore(createBrush(), createBrush(), this, scene, () => {
      recorder.recover();
      scene.destroy();
      const pictures = [...PaintBrush.pictures, ...recorder.collectAllTextureRes()];
      const lost = pictures.filter((url) => !mgrRes.tryLoadRes(url, RES_TYPE.TEXTURE2D));
      this.isDone = true;
      this.isComplete = lost.length === 0;
      this.show();
      callAll('PaintedMaterial', this.waiting.splice(0));
      if (lost.length > 0) this.askAgain(lost, FIRST_PAUSE);
    });
  }
  private askAgain(lost: readonly string[], pause: number) {
    const ask = () => {
      const loader = new ResLoader();
      loader.addTexture2D(...lost);
      loader.setLoadingCallback((success) => {
        if (this.destroyed || this.parent.destroyed) return;
        if (success) this.paint();
        else this.askAgain(lost, 2 * pause);
      });
      loader.loadAll();
    };
    Timer.callLater(pause, ask, this);
  }

  /** Whether cloth can show it. If pictures have failed to load, it is painted again later. */
  get isPainted(): boolean {
    return this.isDone && !this.destroyed;
  }
  /** Runs the call when the last step has been painted, which may be now. */
  whenPainted(call: Done) {
    if (this.isDone) call();
    else this.waiting.push(call);
  }
  /** Shows the painting on cloth, as soon as it is there. */
  showOn(cloth: readonly CartoonMaterial[]) {
    this.cloth = [...this.cloth.filter((each) => !each.destroyed), ...cloth];
    this.show();
  }
  private show() {
    if (!this.isPainted) return;
    const { paintLayer1Texture, paintLayer2Texture, cutTexture } = this;
    const tilings = { paintLayer1TilingOffset: UNTILED, paintLayer2TilingOffset: UNTILED };
    showPaint(this.cloth, { paintLayer1Texture, paintLayer2Texture, cutTexture, ...tilings });
  }

  override removeReference() {
    super.removeReference();
    if (this._referenceCount === 0) this.destroy();
  }
}

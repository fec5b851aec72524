/*
 * Puts a face into a 3D scene and lets the pointer paint on it through a mask, while a row of
 * numbered buttons tries out single abilities of the mask and the face. The mask is made from the
 * scene's camera, so the scene comes first, then the mask, then the face that receives the paint
 * material. The mask and the face are shared by all the tests.
 */
import { Logger } from '../../core/Logger';
import { mgrRes } from '../../core/load/mgrRes';
import { clearTween, tween } from '../../core/motion/tween';
import { Vector3 } from '../../platform';
import { PaintMaterialTest } from '../../render/materials/PaintMaterialTest';
import { GModel } from '../../render/models/GModel';
import { RenderMask } from '../../render/paint/RenderMask';
import { UVCamera } from '../../render/paint/UVCamera';
import { followPointer } from '../../ui/helper/followPointer';
import { DebugBase } from '../kit/DebugBase';
import { create_btn } from '../kit/widgets';

const PICTURE = 'res/ui/pnl_loading/loading_bg2.jpg';
const NOISE = 'res/texture/sf_noise_clouds_01.png';
/** The material slot of the face that is painted on. */
const SLOT = 3;
const BRUSH = 10;
/** The origin of the model is in the middle of the head, which is this high on the doll. */
const FACE_HEIGHT = 1.39;
const SWING = 15;
const READS = 1000;
const DISSOLVE_SECONDS = 2;

/** Paints on a face, and tests the parts that painting is built from. */
export class DebugDraw extends DebugBase {
  protected override closeSize = 50;
  private readonly face = this.own(new GModel('face'));
  private paintMask!: RenderMask;

  override buildUi() {
    this.createScene3DBack(0, 60, new Vector3(0, 1.45, 0.5), new Vector3(2, 0, 0));
    this.paintMask = this.own(new RenderMask(this.camera));
    this.paintMask.setBrush(BRUSH);
    this.addFace();
    this.addBrush();
    const tests = [
      () => this.paintMask.fillMask(true),
      () => Logger.log(this.paintMask.checkPercent(0.7, 0)),
      () => this.swing(),
      () => clearTween(this.face.resNode.transform),
      () => this.timeReading('cost1:', 1),
      () => this.timeReading('cost2:'),
      () => this.dissolve((material) => material.playDissolveOut(DISSOLVE_SECONDS)),
      () => this.dissolve((material) => material.playDissolveOutFromCenter(DISSOLVE_SECONDS)),
      () => this.paintMask.debugMesh(),
    ];
    for (const [index, test] of tests.entries()) {
      // The tests use the face's node and materials, so each of them goes through callIfLoaded
      // instead of running directly. Buttons are 50 wide and 53 apart: the first stands at 80, the
      // second at 133.
      const call = () => this.face.callIfLoaded(test);
      this.node.addChild(create_btn(`btn${index + 1}`, this, call, 50, 30)).pos(80 + index * 53, 10);
    }
  }
  private addFace() {
    const { face } = this;
    face.tryCreate();
    face.initPaint();
    face.initAnimator();
    face.setParent(this.scene3DBack.root);
    face.setPosition(0, FACE_HEIGHT, 0);
    // The layer and the paint material need the loaded model, so they wait for it, while parent
    // and position are set at once.
    face.callIfLoaded(() => {
      face.setLayer(UVCamera.LAYER);
      this.paintMask.setPaintMaterail(face, SLOT, PICTURE);
    });
  }
  private addBrush() {
    followPointer(this.addTouchArea(), {
      drag: () => this.paintMask.drawBrush(),
      release: () => this.paintMask.endDraw(),
    });
  }

  private swing() {
    const { transform } = this.face.resNode;
    // One second to -15 degrees and one second to 15, joined by union so that the repetition
    // covers the pair and not just the last turn. It ends when the fourth button or dispose clears
    // it.
    tween(transform, true)
      .to(1, { localRotationEulerY: -SWING })
      .to(1, { localRotationEulerY: SWING })
      .union()
      .repeatForever()
      .start();
  }
  /**
   * Measures reading from the graphics card what the mask's second camera has drawn: this many pixels in a row, or all.
   */
  private timeReading(title: string, pixels?: number) {
    const start = performance.now();
    for (let read = 0; read < READS; read++) this.paintMask.seen.getPixels(0, 0, pixels, pixels);
    // Milliseconds become seconds for the whole run. With 1000 reads the number is also the
    // milliseconds for one read: 250 ms in total is logged as 0.25.
    Logger.log(title, (performance.now() - start) / 1000);
  }
  private dissolve(play: (material: PaintMaterialTest) => void) {
    // The callback doesn't use the texture it gets; it just holds the effect back until the noise
    // has been loaded. Materials of other types don't offer these effects and are passed over.
    mgrRes.loadTexture2D(NOISE, () => {
      for (const material of this.face.sharedMaterials) if (material instanceof PaintMaterialTest) play(material);
    });
  }

  override dispose() {
    // The swing repeats forever, so it is stopped before the base class cleans up. The node can
    // still be missing when the page closes early, hence the question mark.
    clearTween(this.face.resNode?.transform);
    super.dispose();
  }
}

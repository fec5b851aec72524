import type { BrushId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { mgrRes } from '../../../../core/load/mgrRes';
import { type Scene3D, type Texture, timer, Vector4, type XY } from '../../../../platform';
import type { CartoonMaterial } from '../../../../render/materials/CartoonMaterial';
import { PaintBrush, UNTILED } from '../../../../render/paint/PaintBrush';
import { PaintCavas } from '../../../../render/paint/PaintCavas';
import { type PaintCommand, PaintRecorder } from '../../../../render/paint/PaintRecorder';
import { type Channels, flowOf, savedPoint } from '../../../../render/paint/paintCommands';
import { showPaint } from '../../../../render/paint/paintedCloth';
import type { PaintColorRow, PaintPrintRow } from '../../../../tables/make-clothes';

/** The width and the height of each canvas, in pixels. */
const SIZE = 1500;

/**
 * The canvases, by their names in saved designs. Colours and prints each have a base with the finished paint, and a
 * result, which the garment shows. It is the same with the pattern of a cut and the part that has been cut.
 */
const CANVASES = ['P0_COLOR', 'P0_PRINT', 'P_COLOR', 'P_PRINT', 'PaintMask', 'P_CUT', 'P_TEMP'] as const;
type CanvasName = (typeof CANVASES)[number];

type Color = Pick<PaintColorRow, 'id' | 'tillingOffset'>;
type Print = Pick<PaintPrintRow, 'id' | 'tillingOffset2'>;

const BRUSH = { spray: 1, roller: 5, scissors: 4 } satisfies Record<string, BrushId>;

const COLOR: Channels = [true, true, true, false];
const PRINT: Channels = [true, true, true, true];
/** In the picture of a cut, green marks what has been cut. */
const CUT: Channels = [false, true, false, true];
const RED = new Vector4(1, 0, 0, 0);
const HINT = new Vector4(0, 0, 1, 0);
/** A pass multiplies the colours by alpha, so the pattern keeps it until the hint goes out. */
const RED_AND_HINT = new Vector4(1, 0, 1, 1);
const ALL_BUT_HINT = new Vector4(1, 1, 0, 1);

/** Paints on a garment, and records each step, so that the garment can be painted again later. */
export class GarmentPainting {
  readonly recorder = new PaintRecorder();
  /** Paints on the mask. */
  private readonly brush: PaintBrush;
  /** Puts paint on a base through the mask. */
  private readonly brushExtra: PaintBrush;
  private canvases = {} as Record<CanvasName, PaintCavas>;
  private cloth: readonly CartoonMaterial[] = [];
  private isCutting = false;
  /** The canvas with the cut, as the garment shows it. */
  private cutCanvas: 'P_CUT' | 'P_TEMP' | null = null;
  private isDisposed = false;
  /** Whether something was painted with the current colour or print. */
  private bDrawedColor = false;
  private bDrawedPrint = false;

  constructor(scene: Scene3D) {
    this.brush = scene.root.addChild(new PaintBrush());
    this.brushExtra = scene.root.addChild(new PaintBrush());
  }
  dispose() {
    this.isDisposed = true;
    timer.clearAll(this);
    for (const canvas of Object.values(this.canvases)) canvas.destroy();
  }

  /** Prepares clean canvases. */
  prepare(ready: Done) {
    for (const name of CANVASES) {
      this.canvases[name] = PaintCavas.createCavas(SIZE, SIZE);
      this.recorder.recordCreateCavas(name, SIZE, SIZE);
    }
    this.eachFrame(
      () => this.white('P0_COLOR'),
      () => this.black('P0_PRINT'),
      () => this.white('P_COLOR'),
      () => this.black('P_PRINT'),
      () => this.black('PaintMask'),
      () => this.white('P_TEMP'),
      ready,
    );
  }
  /** Repeats an earlier painting on these materials, and continues from there. */
  repeat(commands: PaintCommand[], cloth: readonly CartoonMaterial[], ready: Done) {
    const { recorder, brush, brushExtra } = this;
    const [material] = cloth;
    if (!material) return;
    recorder.commands = commands;
    recorder.restore(brush, brushExtra, material, material, () => {
      for (const name of CANVASES) {
        const canvas = recorder.getCavasNotRevover(name);
        if (canvas) this.canvases[name] = canvas;
      }
      if (this.isDisposed) return this.dispose();
      this.cutCanvas =
        (['P_CUT', 'P_TEMP'] as const).find((name) => this.canvases[name] === material.cutTexture) ?? null;
      this.bDrawedColor = material.paintLayer1Texture === this.canvases.P_COLOR;
      this.bDrawedPrint = material.paintLayer2Texture === this.canvases.P_PRINT;
      this.showOn(cloth);
      ready();
    });
  }
  /** Runs one step per frame, because drawing a whole canvas takes long. */
  private eachFrame(...steps: readonly Done[]) {
    const next = (index: number) => {
      steps[index]?.();
      if (index + 1 < steps.length && !this.isDisposed) timer.frameOnce(1, this, next, index + 1);
    };
    next(0);
  }
  private white(name: CanvasName) {
    this.brush.resetWidthWhite(this.canvases[name]);
    this.recorder.recordRestWhite(name);
  }
  private black(name: CanvasName) {
    this.brush.reset(this.canvases[name]);
    this.recorder.recordResetBlack(name);
  }
  /** On a clean mask, strokes count as new, even at the same places as before. */
  private cleanMask() {
    this.black('PaintMask');
    this.recorder.clearFrameDGMap();
  }
  private swap(one: CanvasName, other: CanvasName) {
    const { canvases } = this;
    [canvases[one], canvases[other]] = [canvases[other], canvases[one]];
    this.recorder.recordSwitchFrame(one, other);
  }
  private take(brush: BrushId) {
    this.brush.setbrush(brush);
    this.brushExtra.setbrush(brush);
    this.brush.curFlowRate = this.brushExtra.curFlowRate = flowOf(brush);
  }

  /** Shows the painting on these materials. */
  showOn(cloth: readonly CartoonMaterial[]) {
    this.cloth = cloth;
    showPaint(cloth, { paintLayer1TilingOffset: UNTILED, paintLayer2TilingOffset: UNTILED });
    this.show();
  }
  private show() {
    const { cutCanvas, canvases } = this;
    // Until the next paint is on the garment, the finished one is in the base.
    const paintLayer1Texture = canvases[this.bDrawedColor ? 'P_COLOR' : 'P0_COLOR'];
    const paintLayer2Texture = canvases[this.bDrawedPrint ? 'P_PRINT' : 'P0_PRINT'];
    showPaint(this.cloth, { paintLayer1Texture, paintLayer2Texture });
    if (cutCanvas) showPaint(this.cloth, { cutTexture: canvases[cutCanvas] });
  }

  // Scissors.

  /**
   * Puts the pattern of a cut on the garment, with a light that shows where the scissors work. If the player stops
   * cutting before the pattern has loaded, the garment stays whole.
   */
  beginCut(url: string, ready: Done) {
    const { P_CUT, PaintMask } = this.canvases;
    this.isCutting = true;
    mgrRes.loadTexture2D(url, (pattern) => {
      if (!pattern || !this.isCutting || this.isDisposed) return;
      pattern.wrapModeU = pattern.wrapModeV = 'clamp';
      this.eachFrame(
        () => {
          this.brush.resetWithTexture2d(P_CUT, pattern);
          this.recorder.recordRST('P_CUT', url);
        },
        // The light is not recorded: a saved garment has none.
        () => this.brush.fillTexturePass(P_CUT, PaintMask, HINT),
        () => {
          this.brush.clearTexturePass(P_CUT, PaintMask, RED_AND_HINT);
          this.cutCanvas = 'P_CUT';
          this.show();
          this.recorder.recordCTP('P_CUT', 'PaintMask', RED);
          this.recorder.recordSetMaterialTexture('cutTexture', 'P_CUT');
        },
        () => this.white('P0_COLOR'),
        () => {
          this.cleanMask();
          this.take(BRUSH.scissors);
          ready();
        },
      );
    });
  }
  cut(uv: XY) {
    this.cutCanvas = 'P_TEMP';
    this.stamp(uv);
    this.lay('P_TEMP', 'P_CUT', this.canvases.P0_COLOR, UNTILED, CUT);
    const stamp = ['PaintMask', [uv.x, uv.y], BRUSH.scissors, 'P_TEMP', 'P_CUT', 'cutTexture', 'P0_COLOR'] as const;
    this.recorder.recordDG2(...stamp, this.brush.curFlowRate, ...CUT);
  }
  endCut() {
    const { P_CUT, P_TEMP, PaintMask } = this.canvases;
    this.isCutting = false;
    timer.clearAll(this);
    this.brush.clearTexturePass(P_CUT, PaintMask, ALL_BUT_HINT);
    this.brushExtra.clearTexturePass(P_TEMP, PaintMask, ALL_BUT_HINT);
  }

  // Colours and prints. The visible paint stays below the next one.

  takeColor() {
    if (this.bDrawedColor) this.swap('P_COLOR', 'P0_COLOR');
    this.bDrawedColor = false;
    this.take(BRUSH.spray);
    this.cleanMask();
  }
  spray(uv: XY, { id, tillingOffset }: Color, paint: Texture) {
    this.stamp(uv);
    this.color(uv, id, tillingOffset, paint);
  }
  colorAll({ id, tillingOffset }: Color, paint: Texture) {
    this.forgetColors();
    this.white('PaintMask');
    this.recorder.clearFrameDGMap();
    this.color({ x: 0, y: 0 }, id, tillingOffset, paint);
  }
  /** Earlier colours are covered, and take time in every repetition. A cut and prints are not colours. */
  private forgetColors() {
    const { commands } = this.recorder;
    const isColor = (step: PaintCommand) => step.includes('P_COLOR') || step[1] === 'PaintMask';
    while (commands.length > 0 && isColor(commands.at(-1)!)) commands.pop();
  }
  private color(uv: XY, id: number, tiling: readonly number[], paint: Texture) {
    this.bDrawedColor = true;
    this.lay('P_COLOR', 'P0_COLOR', paint, new Vector4(...tiling), COLOR);
    const { curBrushId, curFlowRate } = this.brush;
    const canvases = ['P_COLOR', 'P0_COLOR', 'paintLayer1Texture'] as const;
    this.recorder.recordDG('PaintMask', [uv.x, uv.y], curBrushId, ...canvases, id, curFlowRate, ...COLOR);
  }

  takePrint() {
    if (this.bDrawedPrint) this.swap('P_PRINT', 'P0_PRINT');
    this.bDrawedPrint = false;
    this.take(BRUSH.roller);
    this.cleanMask();
  }
  roll(uv: XY, { id, tillingOffset2 }: Print, paint: Texture) {
    this.stamp(uv);
    this.bDrawedPrint = true;
    this.lay('P_PRINT', 'P0_PRINT', paint, new Vector4(...tillingOffset2), PRINT);
    const canvases = ['P_PRINT', 'P0_PRINT', 'paintLayer2Texture'] as const;
    this.recorder.recordDG('PaintMask', [uv.x, uv.y], BRUSH.roller, ...canvases, id, this.brush.curFlowRate, ...PRINT);
  }

  private stamp(uv: XY) {
    this.brush.paintCavas = this.canvases.PaintMask;
    this.brush.draw(savedPoint(uv));
  }
  private lay(target: CanvasName, base: CanvasName, paint: Texture, tiling: Vector4, channels: Channels) {
    const { canvases } = this;
    paint.wrapModeU = paint.wrapModeV = 'repeat';
    this.brushExtra.drawWithPaint(canvases[target], canvases[base], canvases.PaintMask, paint, tiling, ...channels);
    this.show();
  }
}

/** Brushes on canvases, and a painting that is painted again from its record. Lists what is wrong. */
import { db } from '../../src/data/tables/db';
import {
  loader,
  type RenderTexture,
  Scene3D,
  Sprite,
  stage,
  startPlatform,
  Texture2D,
  Vector4,
} from '../../src/platform';
import { CartoonMaterial } from '../../src/render/materials/CartoonMaterial';
import { mgrMaterial } from '../../src/render/materials/mgrMaterial';
import { PaintBrush } from '../../src/render/paint/PaintBrush';
import { PaintCavas } from '../../src/render/paint/PaintCavas';
import { PaintRecorder } from '../../src/render/paint/PaintRecorder';
import type { Channels } from '../../src/render/paint/paintCommands';
import type { Configuration } from '../../src/tables/registry';
import { called, frames } from './time';

const cloth = { paint: 'res/texture/sf_noise_clouds_01.png', tillingOffset: [2, 2, 0, 0] } as const;
const print = { paint: 'res/effect/hearts.png', tillingOffset2: [3, 3, 0.1, 0.2] } as const;

const problems: string[] = [];
function expectColor(what: string, canvas: RenderTexture, x: number, y: number, ...wanted: number[]) {
  const found = [...canvas.getPixels(x, y, 1, 1)];
  if (found.some((part, i) => Math.abs(part - wanted[i]!) > 2)) problems.push(`${what}: ${found}, not ${wanted}`);
}

async function start() {
  await called((done) => startPlatform(576, 1024, done));
  loader.basePath = '/';
  await called((done) => loader.loadAtlasTable('fileconfig.json', done));
  db.setAllDbs({ paint_color_db: { 1: cloth }, paint_print_db: { 2: print } } as unknown as Partial<Configuration>);
  for (const row of [cloth, print]) await called((done) => loader.load(row.paint, 'image', done));
  mgrMaterial.onload();
}

const scene = new Scene3D();
async function createBrush() {
  const brush = scene.root.addChild(new PaintBrush());
  while (!brush.bInitedBrush) await frames(1);
  return brush;
}
const plain = new Vector4(1, 1, 0, 0);
function picture(...pixels: number[]) {
  const texture = new Texture2D(1, pixels.length / 4);
  texture.filterMode = 'point';
  texture.setPixels(Uint8Array.from(pixels));
  return texture;
}

async function paintWithBrushes() {
  const brush = await createBrush();
  const canvas = PaintCavas.createCavas(400, 200);
  brush.paintCavas = canvas;
  brush.setbrush(4);
  brush.draw({ x: 0, y: 0 });
  brush.draw({ x: 0.5, y: 0.9 });
  expectColor('the corner takes a quarter of a stamp', canvas, 30, 30, 255, 255, 255, 255);
  expectColor('nothing comes out on the other side', canvas, 370, 30, 0, 0, 0, 0);
  expectColor('v runs down', canvas, 200, 190, 255, 255, 255, 255);
  expectColor('v runs down', canvas, 200, 10, 0, 0, 0, 0);

  brush.reset(canvas);
  brush.curFlowRate = 0.5;
  brush.draw({ x: 0.5, y: 0.5 });
  brush.drawUvs([
    { x: 0.5, y: 0.5 },
    { x: 0.25, y: 0.5 },
  ]);
  expectColor('stamps add up', canvas, 200, 100, 191, 191, 191, 191);
  expectColor('stamps add up', canvas, 100, 100, 128, 128, 128, 128);

  const scratch = PaintCavas.createCavas(400, 200);
  const color = picture(200, 100, 50, 255);
  brush.resetWithTexture2d(canvas, color);
  brush.fillTexturePass(canvas, scratch, new Vector4(0, 0, 1, 0.5));
  expectColor('one channel is filled', canvas, 10, 190, 200, 100, 255, 255);
  brush.clearTexturePass(canvas, scratch, new Vector4(1, 0, 0, 0));
  expectColor('one channel is kept', canvas, 10, 190, 200, 0, 0, 0);

  // Top half: half of the paint; bottom half: all of it.
  const mask = picture(0, 0, 0, 128, 0, 0, 0, 255);
  brush.resetWidthWhite(scratch);
  brush.drawWithPaint(canvas, scratch, mask, color, plain, true, false, true, false);
  expectColor('paint comes through the mask', canvas, 10, 10, 227, 255, 152, 255);
  expectColor('paint comes through the mask', canvas, 10, 190, 200, 255, 50, 255);
  brush.drawWithPaint(canvas, scratch, Texture2D.white, color, plain, true, true, true, true, 90, 0.5);
  expectColor('a turned paint keeps its shape', canvas, 200, 10, 200, 100, 50, 255);
  expectColor('a turned paint keeps its shape', canvas, 130, 50, 227, 255, 152, 255);
  PaintCavas.recoverCavas(canvas);
  PaintCavas.recoverCavas(scratch);
  brush.destroy();
}

const SIZE = 300;
const SHOWN = ['P_COLOR', 'P_PRINT', 'P_TEMP'];

/** Paints in the same way as the tailor's workshop, and records it. */
class Workshop {
  readonly recorder = new PaintRecorder();
  private readonly canvases: Record<string, RenderTexture> = {};

  constructor(
    private readonly stamper: PaintBrush,
    private readonly painter: PaintBrush,
  ) {}

  canvas(name: string): RenderTexture {
    if (!this.canvases[name]) this.recorder.recordCreateCavas(name, SIZE, SIZE);
    this.canvases[name] ??= PaintCavas.createCavas(SIZE, SIZE);
    return this.canvases[name];
  }
  white(name: string) {
    this.stamper.resetWidthWhite(this.canvas(name));
    this.recorder.recordRestWhite(name);
  }
  black(name: string) {
    this.stamper.reset(this.canvas(name));
    this.recorder.recordResetBlack(name);
  }
  swap(one: string, other: string) {
    Object.assign(this.canvases, { [one]: this.canvas(other), [other]: this.canvas(one) });
    this.recorder.recordSwitchFrame(one, other);
  }
  /** The last point is where the finger is lifted: it leaves no mark. */
  stroke(brush: number, flow: number, from: string, to: string, paint: 1 | 2 | string, ...channels: Channels) {
    this.black('PaintMask');
    const mask = this.canvas('PaintMask');
    Object.assign(this.stamper, { curFlowRate: flow, paintCavas: mask });
    this.stamper.setbrush(brush);
    const points = Array.from({ length: 12 }, (_, i) => ({
      x: (8 + 7 * i) / 100,
      y: (20 * brush + (i % 3) * 4) / 100,
    }));
    for (const { x, y } of points.slice(0, -1)) this.stamper.draw({ x, y });
    for (const { x, y } of points) {
      const stamp = [
        'PaintMask',
        [x + 0.001, y + 0.001],
        brush,
        to,
        from,
        SLOTS[to]!,
        paint,
        flow,
        ...channels,
      ] as const;
      if (typeof paint === 'number') this.recorder.recordDG(...stamp);
      else this.recorder.recordDG2(...stamp);
    }
    const row = { 1: cloth, 2: print }[paint];
    const look = row ? loader.getRes(row.paint, 'image')! : this.canvas(`${paint}`);
    look.wrapModeU = look.wrapModeV = 'repeat';
    const tiling = row ? ('tillingOffset' in row ? row.tillingOffset : row.tillingOffset2) : ([1, 1, 0, 0] as const);
    this.painter.drawWithPaint(this.canvas(to), this.canvas(from), mask, look, new Vector4(...tiling), ...channels);
  }
}
const SLOTS: Record<string, string> = {
  P_TEMP: 'cutTexture',
  P_COLOR: 'paintLayer1Texture',
  P_PRINT: 'paintLayer2Texture',
};

async function paintAgain() {
  const brushes = [await createBrush(), await createBrush()] as const;
  const workshop = new Workshop(...brushes);
  for (const name of ['P0_COLOR', 'P_COLOR', 'P_TEMP']) workshop.white(name);
  for (const name of ['P0_PRINT', 'P_PRINT', 'P_CUT']) workshop.black(name);
  workshop.stroke(4, 1, 'P_CUT', 'P_TEMP', 'P0_COLOR', false, true, false, true);
  workshop.stroke(1, 0.2, 'P0_COLOR', 'P_COLOR', 1, true, true, true, false);
  workshop.swap('P_COLOR', 'P0_COLOR');
  workshop.stroke(3, 0.6, 'P0_COLOR', 'P_COLOR', 1, true, true, true, false);
  workshop.recorder.clearFrameDGMap();
  workshop.stroke(3, 1, 'P0_PRINT', 'P_PRINT', 2, true, true, true, true);

  const recorder = new PaintRecorder();
  recorder.commands = JSON.parse(JSON.stringify(workshop.recorder.commands));
  const material = new CartoonMaterial();
  await called((done) => recorder.restore(...brushes, material, {}, done));
  for (const [i, name] of SHOWN.entries()) {
    const painted = workshop.canvas(name);
    const again = recorder.getCavasNotRevover(name);
    if (!again || material[SLOTS[name] as 'cutTexture'] !== again) problems.push(`${name} is not shown`);
    const pixels = again?.getPixels();
    const wrong = painted.getPixels().filter((part, at) => part !== pixels?.[at]).length;
    if (wrong) problems.push(`${name} comes back with ${wrong} other values`);
    for (const [row, canvas] of [painted, again!].entries()) {
      const sprite = stage.addChild(new Sprite());
      sprite.texture = canvas;
      sprite.scaleX = sprite.scaleY = 0.6;
      sprite.pos(10 + i * 188, 10 + row * 190);
    }
  }
  recorder.recover();
}

export default async function run() {
  await start();
  stage.addChild(new Sprite()).graphics.drawRect(0, 0, 576, 1024, '#b9a0f6');
  stage.addChild(scene);
  await paintWithBrushes();
  await paintAgain();
  await frames(1);
  return problems;
}

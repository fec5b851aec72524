/** Brushes on canvases, and a painting that is painted again from its record. Lists what is wrong. */
import { db } from '../../src/data/tables/db';
import { GarmentPainting } from '../../src/features/craft/garments/workbench/GarmentPainting';
import { loader, type RenderTexture, Scene3D, Sprite, stage, Texture2D, Vector4, type XY } from '../../src/platform';
import { CartoonMaterial } from '../../src/render/materials/CartoonMaterial';
import { mgrMaterial } from '../../src/render/materials/mgrMaterial';
import { PaintBrush } from '../../src/render/paint/PaintBrush';
import { PaintCavas } from '../../src/render/paint/PaintCavas';
import { PaintedMaterial } from '../../src/render/paint/PaintedMaterial';
import type { Configuration } from '../../src/tables/registry';
import { show, startWithPictures } from './canvas';
import { called, frames } from './time';

const cloth = { id: 1, paint: 'res/texture/sf_noise_clouds_01.png', tillingOffset: [2, 2, 0, 0] } as const;
const lining = { id: 3, paint: 'res/effect/hearts.png', tillingOffset: [1, 1, 0, 0] } as const;
const print = { id: 2, paint: 'res/effect/hearts.png', tillingOffset2: [3, 3, 0.1, 0.2] } as const;

const problems: string[] = [];
function expectColor(what: string, canvas: RenderTexture, x: number, y: number, ...wanted: number[]) {
  const found = [...canvas.getPixels(x, y, 1, 1)];
  if (found.some((part, i) => Math.abs(part - wanted[i]!) > 2)) problems.push(`${what}: ${found}, not ${wanted}`);
}

async function start() {
  await startWithPictures();
  db.setAllDbs({
    paint_color_db: { 1: cloth, 3: lining },
    paint_print_db: { 2: print },
  } as unknown as Partial<Configuration>);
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

/** A stroke of a child, who rests her finger here and there. */
const STROKE = Array.from({ length: 9 }, (_, i) => ({ x: 0.1 + 0.0323 * i, y: 0.3 + 0.17 * Math.sin(i / 3) })).flatMap(
  (point, i) => Array<XY>(i % 4 ? 1 : 8).fill(point),
);
const aside = ({ x, y }: XY, way: number) => ({ x: x + way, y: y + way });

async function paintGarment(material: CartoonMaterial): Promise<GarmentPainting> {
  const painting = new GarmentPainting(scene);
  // Its own brushes are ready as soon as this one is.
  await createBrush();
  await called((done) => painting.prepare(done));
  painting.showOn([material]);
  await called((done) => painting.beginCut(cloth.paint, done));
  for (const point of STROKE) painting.cut(aside(point, 0.2));
  painting.endCut();
  const spray = (way: number) => {
    painting.takeColor();
    for (const point of STROKE) painting.spray(aside(point, way), cloth, loader.getRes(cloth.paint, 'image')!);
  };
  spray(0);
  painting.takeColor();
  painting.colorAll(lining, loader.getRes(lining.paint, 'image')!);
  spray(0.3);
  // She takes one more colour, but does not use it.
  painting.takeColor();
  painting.takePrint();
  for (const point of STROKE) painting.roll(aside(point, 0.1), print, loader.getRes(print.paint, 'image')!);
  return painting;
}

/** What the doll wears, and what waits on the workbench until tomorrow, is exactly what the player has painted. */
async function wear() {
  const painted = new CartoonMaterial();
  const reopened = new CartoonMaterial();
  const { recorder } = await paintGarment(painted);
  const commands = JSON.parse(JSON.stringify(recorder.commands));
  const worn = new PaintedMaterial(commands, stage);
  await called((done) => worn.whenPainted(done));
  await called((done) => new GarmentPainting(scene).repeat(commands, [reopened], done));
  for (const [i, slot] of (['cutTexture', 'paintLayer1Texture', 'paintLayer2Texture'] as const).entries()) {
    const pixelsOf = (material: CartoonMaterial) => (material[slot] as RenderTexture).getPixels();
    const before = pixelsOf(painted);
    // Cloth shows only red and green of a cut.
    const isSeen = (at: number) => slot !== 'cutTexture' || at % 4 < 2;
    for (const [row, material] of [painted, worn, reopened].entries()) {
      const wrong = pixelsOf(material).filter((part, at) => isSeen(at) && Math.abs(part - before[at]!) > 2).length;
      if (wrong) problems.push(`${slot} comes back with ${wrong} other values in row ${row}`);
      const sprite = show(stage, material[slot]!);
      sprite.scaleX = sprite.scaleY = 0.12;
      sprite.pos(10 + i * 188, 10 + row * 190);
    }
  }
}

export default async function run() {
  await start();
  stage.addChild(new Sprite()).graphics.drawRect(0, 0, 576, 1024, '#b9a0f6');
  stage.addChild(scene);
  await paintWithBrushes();
  await wear();
  await frames(1);
  return problems;
}

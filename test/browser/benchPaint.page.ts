/** A stroke of 500 stamps by our brush, and the same rectangles drawn by three.js alone, in turn. */
import * as three from 'three';
import { loader, RenderTexture, Scene3D, Texture2D } from '../../src/platform';
import { gl } from '../../src/platform/gl';
import { NormalMaterial } from '../../src/render/materials/NormalMaterial';
import { PaintMaterial } from '../../src/render/materials/PaintMaterial';
import { PaintBrush } from '../../src/render/paint/PaintBrush';
import { startStage } from './canvas';
import { median, wait } from './time';

const STAMPS = 500;
/** The picture is small, because the cost of the pixels themselves is the same for both. */
const SIZE = 64;
const STAMP = 4;
const WARM_UP = 20;
const ROUNDS = 120;

const points = Array.from({ length: STAMPS }, (_, i) => ({ x: ((i * 37) % 100) / 100, y: ((i * 53) % 100) / 100 }));
const texture = new Texture2D(2, 2);

/** Draws all stamps: all at once, like a stroke that is painted again, or one by one, like a finger. */
type Rival = (oneByOne: boolean) => void;

function ours(): Rival {
  for (const url of PaintBrush.pictures) loader.putRes(url, 'image', texture);
  const brush = new Scene3D().root.addChild(new PaintBrush());
  brush.setbrush(1, '', STAMP, STAMP);
  brush.paintCavas = new RenderTexture(SIZE, SIZE);
  return (oneByOne) => {
    if (oneByOne) for (const point of points) brush.draw(point);
    else brush.drawUvs(points);
  };
}

function bare(): Rival {
  const renderer = new three.WebGLRenderer();
  renderer.autoClear = false;
  const target = new three.WebGLRenderTarget(SIZE, SIZE);
  const camera = new three.OrthographicCamera(-SIZE / 2, SIZE / 2, SIZE / 2, -SIZE / 2, 0.01, 100);
  camera.position.z = 1;
  const geometry = new three.PlaneGeometry(STAMP, STAMP);
  const map = new three.DataTexture(new Uint8Array(16), 2, 2);
  const material = new three.MeshBasicMaterial({ map, transparent: true, depthWrite: false });
  const quads = points.map(({ x, y }) => {
    const quad = new three.Mesh(geometry, material);
    quad.position.set((x - 0.5) * SIZE, (0.5 - y) * SIZE, 0);
    return quad;
  });
  const all = new three.Scene().add(...quads);
  return (oneByOne) => {
    renderer.setRenderTarget(target);
    for (const scene of oneByOne ? quads : [all]) renderer.render(scene, camera);
  };
}

/** Our time divided by theirs. */
async function compare(rivals: readonly Rival[], oneByOne: boolean): Promise<number> {
  const times: [number[], number[]] = [[], []];
  for (let round = 0; round < ROUNDS; round++) {
    for (const [i, draw] of rivals.entries()) {
      const start = performance.now();
      draw(oneByOne);
      if (round > WARM_UP) times[i]!.push(performance.now() - start);
      gl.pixi!.gl.finish();
    }
    await wait(0);
  }
  return median(times[0]) / median(times[1]);
}

export default async function run() {
  await startStage();
  for (const material of [NormalMaterial, PaintMaterial]) material.initShader();
  const rivals = [ours(), bare()];
  return { stroke: await compare(rivals, false), stamps: await compare(rivals, true) };
}

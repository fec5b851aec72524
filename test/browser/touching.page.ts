/** A finger on the moving doll: where it touches the skin, and makeup that it uncovers. Lists what is wrong. */
import { registry } from '../../src/core/registry';
import { db } from '../../src/data/tables/db';
import { Camera, loader, Scene3D, Sprite, stage, Vector3 } from '../../src/platform';
import { mgrMaterial } from '../../src/render/materials/mgrMaterial';
import { PaintMaterialTest } from '../../src/render/materials/PaintMaterialTest';
import { GModel } from '../../src/render/models/GModel';
import { RenderMask } from '../../src/render/paint/RenderMask';
import { UVCamera } from '../../src/render/paint/UVCamera';
import { UVPickerByMesh } from '../../src/render/paint/UVPickerByMesh';
import { isLike, startWithPictures, takePicture } from './canvas';
import { called, frames } from './time';

/** The material slot of the blush on the face. */
const BLUSH = 1;

const problems: string[] = [];

async function start() {
  await startWithPictures();
  await called((done) =>
    loader.load('res/cfg/allCfgDb.json', 'json', (tables) => {
      db.setAllDbs(tables as object);
      done();
    }),
  );
  await called((done) => loader.load('res/texture/sf_noise_clouds_01.png', 'image', done));
  registry.mgrPart = { getPaintData: () => undefined } as unknown as typeof registry.mgrPart;
  mgrMaterial.onload();
}

const scene = new Scene3D();
const camera = scene.root.addChild(new Camera());

async function createModel(id: string, animation: string) {
  const model = new GModel(id);
  model.create();
  model.initPaint();
  model.initAnimator();
  await called((done) => model.callIfLoaded(done));
  model.playAnim(animation, 0, true);
  return model;
}

/** Drawn by the graphics card and calculated from the mesh, a touch must lead to the same point of the picture. */
async function touchSkin(body: GModel) {
  const eye = scene.root.addChild(new UVCamera());
  const seen = new Set<string>();
  const wrong: string[] = [];
  let count = 0;
  body.setLayer(UVCamera.LAYER);
  for (let round = 0; round < 3; round++) {
    // Far enough from the previous round to make the picker look again.
    await frames(10);
    body.transform.localRotationEulerY = round * 80;
    for (const [slot, material] of body.sharedMaterials.entries()) {
      if (!(material instanceof PaintMaterialTest)) continue;
      for (let i = 0; i < 60; i++) {
        const ray = camera.viewportToRay({ x: 200 + (i % 6) * 35, y: 250 + Math.floor(i / 6) * 70 });
        const drawn = eye.pick(ray, body, material);
        const [found] = UVPickerByMesh.pick(ray, body.skinnedMeshSprite!, true, [slot]);
        if (!drawn) continue;
        count += 1;
        seen.add(`${i} ${drawn.x} ${drawn.y}`);
        const { x, y } = found!.uv;
        const isNear = found!.bHit && Math.hypot(x - drawn.x, y - drawn.y) < 0.01;
        if (!isNear) wrong.push(`${round} ${slot} ${i}: ${x} ${y}, not ${drawn.x} ${drawn.y}`);
      }
    }
  }
  // At the doll's outline the two results may differ.
  if (wrong.length > count / 50) problems.push(...wrong);
  if (count < 50 || seen.size < 50) problems.push(`only ${count} touches, ${seen.size} of them different`);
  eye.destroy();
  body.setLayer(0);
}

/** Paints blush on one cheek after the other, with the real pointer. */
async function paintCheeks(face: GModel) {
  const material = face.sharedMaterials[BLUSH] as PaintMaterialTest;
  material.albedoTexture = mgrMaterial.EMPTY_TEX2D;
  const before = takePicture();
  const mask = new RenderMask(camera);
  mask.setPaintMaterail(face, BLUSH, 'res/texture/face/makeup_22001.webp');
  mask.setBrush(14);
  while (!material.maskTexture) await frames(1);
  await frames(2);
  const move = async (clientX: number, clientY: number) => {
    document.querySelector('canvas')!.dispatchEvent(new PointerEvent('pointermove', { clientX, clientY }));
    await frames(1);
    mask.drawBrush();
    await frames(1);
  };
  const states = [mask.checkPercent(0.4, 0.4)];
  for (const left of [50, 430]) {
    for (let step = 0; step < 10; step++) await move(left + (step % 2) * 100, 360 + step * 10);
    mask.endDraw();
    states.push(mask.checkPercent(0.4, 0.4));
  }
  if (`${states}` !== '0,1,3') problems.push(`covered ${states}, ${mask.fillPercent}`);
  const after = takePicture();
  for (const [x, y] of [
    [95, 400],
    [500, 375],
  ] as const) {
    if (isLike(before(x, y), after(x, y))) problems.push(`no blush at ${x}, ${y}`);
  }
  await move(130, 390);
  const found = mask.pickUVFromPicker();
  const drawn = mask.pickUVFromCamera();
  if (!found || !drawn || Math.hypot(found.x - drawn.x, found.y - drawn.y) > 3) {
    problems.push(`on the mask ${JSON.stringify([found, drawn])}`);
  }
}

export default async function run() {
  await start();
  stage.addChild(new Sprite()).graphics.drawRect(0, 0, 576, 1024, '#f3e6fb');
  stage.addChild(scene);
  camera.fieldOfView = 28;
  camera.transform.localPosition = new Vector3(0, 0.72, 3.4);
  const body = await createModel('body', 'zjm-idle_01');
  body.setParent(scene.root);
  await touchSkin(body);

  // From here on the doll stands still, because the strokes have fixed places on the screen.
  body.transform.localRotationEulerY = 0;
  body.playAnim('zjm-idle_01', 0, true);
  body.setSpeed(0);
  const face = await createModel('face', 'face_hufu-face_idle01');
  body.addToChild('Guadian_toufa', face);
  camera.transform.localPosition = new Vector3(0, 1.25, 1);
  await frames(10);
  await paintCheeks(face);
  return problems;
}

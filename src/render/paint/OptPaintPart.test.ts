/*
 * Checks how makeup is painted, with simulated pointer moves over a flat skinned face. Tables,
 * managers, model and painter are set up anew before each test. Guide keys, sparkles and global
 * messages land in one list, so their order is checked too. Strokes go through the painter's touch
 * methods, or straight to the shared mask where only the painted share matters.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import type { RoleAvatar } from '../../avatar/doll/RoleAvatar';
import { _G } from '../../core/_G';
import { partly } from '../../core/partly';
import { registry } from '../../core/registry';
import { Timer } from '../../core/Timer';
import { db } from '../../data/tables/db';
import { Camera, loader, PrimitiveMesh, Scene3D, stage, startPlatform, Texture2D } from '../../platform';
import { passTime, pointer, setFiles, setWindow, step, writeModel } from '../../platform/testing';
import type { Configuration } from '../../tables/registry';
import { MATERIAL_STATE } from '../materials/MATERIAL_STATE';
import { PaintMaterialTest } from '../materials/PaintMaterialTest';
import { GModel } from '../models/GModel';
import { OperateBase } from './OperateBase';
import { OptPaintPart } from './OptPaintPart';

/** The doll's face is a flat square in the middle of the screen, 500 x 500, made of many small ones. */
const SIZE = (10 * 500) / 1024;
const { positions: lying, ...plane } = PrimitiveMesh.createPlane(SIZE, SIZE, 20, 20).data;
/**
 * Stands the plane upright: x stays, y becomes minus z, and z becomes 0, so (1, 0, 2) turns into
 * (1, -2, 0).
 */
const positions = lying.map((value, i) => [value, -lying[i + 1]!, 0][i % 3]!);
const corners = positions.length / 3;
const face = writeModel({
  root: {
    name: 'face',
    children: [{ name: 'bone' }, { name: 'ty_lian00', mesh: { mesh: 0, materials: [0] }, bones: [['bone']] }],
  },
  meshes: [
    {
      ...plane,
      positions,
      boneIndices: new Float32Array(corners * 4),
      boneWeights: Float32Array.from({ length: corners * 4 }, (_, i) => (i % 4 === 0 ? 1 : 0)),
    },
  ],
  materials: [{ type: 'unlit' }],
});
const blush = { id: '9', type: 2, subType: 1, gid: 4, viewList: ['new'], p1: 1, checkLeft: 0.5, checkRight: 0.5 };

let told: unknown[];
let painter: OptPaintPart;
let model: GModel;
beforeAll(() => {
  PaintMaterialTest.initShader();
  setWindow(576, 1024);
  startPlatform(576, 1024, () => {});
});
beforeEach(() => {
  setFiles({ 'face.lh': face });
  // The mask has half the picture's size; the brush covers a fifth of the face.
  loader.putRes('new.png', 'texture2D', new Texture2D(200, 200));
  loader.putRes('brush.png', 'image', new Texture2D(20, 20));
  db.setAllDbs({
    item_db: { 9: blush, 10: { ...blush, id: '10', checkRight: 0 } },
    brush_db: { 1: { id: 1, resPath: 'brush.png', icon: '' } },
    model_db: {
      face: { id: 'face', type: 0, resPath: 'face.lh' },
      // Without a number this is the first slot.
      old: { id: 'old', type: 1, resPath: 'old.png', modelId: 'face' },
      new: { id: 'new', type: 1, resPath: 'new.png', modelId: 'face', matIndex: 0 },
    },
  } as unknown as Partial<Configuration>);
  told = [];
  registry.mgrPart = { getPaintData: () => undefined } as unknown as typeof registry.mgrPart;
  registry.mgrGuide = partly({ isGuiding: true, sendMsgKey: (key) => told.push(key) });
  // `done` runs within the call, so the new picture is on the material as soon as `setPaintPart`
  // returns.
  registry.mgrAlert = {
    openResWait: (_url: string, _type: string, done: () => void) => done(),
    playParticleEffect: (_id: string, { x }: { x: number }) => told.push(`effect at ${x}`),
  } as unknown as typeof registry.mgrAlert;
  _G.sendMsg = ((name: string, value?: string) => told.push(value ? `${name} ${value}` : name)) as typeof _G.sendMsg;

  stage.destroyChildren();
  const scene = stage.addChild(new Scene3D());
  const camera = scene.root.addChild(new Camera());
  camera.orthographic = true;
  camera.transform.localPositionZ = 5;
  model = new GModel('face');
  model.create();
  model.initPaint();
  model.setParent(scene.root);
  passTime(0.1);
  const worn = { partId: '8', views: [{ viewId: 'old', depModel: model }] };
  const doll = { baseFace: model, getPartByType: () => worn } as unknown as RoleAvatar;
  // The mask is static and the constructor keeps an existing one, so without this the new painter
  // would use a mask made for the previous test's camera.
  OperateBase.renderMask?.dispose();
  OperateBase.renderMask = null;
  painter = new OptPaintPart(doll, scene.root, camera);
});

/** Rubs a part of the face from top to bottom, in stage units from its left edge. */
function rub(from: number, to: number) {
  const touch = (x: number, y: number) => {
    // The face is centred on the stage: its left edge is at (576 - 500) / 2 = 38, its top at (1024
    // - 500) / 2 = 262.
    pointer('move', 38 + x, 262 + y, 0);
    step(0);
  };
  touch(from, 0);
  painter.touchDown();
  for (let y = 0; y <= 500; y += 50) {
    for (const x of [from, to]) {
      touch(x, y);
      // The painter checks the area only when `Timer.time` is past the last check by 0.1 seconds,
      // so the time is updated before each move.
      Timer.updateTime();
      painter.touchMove();
      step(0);
    }
  }
  painter.touchUp();
}
const material = () => model.sharedMaterial as PaintMaterialTest;

test('makeup is painted half by half, and a half that is mostly done is completed', () => {
  // No part is selected yet, so `onTouchDown` clears `isTouched` and the moves do nothing.
  rub(0, 500);
  expect(told).toEqual([]);
  painter.setPaintPart('9');
  expect([material().state, material().newTexture?.width]).toEqual([MATERIAL_STATE.masked, 200]);
  rub(0, 180);
  expect(told).toEqual(['effect at 238', 'PAINT_FINISH_L']);
  rub(300, 500);
  // Sparkles are 50 units from the middle at 288: first 288 - 50 = 238, now 288 + 50 = 338 for the
  // half finished last.
  expect(told.slice(2)).toEqual(['effect at 338', 'PAINT_FINISH 9', 'OPT_FINISH', 'PAINT_FINISH_A']);
  expect([material().state, material().newTexture, painter.isFinish]).toEqual([MATERIAL_STATE.normal, null, true]);
  painter.finish();
  expect(told).toHaveLength(6);
});

test('right of the middle nothing happens while that half is locked', () => {
  painter.lockRight = true;
  painter.setPaintPart('9');
  // On the stage these moves are at 338 and 538, right of the middle at 288, so `touchMove`
  // returns before it draws.
  rub(300, 500);
  expect(OperateBase.renderMask!.fillPercent).toBe(0);
  rub(0, 100);
  expect(OperateBase.renderMask!.fillPercent).toBeGreaterThan(0.1);
});

test('strokes have no gaps, and a new one is not joined to the last', () => {
  painter.setPaintPart('9');
  const mask = OperateBase.renderMask!;
  const at = (x: number) => {
    pointer('move', 38 + x, 512, 0);
    step(0);
    mask.drawBrush();
    step(0);
    return Math.round(mask.fillPercent * 100);
  };
  // One stamp covers a fifth of the width and height, 1/25 = 4%. Joined from 50 to 450, the stroke
  // is 500 x 100 of 500 x 500, which is 20%.
  expect([at(50), at(450)]).toEqual([4, 20]);
  mask.clear();
  painter.setPaintPart('10');
  const first = at(50);
  mask.endDraw();
  // `endDraw` parts the strokes, so there are just two stamps: 4% + 4% = 8%.
  expect([first, at(450)]).toEqual([4, 8]);
});

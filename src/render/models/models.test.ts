/*
 * Runs models through loading, clips, pooling and dressing, with small node trees in place of real
 * files. `makeModels` supplies the trees and clips, `passTime` lets requested files arrive, and
 * `step` plays the clips for some seconds. Progress is read from the height of one bone or from
 * the events that listeners collect. The loaded files and the stage are cleared before each test,
 * but the connection setting is not, so a test that changes it must set it back.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { host, loader, Scene3D, SkinnedMeshRenderer, Sprite3D, stage, Vector3 } from '../../platform';
import { type NodeFile, passTime, setConnection, step } from '../../platform/testing';
import { CartoonMaterial } from '../materials/CartoonMaterial';
import { MATERIAL_STATE } from '../materials/MATERIAL_STATE';
import { PaintMaterialTest } from '../materials/PaintMaterialTest';
import { makeModels, skin } from '../testing';
import { GModel } from './GModel';
import { Model } from './Model';
import { Particle } from './Particle';

const bone = (name: string, y = 0, ...children: NodeFile[]): NodeFile => ({ name, position: [0, y, 0], children });
/**
 * The trees share the names `Bip001` and `hip`, by which a garment finds the bones of a body. Only
 * the skirt has `qb_1`, so a body must be given that node. In `gaps` the second material slot is
 * empty on purpose.
 */
const MODELS = {
  body: [bone('Bip001', 0, bone('hip', 1, bone('leg', -0.5))), skin('mesh', ['Bip001', 'hip'])],
  skirt: [
    bone('Bip001', 0, bone('hip', 1, bone('qb_1', 0.2), bone('leg', -0.5))),
    skin('cloth', ['Bip001', 'hip'], ['Bip001', 'hip', 'qb_1']),
    skin('lace', ['Bip001']),
  ],
  face: [bone('Bip001'), skin('ty_lian00', ['Bip001'])],
  gaps: [{ name: 'ty_lian00', mesh: { mesh: 0, materials: [0, null, 0, 1] }, bones: [[]] }],
};

let scene: Scene3D;
beforeAll(() => {
  for (const material of [CartoonMaterial, PaintMaterialTest]) material.initShader();
});
beforeEach(() => {
  host.console.error = () => {};
  // One test supplies the clip `lost`, and others need it to be missing. A copy left in memory
  // could be played there.
  for (const url of loader.urls) loader.clearRes(url);
  // The numbers are the lengths in seconds: `wave` lasts 1 and `bow` lasts 2.
  makeModels(MODELS, { wave: 1, bow: 2 });
  stage.destroyChildren();
  scene = stage.addChild(new Scene3D());
});

function add<Kind extends Model>(model: Kind): Kind {
  model.create();
  model.setParent(scene.root);
  return model;
}
/**
 * `wave` raises this bone from 0 to 1 in its one second, so a height of 0.5 means that it has
 * played for half a second. The model must have loaded, or `getChild` returns null.
 */
const height = (model: Model) => model.getChild('Bip001')!.transform.localPosition.y;

test('animations follow each other, and listeners for an end find the next one already running', () => {
  const model = add(new Model('body'));
  const heard: string[] = [];
  model.on('Enter', heard, (id) => heard.push(`+${id}`));
  model.on('Exit', heard, (id) => heard.push(`-${id} ${model.curAnimationId}`));
  model.playAnims(0, ['wave', 'bow'], true);
  passTime(0.1);
  step(0.5);
  expect(height(model)).toBeCloseTo(0.5, 1);
  // The second clip is loaded only now.
  step(0.6);
  passTime(0.1);
  // Five seconds are more than the two of `bow`, yet no `-bow` is expected after a call with
  // `true` as its last argument. The list of `lost` and `wave` further down is played without it
  // and does report the end of `wave`.
  step(5);
  expect(heard).toEqual(['+wave', '-wave bow', '+bow']);
  expect([model.lastAnimationId, model.getAnimationDuration('bow')]).toEqual(['bow', 2]);
});

test('a clip that failed to load is requested again the next time', () => {
  const model = add(new Model('body'));
  passTime(0.1);
  model.playAnim('lost');
  passTime(0.1);
  makeModels(MODELS, { lost: 1 });
  // The clip exists only from here on. If the model remembered the failure, the bone would stay at
  // 0 and not reach 0.5.
  model.playAnim('lost', 0);
  passTime(0.1);
  step(0.5);
  expect(height(model)).toBeCloseTo(0.5, 1);
});

test('whoever waits for the end of a missing clip continues after a moment, unless something else is playing by then', () => {
  const model = add(new Model('body'));
  const heard: string[] = [];
  model.on('Enter', heard, (id) => heard.push(`+${id}`));
  model.on('Exit', heard, (id) => heard.push(`-${id}`));
  passTime(0.1);
  model.playAnims(0, ['lost', 'wave']);
  passTime(0.1);
  // The wait for a missing clip is longer than this half second and over by 1.5 seconds. Only then
  // is `-lost` heard and `wave` requested, which needs another `passTime` to load.
  step(0.5);
  expect(heard).toEqual(['+lost']);
  step(1);
  passTime(0.1);
  step(2);
  expect(heard).toEqual(['+lost', '-lost', '+wave', '-wave']);
  heard.length = 0;
  model.playAnim('lost');
  passTime(0.1);
  // `wave` starts before the wait for `lost` is over. The three seconds below cover that wait, and
  // `-lost` must not be heard in them, since it would report an end in the middle of another clip.
  model.playAnim('wave', 0);
  step(3);
  expect(heard).toEqual(['+lost', '+wave', '-wave']);
});

test.each([
  { line: 'slow', delay: 1, seconds: 2.5, played: ['bow'] },
  { line: 'dead', delay: 60, seconds: 7, played: ['bow', 'wave'] },
])('on a $line line a model goes on moving until its next clip is there', ({ delay, seconds, played }) => {
  const model = add(new Model('body'));
  const playWave = () => model.playAnim('wave', 0, false);
  passTime(0.1);
  // Each end starts `wave` again. So `wave` turns up among the seen clips only if the wait for
  // `bow` or `bow` itself has ended.
  model.on('Exit', model, playWave);
  playWave();
  passTime(0.1);
  step(0.5);
  setConnection(() => ({ delay }));
  // `bow` becomes the current clip at once, although its file is not there. `wave` has only 0.5
  // seconds left, so it must go on past its own end for the bone to move in every step.
  model.playAnim('bow', 0, false);
  // A set keeps the order of first appearance, so the last check also proves which clip came
  // first.
  const seen = new Set([model.curAnimationId]);
  for (let passed = 0; passed < seconds; passed += 0.25) {
    const before = height(model);
    step(0.25);
    expect(height(model)).not.toBe(before);
    seen.add(model.curAnimationId);
  }
  setConnection(() => ({}));
  expect([...seen]).toEqual(played);
});

test('whoever waits for the end of an animation continues, even if it was interrupted or never loaded', () => {
  const model = add(new Model('body'));
  const heard: string[] = [];
  const play = (id: string) => {
    model.playAnim(id, 0, false);
    // The listener is added after `playAnim`, so it waits for the clip just requested and not for
    // the one before it.
    model.whenOver(() => heard.push(`${id}, then ${model.curAnimationId || 'nothing'}`));
  };
  passTime(0.1);
  play('wave');
  passTime(0.1);
  step(0.5);
  play('bow');
  step(0.1);
  // This ends the wait for `bow` before its file has come, so its listener is called with `wave`
  // already current.
  play('wave');
  // The file of the bow arrives now, and must not interrupt what was requested later.
  passTime(0.1);
  step(0.5);
  expect(height(model)).toBeCloseTo(0.5, 1);
  step(0.6);
  expect(heard).toEqual(['wave, then bow', 'bow, then wave', 'wave, then nothing']);
});

test('the file of a model stays for half a minute, and longer if it is needed again', () => {
  const url = 'model/body.lh';
  const first = add(new Model('body'));
  passTime(0.1);
  first.dispose();
  step(10);
  const second = add(new Model('body'));
  expect(second.isLoaded).toBe(true);
  // This is 35 seconds after the first model was disposed of. Its half minute is over, but the
  // second model has kept the file in use.
  step(25);
  second.dispose();
  // The half minute counts anew from the second disposal: the file is still there after 29 seconds
  // and gone after 31.
  step(29);
  expect([loader.getRes(url) === null, Model.tryDestroyRes('body')]).toEqual([false, false]);
  step(2);
  expect(loader.getRes(url)).toBeNull();
});

test('a model from the pool is whole again, and its old listeners are gone', () => {
  const model = _G.poolManager.get(GModel, 'body');
  model.setParent(scene.root);
  model.initPart();
  const heard: string[] = [];
  model.on('Exit', heard, (id) => heard.push(id));
  passTime(0.1);
  model.playFadoutAnim(0.5);
  step(0.6);
  expect(model.sharedMaterials.map(({ alpha }) => alpha)).toEqual([0, 0]);
  const [material] = model.sharedMaterials;
  material?.setState(MATERIAL_STATE.waterRim);
  _G.poolManager.put(model);
  const next = _G.poolManager.get(GModel, 'body');
  next.setParent(scene.root);
  // The model was a part before and is now set up for painting, yet it must keep the same material
  // object, without the fade and the rim state of its last use.
  next.initPaint();
  next.playAnim('wave', 0);
  passTime(0.1);
  // `wave` runs to its end here, so the old `Exit` listener would be heard if the pool had kept
  // it.
  step(1.2);
  expect([next === model, height(next), heard]).toEqual([true, 1, []]);
  expect([next.sharedMaterial === material, material?.alpha, material?.blend]).toEqual([true, null, false]);
});

test.each([
  ['model', () => _G.poolManager.get(GModel, 'body')],
  ['effect', () => _G.poolManager.get(Particle, '1')],
])('a %s from the pool stands like a new one, whatever the last user did to it', (_, take) => {
  // Reads the whole tree and not just the top node, because a clip moves the bones inside it.
  const stand = ({ name, transform, children }: Sprite3D): unknown[] => {
    const { localPosition, localRotation, localScale } = transform;
    return [name, localPosition, localRotation, localScale, children.map(stand)];
  };
  const used = take();
  used.setParent(scene.root);
  passTime(0.1);
  const first = stand(used.resNode);
  if (used instanceof GModel) used.playAnim('wave', 0);
  used.setPosition(1, 2, 3);
  used.setRotation(10, 20, 30);
  used.setScale(2);
  passTime(0.1);
  step(2);
  // If nothing had changed by now, the last check would pass even without a reset.
  expect(stand(used.resNode)).not.toEqual(first);
  _G.poolManager.put(used);
  const next = take();
  next.setParent(scene.root);
  step(0.1);
  expect([next === used, stand(next.resNode)]).toEqual([true, first]);
});

test('a garment moves with the body until it is taken off', () => {
  const body = add(new GModel('body'));
  const skirt = add(new GModel('skirt'));
  skirt.initPart(true, body);
  passTime(0.1);
  // One mesh is attached to the first bone itself, which is not shared.
  const [cloth, lace] = ['cloth', 'lace'].map((name) => skirt.getChild(name)!.getComponent(SkinnedMeshRenderer)!);
  // The skirt's own `hip`, to which the mesh must return when the skirt is taken off.
  const own = skirt.getChild('Bip001/hip');
  const hip = body.getChild('Bip001/hip')!;
  expect(cloth!.bones).toEqual([hip, hip.getChildByName('qb_1')]);
  // The body has no `qb_1` of its own. The skirt brings one along, at its offset of 0.2, and
  // `unuse` must remove it again.
  expect(hip.getChildByName('qb_1')?.transform.localPosition).toEqual(new Vector3(0, 0.2, 0));
  expect(lace!.bones).toEqual([skirt.getChild('Bip001')]);
  skirt.unuse();
  expect([cloth!.bones[0], hip.getChildByName('qb_1')]).toEqual([own, null]);
});

test('a face keeps the kind that it was first set up as', () => {
  const face = add(new GModel('face'));
  face.initFace();
  // Both calls come before the load. The later one must not replace the paint materials of the
  // face with those of a part.
  face.initPart();
  passTime(0.1);
  expect(face.sharedMaterials.map(({ name }) => name)).toEqual(['skin', 'cloth']);
  expect(face.sharedMaterials.every((material) => material instanceof PaintMaterialTest)).toBe(true);
});

test('the slots of a face keep their numbers if one is empty', () => {
  const face = add(new GModel('gaps'));
  face.initFace();
  passTime(0.1);
  const shown = face.renderer!.sharedMaterials;
  // If the empty slot were dropped, `cloth` would move from slot 3 to slot 2.
  expect([shown[1], shown[3]?.name]).toEqual([null, 'cloth']);
  expect(face.sharedMaterials[3]).toBe(shown[3]);
});

test('a thing with a wrong node name is attached to the model itself', () => {
  const error = vi.spyOn(Logger, 'error').mockReturnValue();
  const body = add(new GModel('body'));
  const thing = new Model('skirt');
  // Neither file has loaded yet, so the missing name can only be noticed later. It is logged once,
  // and the thing still gets a parent.
  body.addToChild('hand', thing);
  thing.create();
  passTime(0.1);
  expect([thing.getParent() === body.resNode, error.mock.calls]).toEqual([true, [['找不到子节点：', 'hand']]]);
});

test('a tree gets copies of its missing nodes, except for those to skip', () => {
  const tree = (name: string, ...children: Sprite3D[]) => {
    const node = Object.assign(new Sprite3D(), { name });
    for (const child of children) node.addChild(child);
    return node;
  };
  const names = ({ name, children }: Sprite3D): unknown[] => [name, ...children.map(names)];
  const dress = tree('root', tree('hip', tree('qb_1', tree('qb_2')), tree('mesh_1')));
  const body = tree('root', tree('hip', tree('leg')));
  GModel.syncNodeA2NodeB(dress, body, /^mesh/);
  // `qb_1` comes with everything below it, `mesh_1` is skipped by its name, and `leg`, which only
  // the body has, stays.
  expect(names(body)).toEqual(['root', ['hip', ['leg'], ['qb_1', ['qb_2']]]]);
});

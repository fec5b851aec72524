/*
 * Checks how `mgrMaterial` reads its settings file, applies it to a model and writes it back.
 * `start` replaces the file and runs `onload`; the tests then look at the static fields, at the
 * doll or at the messages for the server. The static fields and the doll outlive each test, so the
 * order of the tests matters.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { Logger } from '../../core/Logger';
import { partly } from '../../core/partly';
import { registry } from '../../core/registry';
import { compressToBase64, decompressFromBase64 } from '../../core/tools/packing';
import { fromBase64, loader, type Prefab3D, SkinnedMeshRenderer, type Sprite3D } from '../../platform';
import { passTime, setFiles } from '../../platform/testing';
import { BoneManager } from '../bones/BoneManager';
import { makeModels, skin } from '../testing';
import { CartoonMaterial } from './CartoonMaterial';
import { createMaterialInfo } from './MaterialInfo';
import { mgrMaterial } from './mgrMaterial';

/**
 * Replaced by a silent function whose calls are counted, which shows whether a bad file was
 * reported.
 */
const reports = vi.spyOn(Logger, 'catchError').mockImplementation(() => {});
const FILE = 'res/cfg/3dConfig.txt';

/**
 * Clears the resource before giving the same path new contents, and lets time pass so that the
 * loading callbacks have run when it returns.
 */
function start(settings: unknown) {
  loader.clearRes(FILE);
  setFiles({ [FILE]: settings });
  mgrMaterial.onload();
  passTime(0.1);
}
/**
 * The alpha of 0.1 is there to be ignored: `createCartoonShader` takes three numbers of a colour
 * and sets the fourth to 1.
 */
const red = {
  ...createMaterialInfo(),
  albedoColor: [0.2, 0.4, 0.6, 0.1],
  renderMode: CartoonMaterial.RENDERMODE_TRANSPARENT,
};
/**
 * Only slot 1 of the cloth has settings, which leaves slot 0 to show what `create` does. The route
 * "none" leads to no node and must be skipped.
 */
const settings = {
  KEY_MATERIAL_INFO_VERSION: 1,
  materialInfos: { doll: { cloth: { '1': red } } },
  dynamicBoneInfos: { doll: [{ route: 'Bip001/hair', df: 0.5, dl: 0.01, gravity: 0.02 }, { route: 'none' }] },
};

let doll: Sprite3D;
beforeAll(() => {
  makeModels({ doll: [{ name: 'Bip001', children: [{ name: 'hair' }] }, skin('cloth', ['Bip001'])] });
  loader.load('model/doll.lh', 'hierarchy', (prefab) => {
    doll = (prefab as Prefab3D).create();
  });
  // The doll is assigned in the loading callback, so time must pass before a test uses it.
  passTime(0.1);
});

// This must run before a valid file is loaded: a rejected file leaves `materialInfos` as it was,
// and the empty object expected here is its initial value. A different version is skipped
// silently, while unreadable contents fail inside `guarded` and are reported once.
test.each([
  ['another version', { ...settings, KEY_MATERIAL_INFO_VERSION: 2 }, 0],
  ['no JSON', 'nothing', 1],
])('a settings file with %s is ignored', (_, file, reported) => {
  reports.mockClear();
  start(file);
  expect([mgrMaterial.materialInfos, reports.mock.calls.length]).toEqual([{}, reported]);
});

test('models get what the settings say, packed or not', () => {
  start(fromBase64(compressToBase64(JSON.stringify(settings))));
  const renderer = doll.getChildByName('cloth')!.getComponent(SkinnedMeshRenderer)!;
  const own = renderer.sharedMaterials;
  mgrMaterial.setCartonShader(doll, 'doll', false);
  // With `create` false, a slot without settings keeps the very same material object.
  expect(renderer.sharedMaterials[0]).toBe(own[0]);
  const cloth = renderer.sharedMaterials[1] as CartoonMaterial;
  expect(cloth).toBeInstanceOf(CartoonMaterial);
  expect([cloth.name, cloth.blend, cloth.albedoColor]).toMatchObject(['cloth', true, { x: 0.2, y: 0.4, z: 0.6, w: 1 }]);
  // Now `create` is true by default, so slot 0 becomes a toon material too, and its new usual
  // settings stay in `materialInfos`.
  expect(mgrMaterial.setCartonShader(doll, 'doll')).toHaveLength(2);
  expect(mgrMaterial.materialInfos.doll?.cloth?.[0]).toEqual(createMaterialInfo());
});

test('bones swing once, however often that is requested', () => {
  start(settings);
  const hair = doll.getChildByName('Bip001')!.getChildByName('hair')!;
  // The second call finds a `BoneManager` already on the hair, adds nothing and returns false.
  expect([mgrMaterial.useDynamicBone(doll, 'doll'), mgrMaterial.useDynamicBone(doll, 'doll')]).toEqual([true, false]);
  mgrMaterial.unuseDynamicBone(doll, 'doll');
  expect(hair.getComponent(BoneManager)).toBeNull();
});

test('an editor saves what the game can read', () => {
  start(settings);
  // The cat has no chains yet, so this creates one. The returned object is the stored one, so
  // changing it changes what gets saved.
  mgrMaterial.getDynamicBone('cat', 'tail').df = 0.1;
  const sendMsgToServer = vi.fn();
  registry.mgrAlert = partly({ alertText() {} });
  // Without an instance, `saveToLocal` would only ask for a connection and send nothing.
  registry.GameRemoteRouter = { create() {}, instance: { sendMsgToServer } };
  mgrMaterial.saveToLocal();
  // Relies on the sending order: the packed settings come first, then the plain ones. The third
  // message, the editor's file, is left out.
  const [packed, plain] = sendMsgToServer.mock.calls.map(([{ data }]) => data);
  expect(JSON.parse(decompressFromBase64(packed.data))).toEqual(plain.data);
  expect(plain.data.dynamicBoneInfos.cat).toMatchObject([{ route: 'tail', df: 0.1, dl: 0.01 }]);
});

/** The doll in the running game, with its own content. */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import '../../src/start/main';
import { RoleAvatar } from '../../src/avatar/doll/RoleAvatar';
import { NpcAvatar } from '../../src/avatar/npc/NpcAvatar';
import { mgrSuit } from '../../src/avatar/suits/mgrSuit';
import type { Outfit } from '../../src/contracts/shared';
import { mgrRes } from '../../src/core/load/mgrRes';
import { registry } from '../../src/core/registry';
import { FileRecord } from '../../src/core/save/FileRecord';
import { findChild } from '../../src/core/tools/nodes';
import { MODEL_ANIM } from '../../src/data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID } from '../../src/data/constants/resourceIds';
import { BaseFacade } from '../../src/data/models/BaseFacade';
import { host, loader, Scene3D, type Sprite3D, stage } from '../../src/platform';
import { passTime, step } from '../../src/platform/testing';
import type { CartoonMaterial } from '../../src/render/materials/CartoonMaterial';
import { mgrLoader } from '../../src/start/mgrLoader';
import { PanelWait } from '../../src/ui/loading/PanelWait';

const { MAIN_IDLE, MAIN_HUDONG1, MAIN_HUDONG2, ZJZ, FACE_ZHAYAN } = MODEL_ANIM;

let scene: Scene3D;
beforeAll(() => {
  Object.assign(host.console, { log() {}, warn() {} });
  for (let frame = 0; !mgrLoader.isComplete && frame < 3000; frame++) step(0);
  step(3);
  scene = stage.addChild(new Scene3D());
});
afterEach(() => {
  scene.root.destroyChildren();
});

function createDoll(parts?: Outfit) {
  const doll = scene.root.addChild(new RoleAvatar(parts));
  passTime(1);
  /** The clips that have ended, each with the clip that is playing by then. */
  const exits: string[] = [];
  doll.on('Exit', exits, (id) => exits.push(`${id} > ${doll.lastBodyAnim}`));
  return { doll, exits };
}
/** Removes the files that only clothes need from the cache. */
function forgetClothes() {
  for (const url of loader.urls) if (/\/(wear|hair)\//.test(url)) loader.clearRes(url);
}
const isWaiting = () => registry.mgrPanel.findPanel(PanelWait) !== null;

test('the doll is fully dressed, and changes what she should change', () => {
  const { mgrPart } = registry;
  const { doll } = createDoll({ 12: '12002' });
  expect(doll.getWearParts()).toEqual({ ...mgrPart.defaultParts, 12: '12002' });
  doll.setParts(['11002', '24001']);
  passTime(1);
  expect(doll.getWearParts()).toEqual({ ...mgrPart.defaultParts, 8: '11002', 12: '12002', 6: '24001' });
  // Hair moves with the doll's bones, a sticker is a picture on her face.
  const [hair, sticker] = [PART_TYPE.hair, PART_TYPE.sticker].map((type) => doll.getPartByType(type)!.views[0]!);
  expect(hair!.model!.getParent()).toBe(doll.baseBody.node);
  const shown = doll.baseFace.sharedMaterials.map(({ albedoTexture }) => albedoTexture?.url);
  expect(shown).toContain(registry.db.get_model_db(sticker!.viewId)!.resPath);

  doll.dress({ 12: '12001' });
  expect(doll.getWearParts()).toEqual({ ...mgrPart.defaultParts, 12: '12001' });
  doll.wearOnly({ 12: '12001', 6: '' });
  expect(doll.getWearParts()).toEqual({ 12: '12001' });
});

test('parts that are set while something loads appear with it, and touches wait for everything', () => {
  const { defaultParts } = registry.mgrPart;
  const { doll } = createDoll();
  forgetClothes();
  const done: string[] = [];
  const settle = () => {
    expect(isWaiting()).toBe(true);
    passTime(1);
    step(1);
    expect(isWaiting()).toBe(false);
    return doll.getWearParts();
  };
  doll.setParts(['12002'], false, () => done.push('first'));
  doll.setParts(['11002'], false, () => done.push('second'));
  expect(settle()).toEqual({ ...defaultParts, 8: '11002', 12: '12002' });
  forgetClothes();
  doll.wearOnly(['12001', '11001']);
  doll.setParts(['12002'], false, () => done.push('third'));
  expect(settle()).toEqual({ 8: '11001', 12: '12002' });
  forgetClothes();
  doll.setPart('11002');
  doll.wearOnly(['12001'], false, () => done.push('fourth'));
  expect([settle(), done]).toEqual([{ 12: '12001' }, ['second', 'third', 'fourth']]);
});

test('if the doll is destroyed while something loads, nobody waits for it any more', () => {
  const { doll } = createDoll();
  forgetClothes();
  doll.setPart('12002');
  expect(isWaiting()).toBe(true);
  doll.destroy();
  step(1);
  expect(isWaiting()).toBe(false);
});

test('with everything in memory the doll is there at once, like new', () => {
  createDoll(['24001']).doll.destroy();
  const { defaultParts } = registry.mgrPart;
  const seen: unknown[] = [];
  const doll = new RoleAvatar(defaultParts, (avatar) => seen.push(avatar.getWearParts()));
  expect([doll.isInit, seen]).toEqual([true, [defaultParts]]);
  doll.destroy();
});

test('a doll whom nobody tells to move stands idle; the clip ends, and continues with a blink', () => {
  const { doll, exits } = createDoll();
  const blinks: string[] = [];
  doll.baseFace.node.on('Exit', blinks, (id) => id === FACE_ZHAYAN && blinks.push(id));
  step(26);
  expect(exits.slice(0, 2)).toEqual([`${MAIN_IDLE} > ${MAIN_IDLE}`, `${MAIN_IDLE} > ${MAIN_IDLE}`]);
  expect(blinks.length).toBeGreaterThan(1);
});

test('after a gesture the doll is idle again, even for listeners to its end', () => {
  const { doll, exits } = createDoll();
  doll.playAnimation(MAIN_HUDONG1, false, MAIN_IDLE);
  step(8);
  expect(exits[0]).toBe(`${MAIN_HUDONG1} > ${MAIN_IDLE}`);
});

test('a gesture that starts late, in the middle of the idle clip, leads back to it', () => {
  const { doll, exits } = createDoll();
  doll.playIdle();
  step(1);
  let arrive = () => {};
  vi.spyOn(mgrRes, 'loadRes').mockImplementationOnce((...request) => {
    arrive = () => mgrRes.loadRes(...request);
  });
  doll.playAnimation(MAIN_HUDONG2, false, MAIN_IDLE);
  step(10);
  arrive();
  step(10);
  expect(exits).toContain(`${MAIN_HUDONG2} > ${MAIN_IDLE}`);
  expect(doll.curBodyAnim).toBe(MAIN_IDLE);
});

test('with a staff the doll has her own pose, and she puts the staff away for gestures with both hands', () => {
  const staff = '16001';
  const { doll, exits } = createDoll([staff]);
  const { idleAnim } = registry.db.get_item_db(staff)!;
  const isShown = () => doll.getPartById(staff)!.views[0]!.model!.enable;
  doll.playIdle();
  step(1);
  expect([doll.lastBodyAnim, isShown()]).toEqual([idleAnim, true]);
  doll.playAnimation(MAIN_HUDONG2, false, MAIN_IDLE);
  step(1);
  expect(isShown()).toBe(false);
  step(7);
  expect([exits, isShown()]).toEqual([[`${MAIN_HUDONG2} > ${idleAnim}`, `${idleAnim} > ${idleAnim}`], true]);
});

test('after a gesture the staff appears only in her closing hand', () => {
  const staff = '16001';
  const { doll } = createDoll([staff]);
  const finger = doll.baseBody.findChild('Bip001 R Finger1')!.transform;
  const isShown = () => doll.getPartById(staff)!.views[0]!.model!.enable;
  doll.playAnimation(MAIN_HUDONG2, false, MAIN_IDLE);
  step(1);
  expect(isShown()).toBe(false);
  while (!isShown()) step(1 / 60);
  expect(finger.localRotationEulerZ).toBeGreaterThan(80);
});

test.each([MAIN_IDLE, MODEL_ANIM.ZJZ])('a staff that she gets during %s appears when she takes hold of it', (clip) => {
  const staff = '16001';
  const { doll } = createDoll();
  const isShown = () => doll.getPartById(staff)!.views[0]!.model!.enable;
  doll.playAnimation(clip, false);
  step(1);
  doll.dress([staff]);
  passTime(1);
  expect(isShown()).toBe(false);
  while (!isShown()) step(1 / 60);
  expect(doll.baseBody.findChild('Bip001 R Finger1')!.transform.localRotationEulerZ).toBeGreaterThan(80);
});

/** What she holds, and whether her fingers are closed around it. */
function watchHand(doll: RoleAvatar) {
  const finger = doll.baseBody.findChild('Bip001 R Finger1')!.transform;
  const isSeen = () => doll.getShouChi()!.views[0]?.model?.enable ?? false;
  return { isSeen, isClosed: () => finger.localRotationEulerZ > 80 };
}
const isEver = (check: () => boolean) =>
  [0.1, 0.3, 0.3, 1].some((seconds) => {
    step(seconds);
    return check();
  });

test('whatever she does, a staff that she gets never lies in her open hand', () => {
  const { doll } = createDoll();
  const { isSeen, isClosed } = watchHand(doll);
  const clips = Object.keys(registry.db.get_animation_db_map()).filter((clip) => {
    doll.playAnimation(clip);
    step(0.2);
    doll.setParts([doll.getPartById('16001') ? '26001' : '16001']);
    return isEver(() => isSeen() && !isClosed());
  });
  expect(clips).toEqual([]);
});

test('while she shows herself, a staff never leaves her hand', () => {
  const staff = '16001';
  const { doll } = createDoll([staff]);
  const { isSeen, isClosed } = watchHand(doll);
  step(1);
  const { animIds } = registry.db.get_special_part_anim_db_map()[staff]!;
  const clips = animIds.filter((clip) => {
    doll.playBodyAnim(clip);
    passTime(0.1);
    return doll.baseBody.playing !== clip || isEver(() => !isSeen() || !isClosed());
  });
  expect(clips).toEqual([]);
});

test('she calls the player with her free hand', () => {
  const { doll } = createDoll(['16001']);
  const { isSeen } = watchHand(doll);
  step(1);
  doll.playOnce(ANIMATION_DB_ID.chenghao_chenghao);
  expect(isEver(() => !isSeen())).toBe(false);
});

test('whatever she holds, she also acts by herself', () => {
  const items = Object.values(registry.db.get_item_db_map());
  const byIdle = new Map(items.flatMap(({ id, idleAnim }) => (idleAnim ? [[idleAnim, id]] : [])));
  const acting = [...byIdle].filter(([, id]) => {
    const { doll } = createDoll([id]);
    const clips = new Set<string>();
    doll.on('Enter', clips, (clip) => clips.add(clip));
    doll.initMainRandomRoleAnim();
    step(6);
    doll.destroy();
    return clips.has(ANIMATION_DB_ID.chenghao_chenghao);
  });
  expect(acting).toEqual([...byIdle]);
});

test('the doll takes a mirror out of thin air, looks into it and puts it away', () => {
  const { doll } = createDoll();
  const palm = doll.baseBody.findChild('Guadian_jingzi')!;
  const mirrors = () => palm.children.filter(({ active }) => active).length;
  doll.playJingZi();
  passTime(1);
  step(1);
  expect([mirrors(), doll.lastBodyAnim]).toEqual([1, ZJZ]);
  step(8);
  expect(doll.lastBodyAnim).toBe(MAIN_IDLE);
  doll.destroy();
  expect(mirrors()).toBe(0);
});

const isThere = (doll: RoleAvatar, name: string) => findChild<Sprite3D>(doll, name)?.active ?? false;

test.each([
  ['playHuDie', 'hudie'],
  ['playYuanBao', 'yuanbao'],
  ['playChunLian', 'chunlian'],
  ['playMoZhiJia', 'zjc'],
] as const)('%s: the thing is there while the doll plays with it', (method, name) => {
  const { doll } = createDoll();
  doll[method]();
  passTime(1);
  step(1);
  expect([isThere(doll, name), doll.lastBodyAnim === MAIN_IDLE]).toEqual([true, false]);
  step(8);
  expect([isThere(doll, name), doll.lastBodyAnim]).toEqual([false, MAIN_IDLE]);
});

test.each([
  ['playJingZi', 'jingzi'],
  ['playYuanBao', 'yuanbao'],
  ['playChunLian', 'chunlian'],
  ['playMoZhiJia', 'zjc'],
] as const)('%s: the thing goes when the doll does something else', (method, name) => {
  const { doll } = createDoll();
  doll[method]();
  passTime(1);
  step(1);
  doll.playAnimation(MAIN_HUDONG1, false, MAIN_IDLE);
  step(0.1);
  expect([isThere(doll, name), doll.lastBodyAnim]).toEqual([false, MAIN_HUDONG1]);
  step(2);
  expect([isThere(doll, name), doll.lastBodyAnim]).toEqual([false, MAIN_HUDONG1]);
});

test('a tired doll yawns again and again, and never stands still', () => {
  const { doll, exits } = createDoll();
  doll.playPiJuan(false);
  const head = doll.baseBody.findChild('Bip001 Head')!.transform;
  let longest = 0;
  let since = 0;
  for (let second = 0; second < 30; second += 0.5) {
    const before = head.localRotation;
    step(0.5);
    const { x, y, z } = head.localRotation;
    since = x === before.x && y === before.y && z === before.z ? since + 0.5 : 0;
    longest = Math.max(longest, since);
  }
  expect(longest).toBeLessThan(1);
  const yawns = exits.filter((exit) =>
    [MODEL_ANIM.PIJUAN01, MODEL_ANIM.PIJUAN03].some((clip) => exit.startsWith(clip)),
  );
  expect(yawns.length).toBeGreaterThan(1);
});

test("the doll's skin burns with a power, and is plain without it", () => {
  const { doll } = createDoll();
  const skin = doll.baseBody.sharedMaterial as CartoonMaterial;
  const looks = (['1', '2', null] as const).map((power) => {
    doll.switchState(power);
    passTime(1);
    return [skin.blend, skin.fireTexture?.url];
  });
  const flowOf = (key: string) => registry.db.get_material_data_db(key)!.renderTexture;
  expect(looks).toEqual([
    [true, flowOf('body_fire')],
    [true, flowOf('body_water')],
    [false, flowOf('body_water')],
  ]);
});

test('a power that loaded too late for one doll does not appear on the next', () => {
  const { doll } = createDoll();
  const { maskTexture = '', renderTexture = '' } = registry.db.get_material_data_db('body_fire')!;
  for (const url of [maskTexture, renderTexture]) loader.clearRes(url);
  doll.switchState('1');
  doll.destroy();
  const next = createDoll().doll;
  expect((next.baseBody.sharedMaterial as CartoonMaterial).blend).toBe(false);
});

test.each(['npc01', 'npc02', 'npc12'])('the figure %s is complete and moves like the doll', (name) => {
  const { doll } = createDoll();
  const figure = scene.root.addChild(new NpcAvatar(`body_${name}`, `face_${name}`, `toufa_${name}`));
  passTime(1);
  expect([figure.face, figure.hair].map((model) => model.getParent()?.name)).toEqual([
    'toufa_guadian',
    'toufa_guadian',
  ]);
  const [hand, herHand] = [figure.body, doll.baseBody].map((body) => body.findChild('Bip001 R Hand')!.transform);
  const { position: stiff } = hand!;
  figure.playAnimations([MAIN_IDLE], [MODEL_ANIM.FACE_IDLE01], true, 0);
  doll.playBodyAnim(MAIN_IDLE, 0);
  step(1);
  expect(hand!.position.distance(herHand!.position)).toBeLessThan(0.01);
  expect(hand!.position.distance(stiff)).toBeGreaterThan(0.05);
  figure.destroy();
});

test("the doll's clothes, the sale of the day and the suits are there after a restart", () => {
  const { mgrPart } = registry;
  const [suit = ''] = mgrSuit.getAllSuits();
  mgrPart.setWearPart('12002');
  mgrSuit.getSuitAward(suit);
  const state = () => structuredClone([mgrPart.partsWear, mgrPart.speBuyPartData, mgrSuit.isSuitAwarded(suit)]);
  const before = state();
  FileRecord.flush();
  FileRecord.init();
  BaseFacade.onLoad();
  for (const manager of [mgrPart, mgrSuit]) manager.onload();
  expect(state()).toEqual(before);
  expect([mgrPart.partsWear[12], mgrSuit.isSuitAwarded(suit)]).toEqual(['12002', true]);
  // What the player has bought in the meantime is no longer on sale.
  expect(mgrPart.speBuyPartData.length).toBeGreaterThan(0);
});

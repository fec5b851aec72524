import { createCanvas } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import {
  Animator,
  AnimatorState,
  loader,
  MeshSprite3D,
  type ResourceType,
  type Scene3D,
  Sprite,
  Sprite3D,
} from '../../platform';
import { setConnection, setFiles, step, writeClip, writeMaterial, writeModel } from '../../platform/testing';
import { keepForGood, keepFresh } from '../load/freshness';
import { ResLoader } from '../load/ResLoader';
import { allTemplets, getTemplet } from '../load/templets';
import { partly } from '../partly';
import { registry } from '../registry';
import { PoolManager } from './PoolManager';
import { freeLeftScenes, freeUnusedPictures } from './unusedFiles';

const PIXEL = createCanvas(1, 1).toBuffer('image/png');
const FIGURE = {
  format: 'skeleton-1',
  bones: [{ name: 'body' }],
  slots: [{ name: 'dress', bone: 'body' }],
  skins: { normal: { dress: { image: 'dress.png' } } },
  animations: [],
};
const modelWith = (texture: string) => writeModel({ root: { name: 'thing' }, materials: [{ type: 'unlit', texture }] });

setFiles({
  'pictures.json': { atlases: { 'atlas.png': { 'packed.png': [0, 0, 1, 1] } }, density: {} },
  'atlas.png': PIXEL,
  'skin.png': PIXEL,
  'wall.png': PIXEL,
  'paint.png': PIXEL,
  'frame.png': PIXEL,
  'thing.lh': modelWith('skin.png'),
  'pair.lh': writeModel({
    root: { name: 'pair' },
    materials: ['skin.png', 'paint.png'].map((texture) => ({ type: 'unlit', texture })),
  }),
  'room.ls': modelWith('wall.png'),
  'paint.lmat': writeMaterial({ type: 'unlit', texture: 'paint.png' }),
  'wave.lani': writeClip({ duration: 1, tracks: [] }),
  'dress.png': PIXEL,
  'cat.sk': FIGURE,
  'girl.sk': FIGURE,
  'view.json': { type: 'Sprite', loadList: ['frame.png'] },
});
loader.loadAtlasTable('pictures.json', () => {});
step(0.1);

function load<Type extends ResourceType>(url: string, type: Type) {
  loader.load(url, type);
  step(0.1);
  return loader.getRes(url, type)!;
}
/** Collects garbage with the atlas switch on or off, and returns which of the files are left. */
function leftOf(urls: readonly string[], atlasSwitch = 1) {
  registry.db = partly({ cop: partly({ temp_ks_memory_opt_switchs: [1, 1, atlasSwitch, 1] }) });
  new PoolManager().gc();
  return urls.filter((url) => loader.urls.includes(url));
}

test('a model that was never shown is freed with its pictures, once it is no longer fresh', () => {
  const files = ['thing.lh', 'skin.png'];
  keepFresh(load('thing.lh', 'hierarchy'));
  expect(leftOf(files)).toEqual(files);
  step(11);
  expect(leftOf(files)).toEqual([]);
});

test.each([
  ['another one is lost', ['thing.lh', 'lost.lh'], () => {}],
  ['the player has stopped waiting for it', ['thing.lh'], (queue: ResLoader) => queue.giveUp()],
])('a model that is loaded ahead stays fresh, even if %s', (_, models, meanwhile) => {
  const queue = new ResLoader();
  for (const url of models) queue.addModel(url);
  queue.loadAll();
  meanwhile(queue);
  step(0.1);
  expect(leftOf(['thing.lh'])).toEqual(['thing.lh']);
  step(11);
  expect(leftOf(['thing.lh'])).toEqual([]);
});

test('the first picture of a model stays while the second is loading, and is freed if that is lost', () => {
  setConnection((url) => (url === 'paint.png' ? { delay: 20, failure: 404 } : {}));
  loader.load('pair.lh', 'hierarchy');
  step(11);
  expect(leftOf(['skin.png'])).toEqual(['skin.png']);
  step(11);
  expect(leftOf(['skin.png'])).toEqual([]);
  setConnection(() => ({}));
});

test('a clip stays as long as there is an animator that can play it', () => {
  const node = new Sprite3D();
  const clip = load('wave.lani', 'animationClip');
  node.addComponent(Animator).addLayer('').addState(new AnimatorState('wave', clip));
  const twin = node.clone();
  node.destroy();
  expect(leftOf(['wave.lani'])).toEqual(['wave.lani']);
  twin.destroy();
  expect(leftOf(['wave.lani'])).toEqual([]);
});

test('a material and its picture stay as long as a mesh shows them', () => {
  const files = ['paint.lmat', 'paint.png'];
  const node = new MeshSprite3D();
  node.renderer.sharedMaterial = load('paint.lmat', 'material');
  expect(leftOf(files)).toEqual(files);
  node.destroy();
  expect(leftOf(files)).toEqual([]);
});

test('an atlas is freed if none of its pictures is shown or fresh, and only with its switch on', () => {
  const node = Object.assign(new Sprite(), { texture: load('packed.png', 'image') });
  expect(leftOf(['atlas.png'])).toEqual(['atlas.png']);
  node.destroy();
  expect(leftOf(['atlas.png'], 0)).toEqual(['atlas.png']);
  keepFresh(loader.getRes('packed.png'));
  expect(leftOf(['atlas.png'])).toEqual(['atlas.png']);
  step(11);
  expect(leftOf(['atlas.png', 'packed.png'])).toEqual([]);
});

test('a view that was loaded ahead keeps its pictures for some seconds, or for good', () => {
  const files = ['view.json', 'frame.png'];
  keepFresh(load('view.json', 'prefab'));
  load('frame.png', 'image');
  expect(leftOf(files)).toEqual(files);
  keepForGood('view.json');
  step(11);
  expect(leftOf(files)).toEqual(files);
  loader.getRes('view.json', 'prefab')!.lock = false;
  expect(leftOf(files)).toEqual([]);
});

test('a screen that frees its folder leaves the pictures of another view there, as long as that is in use', () => {
  const view = load('view.json', 'prefab');
  keepFresh(load('frame.png', 'image'));
  view.addReference();
  freeUnusedPictures('frame');
  expect(loader.getRes('frame.png')).not.toBeNull();
  view.removeReference();
  freeUnusedPictures('frame');
  expect(loader.getRes('frame.png')).toBeNull();
});

test('a scene that its room has left is freed with its pictures; one that will be shown, or is needed again, stays', () => {
  const scene = load('room.ls', 'hierarchy') as Scene3D;
  freeLeftScenes();
  expect(leftOf(['room.ls', 'wall.png'])).toEqual(['room.ls', 'wall.png']);
  scene.active = false;
  keepFresh(scene);
  freeLeftScenes();
  expect(leftOf(['room.ls', 'wall.png'])).toEqual(['room.ls', 'wall.png']);
  step(11);
  freeLeftScenes();
  expect(leftOf(['room.ls', 'wall.png'])).toEqual([]);
  expect(load('room.ls', 'hierarchy')).not.toBe(scene);
});

test('the frames of all figures are forgotten together with their pictures', () => {
  const files = ['cat.sk', 'girl.sk'];
  for (const file of files) getTemplet(file, () => {});
  step(0.1);
  const girl = allTemplets['girl.sk']!.buildArmature(0);
  leftOf([]);
  expect(Object.keys(allTemplets)).toEqual(files);
  girl.destroy();
  leftOf([]);
  expect(Object.keys(allTemplets)).toEqual([]);
});

/*
 * Starts the platform, loads a room, darkens the first child of its `bj` node to 0.2 and hangs a
 * gem, turned by half a circle, into `gemstone`. After 300 ms it returns an empty list: it leaves
 * a view standing and compares nothing.
 */
import { loader, MeshRenderer, type Prefab3D, Scene3D, stage, startPlatform, Vector3, Vector4 } from '../../src/platform';
const load = (url: string) => new Promise<Prefab3D>((done) => loader.load(url, 'hierarchy', (f) => done(f as Prefab3D)));
export default async function run() {
  await new Promise<void>((ready) => startPlatform(576, 1024, ready));
  loader.basePath = '/';
  const scene = stage.addChild(new Scene3D());
  const room = scene.root.addChild((await load('res/model/room/MainScene.lh')).create());
  room.getChildByName('bj')!.children[0]!.getComponent(MeshRenderer)!.sharedMaterial!.albedoColor = new Vector4(0.2, 0.2, 0.2, 0.2);
  const gem = (await load('res/model/prop/gemstone01.lh')).create();
  room.getChildByName('gemstone')!.addChild(gem);
  gem.transform.localRotationEuler = new Vector3(0, 180, 0);
  await new Promise((d) => setTimeout(d, 300));
  return [];
}

/** The rooms through their own cameras: lists what is missing, and where one can see past the walls. */
import {
  Camera,
  loader,
  MeshRenderer,
  type Prefab3D,
  RenderTexture,
  Scene3D,
  type Sprite3D,
  stage,
  Vector4,
} from '../../src/platform';
import { SCREENS } from '../../tools/shot/screen';
import { startStage } from './canvas';

/**
 * For each file, the nodes that `run` looks up by name. `MainCamera` and `bj` are needed by the
 * brightness check too, which applies to files that hold no whole scene.
 */
const ROOMS = {
  'res/model/room/MainScene.lh': ['bj', 'MainCamera', 'menEffect', 'gemstone'],
  'res/_unity/Conventional/map_01.ls': [
    'MainCamera',
    'SkincareCamera',
    'RoomCameraMid',
    'RoomCameraFar',
    'MainNode',
    'SkincareNode',
    'RoomNode',
    'gemstone',
    'map_01',
    'skybox',
    'ButterflyCurve',
  ],
} as const;
/**
 * Pure red as the clearing colour marks what no wall covers. `take` looks for exactly 255, 0, 0,
 * so a wall of that very colour would count as a hole.
 */
const HOLE = new Vector4(1, 0, 0, 1);

const load = (url: string) =>
  new Promise<Prefab3D | Scene3D>((done) =>
    loader.load(url, 'hierarchy', (found) => done(found as Prefab3D | Scene3D)),
  );

/** The share of pixels that show what is behind everything, and the mean brightness, from 0 to 1. */
function take(camera: Camera, width: number, height: number) {
  const target = new RenderTexture(width, height);
  Object.assign(camera, { renderTarget: target, clearFlag: 'color', clearColor: HOLE });
  camera.render();
  const pixels = target.getPixels();
  // The pixels have been read by now, but the camera still refers to this target afterwards; see
  // the end of `run`.
  target.destroy();
  let holes = 0;
  let light = 0;
  for (let i = 0; i < pixels.length; i += 4) {
    const [r = 0, g = 0, b = 0] = pixels.subarray(i, i + 3);
    if (r === 255 && g === 0 && b === 0) holes += 1;
    // 765 is three times 255: a white pixel adds 1, one of 51, 51, 51 adds 0.2.
    light += (r + g + b) / 765;
  }
  return { holes, light: light / (width * height) };
}

export default async function run() {
  await startStage();
  loader.basePath = '/';
  const problems: string[] = [];
  for (const [file, names] of Object.entries(ROOMS)) {
    const found = await load(file);
    const isScene = found instanceof Scene3D;
    const scene = stage.addChild(isScene ? found : new Scene3D());
    // A file holds either a whole scene or a hierarchy that must first be created and put into a
    // scene of its own.
    const room: Sprite3D = isScene ? found.root : scene.root.addChild(found.create());
    problems.push(...names.filter((name) => !room.getChildByName(name)).map((name) => `${file}: no ${name}`));
    // Removed after its name was checked, since it would cover the red behind the walls and hide
    // the holes.
    room.getChildByName('skybox')?.removeSelf();
    for (const camera of room.children.filter((child) => child instanceof Camera)) {
      for (const [width, height] of SCREENS) {
        const { holes } = take(camera, width, height);
        if (holes) problems.push(`${file}: ${holes} holes through ${camera.name} at ${width} x ${height}`);
      }
    }
    scene.removeSelf();
    if (isScene) continue;

    const camera = room.getChildByName('MainCamera') as Camera;
    stage.addChild(scene);
    const day = take(camera, 576, 1024).light;
    const map = room.getChildByName('bj')!.children[0]!.getComponent(MeshRenderer)!;
    map.sharedMaterial!.albedoColor = new Vector4(0.2, 0.2, 0.2, 0.2);
    const night = take(camera, 576, 1024).light;
    // A map that ignored its new colour would stay at 0.7 or more, well above the 0.3 allowed at
    // night.
    if (day < 0.7 || night > 0.3) problems.push(`${file}: ${day} bright by day, ${night} at night`);
    // This room stays on the stage, so its camera must not keep the target that `take` has
    // destroyed.
    camera.renderTarget = null;
  }
  return problems;
}

/** The doll in the running game. When the doll changes clothes, the old ones stay until the new ones have loaded. */
import { RoleAvatar } from '../../src/avatar/doll/RoleAvatar';
import { Camera, DirectionLight, loader, Scene3D, Sprite, stage, timer, Vector3 } from '../../src/platform';
import { isLike, takePicture } from './canvas';
import { frames } from './time';

/** The pixels to check on the doll, which stands beside the fairy of the loading screen. */
const PLACES = { hair: [215, 100], skirt: [230, 500], shoe: [257, 882] } as const;
/** The tolerance of colours, because new clothes swing into place and their shading changes. */
const SWAY = 25;

export async function startGame() {
  loader.basePath = '/';
  await import('../../src/start/main');
  const { mgrLoader } = await import('../../src/start/mgrLoader');
  while (!mgrLoader.isComplete) await frames(1);
}

export function createDoll(parts: string[]) {
  stage.addChild(new Sprite()).graphics.drawRect(0, 0, 576, 1024, '#f3e6fb');
  const scene = stage.addChild(new Scene3D());
  const camera = scene.root.addChild(new Camera(0, 0.01, 100));
  camera.fieldOfView = 28;
  camera.transform.localPosition = new Vector3(0, 0.7, 3.8);
  const light = camera.addChild(new DirectionLight());
  light.transform.localRotationEuler = new Vector3(-5, -11, 0);
  return new Promise<RoleAvatar>((done) => scene.root.addChild(new RoleAvatar(parts, done)));
}

function look(): string[] {
  const colorAt = takePicture();
  return Object.values(PLACES).map(([x, y]) => colorAt(x, y));
}

export default async () => {
  await startGame();
  const doll = await createDoll(['12001', '11001', '13001']);
  // She stands still, so that only her clothes change.
  doll.baseBody.setSpeed(0);
  await frames(5);
  const before = look();
  const seen: string[][] = [];
  const watcher = {};
  timer.frameLoop(1, watcher, () => seen.push(look()));
  await new Promise<void>((done) => doll.setParts(['12002', '11045', '13002'], false, done));
  await frames(5);
  timer.clearAll(watcher);
  const after = look();
  doll.playIdle();
  await frames(30);

  const isLook = (colors: string[], wanted: string[]) => colors.every((color, i) => isLike(color, wanted[i]!, SWAY));
  const mixed = seen.filter((colors) => !isLook(colors, before) && !isLook(colors, after));
  const unchanged = Object.keys(PLACES).filter((_, i) => isLike(before[i]!, after[i]!, SWAY));
  return [
    ...unchanged.map((place) => `her ${place} did not change`),
    ...mixed.map((colors) => `half changed: ${colors}`),
  ];
};

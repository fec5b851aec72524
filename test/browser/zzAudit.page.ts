import { Camera, DirectionLight, Scene3D, Sprite, stage, timer, Vector3 } from '../../src/platform';
import { NpcAvatar } from '../../src/avatar/npc/NpcAvatar';
import { registry } from '../../src/core/registry';
import { startGame } from './doll.page';

const frames = (count: number) => new Promise<void>((done) => timer.frameOnce(count, {}, done));
export default async () => {
  await startGame();
  stage.addChild(new Sprite()).graphics.drawRect(0, 0, 1152, 1024, '#f3e6fb');
  const scene = stage.addChild(new Scene3D());
  const camera = scene.root.addChild(new Camera(0, 0.1, 100));
  camera.fieldOfView = 28;
  camera.transform.localPosition = new Vector3(0, 0.75, 3.8);
  const light = camera.addChild(new DirectionLight());
  light.transform.localRotationEuler = new Vector3(-5, -11, 0);
  const all = ['npc01', 'npc02', 'npc12', 'npc01'].map((id, i) => {
    const npc = scene.root.addChild(new NpcAvatar(`body_${id}`, `face_${id}`, `toufa_${id}`));
    npc.transform.localPosition = new Vector3(-0.8 + i * 0.53, 0, 0);
    npc.playAnimations(['zjm-idle_01'], ['face_hufu-face_idle01'], true, 0);
    return npc;
  });
  all[3]!.changeToFireRim();
  await frames(60);
  await new Promise<void>((d) => timer.once(3000, {}, d));
  const out = all.map((n) => [n.body.isLoaded, n.face.isLoaded, n.hair.isLoaded, n.hair.isLoaded && n.hair.getParent()?.name, n.body.curAnimationId, Object.keys(registry.db.get_model_db_map()).filter(x=>x.includes('npc')).length]);
  return out;
};

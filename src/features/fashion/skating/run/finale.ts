/** How a run ends for all to see: she celebrates, or is sad, and the camera comes closer. */
import { tween } from '../../../../core/motion/tween';
import { ANIMATION_DB_ID } from '../../../../data/constants/resourceIds';
import type { Camera } from '../../../../platform';
import type { Skater } from './Skater';
import type { Track } from './Track';

const { face_zbs_face_xihuan, huabing_ending02, huabing_idle02, xz_nanguo_nanguo } = ANIMATION_DB_ID;
export const FINALE_CLIPS = [huabing_ending02, huabing_idle02, xz_nanguo_nanguo, face_zbs_face_xihuan] as const;

/** How the camera comes down to her: its height and pitch, and how far it goes on after a win. */
const CLOSE_UP = { y: 1.04, pitch: -3, z: 2.3 };
/** Seconds for a sad skater to be seen. */
const LOSS_SECONDS = 2;
/** The height of her blades. The clips of the ice lift her by it, but anybody can be sad. */
const BLADES = 0.024;

/** She glides on to the winner's place. Gives the seconds that this takes. */
export function celebrate({ avatar }: Skater, camera: Camera, { finish, winner }: Track['marks'], speed: number) {
  const seconds = Math.abs(winner - finish) / speed;
  avatar.playAnimations([huabing_ending02, huabing_idle02], true);
  avatar.playFaceAnim(face_zbs_face_xihuan, undefined, true);
  const place = { localPositionX: 0, localPositionZ: winner, localRotationEulerY: 0 };
  tween(avatar.transform, true).to(seconds, place).start();
  moveCloser(camera, seconds, CLOSE_UP.z);
  return seconds;
}

/** She stands where she is, and the camera comes nearer by `step`. Gives the seconds that this takes. */
export function mourn({ avatar, laneX }: Skater, camera: Camera, step: number) {
  avatar.playAnimation(xz_nanguo_nanguo, true);
  avatar.transform.localPositionY = BLADES;
  avatar.transform.localRotationEuler = { x: 0, y: 0, z: 0 };
  moveCloser(camera, LOSS_SECONDS, step, laneX);
  return LOSS_SECONDS;
}

function moveCloser({ transform }: Camera, seconds: number, step: number, x = 0) {
  const place = { localPositionX: x, localPositionY: CLOSE_UP.y, localPositionZ: transform.localPositionZ - step };
  tween(transform, true)
    .to(seconds, { ...place, localRotationEulerX: CLOSE_UP.pitch })
    .start();
}

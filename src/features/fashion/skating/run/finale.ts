/** The end of a run: the skater celebrates or is sad, and the camera comes closer. */
import { tween } from '../../../../core/motion/tween';
import { ANIMATION_DB_ID } from '../../../../data/constants/resourceIds';
import type { Camera } from '../../../../platform';
import type { Skater } from './Skater';
import type { Track } from './Track';

const { face_zbs_face_xihuan, huabing_ending02, huabing_idle02, xz_nanguo_nanguo } = ANIMATION_DB_ID;
export const FINALE_CLIPS = [huabing_ending02, huabing_idle02, xz_nanguo_nanguo, face_zbs_face_xihuan];

/** How the camera moves in on the skater: its height and pitch, and how far it goes on after a win. */
const CLOSE_UP = { y: 1.04, pitch: -3, z: 2.3 };
/** For how many seconds a sad skater is shown. */
const LOSS_SECONDS = 2;
/**
 * The height of the skate blades. Skating clips already lift the skater by this, but the sad clip is not one of them.
 */
const BLADES = 0.024;

/** The skater glides to the winner's place. Returns how many seconds that takes. */
export function celebrate({ avatar }: Skater, camera: Camera, { finish, winner }: Track['marks'], speed: number) {
  const seconds = Math.abs(winner - finish) / speed;
  avatar.playAnimations([huabing_ending02, huabing_idle02], true);
  avatar.playFaceAnim(face_zbs_face_xihuan, undefined, true);
  const place = { localPositionX: 0, localPositionZ: winner, localRotationEulerY: 0 };
  tween(avatar.transform, true).to(seconds, place).start();
  moveCloser(camera, seconds, CLOSE_UP.z);
  return seconds;
}

/** The skater stays where she is, and the camera comes closer by `step`. Returns how many seconds that takes. */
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

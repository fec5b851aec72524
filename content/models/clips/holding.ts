/** How the doll stands with something in her right hand; she holds it upright. */
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import { namesOf } from '../../pipeline/namesOf';
import { TURN } from '../shape/numbers';
import { clip, type Pose } from './pose';
import { stand } from './stand';

const fist: Pose = { fingersR: [0, 0, 112] };

/** `pose` sways a little with the breath. */
const holding = (pose: (breath: number) => Pose) =>
  clip(4, (t) => ({ ...stand(t), ...fist, ...pose(Math.sin(t * 2 * TURN)) }));

const poses = {
  /** A staff beside her. */
  staff: (breath) => ({ armR: [0, -8, 6 - breath], elbowR: [-78 + 2 * breath, 0, -8], handR: [3 * breath, 10, 0] }),
  /** Raised, as if to cast a spell. */
  raised: (breath) => ({
    armR: [-34, -10, 6 - breath],
    elbowR: [-74 + 2 * breath, 0, -10],
    handR: [4 * breath, 10, 0],
    head: [-2, -6, 3],
  }),
  /** Over her shoulder. */
  shoulder: (breath) => ({
    armR: [6, -10, 24],
    elbowR: [-104 + breath, 0, -16],
    handR: [16 + breath, 0, 12],
    head: [2, -4, -4],
  }),
  /** In front of her chest, leaning forwards, so that we see the flowers and not only their paper. */
  chest: (breath) => ({
    armR: [-16, 21, 13 - breath],
    elbowR: [-55 + breath, -4, 45],
    handR: [5, -17, 13],
    head: [4, 0, 5],
  }),
  /** Light things that pull upwards. */
  floating: (breath) => ({
    armR: [-10, 0, 6 + 2 * breath],
    elbowR: [-70 + 3 * breath, 0, -14],
    handR: [2 * breath, 6 + 4 * breath, 0],
    head: [-5, -5, 2],
  }),
  /** Ahead of her, to light the way. */
  ahead: (breath) => ({ armR: [-4, -6, 20 - breath], elbowR: [-52 + 2 * breath, 4, -6], handR: [0, 3 * breath, 0] }),
  /** Beside her cheek. */
  cheek: (breath) => ({ armR: [-20, 4, 26], elbowR: [-112, -18 + breath, -6], handR: [8, 10, 0], head: [3, -6, -7] }),
} satisfies Record<string, (breath: number) => Pose>;
type Hold = keyof typeof poses;

/** The game's code knows these seven clips: each is the idle clip of some things, and how her arm holds them. */
export const holdClips: Readonly<Record<Hold, string>> = {
  staff: ANIMATION_DB_ID.shouchi_ip018_idle_fazhang01,
  raised: ANIMATION_DB_ID.shouchi_ip018_idle_fazhang02,
  shoulder: ANIMATION_DB_ID.shouchi_zyq_zyq_idle,
  chest: ANIMATION_DB_ID.shouchi_yry_idle_yry,
  floating: ANIMATION_DB_ID.shouchi_ip028_ip028_idle,
  ahead: ANIMATION_DB_ID.tzz_shuhuifu_shouchi02_idle,
  cheek: ANIMATION_DB_ID.shouchi_ip038_shouchi_ip038,
};
/** The pose of one of these clips, without its breath. */
export function heldStill(clip: string): Pose {
  const hold = namesOf(poses).find((name) => holdClips[name] === clip);
  return hold ? { ...fist, ...poses[hold](0) } : {};
}

export default Object.fromEntries(namesOf(poses).map((hold) => [holdClips[hold], holding(poses[hold])]));

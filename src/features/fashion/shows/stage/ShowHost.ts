import type { NpcAvatar } from '../../../../avatar/npc/NpcAvatar';
import type { AnimationId, NpcId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { clearTween, tween } from '../../../../core/motion/tween';
import { ANIMATION_DB_ID as CLIP } from '../../../../data/constants/resourceIds';
import { db } from '../../../../data/tables/db';
import type { Transform } from '../../../../platform';

type Manners = Readonly<Record<'waits' | 'greets' | 'judges' | 'invites' | 'walks', AnimationId>>;
const MAN: Manners = {
  waits: CLIP.zhaohuanwu_idle,
  greets: CLIP.wudao_daliang_daliang01,
  judges: CLIP.wudao_daliang_daliang02,
  invites: CLIP.wudao_daliang_yaoqing,
  walks: CLIP.nan_move_nan_move,
};
const WOMAN: Manners = {
  waits: CLIP.nv_dance_idle_nv_dance_idle,
  greets: CLIP.nv_daliang_daliang01,
  judges: CLIP.nv_daliang_daliang02,
  invites: CLIP.nv_daliang_yaoqing,
  walks: CLIP.nv_move_nv_move,
};

/** Where the host waits at first, and how far the sides of the stage are from its middle. */
const FIRST_PLACE = { x: 0, z: -11.5 };
const WINGS = 5;
/** How many seconds the host takes from the middle of the stage to its side. */
const CROSSES = 3;
const GREETS = 3;

type Motion = ReturnType<typeof tween<Transform>>;

/** The host of a show: greets everybody, and comes back to say who has won. */
export class ShowHost {
  private readonly clips: Manners;
  private readonly face: AnimationId;

  static addPreloadRes(loader: ResLoader, id: NpcId) {
    const row = db.get_cp_npc(id);
    loader.addAnimationId(...Object.values(row?.bMan ? MAN : WOMAN), faceOf(id));
  }

  constructor(
    id: NpcId,
    readonly avatar: NpcAvatar,
  ) {
    this.clips = db.get_cp_npc(id)?.bMan ? MAN : WOMAN;
    this.face = faceOf(id);
    this.stand(FIRST_PLACE.x, FIRST_PLACE.z, 0);
    this.wait();
  }

  private stand(x: number, z: number, angle: number) {
    const { transform } = this.avatar;
    Object.assign(transform, { localPositionX: x, localPositionZ: z, localRotationEulerY: angle });
  }
  private play(...clips: AnimationId[]) {
    this.avatar.playAnimations(clips, [this.face]);
  }
  readonly wait = () => this.play(this.clips.waits);
  private readonly walk = () => this.play(this.clips.walks);
  private readonly judge = () => this.play(this.clips.judges, this.clips.waits);

  /** Dances with the winner, over and over. */
  dance(clip: AnimationId) {
    this.avatar.playAnimations([clip], [this.face], true, 0);
  }

  /** Greets everybody, and leaves to the right. */
  greetAndLeave(left: Done) {
    this.play(this.clips.greets, this.clips.walks);
    this.motion
      .delay(GREETS)
      .to(0.6, { localPositionZ: FIRST_PLACE.z + 1 })
      .to(0.5, { localRotationEulerY: 90 })
      .to(CROSSES, { localPositionX: WINGS })
      .call(() => {
        this.avatar.active = false;
        left();
      })
      .start();
  }

  /**
   * Comes back along a line in front of the two, looks at one after the other, and then waits for the winner at `last`.
   */
  judgeBoth(
    line: number,
    [first, second]: readonly [x: number, x: number],
    last: { readonly x: number; readonly z: number },
    told: { readonly first: Done; readonly second: Done; readonly arrived: Done },
  ) {
    const seconds = (way: number) => (CROSSES * Math.abs(way)) / WINGS;
    this.avatar.active = true;
    this.stand(WINGS, line, -90);
    this.walk();
    this.motion
      .to(seconds(WINGS - first), { localPositionX: first })
      .to(1 / 3, { localRotationEulerY: -150 })
      .call(this.judge)
      .call(told.first)
      .delay(3.5)
      .call(this.walk)
      .to(0.5, { localRotationEulerY: -90 })
      .to(seconds(first - second), { localPositionX: second })
      .to(2 / 3, { localRotationEulerY: -210 })
      .call(this.judge)
      .call(told.second)
      .delay(3.5)
      .call(this.walk)
      .to(2 / 3, { localRotationEulerY: -360 })
      .set({ localRotationEulerY: 0 })
      .to(1.2, { localPositionX: last.x, localPositionZ: last.z })
      .call(this.wait)
      .call(told.arrived)
      .start();
  }
  private get motion(): Motion {
    return tween(this.avatar.transform, true);
  }

  dispose() {
    clearTween(this.avatar.transform);
  }
}

/** The host's usual face. */
const faceOf = (id: NpcId): AnimationId =>
  db.get_cp_npc(id)?.npcFaceAnimationIds[1][2] ?? CLIP.face_ljxyx_face_laji_idle;

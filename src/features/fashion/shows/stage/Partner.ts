import type { RoleAvatar } from '../../../../avatar/doll/RoleAvatar';
import type { NpcAvatar } from '../../../../avatar/npc/NpcAvatar';
import type { AnimationId, ContractIdx } from '../../../../contracts/rows';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { Mathf } from '../../../../core/tools/Mathf';
import { ANIMATION_DB_ID } from '../../../../data/constants/resourceIds';
import type { Vector3 } from '../../../../platform';
import type { FashionShowResultAnimationRow } from '../../../../tables/fashion-show';
import { mgrFashionShow } from '../mgrFashionShow';
import { FACES } from '../ShowPanel';

type Couple = Readonly<FashionShowResultAnimationRow>;

const COMES = ANIMATION_DB_ID.zouxiu_jc_nan_zouxiu_nan_move;
const WAITS = ANIMATION_DB_ID.zouxiu_jc_nan_zouxiu_nan_idle;
/** In how many ways the two can pose. */
const POSES = 4;

/** All clips of a winner and her partner. */
const clipsOf = (couple: Couple): readonly AnimationId[] => [
  ...couple.roleBodyAnimationId1,
  ...couple.roleBodyAnimationId2,
  ...couple.npcBodyAnimationId1,
  ...couple.npcBodyAnimationId2,
];

/** The partner of a winner. He waits out of sight until she is called, and then the two pose together. */
export class Partner {
  /** Loads the clips for whoever of these characters wins. */
  static addPreloadRes(loader: ResLoader, characters: readonly ContractIdx[]) {
    const couples = characters.map((idx) => mgrFashionShow.getNpcDataByRoleIdx(idx));
    const poses = couples.flatMap((couple) => (couple ? clipsOf(couple) : []));
    loader.addAnimationId(COMES, WAITS, ...FACES, ...poses);
  }

  constructor(
    private readonly avatar: NpcAvatar,
    private readonly couple: Couple,
    place: Vector3,
  ) {
    avatar.transform.localPosition = place;
    avatar.active = false;
  }

  comeIn() {
    this.avatar.active = true;
    this.avatar.playAnimations([COMES, WAITS], [FACES[1]!], true, 0);
  }
  poseWith(winner: RoleAvatar) {
    const { roleBodyAnimationId1, roleBodyAnimationId2, npcBodyAnimationId1, npcBodyAnimationId2 } = this.couple;
    const pose = Mathf.random(POSES) - 1;
    winner.playAnimations([roleBodyAnimationId1[pose]!, roleBodyAnimationId2[pose]!], true, 0.1);
    this.avatar.playAnimations([npcBodyAnimationId1[pose]!, npcBodyAnimationId2[pose]!], [FACES[2]!]);
  }
}

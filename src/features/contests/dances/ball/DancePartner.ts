/*
 * Puts the partner for a dance of the magic ball into a 3D scene and lets her dance. The caller
 * first passes a character to addRes, whose loader fetches models, clips and sparkles, and then
 * builds the partner for the same character under a scene root, where she appears. A later call to
 * dance queues the clip several times and ends in an idle clip. The water spirit goes through an
 * NpcAvatar and the other characters through a dressed RoleAvatar, so each step has two branches.
 */
import { RoleAvatar } from '../../../../avatar/doll/RoleAvatar';
import { NpcAvatar } from '../../../../avatar/npc/NpcAvatar';
import { mgrPart } from '../../../../avatar/parts/mgrPart';
import { appear, SPARK } from '../../../../avatar/showcase/sparkle';
import type { AnimationId, ContractIdx, ModelId } from '../../../../contracts/rows';
import type { Outfit } from '../../../../contracts/shared';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { tween } from '../../../../core/motion/tween';
import { MODEL_ANIM } from '../../../../data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID } from '../../../../data/constants/resourceIds';
import { isHuman } from '../../../../data/tables/characters';
import { db } from '../../../../data/tables/db';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { type Sprite3D, Vector3 } from '../../../../platform';
import type { DanceId } from '../../../../tables/dance';

const FACE: AnimationId = ANIMATION_DB_ID.face_zjm_face_dianji03;

/** The spirit of the water trial is not a doll, and dances longer. */
export const WATER_SPIRIT: ContractIdx = 102;
const SPIRIT = {
  models: ['body_npc01', 'face_npc01', 'toufa_npc01'] as const satisfies readonly ModelId[],
  place: new Vector3(0, -0.2, 0),
  idle: ANIMATION_DB_ID.zhaohuanwu_idle,
  idleFace: ANIMATION_DB_ID.n01_guanpei_01_lian_idle,
  faces: [MODEL_ANIM.NPC_FACE_ZHANSHI_SQY, MODEL_ANIM.NPC_FACE_IDLE_SQY],
} as const;

/** A dance has the same id as its clip. */
const clipOf = (danceId: DanceId): string => danceId;

/** How many seconds the spirit takes to come down to the floor. */
const LANDS = 0.9;

/** How often the dance is repeated. */
const TURNS = { doll: 3, spirit: 6 };

/** The clothes in which a summoned character dances. The player's own character comes as she is. */
function outfitOf(contractIndex: ContractIdx): Outfit | null {
  // Both addRes and the constructor ask here, so that the parts that are loaded are the ones that
  // are worn. A character without a row or without dance clothes gives null.
  if (contractIndex === mgrGame.contractIndex) return mgrPart.partsWear;
  return db.get_role_contract_db(contractIndex)?.danceDefaultParts ?? null;
}

/** The partner who has answered the magic circle. */
export class DancePartner {
  /**
   * The constructor fills exactly one of these two fields, and dance tells the two kinds of
   * partner apart by the one that is set.
   */
  private readonly avatar: RoleAvatar | null = null;
  private readonly npcAvatar: NpcAvatar | null = null;

  static addRes(contractIndex: ContractIdx, danceId: DanceId | null, loader: ResLoader) {
    if (contractIndex === WATER_SPIRIT) {
      loader.addModelId(...SPIRIT.models);
      loader.addAnimationId(SPIRIT.idle, SPIRIT.idleFace, ...SPIRIT.faces);
    } else mgrPart.addPartResList(outfitOf(contractIndex), loader, true);
    // A null dance adds no clip, but the partner can still appear and stand idle.
    if (danceId) loader.addAnimationId(clipOf(danceId));
    loader.addAnimationId(FACE);
    loader.addParticleId(SPARK);
  }

  constructor(contractIndex: ContractIdx, root: Sprite3D) {
    if (contractIndex === WATER_SPIRIT) {
      this.npcAvatar = root.addChild(new NpcAvatar(...SPIRIT.models));
      this.npcAvatar.transform.localPosition = SPIRIT.place;
      this.npcAvatar.playAnimations([SPIRIT.idle], [SPIRIT.idleFace]);
      appear(this.npcAvatar);
      return;
    }
    this.avatar = root.addChild(
      new RoleAvatar(
        outfitOf(contractIndex),
        (avatar) => {
          // A body animation that already runs is kept, and idle is played only if there is none.
          if (!avatar.curBodyAnim) avatar.playIdle();
          avatar.playZaYang();
        },
        isHuman(db.get_role_contract_db(contractIndex)),
      ),
    );
    appear(this.avatar);
  }

  dance(danceId: DanceId) {
    const { avatar, npcAvatar } = this;
    const clip = clipOf(danceId);
    if (npcAvatar) {
      // The spirit was placed at y -0.2 and moves to y 0 within 0.9 seconds, while the dance is
      // already starting.
      tween(npcAvatar.transform, true).to(LANDS, { localPositionY: 0 }).start();
      // The queue holds seven clips: six times the dance, then the idle one.
      npcAvatar.playAnimations([...Array<string>(TURNS.spirit).fill(clip), SPIRIT.idle], SPIRIT.faces, false, 0);
    }
    // The clips wait until the doll is ready. She gets three turns and then the main idle, and a
    // dance without a face clip of its own falls back to FACE, which addRes adds for each partner.
    avatar?.whenReady(() => {
      avatar.playAnimations([...Array<string>(TURNS.doll).fill(clip), MODEL_ANIM.MAIN_IDLE], false, 0);
      avatar.playFaceAnim(db.get_dance_anim_db(danceId)?.faceAnimId ?? FACE, 0, true);
    });
  }
}

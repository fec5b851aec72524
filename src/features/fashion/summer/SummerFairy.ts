import type { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { NpcAvatar } from '../../../avatar/npc/NpcAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { PartId } from '../../../contracts/rows';
import type { ResLoader } from '../../../core/load/ResLoader';
import { randomOne } from '../../../core/tools/picks';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { ANIMATION_DB_ID } from '../../../data/constants/resourceIds';
import { db } from '../../../data/tables/db';
import { type Sprite3D, Vector3 } from '../../../platform';
import type { ViewBase } from '../../../ui/base/ViewBase';
import { mgrFashionShow } from '../shows/mgrFashionShow';
import { clipsOf } from '../shows/stage/Partner';

const FAIRY = ROLEIDX_NAME_MAP.PWJSB;
const { zouxiu_jc_nan_zouxiu_nan_idle: IDLE, zouxiu_jc_nan_zouxiu_nan_move: WALK } = ANIMATION_DB_ID;
/** Seconds until the partner stands beside the fairy. */
const ARRIVES = 2;

/**
 * The summer fairy, who walks instead of the doll when the player has found the egg: her outfit, and the partner who
 * waits for her.
 */
export class SummerFairy {
  readonly parts: readonly PartId[] = db.get_role_contract_db_map()[FAIRY]?.defaultParts ?? [];
  private readonly couple = mgrFashionShow.getNpcDataByRoleIdx(FAIRY);
  private readonly row = this.couple && db.get_cp_npc(this.couple.npcId);

  addFiles(loader: ResLoader) {
    const { couple, row } = this;
    mgrPart.addPartResList(this.parts, loader);
    if (!row || !couple) return;
    NpcAvatar.addPreloadRes(loader, row);
    for (const id of [IDLE, WALK, ...clipsOf(couple)]) loader.addAnimationId(id);
  }

  /** The partner comes, and the two strike a pose. */
  meetPartner(screen: ViewBase, scene: Sprite3D, avatar: RoleAvatar) {
    const { couple, row } = this;
    if (!couple || !row) return;
    const partner = scene.addChild(NpcAvatar.of(row));
    partner.transform.localPosition = new Vector3(0, 0, avatar.transform.localPositionZ);
    partner.transform.localRotationEuler = new Vector3(avatar.transform.localRotationEulerX, 0, 0);
    partner.playAnimations([WALK, IDLE], []);
    screen.scheduleOnce(ARRIVES, () => {
      const pose = randomOne([...couple.roleBodyAnimationId1.keys()]) ?? 0;
      const { npcBodyAnimationId1, npcBodyAnimationId2, roleBodyAnimationId1, roleBodyAnimationId2 } = couple;
      avatar.playAnimations([roleBodyAnimationId1[pose]!, roleBodyAnimationId2[pose]!], true, 0.1);
      partner.playAnimations([npcBodyAnimationId1[pose]!, npcBodyAnimationId2[pose]!], []);
    });
  }
}

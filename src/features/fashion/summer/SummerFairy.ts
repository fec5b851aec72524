import type { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { NpcAvatar } from '../../../avatar/npc/NpcAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { ResLoader } from '../../../core/load/ResLoader';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { defaultPartsOf } from '../../../data/tables/characters';
import { db } from '../../../data/tables/db';
import { type Sprite3D, Vector3 } from '../../../platform';
import type { ViewBase } from '../../../ui/base/ViewBase';
import { mgrFashionShow } from '../shows/mgrFashionShow';
import { Partner } from '../shows/stage/Partner';

const FAIRY = ROLEIDX_NAME_MAP.PWJSB;
/** Seconds until the partner stands beside the fairy. */
const ARRIVES = 2;

/**
 * The summer fairy, who walks instead of the doll when the player has found the egg: her outfit, and the partner who
 * waits for her.
 */
export class SummerFairy {
  readonly parts = defaultPartsOf(FAIRY);
  private readonly couple = mgrFashionShow.getNpcDataByRoleIdx(FAIRY);
  private readonly row = db.get_cp_npc(this.couple?.npcId);

  addFiles(loader: ResLoader) {
    mgrPart.addPartResList(this.parts, loader);
    if (this.row) NpcAvatar.addPreloadRes(loader, this.row);
    Partner.addPreloadRes(loader, [FAIRY]);
  }

  /** The partner comes, and the two strike a pose. */
  meetPartner(screen: ViewBase, scene: Sprite3D, avatar: RoleAvatar) {
    const { couple, row } = this;
    if (!couple || !row) return;
    const npc = scene.addChild(NpcAvatar.of(row));
    npc.transform.localRotationEulerX = avatar.transform.localRotationEulerX;
    const partner = new Partner(npc, couple, new Vector3(0, 0, avatar.transform.localPositionZ));
    partner.comeIn();
    screen.scheduleOnce(ARRIVES, () => partner.poseWith(avatar));
  }
}

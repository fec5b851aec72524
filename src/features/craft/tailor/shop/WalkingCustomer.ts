import { RoleAvatar } from '../../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../../avatar/parts/mgrPart';
import type { AnimationId, ContractIdx } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { ResLoader } from '../../../../core/load/ResLoader';
import { Mathf } from '../../../../core/tools/Mathf';
import { randomOne } from '../../../../core/tools/picks';
import { ANIMATION_DB_ID } from '../../../../data/constants/resourceIds';
import { defaultPartsOf } from '../../../../data/tables/characters';
import { isClipLoaded } from '../../../../render/models/isClipLoaded';
import type { PanelBase3D } from '../../../../ui/base/PanelBase3D';

const COMES = ANIMATION_DB_ID.guke_zoujinlai;
const GOES = ANIMATION_DB_ID.guke_zouchuqu;
const WAITS = ANIMATION_DB_ID.guke_gk_idle01;
const PASTIMES = [ANIMATION_DB_ID.guke_gk_idle02, ANIMATION_DB_ID.guke_gk_idle03] as const;

/** While the customer waits, she may do something else after each pause of this many seconds. */
const BOREDOM = { seconds: 5, percent: 50 };

/** The figure in the tailor's shop: one customer after the other comes in, waits and leaves. */
export class WalkingCustomer {
  private readonly avatar: RoleAvatar;
  /** The clothes of the next customer. */
  private loader: ResLoader | null = null;
  /** Runs at the end of the current walk. */
  private walked: Done | null = null;
  private readonly passTime = () => {
    if (Mathf.randomEnable(BOREDOM.percent)) this.avatar.playAnimations([randomOne(PASTIMES), WAITS], true);
  };

  static addPreloadRes(loader: ResLoader) {
    RoleAvatar.addClips(loader, COMES, WAITS, ...PASTIMES, GOES);
    mgrPart.addPartResList(mgrPart.partsWear, loader, true);
  }

  constructor(
    private readonly panel: PanelBase3D,
    ready: Done,
  ) {
    this.avatar = panel.scene3DBack.root.addChild(new RoleAvatar(mgrPart.partsWear, ready));
    this.avatar.active = false;
  }

  comeIn(idx: ContractIdx, arrived: Done) {
    const outfit = mgrPart.checkDefaultParts(defaultPartsOf(idx));
    // The clothes load without a loading screen, because the shop stays open.
    this.loader?.dispose();
    this.loader = new ResLoader('WalkingCustomer');
    mgrPart.addPartResList(outfit, this.loader);
    this.loader.setLoadingCallback(() => {
      this.loader = null;
      this.avatar.dress(outfit, false, () => this.startWalk([COMES, WAITS], arrived));
    });
    this.loader.loadAll();
  }
  leave(gone: Done) {
    this.loader?.dispose();
    this.loader = null;
    // The customer has not come in yet.
    if (!this.avatar.active) return gone();
    this.stopPastimes();
    this.startWalk([GOES], () => {
      this.avatar.active = false;
      gone();
    });
  }
  private startWalk(clips: readonly [AnimationId, ...AnimationId[]], ended: Done) {
    // A customer who is here may be in the middle of a gesture, so her walk is blended in.
    const fade = this.avatar.active ? undefined : 0;
    this.avatar.active = true;
    this.walked = ended;
    // Only the last clip, after the walk, repeats.
    this.avatar.playAnimations(clips, clips.length > 1, fade);
    // The customer may have started another walk meanwhile.
    const arrive = () => {
      if (this.walked !== ended) return;
      this.walked = null;
      ended();
    };
    // A walk whose clip failed to load ends at once.
    if (isClipLoaded(clips[0])) this.avatar.whenOver(arrive);
    else arrive();
  }

  /** From now on, the customer sometimes does something else. */
  startPastimes() {
    this.panel.schedule(BOREDOM.seconds, this.passTime);
  }
  private stopPastimes() {
    this.panel.unschedule(this.passTime);
  }

  dispose() {
    this.loader?.dispose();
    this.walked = null;
    this.stopPastimes();
    this.avatar.destroy();
  }
}

import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { Done, Outfit } from '../../../contracts/shared';
import type { ResLoader } from '../../../core/load/ResLoader';
import { ANIMATION_DB_ID } from '../../../data/constants/resourceIds';
import type { Sprite } from '../../../platform';
import type { PanelBase3D } from '../../../ui/base/PanelBase3D';

const COMES = ANIMATION_DB_ID.guke_zoujinlai02;
const GOES = ANIMATION_DB_ID.guke_zouchuqu;
const WAITS = ANIMATION_DB_ID.guke_gk_idle01;
const WALK_SECONDS = 2;

/** The character who lives in the room. She walks out while it is furnished, and comes back to look at it. */
export class Resident {
  private readonly avatar: RoleAvatar;
  /** Whether the character should be in the room, even while she is still loading. */
  private isHome = false;
  /** Runs at the end of the current walk. */
  private walked: Done | null = null;

  static addPreloadRes(loader: ResLoader) {
    mgrPart.addPartResList(mgrPart.partsWear, loader, true);
    RoleAvatar.addClips(loader, COMES, GOES);
  }

  /** A tap on `touchNode` makes the character react. It only listens while she is in the room. */
  constructor(
    private readonly panel: PanelBase3D,
    private readonly touchNode: Sprite,
  ) {
    this.avatar = panel.scene3DBack.root.addChild(
      new RoleAvatar(null, (avatar) => {
        avatar.active = this.isHome;
        if (this.isHome) this.walkIn();
      }),
    );
    this.avatar.active = false;
  }

  comeIn(arrived?: Done) {
    this.isHome = true;
    this.avatar.active = this.avatar.isInit;
    this.walkIn();
    this.after(() => {
      this.touchNode.visible = true;
      arrived?.();
    });
  }
  leave(gone: Done) {
    this.isHome = false;
    this.touchNode.visible = false;
    // She may be in the middle of a gesture, so the walk is blended in.
    if (this.avatar.isInit) this.avatar.playAnimations([GOES], false);
    this.after(() => {
      this.avatar.active = false;
      gone();
    });
  }
  private walkIn() {
    if (this.avatar.isInit) this.avatar.playAnimations([COMES, WAITS], true, 0);
  }
  private after(walked: Done) {
    this.walked = walked;
    this.panel.scheduleOnce(WALK_SECONDS, this.endWalk);
  }
  private readonly endWalk = () => {
    const { walked } = this;
    this.walked = null;
    walked?.();
  };

  /** Changes the character's whole outfit. `dressed` runs when she wears it, or at once if she is still loading. */
  dress(outfit: Outfit, dressed: Done) {
    const { avatar } = this;
    if (!avatar.isInit) return dressed();
    const done = () => {
      avatar.checkPowerState();
      dressed();
    };
    avatar.dress(outfit, false, done);
  }
  react() {
    this.avatar.playHuDong();
  }
  dispose() {
    this.avatar.destroy();
  }
}

import { RoleAvatar } from '../../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../../avatar/parts/mgrPart';
import type { PanelContexts } from '../../../../contracts/panels';
import type { AnimationId, ContractIdx } from '../../../../contracts/rows';
import type { Done, Outfit } from '../../../../contracts/shared';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { randomOne } from '../../../../core/tools/picks';
import { ANIMATION_DB_ID as CLIP } from '../../../../data/constants/resourceIds';
import { charactersInTableOrder } from '../../../../data/tables/characters';
import { CastList } from '../../../../hub/cast/CastList';
import type { CastManager } from '../../../../hub/cast/CastManager';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { backToPageOrHome } from '../../../../hub/wayBack/backToCollection';
import { Vector3 } from '../../../../platform';
import { distanceFor } from '../../../../render/camera/distanceFor';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { FashionshowRoleItem } from './FashionshowRoleItem';

const FIELD_OF_VIEW = 25;
/** The camera is further away on a taller screen, so that a doll always has the same height in pixels. */
const CAMERA = { y: 1, distance: 8 } as const;
/** The dolls stand this far back, so that the buttons don't cover their feet. */
const DEPTH = -2;

interface Place {
  readonly x: number;
  readonly turned: number;
  readonly idles: readonly [AnimationId, AnimationId];
}
const MINE: Place = { x: -0.4, turned: 40, idles: [CLIP.tzzs_tz_idle02, CLIP.tzzs_tz_idle04] };
const HERS: Place = { x: 0.4, turned: -40, idles: [CLIP.zbs_xuanze01, CLIP.zbs_xuanze03] };

/** How many seconds the player has to see her opponent. */
const MEETS = 1.5;

const NODES = {
  cc_spriteEnemyShadow: 'Sprite',
  cc_buttonChangeRole: 'UIButton',
  cc_buttonBegin: 'UIButton',
  cc_spriteRoleListBg: 'Sprite',
  cc_scrollView: listOf<FashionshowRoleItem>(),
  cc_boxSureButtons: 'Sprite',
  cc_buttonCancel: 'UIButton',
  cc_buttonSure: 'UIButton',
} as const;

/** What the player does here, for shows that count it. */
export type EntryAct = 'changes' | 'cancels' | 'confirms' | 'tries' | 'begins';

/** The screen before a show: the player chooses who takes part, and sees her opponent. */
export abstract class ShowEntryPanel extends withNodes(PanelBase3D<unknown>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /** The manager of this show. */
  protected abstract readonly shows: typeof CastManager & {
    getEnemyRoleIdx(own: ContractIdx | null): ContractIdx | null;
  };
  /** The show that the transition leads to. Without it, the duel. */
  protected readonly jumpPanel?: PanelContexts['PanelFashionShowTransition']['jumpPanel'];

  /** Whether the main buttons work. They don't from the start of a show until it covers this screen. */
  protected bClickBegin = true;

  private myRoleAvatar: RoleAvatar | null = null;
  private enemyRoleAvatar: RoleAvatar | null = null;
  private cast!: CastList;

  override addPreloadRes(loader: ResLoader) {
    loader.addAnimationId(...MINE.idles, ...HERS.idles);
    mgrPart.addPartResList(mgrGame.lookOf(mgrGame.contractIndex), loader, true);
  }

  override buildUi() {
    this.createScene3DBack(1, FIELD_OF_VIEW, new Vector3(0, CAMERA.y, distanceFor(CAMERA.distance)));
    this.cast = this.own(
      new CastList(this, {
        roleIdxs: charactersInTableOrder(),
        manager: this.shows,
        trialAd: 'fashion_show_trial_role',
        Item: FashionshowRoleItem,
        onTry: (idx) => this.count('tries', idx),
      }),
    );
    this.showMyRole();
    this.registerMsg({ START_CONTRACT: () => this.close() });
  }
  override onFocus(isFocused: boolean) {
    super.onFocus(isFocused);
    if (isFocused) this.showPromotion();
  }
  /** Shows what this show still helps to collect, also after the player has won some of it. */
  protected showPromotion() {}

  // The list.

  on_click_buttonChangeRole() {
    if (!this.bClickBegin) return;
    this.count('changes');
    this.cast.open();
  }
  on_click_buttonCancel() {
    this.count('cancels');
    this.cast.cancel();
  }
  on_click_buttonSure() {
    this.count('confirms');
    this.cast.confirm(() => this.showMyRole());
  }

  // The dolls.

  private showMyRole() {
    const outfit = mgrGame.lookOf(this.cast.selectRoleIdx);
    const doll = this.myRoleAvatar;
    if (doll?.isInit) doll.dress(outfit);
    else {
      doll?.destroy();
      this.myRoleAvatar = this.addDoll(outfit, MINE);
    }
  }
  private addDoll(outfit: Outfit, { x, turned, idles }: Place): RoleAvatar {
    const doll = this.scene3DBack.root.addChild(new RoleAvatar(outfit, (loaded) => loaded.playZaYang()));
    doll.transform.localPosition = new Vector3(x, 0, DEPTH);
    doll.transform.localRotationEuler = new Vector3(0, turned, 0);
    doll.playAnimation(randomOne(idles), true);
    return doll;
  }

  // The show.

  on_click_buttonBegin() {
    if (!this.bClickBegin) return;
    this.count('begins');
    this.begin();
  }
  protected begin() {
    const myRoleIdx = this.cast.selectRoleIdx;
    const enemyRoleIdx = this.shows.getEnemyRoleIdx(myRoleIdx);
    if (myRoleIdx === null || enemyRoleIdx === null) return mgrAlert.alertText('对手还没有来，请稍后再试哦~');
    this.bClickBegin = false;
    this.enemyRoleAvatar = this.addDoll(mgrGame.lookOf(enemyRoleIdx), HERS);
    this.enemyRoleAvatar.whenReady(() => {
      this.spriteEnemyShadow.visible = false;
    });
    const context = { myRoleIdx, enemyRoleIdx, fOnBegin: () => this.onBegun(myRoleIdx), jumpPanel: this.jumpPanel };
    const open = () => mgrAlert.openPanelLoading('PanelFashionShowTransition', context, () => this.awaitRival());
    this.scheduleOnce(MEETS, () => whenInFront(this, open));
  }
  /** The next show can start. */
  private awaitRival() {
    if (this.isDisposed) return;
    this.enemyRoleAvatar?.destroy();
    this.enemyRoleAvatar = null;
    this.spriteEnemyShadow.visible = true;
    this.bClickBegin = true;
  }
  /**
   * Runs when the show has loaded. A player who turns back earlier has spent nothing, and still has the character that
   * an ad has lent her.
   */
  private onBegun(myRoleIdx: ContractIdx) {
    this.payForShow();
    this.shows.clearTrialedRoleId(myRoleIdx);
    if (this.isDisposed) return;
    this.cast.reset();
    this.showMyRole();
  }
  protected payForShow() {}

  protected count(_act: EntryAct, _value?: number) {}

  override on_click_buttonClose() {
    if (this.bClickBegin) this.leave(() => this.close());
  }
  /** Leads to the next screen. `covered` closes this one. */
  protected leave(covered: Done) {
    backToPageOrHome(covered);
  }
}

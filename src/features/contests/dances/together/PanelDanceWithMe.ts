import { PART_SOURCE } from '../../../../avatar/sources/PART_SOURCE';
import type { EffectId } from '../../../../contracts/rows';
import type { ItemInfo } from '../../../../contracts/shared';
import { ResLoader } from '../../../../core/load/ResLoader';
import { clearTween, OPTION, PROP, tween } from '../../../../core/motion/tween';
import { registry } from '../../../../core/registry';
import { ANNIVERSARY_QUEST } from '../../../../data/constants/features';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { listedCharacters } from '../../../../data/tables/characters';
import { db } from '../../../../data/tables/db';
import { CastList } from '../../../../hub/cast/CastList';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { backToCollection } from '../../../../hub/wayBack/backToCollection';
import { backToSuitFrom } from '../../../../hub/wayBack/backToSuit';
import { Vector3 } from '../../../../platform';
import { distanceFor } from '../../../../render/camera/distanceFor';
import { gridAd } from '../../../../services/ads/gridAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import type { DanceWithMeAnimRow } from '../../../../tables/dance';
import { CURRENCY } from '../../../../tables/items';
import type { CpNpcRow } from '../../../../tables/partners';
import { listOf, numbered, withNodes } from '../../../../ui/base/withNodes';
import { aroundMiddle, MoveHint } from '../../../../ui/effects/MoveHint';
import { middleOf } from '../../../../ui/helper/places';
import { CHEERS, green, MagicDancePanel, type SummonOffer, white } from '../pad/MagicDancePanel';
import { type Called, SAVED } from '../saved';
import { drawDuet, drawPartner, isNewYearOpen } from './callPartner';
import { DanceWithMeRoleItem } from './DanceWithMeRoleItem';
import { DuetStage } from './DuetStage';
import { mgrDanceWithMe } from './mgrDanceWithMe';
import { offerPrize, owePrize } from './offerPrize';
import { DREAMER, PRINCESS, type Star, starOfButton } from './prizes';

const GRID_AD = 'grid_ad_dance_with_me';
const TRIAL_AD = 'dance_with_me_trial_role';
/** The doll has the same height in pixels on every screen, because the camera is further away on a taller one. */
const CAMERA = { fieldOfView: 25, y: 1, distance: 8 } as const;

const EVENT = { opened: 49001, calls: 49002, summons: 49003, suit: 49004, dances: 49005, begins: 49015 };
/** The values of `EVENT.summons`. */
const SUMMONS = { paid: 0, byAd: 1, refused: 2 };
const STAY = 49007;

/** Two editions of the game share this screen. */
const BACKDROPS = { usual: 'res/ui/pnl_dance/bg.jpg', newYear: 'res/ui/pnl_dance_with_me/bg.jpg' };
/** What can only be thrown at the new-year ball. */
const FESTIVE = { gold: 'e_chunjie_ybhongbao', rockets: 'e_chunjie_yanhua' } as const satisfies Record<
  string,
  EffectId
>;

/** How far away things start when the screen opens, in pixels from their places. */
const COMES = { shadow: 500, choice: 500, menu: -300 };
/** A dance up to this length is danced twice before the couplets. */
const SHORT_DANCE = 6;
const TIMES = { newYear: 2, usual: 3 };

const REWARD: ItemInfo = { itemId: CURRENCY.coin, count: 400 };
const SHARE = { id: 49, words: '哇，跳得好棒！把你们的舞蹈分享给朋友们看看吧！' };

const NODES = {
  cc_bg: 'Sprite',
  cc_spriteTitle: 'Sprite',
  cc_spriteTitleNew: 'Sprite',
  cc_spriteShadow: 'Sprite',
  cc_nodeTalk: 'Sprite',
  cc_nodeMenu: 'Sprite',
  cc_spriteNewDance: 'Sprite',
  cc_buttonSuit: 'UIButton',
  cc_buttonHJTGZ: 'UIButton',

  cc_nodeChoice: 'Sprite',
  cc_buttonChangeRole: 'UIButton',
  cc_buttonCallPartner: 'UIButton',
  cc_spriteHot: 'Sprite',
  cc_spriteRoleListBg: 'Sprite',
  cc_scrollView: listOf<DanceWithMeRoleItem>(),
  cc_boxSureButtons: 'Sprite',
  cc_buttonCancel: 'UIButton',
  cc_buttonSure: 'UIButton',

  cc_nodeInteractionNew: 'Sprite',
  ...numbered('cc_buttonInteraction', [4, 5, 6], 'UIButton'),
} as const;

/** Dance-with-me: the player chooses who dances, a magic circle calls a partner, and the two dance together. */
export class PanelDanceWithMe extends withNodes(MagicDancePanel<unknown>, NODES) {
  protected override readonly offer: SummonOffer = {
    adPoint: 'draw_dance_with_me',
    price: 150,
    desc: '真棒！要用画好的魔法阵召唤舞伴吗？',
    confirmText: '开始召唤',
    bFromDanceWithMe: true,
    onPay: () => GameStatistics.statisCommonEvent(EVENT.summons, SUMMONS.paid),
    onAd: () => GameStatistics.statisCommonEvent(EVENT.summons, SUMMONS.byAd),
    onRefuse: () => GameStatistics.statisCommonEvent(EVENT.summons, SUMMONS.refused),
  };
  protected override readonly dueKey = SAVED.duet_partner_due;
  private readonly isNewYear = isNewYearOpen();
  private cast!: CastList;
  private duet!: DuetStage;

  /** Whether the main buttons work. They don't while the pad rises. */
  private bClickBegin = true;
  /** Whether the pad is up. */
  private bInDraw = false;
  private hint: MoveHint | null = null;
  /** An ad has lent a character, and also pays for the next summon. */
  private isAlreadyAd = false;
  private partner!: Readonly<CpNpcRow>;
  private dance: Readonly<DanceWithMeAnimRow> | null = null;

  override addPreloadRes(loader: ResLoader) {
    DuetStage.addDollRes(mgrGame.contractIndex, loader);
  }

  override buildUi() {
    this.own(gridAd(GRID_AD));
    GameStatistics.statisCommonEvent(EVENT.opened);
    this.own(GameStatistics.stay(STAY));
    super.buildUi();
    this.showEdition();
    this.registerMsg({ START_CONTRACT: () => this.close() });

    this.createScene3DBack(1, CAMERA.fieldOfView, new Vector3(0, CAMERA.y, distanceFor(CAMERA.distance)));
    this.duet = this.own(new DuetStage(this.scene3DBack.root));
    this.cast = this.own(
      new CastList(this, {
        roleIdxs: listedCharacters(),
        manager: mgrDanceWithMe,
        trialAd: TRIAL_AD,
        Item: DanceWithMeRoleItem,
        onLent: () => {
          this.isAlreadyAd = true;
        },
      }),
    );
    this.refreshMyRole();
    if (!this.goOnWithCalled()) this.playEntry();
  }
  private showEdition() {
    const { isNewYear } = this;
    this.bg.loadImage(isNewYear ? BACKDROPS.newYear : BACKDROPS.usual);
    this.spriteTitle.visible = !isNewYear;
    this.spriteTitleNew.visible = this.spriteNewDance.visible = isNewYear;
    this.spriteHot.visible = isNewYear && !db.cop.b_version_open.includes(2);
  }
  /** The prizes have a button until the player has won all of them. */
  override onFocus(isFocused: boolean) {
    super.onFocus(isFocused);
    if (!isFocused) return;
    const star = starOfButton();
    this.buttonSuit.node.visible = star === DREAMER;
    this.buttonHJTGZ.node.visible = star === PRINCESS;
  }
  private playEntry() {
    const { spriteShadow, nodeTalk, nodeChoice, nodeMenu } = this;
    const { x } = spriteShadow;
    const { y } = nodeChoice;
    const { x: menuX } = nodeMenu;
    spriteShadow.x += COMES.shadow;
    nodeChoice.y += COMES.choice;
    nodeMenu.x += COMES.menu;
    Object.assign(nodeTalk, PROP.SCALE0);
    this.duet.dollEnters();
    tween(spriteShadow, true).delay(0.6).to(0.5, { x }).start();
    tween(nodeTalk, true).delay(1.1).to(0.3, PROP.SCALE1).start();
    tween(nodeChoice, true).delay(1.4).to(0.3, { y }).start();
    tween(nodeMenu, true).delay(1.4).to(0.3, { x: menuX }, OPTION.BACK_OUT).start();
  }

  // Choosing the dancer.

  refreshMyRole() {
    this.duet.showDoll(this.cast.selectRoleIdx);
  }
  on_click_buttonChangeRole() {
    if (this.bClickBegin) this.cast.open();
  }
  on_click_buttonCancel() {
    this.cast.cancel();
  }
  on_click_buttonSure() {
    this.cast.confirm(() => this.refreshMyRole());
  }

  // The pad.

  protected override colorOf(colorId: number) {
    return db.get_dance_with_me_color_map()[colorId]?.color;
  }
  on_click_buttonCallPartner() {
    // The player may still be choosing a dancer.
    if (!this.bClickBegin || this.boxSureButtons.visible) return;
    GameStatistics.statisCommonEvent(EVENT.calls);
    this.nodeChoice.visible = false;
    this.bClickBegin = false;
    this.raisePad(() => {
      this.bClickBegin = true;
      this.selectColor(this.randomColorIndex);
      this.bInDraw = true;
      this.hint = new MoveHint(this.nodeDrawPanel, () => aroundMiddle(middleOf(this.nodePad)));
    });
  }
  /** The pad leaves, and comes back empty. After a finished drawing, its button stays and calls a random partner. */
  private leavePad() {
    this.hint?.destroy();
    this.lowerPad(() => {
      this.bInDraw = false;
      this.nodeChoice.visible = true;
      this.pad.clear();
      this.pad.close();
      this.pad.open();
    });
  }

  protected override onStroke(isFinished: boolean) {
    super.onStroke(isFinished);
    if (isFinished) this.hint?.destroy();
    if (this.isAlreadyAd) this.spriteOkVideo.visible = false;
  }
  on_click_buttonOk() {
    if (!this.isAlreadyAd) return this.summon();
    mgrAdv.statisVideoShow(this.offer.adPoint);
    this.isAlreadyAd = false;
    this.paid();
  }

  // The partner.

  protected override call(): Called {
    models.mGoal.commit('PLAY_DANCE');
    models.mItem.give(REWARD);
    owePrize();
    registry.mgrTwoAnniversary.tryEndQuest(...ANNIVERSARY_QUEST.duet);
    // The ad may end after the player has begun to choose another dancer, or has left.
    if (!this.isDisposed) this.cast.cancel();
    const dancer = this.cast.selectRoleIdx;
    mgrDanceWithMe.clearTrialedRoleId(dancer);
    const danceId = drawDuet(this.pad.selectedBoxIndexs);
    if (danceId) mgrDanceWithMe.markDanceTested(danceId);
    return { partner: drawPartner(dancer, this.pad.selectedColorIds), danceId, dancer, rewards: [], chips: [] };
  }
  protected override knows({ partner, danceId }: Called) {
    const isKnown = partner !== null && partner in db.get_cp_npc_map();
    return isKnown && (danceId === null || danceId in db.get_dance_with_me_anim_db_map());
  }
  protected override onSummoned({ partner, danceId, dancer }: Called) {
    this.duet.showDoll(dancer);
    // The pad may be moving: its button also works then, and an ad takes a while.
    clearTween(this.nodeDrawPanel);
    this.bClickBegin = true;
    this.bInDraw = false;
    this.nodeChoice.visible = false;
    tween(this.nodeMenu, true)
      .to(0.3, { x: this.nodeMenu.x + COMES.menu }, OPTION.BACK_OUT)
      .start();
    this.nodeTalk.visible = false;
    this.partner = db.get_cp_npc(partner)!;
    this.dance = db.get_dance_with_me_anim_db(danceId) ?? null;

    const loader = new ResLoader('PanelDanceWithMe.summon');
    DuetStage.addDuetRes(this.partner, this.dance, loader);
    loader.addParticleId(...Object.values(CHEERS), ...Object.values(FESTIVE));
    this.own(loader.keepFiles());
    mgrAlert.openWait(loader, () => {
      if (this.isDisposed) return;
      this.spriteShadow.visible = false;
      this.reveal(() => {
        this.duet.callPartner(this.partner);
        this.showDanceInfo(green(this.partner.name) + white('出现了！'), this.dance);
      });
    });
  }

  // The dance.

  on_click_buttonDance() {
    if (this.isDancing) return;
    GameStatistics.statisCommonEvent(EVENT.begins);
    this.startDance(
      () => this.showDance(),
      () => this.danced(),
    );
  }
  protected override get cheerButtons() {
    return this.isNewYear ? this.nodeInteractionNew : this.nodeInteraction;
  }
  private showDance() {
    const { partner, dance, isNewYear } = this;
    if (!dance) return;
    this.duet.dance(partner, dance, isNewYear ? TIMES.newYear : TIMES.usual);
    if (!isNewYear) return;
    const { animTime } = dance;
    this.scheduleOnce(animTime > SHORT_DANCE ? animTime : 2 * animTime, () => this.duet.showCouplets(partner));
  }
  on_click_buttonInteraction4() {
    this.cheer('zlvsd_24', FESTIVE.gold);
  }
  on_click_buttonInteraction5() {
    this.cheer('zlvsd_25', CHEERS.hearts);
  }
  on_click_buttonInteraction6() {
    this.cheer('zlvsd_26', FESTIVE.rockets);
  }

  // After the dance.

  private danced() {
    this.offerShare(SHARE.id, SHARE.words, () =>
      mgrAlert.alertItems(REWARD, true, () => {
        if (!this.isDisposed) {
          offerPrize(
            () => this.danceAgain(),
            () => this.close(),
          );
        }
      }),
    );
  }
  private danceAgain() {
    if (!this.isDisposed) mgrAlert.openGameLoading('PanelDanceWithMe', undefined, () => this.close());
  }

  // The other buttons.

  on_click_buttonDancePre() {
    if (!this.bClickBegin) return;
    GameStatistics.statisCommonEvent(EVENT.dances);
    mgrAlert.openPanelLoading('PanelDanceWithMePreDestination');
  }
  on_click_buttonSuit() {
    GameStatistics.statisCommonEvent(EVENT.suit);
    this.showPrizes(DREAMER);
  }
  on_click_buttonHJTGZ() {
    this.showPrizes(PRINCESS);
  }
  private showPrizes({ role, suit }: Star) {
    const { mgrCollect } = registry;
    if (mgrCollect.getCollectRoleIdx() !== role && mgrCollect.getCollectSuitId() === suit) {
      mgrAlert.openPanelLoading('PanelSkatingChallengeReward', { suitId: suit });
    } else mgrAlert.openPanelLoading('PanelCollectOverRole', { bHideGetButton: true, roleIdx: role });
  }

  override on_click_buttonClose() {
    if (!this.bClickBegin) return;
    if (this.bInDraw) return this.leavePad();
    if (this.mustWait()) return;
    const { mgrCollect } = registry;
    const close = () => this.close();
    const sought = [DREAMER, PRINCESS].find(({ role }) => role === mgrCollect.getCollectRoleIdx());
    if (sought && mgrCollect.getRoleSystemType()) {
      return backToCollection(sought.role, close);
    }
    if (!sought && backToSuitFrom(PART_SOURCE.danceWithMe, close)) return;
    mgrAlert.askToLeave('danceWithMe', () => mgrGame.tryEnterMain(close));
  }
}

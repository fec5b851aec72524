import type { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { tryOpenPartLottery } from '../../../avatar/lottery/offers';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { PanelName } from '../../../contracts/panels';
import { type Done, type ItemInfo, ROOM_TYPE } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { FileRecord } from '../../../core/save/FileRecord';
import { Timer } from '../../../core/Timer';
import { ACCOMPANY_GAMES } from '../../../data/constants/features';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { goToNewDay, showAfterwards, whenInFront } from '../../../hub/game/afterGame';
import { mgrAccompany } from '../../../hub/game/mgrAccompany';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { SAVED } from '../../../hub/saved';
import { leaveToCollected, showKeysOrLeave } from '../../../hub/wayBack/fromCompanionGames';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { AskedAd } from '../../../services/ads/AskedAd';
import { gridAd } from '../../../services/ads/gridAd';
import { mgrSdk } from '../../../services/channel/mgrSdk';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { CURRENCY } from '../../../tables/items';
import { addUIButtonClick } from '../../../ui/helper/taps';
import { AccompanyView } from './AccompanyView';
import { EXTRA_PLAYS_AD, Invitation } from './Invitation';
import { PartOffer } from './PartOffer';

const GRID_AD = 'grid_ad_accompany';
const EXTRA_PLAYS = { diamonds: 100, count: 3 };

/** The place of these screens in the online parameters for other games. */
const OTHER_GAME_SLOT = 5;

/** Statistics events of the buttons. Pressing start without a play left has its own. */
const EVENTS = { free: 20914, shopPart: 20915, startTired: 20917, start: 20918 };

/** The screen of each game. */
const PLACES: Readonly<Record<string, PanelName>> = {
  [ACCOMPANY_GAMES.SKINCARE]: 'PanelSkincare',
  [ACCOMPANY_GAMES.PAISHOU]: 'PanelInside',
  [ACCOMPANY_GAMES.CZTG]: 'PanelInside',
  [ACCOMPANY_GAMES.LAJI]: 'PanelOutside',
  [ACCOMPANY_GAMES.LINGGAN]: 'PanelOutside',
};

/**
 * What the street and the shop share: the character invites the player to a game, and afterwards would like some parts.
 *
 * A subclass adds its scene in `buildUi` and starts its own games in `startGame`. It clears the screen for them with
 * `leaveHome`, and ends them with `showResult` and `switchToHome(true)`.
 */
export abstract class AccompanyPanel extends AccompanyView {
  /** The panel's place in `grid_ad_ratio`. */
  protected abstract readonly gridSlot: number;
  override bSkipInt = !_G.isGuiding && !FileRecord.getData(SAVED.B_RUAN_XIAO_LOCKED);
  private readonly invitation = new Invitation(this);
  private readonly offer = new PartOffer(this);
  private readonly playsAd = this.own(new AskedAd(EXTRA_PLAYS_AD, () => this.addPlays()));
  private isPlaying = false;
  /** The character, once her place has loaded. */
  protected avatar: RoleAvatar | null = null;

  /** Asks whether to start one of the panel's own games. */
  protected abstract startGame(gameId: string): void;
  /** Instead of leaving, closes what covers the home view. Returns false if there is nothing. */
  protected putAway(): boolean {
    return false;
  }

  override buildUi() {
    this.own(gridAd(GRID_AD));
    mgrGame.shwoJumpOtherGame(OTHER_GAME_SLOT);
    this.buildFrame(this.gridSlot);
    for (const [place, { node }] of [this.buttonBuyPart1, this.buttonBuyPart2, this.buttonBuyPart3].entries()) {
      addUIButtonClick(node, () => this.offer.tryBuyPart(place));
    }
    mgrGuide.dispatchGuide('ENTER_PLAY');
    tryOpenPartLottery();
    this.registerMsg({
      ITEM_CHANGE: ({ itemId }) => {
        if (itemId === CURRENCY.coin || itemId === CURRENCY.diamond) this.refreshTip();
        this.offer.markOwned(itemId);
      },
      ACCOMPANY_REWARD_CHANGED: () => this.invitation.refreshReward(),
    });
  }

  // The home view.

  /** Shows the home view. After a game, the character first says what she would like to have. */
  protected switchToHome(afterGame = false) {
    this.isPlaying = false;
    this.slideHome();
    const isOffered = afterGame && this.offer.partBuyFadeIn();
    if (isOffered) this.nodeInfo.visible = false;
    else this.invitation.infoFadeIn();
    this.standBy();
  }
  /** The character waits for the next game, or rests if there is none left today. */
  protected standBy() {
    if (mgrAccompany.isTired) this.avatar?.playPiJuan();
    else this.avatar?.playIdle();
  }
  /** Clears the screen for a game. `cleared` starts it. */
  protected leaveHome(cleared: Done) {
    this.isPlaying = true;
    this.invitation.infoFadeOut();
    this.slideAway(cleared);
  }
  /** Shows the result of a game, and then how close the player is to the character whose keys it gives. */
  protected showResult(coins: number, items: ItemInfo[]) {
    const stay = () => {};
    const fOnClose = () => {
      if (!this.isDisposed) showKeysOrLeave(stay, () => this.close());
    };
    const show = () => mgrAlert.openPanelLoading('PanelOverCommon', { coins, items, fOnClose });
    showAfterwards(() => whenInFront(this, show));
  }

  // Buttons.

  on_click_buttonStart() {
    if (mgrAccompany.isTired) {
      GameStatistics.statisCommonEvent(EVENTS.startTired);
      return this.on_click_buttonClose();
    }
    GameStatistics.statisCommonEvent(EVENTS.start);
    if (secondsToWait() > 0) return mgrAlert.alertDialog({ countDown: tellWait });
    // The game is usually chosen on the hub. Without one, the character chooses it here.
    if (!(mgrAccompany.getCurGameId() in PLACES)) {
      mgrAccompany.setCurAccompanyGameId();
      this.invitation.write();
    }
    const gameId = mgrAccompany.getCurGameId();
    const place = PLACES[gameId];
    if (place === this.panelName) this.startGame(gameId);
    else if (place) mgrAlert.openGameLoading(place, undefined, () => this.close());
  }
  override on_click_buttonClose() {
    if (this.offer.isShown) return this.offer.partBuyFadeOut(() => this.invitation.infoFadeIn());
    if (this.putAway()) return;
    const close = () => this.close();
    if (leaveToCollected(close)) return;
    const leave = () => mgrGame.tryEnterMain(close);
    mgrAlert.askToLeave('shopFloor', leave);
  }

  on_click_buttonBuyCount() {
    if (goToNewDay()) return;
    if (mgrAlert.pay(CURRENCY.diamond, EXTRA_PLAYS.diamonds)) this.addPlays();
  }
  on_click_buttonStartAdv() {
    if (!goToNewDay()) this.playsAd.play();
  }
  private addPlays() {
    mgrAccompany.costAdvCount();
    mgrAccompany.addGameCount(EXTRA_PLAYS.count);
    // If the ad took long, the player may already be in a game, or have left.
    if (!this.isPlaying && !this.isDisposed) this.switchToHome();
  }

  on_click_buttonFree() {
    GameStatistics.statisCommonEvent(EVENTS.free);
    mgrPart.openPanelRoom(ROOM_TYPE.free, null, () => this.close());
  }
  on_click_buttonShopPart() {
    GameStatistics.statisCommonEvent(EVENTS.shopPart);
    mgrAlert.openPanelLoading('PanelShopPart', { bEnterMainWhenClose: false });
  }
  on_click_buttonMoreGameBox() {
    mgrSdk.opentChannelMoreGameBox();
  }

  override dispose() {
    mgrVideoRecorder.stopRecordGameVideo();
    super.dispose();
  }
}

const secondsToWait = () => Math.ceil(mgrAccompany.getNextGameTime() - Timer.time);
const tellWait = () => (secondsToWait() > 0 ? `${secondsToWait()}秒后才可以开始哦~` : '现在可以开始啦~');

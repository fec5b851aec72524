/*
 * Runs the page of a sleeper whose cards are turned over by keys, on top of the flow in
 * SleeperPanel and KeySealPanel. A first visit plays a cinema and holds back a new key until it
 * has ended; on later visits beginPage uses the key directly. The base class lets the picture play
 * the key's animation and then calls onLockBroken, which refreshes the page and opens the card's
 * dialog.
 */
import type { ResLoader } from '../../../core/load/ResLoader';
import { registry } from '../../../core/registry';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { PanelDialogCat } from '../../../hub/cat/PanelDialogCat';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { addCinema, playCinema } from '../../../scripts/cinema/playCinema';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { withNodes } from '../../../ui/base/withNodes';
import { stress } from '../../../ui/widgets/inks';
import { SimpleRichText } from '../../../ui/widgets/SimpleRichText';
import { addSealFilm } from './addSealFilm';
import { ZhuoYunUnlockAnim } from './fiveKeyFilms';
import type { Seal } from './KeySealPanel';
import { SleeperPanel } from './SleeperPanel';

/** Statistics events: what the player does on the page, and how she pays for the contract. */
const PAGE = 27024;
const PAGE_USE = { opens: 0, closes: 1, goes: 2 };
const CONTRACT = 27031;
const CONTRACT_WAY = { bought: 1, watched: 2 };
const STORY = 'zy_01';
const CAT_SLOT = 35;
const SHARE_SLOT = 34;

const THANKS = stress(24, '谢谢你唤醒了我，和我', '缔结契约', '吧！');

const NODES = {
  cc_nodeTips: 'Box',
  cc_nodeLabelContract: 'Box',
  cc_labelContract: 'Label',
  cc_buttonGo: 'UIButton',
} as const;

/** A fortune teller dreams among five cards. Each key turns one over, and a dialog says what it means. */
export class PanelUnlockZhuoyun extends withNodes(SleeperPanel, NODES) {
  protected readonly contractAd = 'unlock_zhuoyun';
  protected readonly seal: Seal = {
    role: ROLEIDX_NAME_MAP.ZY,
    seen: 'B_ZHUO_YUN_LOCKED',
    stage: 27003,
    otherGames: { slot: 26, height: 240 },
  };
  protected get hints() {
    return [this.nodeTips];
  }

  override addPreloadRes(loader: ResLoader) {
    addSealFilm(loader, 'taluopai');
    if (!this.isSeen) addCinema(loader, STORY);
  }
  override buildUi() {
    if (!this.isSeen) this.playLockStory();
    // The picture starts without the new key: with 3 keys, one of them new, it gets 2. It must be
    // set before beginPage, because breakLock skips the animation when there is no picture.
    this.showPicture(new ZhuoYunUnlockAnim(this.usedKeys, this.nodeCenter));
    GameStatistics.statisCommonEvent(PAGE, PAGE_USE.opens);
    this.writeThanks();
    this.refreshUi();
    this.beginPage();
  }
  private playLockStory() {
    mgrVideoRecorder.startRecordGameVideo();
    playCinema(STORY, () => {
      // Saves that the story was seen and releases a waiting key. Without this call the story
      // would play again on the next visit.
      this.endLockStory();
      mgrAlert.tryOpenShare(
        this,
        SHARE_SLOT,
        '卓芸被封印了！快找小伙伴们来帮忙唤醒卓芸吧！',
        '卓芸被封印了！一起加油，把她唤醒吧！',
      );
    });
  }
  /**
   * The label only lends its stroke to the rich text, and is hidden so that the two don't show
   * together.
   */
  private writeThanks() {
    const { stroke, strokeColor } = this.labelContract;
    this.labelContract.visible = false;
    this.nodeLabelContract.addChild(new SimpleRichText(THANKS, { stroke, strokeColor, align: 'center' }));
  }

  /**
   * The refresh brings back the hints that breakLock has hidden, or shows the contract after the
   * last key.
   */
  protected onLockBroken(number: number) {
    this.refreshUi();
    whenInFront(this, () => {
      mgrAlert.openPanelLoading('PanelDialogCard', { idx: number });
      PanelDialogCat.tryOpenPanel(CAT_SLOT);
    });
  }

  on_click_buttonGo() {
    GameStatistics.statisCommonEvent(PAGE, PAGE_USE.goes);
    registry.mgrSelectPartGame.enter(() => this.close());
  }
  /**
   * Called on the tap, before the offer handles it, so the event doesn't depend on how the payment
   * ends.
   */
  protected override countPaid(way: 'bought' | 'watched') {
    GameStatistics.statisCommonEvent(CONTRACT, CONTRACT_WAY[way]);
  }
  protected override countClose() {
    GameStatistics.statisCommonEvent(PAGE, PAGE_USE.closes);
  }
}

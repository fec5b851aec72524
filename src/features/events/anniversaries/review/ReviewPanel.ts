import type { StatisticsId } from '../../../../contracts/rows';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { EFFECT_DB_ID } from '../../../../data/constants/resourceIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { mgrVideoRecorder } from '../../../../services/share/mgrVideoRecorder';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import type { ReviewEntry, ReviewManager } from '../ReviewManager';
import { AnniversarReciewPageItem } from './AnniversarReciewPageItem';

const STARS = EFFECT_DB_ID['83_ui_loop_star_04'];
const PAGE_SIZE = 3;

/** Statistics: the event when a review opens, and the stage that lasts until it closes. */
const OPENS = 42001;
const STAGE = 42013;
/** Statistics events: the player leaves the last page, with the gift or without. */
const LEAVES_LAST_PAGE: Record<'withGift' | 'withoutGift', StatisticsId> = { withGift: 42006, withoutGift: 42007 };
/** How the player leaves, as a value of the first event. */
const BY = { ok: 1, back: 2 };

const NODES = {
  cc_listReview: listOf<AnniversarReciewPageItem>(),
  cc_buttonGo: 'UIButton',
  cc_spriteEnd: 'Sprite',
  cc_buttonOk: 'UIButton',
  cc_spriteBox: 'Sprite',
  cc_spriteReward: 'Sprite',
  cc_buttonRview: 'UIButton',
  cc_btnClose: 'UIButton',
} as const;

/** A walk through the history of the game, page by page. There is a gift at the end. */
export abstract class ReviewPanel extends withNodes(PanelBase3D<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  protected abstract readonly manager: typeof ReviewManager;
  protected pages: readonly (readonly ReviewEntry[])[] = [];
  protected curPge = 0;

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(STARS);
  }

  override buildUi() {
    const { manager, listReview } = this;
    this.addEffect(STARS).play();
    this.spriteEnd.visible = false;
    // A player who has seen the whole review starts again from the first pages.
    this.curPge = manager.anniversaryEnd ? 1 : manager.curPge;
    this.registerMsg({ ANNIVERSAR_SUR_CLICK: () => this.showAnswer() });
    listReview.onItemCreate = () => fadeInEntry(new AnniversarReciewPageItem(manager));
    listReview.onItemChange = (item, index) => item.fill(this.pages[index]!);
    this.updateList();
    GameStatistics.statisCommonEvent(OPENS);
    this.own(GameStatistics.stay(STAGE));
    this.own(mgrVideoRecorder.record());
  }

  /** The longer the way to the page, the longer it takes to scroll there. */
  protected updateList() {
    const entries = this.manager.getDatas();
    this.pages = Array.from({ length: Math.ceil(entries.length / PAGE_SIZE) }, (_, page) =>
      entries.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE),
    );
    this.listReview.updateList(this.pages.length, this.curPge, this.curPge);
  }
  private showAnswer() {
    this.updateList();
    if (this.curPge + 1 >= this.pages.length) return;
    this.curPge += 1;
    this.manager.addCurPage();
    this.updateList();
  }

  on_click_buttonOk() {
    GameStatistics.statisCommonEvent(LEAVES_LAST_PAGE.withGift, BY.ok);
    this.close();
  }
  on_click_btnClose() {
    if (this.spriteEnd.visible) {
      if (this.manager.bAnniversaryReward) GameStatistics.statisCommonEvent(LEAVES_LAST_PAGE.withGift, BY.back);
      else GameStatistics.statisCommonEvent(LEAVES_LAST_PAGE.withoutGift);
    }
    this.close();
  }
}

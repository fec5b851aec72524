/*
 * Shows one of three leaderboards at a time, with its rows read from `mgrRank`. A tab calls
 * `switchTo`, which sets `board` and then either shows the rows already there or requests them.
 * Requested rows arrive through two messages, one for the list and podium and one for the player's
 * own place. Both handlers read the rows of the current `board`, so it must be set before the
 * request.
 */
import { Logger } from '../../core/Logger';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../core/sound/mgrSound';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { PanelBase } from '../../ui/base/PanelBase';
import { listOf, numbered, withNodes } from '../../ui/base/withNodes';
import { fadeInEntry } from '../../ui/effects/entrances';
import { mgrAlert } from '../mgrAlert';
import { BOARD, type Board } from './boards';
import { mgrRank } from './mgrRank';
import { playPodium } from './podium';
import { RankItem } from './RankItem';

const FANFARE = 'zlv_11';
/** Statistics events: the rankings are opened; the champion is visited. */
const EVENT = { opened: 7311, visited: 7312 };

const NODES = {
  ...numbered('cc_rank', [1, 2, 3], 'Sprite'),
  cc_myRankItem: 'Sprite',
  cc_scroll: listOf<RankItem>(),
  ...numbered('cc_toggle', [0, 1, 2], 'UIToggle'),
  cc_btnClose: 'UIButton',
  cc_buttonHuDong: 'UIButton',
} as const;

/** The leaderboards: a podium, the players around the player's own place, and the way to the champion. */
export class PanelRank extends withNodes(PanelBase<Board | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /** The board that opens first. */
  private readonly first = this.context ?? BOARD.likes;
  /**
   * Null until a board has been chosen. The duels board is 0, so compare with null and don't test
   * for truth.
   */
  private board: Board | null = null;
  private champions: RankItem[] = [];
  private myRank!: RankItem;

  override buildUi() {
    GameStatistics.statisCommonEvent(EVENT.opened);
    this.champions = [this.rank1, this.rank2, this.rank3].map((node) => this.makeItem().createFromNode(node));
    this.myRank = this.makeItem().createFromNode(this.myRankItem);
    playPodium(this.rank1, this.rank2, this.rank3);
    this.scroll.onItemCreate = () => fadeInEntry(this.makeItem());
    this.scroll.onItemChange = (item, index) => {
      const row = this.rows[index];
      if (row && this.board !== null) item.setData(row, this.board);
    };
    this.registerMsg({
      RECEIVE_RANK_DATA: () => this.showRows(),
      RECEIVE_SELF_RANK_DATA: () => this.showMyRank(),
    });
    // A board's number is also the index of its tab: without a context the first board is likes,
    // 2, so `toggle2` is checked.
    [this.toggle0, this.toggle1, this.toggle2][this.first]?.check(true);
    // Opens the first board if no tab has called `switchTo` within 0.3 seconds.
    this.scheduleOnce(0.3, () => {
      // The player may have chosen another board meanwhile.
      if (this.board === null) this.switchTo(this.first);
    });
    mgrSound.playSound(FANFARE);
  }
  private makeItem() {
    // The item gets the panel's `close` and hands it on when its outfit page opens, so a tap on a
    // podium place leaves the rankings just as a tap on a row does.
    return new RankItem(() => this.close());
  }

  private get rows() {
    return this.board === null ? [] : (mgrRank.rankDatas[this.board] ?? []);
  }
  private switchTo(board: Board) {
    this.board = board;
    if (this.rows.length === 0) {
      // `requestRankData` sends messages that fill the panel.
      mgrRank.requestRankData(board);
      return;
    }
    this.showRows();
    this.showMyRank();
  }
  private showRows() {
    const { board, rows } = this;
    if (board === null || rows.length === 0) return Logger.error('没有排行榜数据.');
    this.scroll.updateList(rows.length, 0);
    // The podium has its own data, apart from the list. Entries beyond the three champions are
    // skipped.
    for (const [index, row] of (mgrRank.headRankData[board] ?? []).entries()) {
      this.champions[index]?.setData(row, board);
    }
  }
  private showMyRank() {
    const own = this.rows.find(({ selfFlag }) => selfFlag);
    // Without an own row, the text of `myRank` stays as it was.
    if (!own) return;
    this.myRank.setMyRank(own.rank);
    // The rows are searched again when the 0.6 seconds are over, so the list centres on the board
    // that is open by then.
    this.scheduleOnce(0.6, this.centerMyRow);
  }
  private centerMyRow() {
    // A list that is already moving is left alone, so the player's own scrolling isn't
    // interrupted.
    if (this.scroll.isAutoScrolling || this.scroll.isScrolling) return;
    this.scroll.centerTo(
      this.rows.findIndex(({ selfFlag }) => selfFlag),
      0.5,
    );
  }

  on_click_toggle0() {
    this.switchTo(BOARD.duels);
  }
  on_click_toggle1() {
    this.switchTo(BOARD.level);
  }
  on_click_toggle2() {
    this.switchTo(BOARD.likes);
  }
  on_click_btnClose() {
    this.close();
  }
  on_click_buttonHuDong() {
    GameStatistics.statisCommonEvent(EVENT.visited);
    // A tap before any board has opened visits the champion of the first one.
    mgrAlert.openPanelLoading('PanelRankHuDong', this.board ?? this.first);
  }
}

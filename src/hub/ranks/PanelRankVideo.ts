import type { Messages } from '../../contracts/messages';
import { _G } from '../../core/_G';
import { DESIGN } from '../../core/DESIGN';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { parseJson } from '../../core/tools/json';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { mgrSdk } from '../../services/channel/mgrSdk';
import { PanelBase } from '../../ui/base/PanelBase';
import { listOf, withNodes } from '../../ui/base/withNodes';
import { mgrGame } from '../game/mgrGame';
import { mgrAlert } from '../mgrAlert';
import { type RankedVideo, RankVideoItem } from './RankVideoItem';

const VIDEO_RANKING = 4;
const ROWS = 100;
/** A list with at most this many rows leaves room for a picture below it. */
const SHORT_LIST = 2;
const RULES_SLOT = 6;
/** The statistics event of this screen, and its values. */
const EVENT = 9306;
const ACTION = { opened: 0, goesToRecord: 1 };
/** The statistics stage that lasts while the screen is open. */
const STAGE = 13_003;
/** The height of the frame on the smallest screen, and that of its edges around the list. */
const FRAME_HEIGHT = 750;
const FRAME_EDGES = 30;

const TABS = { hottest: 'get_video_share_rank_tag', newest: 'get_video_share_rank_tag_active' } as const;

interface Ranking {
  readonly rows: readonly RankedVideo[];
  readonly myRank: number | undefined;
}

const NODES = {
  cc_toggle4: 'UIToggle',
  cc_toggle5: 'UIToggle',
  cc_inner: 'Sprite',
  cc_spriteFeed: 'Sprite',
  cc_scroll: listOf<RankVideoItem>(),
  cc_labelTips: 'Label',
  cc_btnClose: 'UIButton',
  cc_buttonFree: 'UIButton',
  cc_labelMyRank: 'Label',
} as const;

/**
 * Recordings that players have published in the channel: the most watched and the newest.
 * No way leads here yet.
 */
export class PanelRankVideo extends withNodes(PanelBase, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /** The rankings by the tag of their recordings, so that a late reply never ends up under the other tab. */
  private readonly rankings: Record<string, Ranking> = {};
  private tag: string | null = null;

  override buildUi() {
    this.inner.height = FRAME_HEIGHT + _G.canvasFitHeight - DESIGN.height;
    this.scroll.height = this.inner.height - FRAME_EDGES;
    this.scroll.onItemCreate = () => new RankVideoItem();
    this.scroll.onItemChange = (item, index) => {
      const row = this.ranking?.rows[index];
      if (row) item.setData(row);
    };
    this.registerMsg({ SDK_GET_RANK_DATA_RESULT: (answer) => this.takeRanking(answer) });
    this.toggle4.check(true);
    this.switchTo('hottest');
    GameStatistics.statisCommonEvent(EVENT, ACTION.opened);
    this.own(GameStatistics.stay(STAGE));
  }
  override onOpenComplete() {
    super.onOpenComplete();
    mgrGame.tryOpenPanelRankVideoTips(RULES_SLOT, () => this.close());
  }

  private get ranking() {
    return this.tag === null ? undefined : this.rankings[this.tag];
  }
  private switchTo(tab: keyof typeof TABS) {
    const tag = db.cop[TABS[tab]];
    if (tag === this.tag) return;
    this.tag = tag;
    if (!this.ranking) mgrSdk.getRankData(ROWS, '', 1, VIDEO_RANKING, tag);
    this.showRanking('排行榜数据获取中……');
  }
  private takeRanking({ rankType, videoTag = '', list }: Messages['SDK_GET_RANK_DATA_RESULT']) {
    if (rankType !== VIDEO_RANKING) return;
    const rows = Object.entries(list)
      .map(([rank, text]) => ({ ...(parseJson(text) as RankedVideo), rank: Number(rank) }))
      .sort((one, other) => one.rank - other.rank);
    this.rankings[videoTag] = { rows, myRank: rows.find(({ selfFlag }) => selfFlag)?.rank };
    if (videoTag === this.tag) this.showRanking('暂时没有数据哦，快去发布视频吧！');
  }
  /** Shows the ranking, or the reason why there is none. */
  private showRanking(reason: string) {
    const { rows = [], myRank = ROWS } = this.ranking ?? {};
    this.labelMyRank.text = `我的排名：${myRank < ROWS ? myRank : '100+'}`;
    this.labelTips.visible = rows.length === 0;
    this.labelTips.text = reason;
    this.spriteFeed.visible = rows.length <= SHORT_LIST;
    this.scroll.updateList(rows.length, 0);
  }

  on_click_toggle4() {
    this.switchTo('hottest');
  }
  on_click_toggle5() {
    this.switchTo('newest');
  }
  on_click_btnClose() {
    this.close();
  }
  /** Leads to the activities, where the player can make a recording too. */
  on_click_buttonFree() {
    GameStatistics.statisCommonEvent(EVENT, ACTION.goesToRecord);
    mgrAlert.openPanelLoading('PanelHotActivity', undefined, () => this.close());
  }
}

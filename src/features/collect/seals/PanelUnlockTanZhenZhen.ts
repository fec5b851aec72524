import type { ResLoader } from '../../../core/load/ResLoader';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { withNodes } from '../../../ui/base/withNodes';
import { growIn, shrinkOut } from '../../../ui/effects/entrances';
import { praise } from '../praise';
import { addSealFilm } from './addSealFilm';
import { TanZhenZhenLockAnim, TanZhenZhenUnlockAnim } from './fiveKeyFilms';
import type { Seal } from './KeySealPanel';
import { SleeperPanel } from './SleeperPanel';

/** Statistics events: the page opens, and closes while the girl sleeps; what the player does about her contract. */
const OPENS = 22003;
const CLOSES = 22004;
const CONTRACT = 22010;
const CONTRACT_WAY = { bought: 0, watched: 1, left: 2 };
const CAT_SLOT = 29;
/** The phone's page with the clients of this character. */
const HER_CLIENTS = 18;

const NODES = { cc_textTips: 'Box', cc_nodeBubble: 'Box', cc_buttonToEntrust: 'UIButton' } as const;

/** A girl sleeps behind five false memories. The phone's clients bring the keys that break them. */
export class PanelUnlockTanZhenZhen extends withNodes(SleeperPanel, NODES) {
  protected readonly contractAd = 'unlock_tanzhenzhen';
  protected readonly seal: Seal = {
    role: ROLEIDX_NAME_MAP.TZZ,
    seen: 'B_TAN_ZHEN_ZHEN_LOCKED',
    stage: 22011,
    otherGames: { slot: 24, height: 230 },
  };
  protected get hints() {
    return [this.textTips];
  }

  override addPreloadRes(loader: ResLoader) {
    addSealFilm(loader, this.isSeen ? 'dapojingzi' : 'zhandou');
  }
  override buildUi() {
    if (this.isSeen) return this.buildPage();
    // The page is built after the player has seen how the girl fell asleep.
    const film = new TanZhenZhenLockAnim();
    film.director.once('STOPPED', this, () => !this.isDisposed && this.buildPage());
    this.playLockFilm(film);
  }
  private buildPage() {
    this.showPicture(new TanZhenZhenUnlockAnim(this.usedKeys, this.nodeCenter));
    GameStatistics.statisCommonEvent(OPENS);
    this.refreshUi();
    this.beginPage();
  }
  override refreshUi() {
    super.refreshUi();
    if (this.isOpen) this.nodeBubble.visible = false;
    else growIn(this.nodeBubble);
  }
  protected override hideHints() {
    super.hideHints();
    shrinkOut(this.nodeBubble);
  }
  protected onLockBroken() {
    this.refreshUi();
    const text = this.isOpen
      ? '恭喜你唤醒了蓁蓁，快去召唤蓁蓁吧！'
      : '你打破了一片虚假记忆，离唤醒蓁蓁又近了一步，继续加油吧！';
    praise(this, text, CAT_SLOT);
  }

  on_click_buttonToEntrust() {
    mgrAlert.openInstead(this, 'PanelPhone', { index: HER_CLIENTS });
  }
  protected override countPaid(way: 'bought' | 'watched') {
    GameStatistics.statisCommonEvent(CONTRACT, CONTRACT_WAY[way]);
  }
  protected override countClose() {
    if (this.isOpen) GameStatistics.statisCommonEvent(CONTRACT, CONTRACT_WAY.left);
    else GameStatistics.statisCommonEvent(CLOSES);
  }
}

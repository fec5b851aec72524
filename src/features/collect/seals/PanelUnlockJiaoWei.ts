import type { ResLoader } from '../../../core/load/ResLoader';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../hub/mgrAlert';
import { JUMP_PANEL } from '../../../tables/codes';
import { withNodes } from '../../../ui/base/withNodes';
import { praise } from '../praise';
import { addSealFilm } from './addSealFilm';
import { KeySealPanel, type Seal } from './KeySealPanel';
import { JiaoWeiLockAnim, JiaoWeiUnlockAnim, lockFilm } from './mirrorFilms';

/**
 * Statistics events: the page opens without a new key; it closes without any key. The numbers after that are for
 * closing with one, two and three keys.
 */
const OPENS = 20701;
const CLOSES = 20702;
const CAT_SLOT = 23;

const NODES = { cc_nodeCenter: 'Box', cc_buttonGo: 'UIButton' } as const;

/** A girl is locked up in a mirror with four locks. Each key opens one, and the last one leads to her contract. */
export class PanelUnlockJiaoWei extends withNodes(KeySealPanel, NODES) {
  protected readonly seal: Seal = {
    role: ROLEIDX_NAME_MAP.LJW,
    seen: 'B_JIAO_WEI_LOCKED',
    stage: 20714,
  };

  /** The lock that waits for its key. */
  private get nextLock() {
    return this.isOpen ? this.keyCount : this.keyCount + 1;
  }

  override addPreloadRes(loader: ResLoader) {
    addSealFilm(loader, lockFilm(this.nextLock));
    if (!this.isSeen) addSealFilm(loader, 'jw_beisuo');
  }
  override buildUi() {
    const isBack = this.context?.bUnlock;
    if (!isBack) GameStatistics.statisCommonEvent(OPENS);
    if (!this.isSeen) this.playLockFilm(new JiaoWeiLockAnim());
    new JiaoWeiUnlockAnim(this.nextLock, this.nodeCenter).load();
    this.beginPage();
    if (isBack) praise(this, '恭喜你解开了一道封印，继续加油吧！', CAT_SLOT);
  }

  /** The mirror fills the screen, and a tap opens the lock. Afterwards the jump leads back here, or to the contract. */
  protected breakLock(lock: number) {
    const film = new JiaoWeiUnlockAnim(lock);
    film.director.once('START', this, () => {
      // Behind the film, only the hall stays visible.
      const [, ...others] = this.resNode.children;
      for (const node of others) node.visible = false;
    });
    film.director.once('STOPPED', this, () =>
      mgrJumpPanel.jumpTo(JUMP_PANEL.LAN_JIAO_WEI_CONTRACT, null, { bUnlock: true }),
    );
    film.load();
  }

  on_click_buttonGo() {
    mgrAlert.openInstead(this, 'PanelManicureShop');
  }
  protected override countClose() {
    if (!this.isOpen) GameStatistics.statisCommonEvent(CLOSES + this.keyCount, 2);
  }
}

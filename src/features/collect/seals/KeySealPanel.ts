import type { PanelContexts } from '../../../contracts/panels';
import type { ContractIdx, StatisticsId } from '../../../contracts/rows';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { FileRecord } from '../../../core/save/FileRecord';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { offerInTurn } from '../../../hub/game/afterGame';
import { backToCollection } from '../../../hub/wayBack/backToCollection';
import type { StoryFilm } from '../../../scripts/timeline/StoryFilm';
import { vJumpOtherDragLeft } from '../../../services/otherGames/vJumpOtherDragLeft';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { showCount } from '../../../ui/helper/showCount';
import { chipsOfRole, shownChipsOfRole } from '../chips';
import { SAVED } from './saved';

/** Who is sealed, and what her page needs. */
export interface Seal {
  readonly role: ContractIdx;
  /** The saved flag that says whether the player has seen how the character was sealed. */
  readonly seen: keyof typeof SAVED;
  /** The statistics stage that lasts while the page is open. */
  readonly stage: StatisticsId;
  /** The place of the page in `jump_banner_switch`, and the height of its strip of other games. */
  readonly otherGames?: { readonly slot: number; readonly height: number };
}

type SealContext = PanelContexts['PanelUnlockJiaoWei'] | null | undefined;

const NODES = {
  cc_labelUnlockProgress: 'Label',
  cc_barMaskProgress: 'UIBarMask',
  cc_spriteJumpOtherGameDrag: 'Sprite',
} as const;

/**
 * The page of a sealed character. When it first opens, it shows how she was sealed; then it shows where the player wins
 * keys. Each new key breaks one more lock.
 */
export abstract class KeySealPanel extends withNodes(PanelBase3D<SealContext>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;
  protected abstract readonly seal: Seal;

  protected get keyCount() {
    return chipsOfRole(this.seal.role)[0];
  }
  /** The number of keys without the new one, whose lock still has to break. */
  protected get usedKeys() {
    return Math.max(0, this.keyCount - (this.context?.bAddKey ? 1 : 0));
  }
  /** Whether all locks are broken. */
  protected get isOpen() {
    const [held, needed] = chipsOfRole(this.seal.role);
    return held >= needed;
  }
  protected get isSeen(): boolean {
    return FileRecord.getData(SAVED[this.seal.seen]);
  }

  /** Plays the film of how the character was sealed. The player only sees it once. */
  protected playLockFilm(film: StoryFilm) {
    film.director.once('STOPPED', film, () => this.endLockStory());
    film.load();
  }
  /** Only now a new key may break its lock. An offer to share the story comes first. */
  protected endLockStory() {
    FileRecord.setData(SAVED[this.seal.seen], true);
    offerInTurn(() => this.isDisposed || this.unlockOnce());
  }

  /** Starts what all pages share, once the page has put its seal into the scene. */
  protected beginPage() {
    const { stage, otherGames } = this.seal;
    this.own(GameStatistics.stay(stage));
    if (otherGames) vJumpOtherDragLeft.addTo(this, otherGames);
    this.refreshUnlockProgress();
    if (this.isSeen) this.unlockOnce();
  }
  refreshUnlockProgress() {
    showCount(this.barMaskProgress, this.labelUnlockProgress, ...shownChipsOfRole(this.seal.role));
  }
  /** If the player has come with a new key, it breaks its lock. */
  private unlockOnce() {
    if (this.context?.bAddKey && this.keyCount >= 1) this.breakLock(this.keyCount);
  }
  protected abstract breakLock(number: number): void;

  protected countClose() {}
  override on_click_buttonClose() {
    this.countClose();
    backToCollection(this.seal.role, () => this.close());
  }
}

/*
 * Builds the board from which levels are started: nine `DouFuLevelItem` nodes and two special
 * buttons that share one ad object. The bar follows the character's chips and is redrawn when
 * items change. Each time the panel gains focus it also pays for won chips that are no longer
 * needed. The buttons lead to the chip board, to the endless cakes or back to where the player is
 * collecting.
 */
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { registry } from '../../../../core/registry';
import { SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import { DOUFU_DAI_RONG_UNLOCK_CONTRACT_IDX as CHARACTER } from '../../../../data/constants/features';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { backToCollection } from '../../../../hub/wayBack/backToCollection';
import { backToSuit } from '../../../../hub/wayBack/backToSuit';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../../ui/base/withNodes';
import { SPECIAL_LEVELS } from '../cakeStages';
import { payForSpareChips } from '../levelChips';
import { DouFuLevelItem, isUnlocked, UNLOCK_AD, unlock } from './DouFuLevelItem';

const STAGE = 13018;

const LEVELS = [1, 2, 3, 4, 5, 6, 7, 8, 9] as const;

const NODES = {
  ...numbered('cc_nodeLevel', LEVELS, 'Sprite'),
  cc_buttonLevelSpe1: 'UIButton',
  cc_labelLevelSpe1: 'Label',
  cc_spriteAdv1: 'Sprite',
  cc_buttonLevelSpe2: 'UIButton',
  cc_labelLevelSpe2: 'Label',
  cc_spriteAdv2: 'Sprite',
  cc_buttonPiece: 'UIButton',
  cc_buttonPeiZheng: 'UIButton',
  cc_barMask: 'UIBarMask',
  cc_buttonBack: 'UIButton',
} as const;

/** The levels of the cake game: nine with a chip each, and two special ones. */
export class PanelDouFuLevel extends withNodes(PanelBase, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;
  /**
   * `unlock` receives the level that was passed to `play`, so one ad object serves all the levels.
   */
  private readonly unlockAd = this.own(new AskedAd(UNLOCK_AD, unlock));

  /**
   * Each read makes new records, but they point to the same labels and flags, so hiding a `flag`
   * changes the real node.
   */
  private get specials() {
    return [
      { levelIdx: SPECIAL_LEVELS[0], name: this.labelLevelSpe1, flag: this.spriteAdv1 },
      { levelIdx: SPECIAL_LEVELS[1], name: this.labelLevelSpe2, flag: this.spriteAdv2 },
    ];
  }

  override addPreloadRes(loader: ResLoader) {
    // `buildUi` creates the items at once, so their prefab has to be loaded beforehand.
    loader.addPrefab2D('res/prefab/DouFuLevelItem.json');
  }
  override buildUi() {
    const askForAd = (levelIdx: number) => this.unlockAd.play(levelIdx);
    for (const levelIdx of LEVELS) {
      this.own(new DouFuLevelItem({ levelIdx, askForAd }).addTo(this[`nodeLevel${levelIdx}`]));
    }
    const hasAd = mgrAdv.checkActive(UNLOCK_AD);
    for (const { levelIdx, name, flag } of this.specials) {
      name.text = db.get_doufu_level_db(levelIdx)!.name;
      flag.visible = hasAd && !isUnlocked(levelIdx);
      // Only a flag that really shows is reported as an ad shown.
      if (flag.visible) mgrAdv.statisVideoShow(UNLOCK_AD);
    }
    this.refreshProgress();
    this.own(GameStatistics.stay(STAGE));
    this.registerMsg({
      ITEM_CHANGE: () => this.refreshProgress(),
      // Hides a flag only if its level is now marked as unlocked, so an ad watched for something
      // else leaves it in place.
      ADV_SHOW_SUC: () => this.hideNeedlessFlags(),
      DOUFU_LEVEL_TO_COLLECT: () => this.on_click_buttonBack(),
    });
  }
  private refreshProgress() {
    const { mgrCollect } = registry;
    const [held, needed] = mgrCollect.getRoleCurrentAndNeedChipCount(CHARACTER);
    // A full set gives 1 without dividing. Otherwise it is the share held: 3 of 9 chips fill a
    // third of the bar.
    this.barMask.progress = mgrCollect.lacksChipsOfRole(CHARACTER) ? held / needed : 1;
  }
  override onFocus(isFocused: boolean) {
    super.onFocus(isFocused);
    // Runs on each return to this panel, for the player may have completed the set elsewhere. It
    // waits until the panel is in front, so that the reward does not open under another one.
    if (isFocused) whenInFront(this, () => this.showPay());
  }
  /** A player who already has the character is paid for the levels that she has won. */
  private showPay() {
    // Marks the levels as given before it pays, so the next focus gets null and pays nothing. Two
    // waiting levels bring 2 * 20 = 40 diamonds.
    const pay = payForSpareChips();
    if (pay) mgrAlert.alertItems(pay);
  }
  private hideNeedlessFlags() {
    for (const { levelIdx, flag } of this.specials) if (isUnlocked(levelIdx)) flag.visible = false;
  }

  on_click_buttonLevelSpe1() {
    this.playSpecial(0);
  }
  on_click_buttonLevelSpe2() {
    this.playSpecial(1);
  }
  private playSpecial(index: 0 | 1) {
    const { levelIdx, flag } = this.specials[index]!;
    // The ad only unlocks the level and hides the flag; it takes another tap to start the run.
    if (flag.visible) this.unlockAd.play(levelIdx);
    else mgrAlert.openPanelLoading('PanelDouFuGame', { levelIdx });
  }
  on_click_buttonPiece() {
    mgrAlert.openPanelLoading('PanelDaiRongPiece');
  }
  on_click_buttonPeiZheng() {
    mgrAlert.openGameLoading('PanelDouFuLevelPZ', undefined, () => this.close());
  }
  on_click_buttonBack() {
    const covered = () => this.close();
    const isForCharacter = registry.mgrCollect.getCollectRoleIdx() === CHARACTER;
    // While the player collects this character, the way back skips the suit. Otherwise the suit is
    // tried first, and only if `backToSuit` declines does the collection open. Both get the same
    // callback to close this panel.
    if (!isForCharacter && backToSuit([SUITID_NAME_MAP.AYDR], covered)) return;
    backToCollection(CHARACTER, covered);
  }
}

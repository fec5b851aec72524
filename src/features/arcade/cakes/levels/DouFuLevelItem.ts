/*
 * Draws one level of the cake board and decides what a tap on it does. The picture, the chip and
 * the finished sign are redrawn whenever items change, while the ad flag is set once at creation
 * and later only hidden. The flag also steers the tap: while it shows, the tap goes to the board's
 * `askForAd`, otherwise it opens the game.
 */
import { isMarked, mark } from '../../../../core/save/marks';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { SAVED } from '../../saved';
import { isAwarded, prizeIcon } from '../levelChips';

export const UNLOCK_AD = 'unlock_dou_fu_level';

export const isUnlocked = (levelIdx: number) => isMarked(SAVED.unlock_dou_fu_level, levelIdx);
export const unlock = (levelIdx: number) => mark(SAVED.unlock_dou_fu_level, levelIdx);

interface LevelContext {
  readonly levelIdx: number;
  /** Asks for the ad that opens the level. */
  readonly askForAd: (levelIdx: number) => void;
}
const NODES = {
  cc_buttonClick: 'UIButton',
  cc_spriteIcon: 'Sprite',
  cc_spriteChip: 'Sprite',
  cc_spriteFinished: 'Sprite',
  cc_spriteAdv: 'Sprite',
  cc_labelName: 'Label',
} as const;

/** A level of the cake game with its chip. */
export class DouFuLevelItem extends withNodes(ViewBase<LevelContext>, NODES) {
  override onCreateComplete() {
    const { levelIdx } = this.context;
    this.refresh();
    // All three must hold. If the ad is not on offer, the flag stays hidden and a tap starts even
    // a locked level. `offer` stands last, so it runs only for levels that still need the ad.
    this.spriteAdv.visible =
      !!db.get_doufu_level_db(levelIdx)!.bAdv && !isUnlocked(levelIdx) && mgrAdv.offer(UNLOCK_AD);
    this.registerMsg({
      ITEM_CHANGE: () => this.refresh(),
      ADV_SHOW_SUC: () => {
        // The handler gets no level from the message, so each item checks its own saved mark.
        if (isUnlocked(levelIdx)) this.spriteAdv.visible = false;
      },
    });
  }
  private refresh() {
    const { levelIdx } = this.context;
    const level = db.get_doufu_level_db(levelIdx)!;
    const isDone = isAwarded(levelIdx);
    this.labelName.text = level.name;
    this.spriteIcon.loadImage(level.icon);
    this.spriteFinished.visible = isDone;
    this.spriteChip.visible = !isDone;
    if (!isDone) this.spriteChip.loadImage(prizeIcon(levelIdx));
  }

  on_click_buttonClick() {
    const { levelIdx, askForAd } = this.context;
    if (this.spriteAdv.visible) askForAd(levelIdx);
    else mgrAlert.openPanelLoading('PanelDouFuGame', { levelIdx });
  }
}

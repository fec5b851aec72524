/*
 * Lists the honour quests on a board that drops in under a fading mask. The quests are read and
 * sorted once, when the panel is created, and the list takes both its length and its rows from
 * that array. The items come only when the opening is complete, and closing plays the movement
 * backwards.
 */
import type { Done } from '../../../../contracts/shared';
import { OPTION, PROP, tween } from '../../../../core/motion/tween';
import { models } from '../../../../data/models/models';
import { sort_quest_db_by_order } from '../../../../data/models/orders';
import { QUEST_TYPE } from '../../../../tables/progress';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeIn } from '../../../../ui/effects/entrances';
import { cloneSprite } from '../../../../ui/helper/pictures';
import { RongYaoItem } from './RongYaoItem';

/** Where the board hangs, and where it waits above the screen. */
const BOARD_Y = { hangs: -500, waits: -1500 };
// Seconds.
const MASK_FADES = 0.2;
const BOARD_FALLS = 0.5;
const ITEM_FADES = 0.3;

const NODES = { cc_scroll: listOf<RongYaoItem>(), cc_template: 'Sprite', cc_mask: 'Sprite', cc_bg: 'Sprite' } as const;

/** The honours of the ladder, on a board that comes down from above. */
export class PanelPvpRongYao extends withNodes(PanelBase<void>, NODES) {
  private readonly honours = models.mQuest.getQuestDbByType(QUEST_TYPE.pvpHonour).sort(sort_quest_db_by_order);

  override buildUi() {
    this.scroll.onItemCreate = () => {
      // Each item is built on a clone of the template node, and fades in when it is created, not
      // when it gets other data.
      const item = new RongYaoItem().createFromNode(cloneSprite(this.template));
      fadeIn(item.resNode, ITEM_FADES);
      return item;
    };
    this.scroll.onItemChange = (item, index) => item.setData(this.honours[index]!);
  }

  override onDialogOpenAnim(done: Done) {
    const { mask, bg } = this;
    fadeIn(mask, MASK_FADES);
    bg.y = BOARD_Y.waits;
    // done waits for the board, which takes 0.5 seconds, and not for the mask, which is ready
    // after 0.2.
    tween(bg).to(BOARD_FALLS, { y: BOARD_Y.hangs }, OPTION.BACK_OUT).call(done).start();
  }
  override onOpenComplete() {
    super.onOpenComplete();
    // The list is filled here and not in buildUi, so that the items fade in on a board that
    // already hangs.
    this.scroll.updateList(this.honours.length);
  }
  override onDialogCloseAnim(done: Done) {
    const { mask, bg } = this;
    tween(mask, true).to(MASK_FADES, PROP.ALPHA0).start();
    // The board is the slower of the two, so it reports the end. If the mask did, the panel could
    // go while the board is still rising.
    tween(bg, true).to(BOARD_FALLS, { y: BOARD_Y.waits }, OPTION.BACK_IN).call(done).start();
  }
}

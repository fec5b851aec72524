/*
 * Draws one cell of the carousel and handles taps on the suit and on its reward button. The
 * carousel calls setData and setNearness at every step of a turn, so the cell remembers its suit
 * and redraws only when that changes. refreshState brings the progress and the reward button up to
 * date, both for a new suit and when a part in the player's possession changes.
 */
import type { SuitId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { clearTween } from '../../../core/motion/tween';
import { registry } from '../../../core/registry';
import { Mathf } from '../../../core/tools/Mathf';
import { db } from '../../../data/tables/db';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { fadeOut } from '../../../ui/effects/entrances';
import { showCount } from '../../../ui/helper/showCount';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { mgrPart } from '../../parts/mgrPart';
import { isPart } from '../../parts/outfits';
import { mgrSuit } from '../mgrSuit';

export const CAROUSEL_CELL = 'res/prefab/SuitItem.json';

/** The largest number of players, in ten thousands, who are said to have the suit. */
const MOST_OWNERS = 99;

const NODES = {
  cc_stand: 'Sprite',
  cc_suitSprite: 'Image',
  cc_suitName: 'Label',
  cc_buttonAward: 'UIButton',
  cc_awardCount: 'Label',
  cc_barMask: 'UIBarMask',
  cc_barValue: 'Label',
  cc_collectInfo: 'Label',
} as const;

/** A place of the carousel, with the suit that it currently shows. */
export class SuitCarouselItem extends withNodes(ViewBase<void>, NODES) {
  override resourceName = CAROUSEL_CELL;

  private suitId: SuitId = '';

  /** `leave` closes the carousel while the curtain hides the screen. */
  constructor(private readonly leave: Done) {
    // The field values and `leave` are set only once super() has returned, so create() comes after
    // it.
    super();
    this.create();
  }
  override onCreateComplete() {
    // The suit is looked up at the time of the tap, so this one handler serves whichever suit the
    // cell shows.
    addScrollViewClick(this.resNode, () => this.openSuit());
    this.registerMsg({
      ITEM_CHANGE: ({ itemDb }) => {
        if (isPart(itemDb)) this.refreshState();
      },
    });
  }

  private openSuit() {
    if (this.suitId) mgrPart.openPanelSuitDetal(this.suitId, this.leave);
  }

  /** From 0 at the back, where the front suit hides this one, to 1 in front. */
  setNearness(nearness: number) {
    this.callIfLoaded(() => {
      // Full from a nearness of one third on: 0.1 gives 0.3, and 0.5 is already clamped to 1.
      this.stand.alpha = Mathf.clamp01(nearness * 3);
    });
  }

  setData(suitId: SuitId) {
    // Besides saving work, this keeps the random number below from changing at every step of a
    // turn.
    if (suitId === this.suitId) return;
    this.suitId = suitId;
    this.callIfLoaded(() => {
      const { name = '', image = '' } = db.get_suit_db(suitId) ?? {};
      this.suitSprite.skin = image;
      this.suitName.text = name;
      this.collectInfo.text = `已有${Mathf.random(1, MOST_OWNERS)}万人集齐`;
      this.refreshState();
    });
  }
  refreshState() {
    const { suitId } = this;
    if (!suitId) return;
    showCount(this.barMask, this.barValue, ...mgrSuit.getSuitTypeTitle(suitId));
    const { node } = this.buttonAward;
    // The cell is reused, so the button may still be faded out from a reward claimed for another
    // suit.
    clearTween(node);
    node.alpha = 1;
    // The button also shows for an incomplete suit; a tap then explains what is missing.
    node.visible = this.buttonAward.interactable = !mgrSuit.isSuitAwarded(suitId);
    this.awardCount.text = `*${db.get_suit_db(suitId)?.diamondCount ?? 0}`;
  }

  on_click_buttonAward() {
    if (!mgrSuit.hasSuit(this.suitId)) return registry.mgrAlert.alertDialog('集齐套装后再来领取吧~');
    // Switched off before the reward is given, so that a second tap during the fade does not claim
    // it again.
    this.buttonAward.interactable = false;
    mgrSuit.getSuitAward(this.suitId);
    fadeOut(this.buttonAward.node, 0.1);
  }
}

import type { SuitId } from '../../../contracts/rows';
import { registry } from '../../../core/registry';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { showCount } from '../../../ui/helper/showCount';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { UITip } from '../../../ui/widgets/UITip';
import { mgrSuit } from '../mgrSuit';

/** The suit that the tutorial points at. */
export const GUIDED_SUIT: SuitId = '15';
/** Statistics event: a suit is chosen. Its value is the suit's id. */
const SUIT_CHOSEN = 37006;

const NODES = {
  cc_spriteBtn: 'Sprite',
  cc_imageIcon: 'Image',
  cc_barMaskCollect: 'UIBarMask',
  cc_labelCollect: 'Label',
} as const;

interface Context {
  readonly fOnClickItem: (suitId: SuitId) => void;
}

/** A suit in the list: its picture, which is grey until the suit is complete, and how many parts the player has. */
export class collectSuitItem extends withNodes(ViewBase<Context>, NODES) {
  private suitId: SuitId = '';
  private tip!: UITip;

  override onCreateComplete() {
    this.tip = this.own(new UITip(this.spriteBtn, () => mgrSuit.hasAward(this.suitId)));
    addScrollViewClick(this.spriteBtn, () => this.choose(), null, true);
  }

  refreshItem(suitId: SuitId) {
    this.suitId = suitId;
    this.callIfLoaded(() => this.showSuit());
  }
  private showSuit() {
    const { suitId } = this;
    const [owned, all] = mgrSuit.getSuitTypeTitle(suitId);
    this.imageIcon.skin = db.get_suit_db(suitId)?.icon ?? '';
    this.imageIcon.gray = owned < all;
    showCount(this.barMaskCollect, this.labelCollect, owned, all);
    // Until its next update the dot would still be that of the suit that this row has shown before.
    this.tip.updateTip();
    this.tip.update(0);
    if (suitId === GUIDED_SUIT) registry.mgrGuide.registerGuideNode('PanelSuitType.suitItem', this.spriteBtn, true);
  }
  private choose() {
    GameStatistics.statisCommonEvent(SUIT_CHOSEN, Number(this.suitId));
    this.context.fOnClickItem(this.suitId);
  }
}

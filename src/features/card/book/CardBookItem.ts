import type { CardId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { showOwnCard } from '../showCard';

/** Statistics event: a card's guardian is looked at. */
const TO_GUARDIAN = 29012;

/** In a list of cards, stands for the tile that leads to more cards. */
export const GET_MORE = 0;

const NODES = {
  cc_boxCard: 'Sprite',
  cc_spriteBtnFairy: 'Sprite',
  cc_spriteGetMore: 'Sprite',
  cc_spriteBtnGetMore: 'Sprite',
} as const;

/** A card in the book, with the way to its guardian, or the tile that leads to more cards. */
export class CardBookItem extends withNodes(ViewBase<{ fOnRefreshList: Done }>, NODES) {
  private cardId: CardId = GET_MORE;

  override onCreateComplete() {
    addScrollViewClick(this.spriteBtnFairy, () => this.openGuardian(), null, true);
    addScrollViewClick(this.spriteBtnGetMore, () => mgrAlert.openPanelLoading('PanelCardDraw'), null, true);
  }
  private openGuardian() {
    GameStatistics.statisCommonEvent(TO_GUARDIAN);
    const { fOnRefreshList } = this.context;
    mgrAlert.openPanelLoading('PanelCardStrengthen', { cardId: this.cardId, fOnRefreshList });
  }

  refreshItem(cardId: CardId) {
    this.cardId = cardId;
    this.callIfLoaded(() => {
      this.boxCard.visible = cardId !== GET_MORE;
      this.spriteGetMore.visible = cardId === GET_MORE;
      const face = this.boxCard.getChildByName('face');
      if (face && cardId !== GET_MORE) showOwnCard(face, cardId);
    });
  }
}

import type { PanelContexts } from '../../../contracts/panels';
import type { CardId } from '../../../contracts/rows';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { mgrCard } from '../mgrCard';
import { SLOTS } from '../rules/lineUp';
import { CardBattleChangeItem, type CardChoice } from './CardBattleChangeItem';

const AD_POINT = 'exchange_higher_power_card';

const NODES = {
  cc_scrollView: listOf<CardBattleChangeItem>(),
} as const;

/** Chooses a card for one place of the line-up. Stronger cards can be borrowed for an ad. */
export class PanelCardBattleChange extends withNodes(PanelBase<PanelContexts['PanelCardBattleChange']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /** The cards that can be borrowed for this fight. */
  private readonly offers = mgrCard.threeHigherCardInfos;
  private readonly ad = this.own(new AskedAd(AD_POINT, (lent) => this.borrow(lent)));

  override buildUi() {
    const choices = this.findChoices();
    const { scrollView } = this;
    const current = mgrCard.getInBattleCardInfo()[this.context.cardIndex];
    const fOnClickItem = (choice: CardChoice, isLent: boolean) => this.onClickItem(choice, isLent);
    scrollView.onItemCreate = () => fadeInEntry(new CardBattleChangeItem({ fOnClickItem }));
    scrollView.onItemChange = (item, index) => item.refreshItem(choices[index]!, current);
    scrollView.updateList(choices.length);
  }
  /** The cards on loan come first, the latest offer at the top. One that is already borrowed needs no other ad. */
  private findChoices(): CardChoice[] {
    const owned = mgrCard
      .getCardIdsBySort2()
      .map((cardId) => ({ cardId, bAd: false, count: mgrCard.getCardNum(cardId) }));
    const hasAd = mgrAdv.offer(AD_POINT);
    const offers = this.offers
      .filter(({ cardId }) => hasAd || mgrCard.checkIfTempCard(cardId))
      .map(({ cardId, count }) => ({ cardId, bAd: true, count }));
    return [...offers.reverse(), ...owned];
  }

  private onClickItem(choice: CardChoice, isLent: boolean) {
    if (this.isClosing) return;
    if (isLent) this.ad.play(choice, false);
    else this.changeCard(choice.cardId);
  }
  private borrow({ cardId, count }: CardChoice): boolean {
    // The card is lent for this fight only. If the player has already left it, her line-up stays as it is.
    if (mgrCard.threeHigherCardInfos !== this.offers) return false;
    mgrCard.setTempCardInfos(cardId, count);
    this.changeCard(cardId);
    return true;
  }
  /** Puts a card into the place. If it was in another place, the two cards swap. */
  private changeCard(cardId: CardId) {
    const { cardIndex, fOnClick } = this.context;
    const lineUp = { ...mgrCard.getInBattleCardInfo() };
    const replaced = lineUp[cardIndex];
    for (const slot of SLOTS) if (lineUp[slot] === cardId) lineUp[slot] = replaced;
    lineUp[cardIndex] = cardId;
    mgrCard.setInBattleCards(lineUp);
    fOnClick();
    this.close();
  }
}

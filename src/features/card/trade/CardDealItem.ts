import type { CardId } from '../../../contracts/rows';
import { db } from '../../../data/tables/db';
import { Label } from '../../../platform';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { CardType } from '../../../tables/cards';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { mgrCard } from '../mgrCard';
import { countText, ownedText, showCard } from '../showCard';

/** The cards of the first trade: the one that the player gets, and the one of which she gives some copies for it. */
export const FIRST_TRADE = { wanted: 20, offered: 11, copies: 2 };

/** Says where the card is. Without any of the three flags it is plain, like the wanted card and the flying ones. */
interface Context {
  /** Among the trader's cards. */
  readonly bCardSelect?: boolean;
  /** Among the player's own. */
  readonly bDealSelect?: boolean;
  /** On the table, as a part of the offer. */
  readonly bDealUsed?: boolean;
  /** `count` says how many copies the player can give away, or for a trader's card how many she has. */
  readonly fOnClickItem?: (cardId: CardId, count: number, item: CardDealItem) => void;
  readonly fOnCardDelete?: (index: number) => void;
}

const NODES = {
  cc_boxMyCard1: 'Sprite',
  cc_spriteSelected: 'Sprite',
  cc_nodeOwnTips: 'Sprite',
  cc_labelOwnTips: 'Label',
  cc_nodeDelete: 'Sprite',
  cc_nodeTarget: 'Sprite',
} as const;

/** A card in a trade. */
export class CardDealItem extends withNodes(ViewBase<Context>, NODES) {
  private cardId: CardId = 0;
  private count = 0;
  private index = 0;

  private get isPlain() {
    const { bCardSelect, bDealSelect, bDealUsed } = this.context;
    return !bCardSelect && !bDealSelect && !bDealUsed;
  }
  /** @public For callers that get a card of the list. */
  getCardId() {
    return this.cardId;
  }

  override onCreateComplete() {
    const { bCardSelect, bDealSelect, bDealUsed, fOnClickItem, fOnCardDelete } = this.context;
    this.nodeTarget.visible = this.isPlain;
    this.nodeOwnTips.visible = !!bCardSelect;
    this.spriteSelected.visible = false;
    this.nodeDelete.visible = false;
    if (this.isPlain) this.hideStrength();
    if (bCardSelect || bDealSelect) {
      addScrollViewClick(this.boxMyCard1, () => fOnClickItem?.(this.cardId, this.count, this));
    }
    if (bDealUsed) addScrollViewClick(this.nodeDelete, () => fOnCardDelete?.(this.index), null, true);
  }

  /** A plain card shows neither power nor skill, and its name moves to their place. */
  private hideStrength() {
    const [power, skill, name] = ['labelPower', 'labelSkillName', 'labelRoleName'].map((label) =>
      this.boxMyCard1.getChildByName(label),
    );
    if (!power || !skill || !name) return;
    power.visible = false;
    skill.visible = false;
    name.y += skill.height / 2;
  }

  /** `offer` is the list of the cards on the table. If this card is one of them, it is the one at `index`. */
  refreshItem(cardId: CardId, isSelected = false, offer: readonly CardId[] = [], index = 0, canDelete = false) {
    this.callIfLoaded(() => {
      this.cardId = cardId;
      this.index = index;
      this.count = this.context.bDealSelect ? mgrCard.getSpareCardNum(cardId, offer) : mgrCard.getCardNum(cardId);
      this.boxMyCard1.visible = true;
      this.spriteSelected.visible = isSelected;
      this.nodeDelete.visible = canDelete;
      this.showFace();
      this.offerToGuide();
    });
  }
  private showFace() {
    const { cardId, count } = this;
    const { bCardSelect, bDealSelect } = this.context;
    const face = this.boxMyCard1;
    const isFestive = db.get_card_db(cardId)?.type === CardType.SGR;
    showCard(face, cardId, { isNew: bCardSelect && isFestive });
    if (bDealSelect) face.getChildByName('labelHadNum', Label)!.text = countText(count);
    if (bCardSelect) this.labelOwnTips.text = ownedText(count);
  }
  private offerToGuide() {
    const { bCardSelect, bDealSelect } = this.context;
    if (!mgrGuide.isGuiding) return;
    if (bCardSelect && this.cardId === FIRST_TRADE.wanted) {
      mgrGuide.registerGuideNode('PANELCARDDEALSELECT_ITEM', this.boxMyCard1);
    }
    if (bDealSelect && this.cardId === FIRST_TRADE.offered) {
      mgrGuide.registerGuideNode('PANELCARDOPERATION_CARDITEM', this.boxMyCard1);
    }
  }

  /** Hides the card until it has flown to its place, or until the place is filled again. */
  setCardVisible(isVisible: boolean) {
    this.callIfLoaded(() => this.boxMyCard1.setVisible(isVisible));
  }
}

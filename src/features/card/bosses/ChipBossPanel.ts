import type { AdPoint } from '../../../contracts/ads';
import type { CardId, ItemId, StatisticsId } from '../../../contracts/rows';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { iconOf } from '../../../data/tables/items';
import { goToNewDay } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { Label, type Sprite } from '../../../platform';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import type { CardBossRow } from '../../../tables/card-stages';
import { withNodes } from '../../../ui/base/withNodes';
import { setRocking } from '../../../ui/effects/loops';
import { showCount } from '../../../ui/helper/showCount';
import { mgrCard } from '../mgrCard';
import { holdTicket } from '../rules/tickets';
import { type BossFamily, BossPanel } from './BossPanel';

/** How many tries an ad gives. */
const TICKETS_PER_AD = 3;

const NODES = {
  cc_barMaskChipCount: 'UIBarMask',
  cc_labelChipCountProgress: 'Label',
  cc_nodeReward: 'Box',
  cc_buttonReward: 'UIButton',
  cc_spriteReward: 'Sprite',
  cc_labelRemainCount: 'Label',
  cc_buttonAdd: 'UIButton',
} as const;

/** A card, and how many chips it costs. */
interface ChipTrade {
  readonly cardId: CardId | undefined;
  readonly price: number;
}
export interface ChipFamily extends BossFamily {
  readonly ticket: ItemId;
  readonly ticketAd: Extract<AdPoint, 'add_card_ice_lotus_ticket' | 'add_card_special_ticket'>;
  readonly chip: ItemId;
  /** Statistics event: the chips have bought a card. */
  readonly traded: StatisticsId;
}

/** Opponents who are fought for chips. Each try costs a ticket, and the chips buy a card. */
export abstract class ChipBossPanel extends withNodes(BossPanel<CardBossRow>, NODES) {
  protected abstract override readonly family: ChipFamily;
  private ticketAd!: AskedAd<ChipFamily['ticketAd']>;

  /** What the chips buy now. The cards come one after the other, and then from the first one again. */
  protected abstract trade(): ChipTrade;
  protected abstract offerNextCard(): void;

  override buildUi() {
    const { ticket, ticketAd, chip } = this.family;
    this.ticketAd = this.own(new AskedAd(ticketAd, () => models.mItem.addItem(ticket, TICKETS_PER_AD)));
    this.refreshTickets();
    this.buttonAdd.node.visible = mgrAdv.checkActive(ticketAd);
    this.registerMsg({
      ITEM_CHANGE: ({ itemId }) => {
        if (itemId === ticket) this.refreshTickets();
        if (itemId === chip) this.refreshProgress();
      },
    });
    super.buildUi();
    this.refreshProgress();
  }
  private refreshTickets() {
    this.labelRemainCount.text = `剩余挑战次数：${models.mItem.getItemCount(this.family.ticket)}`;
  }
  protected showReward(place: Sprite, { collectReward1 }: Readonly<CardBossRow>) {
    if (!collectReward1) return;
    const [itemId, count] = collectReward1;
    place.getChildByName('spriteReward')?.loadImage(iconOf(itemId));
    const label = place.getChildByName('labelRewardCount', Label);
    if (label) label.text = `*${count}`;
  }

  protected override payForTry() {
    const { ticket, ticketAd } = this.family;
    if (models.mItem.subItem(ticket, 1)) {
      holdTicket(ticket);
      return true;
    }
    if (goToNewDay()) return false;
    if (mgrAdv.checkActive(ticketAd)) this.on_click_buttonAdd();
    else mgrAlert.alertDialog('今日挑战次数已用完，明天再来吧~');
    return false;
  }
  on_click_buttonAdd() {
    mgrAdv.statisVideoShow(this.family.ticketAd);
    mgrAlert.alertAdvDialog(
      this.ticketAd,
      `是否看广告增加${TICKETS_PER_AD}次挑战次数？`,
      '免费挑战次数',
      () => this.ticketAd.play(),
      '免费增加',
    );
  }

  private refreshProgress() {
    const { cardId, price } = this.trade();
    const chips = models.mItem.getItemCount(this.family.chip);
    const icon = db.get_card_db(cardId)?.icon;
    if (icon) this.spriteReward.loadImage(icon);
    showCount(this.barMaskChipCount, this.labelChipCountProgress, chips, price);
    setRocking(this.nodeReward, chips >= price);
  }
  on_click_buttonReward() {
    const { cardId, price } = this.trade();
    if (!models.mItem.subItem(this.family.chip, price)) return mgrAlert.alertText('碎片不足~');
    if (cardId) {
      mgrCard.addCardNum(cardId);
      GameStatistics.statisCommonEvent(this.family.traded, cardId);
      mgrAlert.openPanelLoading('PanelCardGetResult', { cardIds: [cardId] });
    }
    this.offerNextCard();
    this.refreshProgress();
  }
}

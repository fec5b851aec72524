import type { StatisticsId } from '../../../contracts/rows';
import { OPTION, PROP, tween } from '../../../core/motion/tween';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { goToNewDay } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { withNodes } from '../../../ui/base/withNodes';
import { CARD_ITEM } from '../constants';
import { leadToFight } from '../fight/leadToFight';
import type { StageKey } from '../fight/stageOf';
import { mgrCard } from '../mgrCard';
import { AD_DRAW_PLACE } from '../rules/packs';
import { holdTicket, returnHeldTicket } from '../rules/tickets';
import type { CardStageItem } from './CardStageItem';
import { StagePath } from './StagePath';

const TICKET_AD = 'add_card_ticket';
/** The "-1" that rises from the spent ticket: how high, and for how long. */
const SPENT = { rise: 50, seconds: 0.5 };

const NODES = {
  cc_buttonAddCard: 'UIButton',
  cc_labelCount: 'Label',
  cc_spriteAdd: 'Sprite',
  cc_boxCostCardTicket: 'Box',
} as const;

/** Statistics events: a stage was challenged, and the tickets have run out. */
interface TicketEvents {
  readonly challenged: StatisticsId;
  readonly usedUp: StatisticsId;
}

/** A path whose stages cost one ticket each. */
export abstract class TicketPath extends withNodes(StagePath<CardStageItem>, NODES) {
  /** Whether a ticket is being spent. It leads to its own fight, so nothing else can be tapped meanwhile. */
  private isWaiting = false;
  protected readonly events: TicketEvents | null = null;
  private readonly ticketAd = this.own(new AskedAd(TICKET_AD, () => this.addTickets()));
  private ticketPlace = { x: 0, y: 0 };

  /** How the preview of a stage is opened. */
  protected abstract previewOf(stageId: number): StageKey;

  protected initTickets() {
    const { x, y } = this.boxCostCardTicket;
    this.ticketPlace = { x, y };
    this.refreshTickets();
    this.registerMsg({ COST_CARD_TICKET: (stageId) => this.challenge(stageId) });
    mgrCard.alertCardAdDraw(AD_DRAW_PLACE.stages);
  }
  /** Runs at the opening, and whenever a ticket comes or goes. Each time it draws again whether the ad is offered. */
  protected refreshTickets() {
    const count = models.mItem.getItemCount(CARD_ITEM.ticket);
    this.labelCount.text = `${count}`;
    this.spriteAdd.visible = count <= 0 && mgrAdv.checkActive(TICKET_AD);
  }
  private addTickets() {
    models.mItem.addItem(CARD_ITEM.ticket, db.get_card_config_db(1).videoAddCardTicketNum);
  }

  /** Spends a ticket on a stage. */
  private challenge(stageId: number) {
    if (this.events) GameStatistics.statisCommonEvent(this.events.challenged);
    if (!models.mItem.subItem(CARD_ITEM.ticket, 1)) return this.askForTickets();
    holdTicket(CARD_ITEM.ticket);
    this.setWaiting(true);
    const box = this.boxCostCardTicket;
    Object.assign(box, this.ticketPlace, { visible: true, alpha: 1 });
    tween(box, true)
      .to(SPENT.seconds, { y: this.ticketPlace.y - SPENT.rise, ...PROP.ALPHA0 }, OPTION.SINE_OUT)
      .call(() => {
        box.visible = false;
        if (this.isClosing) return;
        this.setWaiting(false);
        leadToFight(this.previewOf(stageId));
      })
      .start();
  }
  private setWaiting(isWaiting: boolean) {
    this.isWaiting = isWaiting;
    this.resNode.mouseEnabled = isWaiting ? false : null;
  }
  on_click_buttonAddCard() {
    if (this.spriteAdd.visible) this.askForTickets();
  }
  private askForTickets() {
    if (goToNewDay()) return;
    if (this.events) GameStatistics.statisCommonEvent(this.events.usedUp);
    if (!this.spriteAdd.visible) return mgrAlert.alertDialog('关卡门票已用完！');
    mgrAdv.statisVideoShow(TICKET_AD);
    const count = db.get_card_config_db(1).videoAddCardTicketNum;
    mgrAlert.alertAdvDialog(
      this.ticketAd,
      `是否看广告领取${count}张关卡门票？`,
      '免费门票',
      () => this.ticketAd.play(),
      '免费领取',
    );
  }

  override dispose() {
    // A player who leaves while the ticket is being spent keeps it.
    if (this.isWaiting) returnHeldTicket();
    super.dispose();
  }
}

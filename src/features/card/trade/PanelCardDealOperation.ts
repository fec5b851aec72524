/*
 * Runs one trade as a state machine: the wanted card is shown, then the player's round, the flight
 * of a card and the trader's round follow one another until the cards are exchanged or someone
 * leaves. The shared state is `selectedCardIds`, the offer: taps change it in place, both lists
 * are drawn from it, and mgrCard weighs it against the wanted card. Steps are changed through
 * `go`, and `update` drives the machine. Offered cards stay the player's until she confirms an
 * offer that is worth enough.
 */
import type { PanelContexts } from '../../../contracts/panels';
import type { CardId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { OPTION, PROP, scaleTo, tween } from '../../../core/motion/tween';
import { SimpleFSM } from '../../../core/states/SimpleFSM';
import { randomOne } from '../../../core/tools/picks';
import { EFFECT_DB_ID } from '../../../data/constants/resourceIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite, XY } from '../../../platform';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { CardType } from '../../../tables/cards';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry, growIn, shrinkOut } from '../../../ui/effects/entrances';
import { middleOf, pivotOnMiddle } from '../../../ui/helper/places';
import { addUIButtonClick } from '../../../ui/helper/taps';
import { type CardFilter, filterButton, highlightFilter } from '../filters';
import { mgrCard } from '../mgrCard';
import { CardDealItem, FIRST_TRADE } from './CardDealItem';
import { TRADE_STAGE } from './PanelCardDealSelect';
import { type Answer, answerTo, REACTIONS } from './reactions';
import { roundOff, showTrader } from './showTrader';
import { TraderHand } from './TraderHand';

/** Statistics event: the player is asked whether she wants to leave the table. */
const ASKED_TO_LEAVE = 39014;
const PRESS_SPARKS = EFFECT_DB_ID['83_ui_once_bao_12'];

/**
 * With 7 cards on the table another one is taken; with 8, a tap only shows a message.
 */
const MOST_CARDS = 8;
const FULL_PATIENCE = 100;
const MASK_ALPHA = 0.5;
/** How large the wanted card is while it is shown. */
const SHOWN_SCALE = 1.2;

/**
 * `satisfies` checks the names but keeps them as literals, from which `Filter` is made. A new name
 * also needs its button in `NODES`, since buildUi looks one up for each filter.
 */
const FILTERS = ['ALL', 'SGR', 'TR', 'UR', 'SSR', 'SR', 'R', 'N'] as const satisfies CardFilter[];
type Filter = (typeof FILTERS)[number];

/** The steps of a trade. */
const STATE = { targetShow: 0, myRound: 1, flyCard: 2, enemyRound: 3, dealSuc: 4 };

/** A card that was just offered, and where it lay on the screen. */
interface Flight {
  readonly cardId: CardId;
  /**
   * In the coordinates of `resNode`, to which the flying card is added, so it can be used as its
   * position unchanged.
   */
  readonly startPos: XY;
}

const NODES = {
  cc_buttonTypeAll: 'UIButton',
  cc_buttonTypeSGR: 'UIButton',
  cc_buttonTypeTR: 'UIButton',
  cc_buttonTypeUR: 'UIButton',
  cc_buttonTypeSSR: 'UIButton',
  cc_buttonTypeSR: 'UIButton',
  cc_buttonTypeR: 'UIButton',
  cc_buttonTypeN: 'UIButton',
  cc_listCard: listOf<CardDealItem>(),
  cc_nodeNoCard: 'Sprite',
  cc_buttonDrawCard: 'UIButton',
  cc_enemyBtns: 'Sprite',
  cc_buttonEnemyCancel: 'Sprite',
  cc_buttonEnemyAdd: 'Sprite',
  cc_buttonEnemySure: 'Sprite',
  cc_nodeFinger: 'Sprite',
  cc_nodeNoDealCard: 'Sprite',
  cc_myBtns: 'Sprite',
  cc_buttonMyCancel: 'UIButton',
  cc_buttonMySure: 'UIButton',
  cc_nodeHead: 'Sprite',
  cc_spriteHead: 'Sprite',
  cc_labelName: 'Label',
  cc_spriteEmoji: 'Sprite',
  cc_nodeBubble: 'Sprite',
  cc_labelBubble: 'Label',
  cc_barMaskPatience: 'UIBarMask',
  cc_labelPatience: 'Label',
  cc_nodeDealCard: 'Sprite',
  cc_listDealCard: listOf<CardDealItem>(),
  cc_spriteMask: 'Sprite',
  cc_nodeTargetCardParent: 'Sprite',
  cc_nodeTargetCard: 'Sprite',
} as const;

/**
 * The table where cards are traded. The player adds spare cards until the trader is content. Each change of the offer
 * costs some of the trader's patience.
 */
export class PanelCardDealOperation extends withNodes(PanelBase3D<PanelContexts['PanelCardDealOperation']>, NODES) {
  private readonly fsm = this.own(new SimpleFSM());
  private patienceScore = FULL_PATIENCE;
  /** The offer. */
  private readonly selectedCardIds: CardId[] = [];
  /**
   * Undefined until buildUi chooses a filter, so that the first choice counts as a change and
   * fills the list.
   */
  private curCardType: Filter | undefined;
  /** The player's cards that the list shows. */
  private curCardIds: CardId[] = [];
  private targetCard!: CardDealItem;
  private hand!: TraderHand;
  /**
   * Set when the cards change hands and never unset. It closes the player's round for good, even
   * while the machine is still in `myRound` behind the result panel.
   */
  private isTraded = false;
  private isLeaving = false;

  /** The player's cards ignore taps while the trader thinks. */
  private get isMyRound() {
    return this.fsm.getState() === STATE.myRound && !this.isTraded;
  }

  /**
   * The order matters. The lists get their handlers before a filter fills them, and the cards for
   * the first trade are added before the list is read. CARD_NUM_CHANGE is listened to only at the
   * end, so that present causes no refresh of its own.
   */
  override buildUi() {
    this.targetCard = this.own(this.layCard(this.context.targetCardId, this.nodeTargetCard));
    this.targetCard.hide();
    roundOff(this.spriteHead);
    showTrader(this.spriteHead, this.labelName);
    const sparks = this.addEffect(PRESS_SPARKS);
    sparks.followTarget(this.nodeFinger, this.cameraEffect);
    this.hand = new TraderHand(this.nodeFinger, sparks);
    this.spriteEmoji.visible = false;
    this.nodeBubble.visible = false;
    this.spriteMask.alpha = MASK_ALPHA;
    this.createLists();
    for (const filter of FILTERS) addUIButtonClick(this[filterButton(filter)].node, () => this.chooseFilter(filter));
    this.showPatience();
    if (mgrGuide.isGuiding) this.prepareFirstTrade();
    this.chooseFilter(mgrGuide.isGuiding ? 'R' : 'ALL');
    this.registerStates();
    this.registerMsg({ CARD_NUM_CHANGE: () => this.refreshCardIds() });
  }
  /** The first trade is a present: the player gets the cards that she needs for it. */
  private prepareFirstTrade() {
    // One more than the two copies in FIRST_TRADE, so she still has one after giving them away.
    for (let copy = 0; copy < 3; copy++) mgrCard.addCardNum(FIRST_TRADE.offered);
    mgrGuide.registerGuideNode('PANELCARDOPERATION_BUTTONMYSURE', this.buttonMySure.node);
  }
  /** Puts a plain card on a node, centred on its origin. */
  private layCard(cardId: CardId, parent: Sprite) {
    // With an empty context none of the three flags is set, so the card is plain and takes no
    // taps.
    const card = new CardDealItem({}).addTo(parent);
    card.refreshItem(cardId);
    card.callIfLoaded(() => pivotOnMiddle(card.node));
    return card;
  }
  /**
   * The handlers read `curCardIds` and `selectedCardIds` at the moment an item is drawn. Whoever
   * changes one of these must update its list afterwards, or the items show old cards.
   */
  private createLists() {
    const { listCard, listDealCard } = this;
    listCard.onItemCreate = () =>
      fadeInEntry(
        new CardDealItem({
          bDealSelect: true,
          fOnClickItem: (cardId, count, item) => this.offer(cardId, count, item),
        }),
      );
    // The offer goes along so that the count on the card leaves out the copies that already lie on
    // the table.
    listCard.onItemChange = (item, index) => item.refreshItem(this.curCardIds[index]!, false, this.selectedCardIds);
    listDealCard.onItemCreate = () =>
      fadeInEntry(new CardDealItem({ bDealUsed: true, fOnCardDelete: (index) => this.takeBack(index) }));
    listDealCard.onItemChange = (item, index) => {
      // Whether a card can be taken back is settled when the item is drawn, not when the state
      // changes. That is why enterMyRound draws the items again.
      item.refreshItem(this.selectedCardIds[index]!, false, this.selectedCardIds, index, this.isMyRound);
    };
    listDealCard.updateList(0);
  }

  // The player's cards.

  private chooseFilter(filter: Filter) {
    highlightFilter(this, FILTERS, filter);
    // Choosing the same filter again leaves the list where it was scrolled to. Guided rounds rely
    // on this, as each of them chooses R anew.
    if (filter === this.curCardType) return;
    this.curCardType = filter;
    this.refreshCardIds(0);
  }
  /** Lists the cards of which the player can spare a copy. She would get nothing new for the wanted card itself. */
  private refreshCardIds(first?: number) {
    const type = CardType[this.curCardType ?? 'ALL'];
    // A card drops out once all its spare copies are offered, and returns when one is taken back,
    // because `offer` and `takeBack` both call this after changing the offer.
    this.curCardIds = mgrCard
      .getCardIdsByType(type, 2)
      .filter((cardId) => cardId !== this.context.targetCardId)
      .filter((cardId) => mgrCard.getSpareCardNum(cardId, this.selectedCardIds) > 0);
    this.nodeNoCard.visible = this.curCardIds.length === 0;
    // The guide points at a card, which must be visible.
    const guided = mgrGuide.isGuiding ? this.curCardIds.indexOf(FIRST_TRADE.offered) : -1;
    // The guided card decides where the list starts. If it isn't listed, indexOf gives -1 and
    // `first` is used instead.
    this.listCard.updateList(this.curCardIds.length, guided < 0 ? first : guided);
  }
  private offer(cardId: CardId, count: number, item: CardDealItem) {
    if (!this.isMyRound) return;
    if (count <= 0) return mgrAlert.alertText('当前卡牌不足~');
    if (this.selectedCardIds.length >= MOST_CARDS) return mgrAlert.alertText('不能再加了哦~');
    // Measured before the list is refreshed, since the refresh may move the item or give it
    // another card.
    const flight: Flight = { cardId, startPos: middleOf(item.node, this.resNode) };
    this.selectedCardIds.push(cardId);
    this.refreshCardIds();
    this.go(STATE.flyCard, flight);
  }
  private takeBack(index: number) {
    if (!this.isMyRound || index >= this.selectedCardIds.length) return;
    // Removed by its place and not by its id, as the same card may be offered twice: taking index
    // 1 out of [11, 11, 4] leaves [11, 4].
    this.selectedCardIds.splice(index, 1);
    this.refreshCardIds();
    // Without a flight, the trader's round follows directly. Taking a card back is a change of the
    // offer too, so she answers it like an added one.
    this.go(STATE.flyCard);
  }

  // The steps of a trade.

  private registerStates() {
    this.fsm.registerState(STATE.targetShow, this, this.enterTargetShow);
    this.fsm.registerState(STATE.myRound, this, this.enterMyRound);
    this.fsm.registerState(STATE.flyCard, this, this.enterFlyCard);
    this.fsm.registerState(STATE.enemyRound, this, this.enterEnemyRound);
    this.fsm.registerState(STATE.dealSuc, this, this.enterDealSuc);
    this.go(STATE.targetShow);
  }
  override update() {
    // The states only have enter methods and leave all timing to tweens, so there is no elapsed
    // time to pass on.
    this.fsm.updateState(0);
  }
  private go(state: number, data?: Flight) {
    this.fsm.setNextState(state, data);
  }
  private showControls(isShown: boolean) {
    for (const node of [this.nodeNoDealCard, this.enemyBtns, this.myBtns]) node.visible = isShown;
  }

  /** The wanted card is shown again, and flies to its place on the table. */
  private enterTargetShow() {
    const { nodeTargetCardParent: place, nodeTargetCard: card } = this;
    this.showControls(false);
    // Kept before the next line moves the place away; the tween below brings it back to this
    // position.
    const { x, y } = place;
    place.pos(this.nodeDealCard.x, this.nodeDealCard.y);
    // Turn and scale make up for those of the card itself. If the card is scaled to 0.8, the place
    // gets 1.2 / 0.8 = 1.5, so the card appears at 1.2.
    place.rotation = -card.rotation;
    Object.assign(place, { scaleX: SHOWN_SCALE / card.scaleX, scaleY: SHOWN_SCALE / card.scaleY });
    this.targetCard.show();
    tween(this.spriteMask).delay(1).to(0.3, PROP.ALPHA0).hide().start();
    tween(place)
      .delay(1)
      .to(0.8, { x, y, rotation: 360, ...PROP.SCALE1 })
      .call(() => {
        // The controls return only once the card has landed. Until then `isMyRound` is false, so
        // taps on cards change nothing.
        this.showControls(true);
        this.go(STATE.myRound);
      })
      .start();
  }

  private enterMyRound() {
    if (mgrGuide.isGuiding) {
      // The player may have looked at other cards meanwhile. The guide points at one of these.
      this.chooseFilter('R');
      mgrGuide.sendMsgKey('CARD_DEAL_MY_OPERATION_START');
    }
    // Drawn again because the items ask `isMyRound` for their delete button, and the last drawing
    // was outside the player's round.
    this.listDealCard.updateItems();
  }

  /** Shows the new offer. An added card flies to its place first. */
  private enterFlyCard(flight?: Flight) {
    // The hand and the bubble belong to the trader's last answer, which the new offer has made out
    // of date.
    this.hand.stop();
    shrinkOut(this.nodeBubble);
    this.listCard.updateItems();
    const { length } = this.selectedCardIds;
    // The list must have its new length before getItem below, which fetches the last item as the
    // goal of the flight.
    this.listDealCard.updateList(length);
    this.nodeNoDealCard.visible = length === 0;
    // There is no flight after a card was taken back or when the player confirmed too small an
    // offer.
    if (flight) this.flyToTable(flight, this.listDealCard.getItem(length - 1));
    else this.go(STATE.enemyRound);
  }
  private flyToTable({ cardId, startPos }: Flight, place: CardDealItem | undefined) {
    // The real item stays hidden while a copy flies, or the card would be seen twice.
    place?.setCardVisible(false);
    const card = this.own(this.layCard(cardId, this.resNode));
    card.setPosition(startPos);
    card.callIfLoaded(() => {
      // If the item is missing or not loaded yet, the card flies to the middle of `nodeNoDealCard`
      // instead.
      const end = middleOf(place?.isLoaded ? place.node : this.nodeNoDealCard, this.resNode);
      tween(card.node)
        .to(0.3, end)
        .to(0.3, scaleTo(this.listDealCard.node.scaleX))
        .call(() => {
          // The copy goes in the same step in which the real item appears. Only then does the
          // trader begin to think.
          card.dispose();
          place?.setCardVisible(true);
          this.go(STATE.enemyRound);
        })
        .start();
    });
  }

  /** The trader loses some patience, and answers. */
  private enterEnemyRound() {
    const [offered, asked] = mgrCard.calcDealScore(this.context.targetCardId, this.selectedCardIds);
    // The cost depends on the share of the asked score in percent: 30 offered for 40 asked is
    // passed as 75. A cost greater than what is left stops at 0.
    this.patienceScore = Math.max(0, this.patienceScore - mgrCard.calcPatienceCost((offered / asked) * 100));
    this.showPatience();
    // Gets the patience that is left after this offer, so the cost of the offer already counts for
    // the answer to it.
    const answer = answerTo(offered, asked, this.patienceScore);
    const { face, words } = randomOne(REACTIONS[answer])!;
    this.spriteEmoji.loadImage(face);
    // The last reaction ended hidden and with alpha 0, so everything the tween changes is reset
    // first.
    Object.assign(this.spriteEmoji, { ...PROP.SCALE0, alpha: 1, visible: true });
    tween(this.spriteEmoji, true)
      .to(0.3, PROP.SCALE1, OPTION.BACK_OUT)
      .delay(1)
      .to(0.3, PROP.ALPHA0)
      .hide()
      .call(() => {
        // The panel may have been closed during the animation; then its nodes must not be touched
        // any more.
        if (this.isDisposed) return;
        this.say(words);
        this.pressFor(answer);
      })
      .start();
  }
  private showPatience() {
    // The bar takes a fraction and the label a percentage: 75 left gives 0.75 and 75%.
    this.barMaskPatience.progress = this.patienceScore / FULL_PATIENCE;
    this.labelPatience.text = `${this.patienceScore}%`;
  }
  private say(words: string) {
    this.labelBubble.text = words;
    growIn(this.nodeBubble);
  }
  private pressFor(answer: Answer) {
    const buttons = { agrees: this.buttonEnemySure, leaves: this.buttonEnemyCancel, wantsMore: this.buttonEnemyAdd };
    this.hand.press(buttons[answer], () => {
      // Agreeing doesn't end the trade. Like asking for more, it hands the turn back to the
      // player, who must confirm the offer herself.
      if (answer === 'leaves') whenInFront(this, () => this.showResult(false, () => this.leave()));
      else this.go(STATE.myRound);
    });
  }

  // The end.

  on_click_buttonMySure() {
    if (!this.isMyRound) return;
    const { targetCardId } = this.context;
    const [offered, asked] = mgrCard.calcDealScore(targetCardId, this.selectedCardIds);
    // An equal score is enough. A smaller one goes through the trader's round again with the same
    // cards, and so costs patience once more.
    if (offered < asked) return this.go(STATE.flyCard);
    // The cards are exchanged at once, and only once.
    this.isTraded = true;
    // The offer holds one entry for each copy, so a card offered twice is charged twice.
    for (const cardId of this.selectedCardIds) mgrCard.costCardNum(cardId);
    mgrCard.addCardNum(targetCardId);
    // Within this class only a completed trade is counted; leaving the table takes none away.
    mgrCard.dealCount -= 1;
    // The cards fly only after the result has been closed, as they would move unseen behind it.
    this.showResult(true, () => this.go(STATE.dealSuc));
  }
  private showResult(bSuc: boolean, fOnCloseCall: Done) {
    this.hand.stop();
    mgrAlert.openPanelLoading('PanelCardDealResult', { bSuc, fOnCloseCall });
  }
  /** Both sides' cards fly to their new owners. */
  private enterDealSuc() {
    // Each goal is converted to the coordinates of the moving node's own parent, because a tween
    // sets positions there. Both flights take 0.6 seconds, so leaving after the second one cuts
    // neither short.
    const { nodeTargetCardParent: wanted, nodeDealCard: offer } = this;
    tween(wanted).to(0.3, middleOf(this.nodeNoCard, wanted.parent!)).to(0.3, PROP.ALPHA0).start();
    tween(offer)
      .to(0.3, { ...middleOf(this.nodeHead, offer.parent!), ...scaleTo(0.1) })
      .to(0.3, PROP.ALPHA0)
      .call(() => this.leave())
      .start();
  }

  on_click_buttonDrawCard() {
    mgrAlert.openPanelLoading('PanelCardDraw');
  }
  on_click_buttonMyCancel() {
    if (this.isMyRound) this.askToLeave();
  }
  /**
   * Unlike `buttonMyCancel`, this asks in every step, also while the trader is thinking.
   */
  override on_click_buttonClose() {
    this.askToLeave();
  }
  private askToLeave() {
    mgrVideoRecorder.stopRecordGameVideo();
    GameStatistics.statisCommonEvent(ASKED_TO_LEAVE);
    mgrAlert.alertDialog({
      desc: '退出将错过交换卡牌，如果交换卡不足去获得更多吧！',
      confirmText: '去抽卡',
      confirm: () => mgrAlert.openPanelLoading('PanelCardDraw'),
      cancelText: '直接退出',
      cancel: () => this.leave(),
      // Closing the dialog leads back to the trade.
      close: () => {},
    });
  }
  /** Goes back to the trading page, once: the trader may leave while the player is being asked. */
  private leave() {
    // `isLeaving` covers the time between asking for the other page and the disposal of this one,
    // when a second call could still come in.
    if (this.isDisposed || this.isLeaving) return;
    this.isLeaving = true;
    mgrAlert.openInstead(this, 'PanelCardDealPreview');
  }

  override dispose() {
    GameStatistics.statisOnStageEnd(TRADE_STAGE);
    // The panel may be disposed before buildUi has made the hand, hence the `?.`. The hand stops
    // before the base class disposes of the panel.
    this.hand?.stop();
    super.dispose();
  }
}

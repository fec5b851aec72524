/*
 * Draws a start card for the trial, turns it into a title, and then either starts the trial or
 * lets an ad draw again. Control runs from offerDraw through run, onDrawn and showTitle to
 * offerStart; drawAgain leads back to offerDraw. The saved card ties the steps together: it is
 * written when the light stops and cleared when the trial starts or a new draw is granted. Energy
 * is checked for the free draw but spent only at the start. The visible button groups also tell
 * late ad callbacks which step the panel is in.
 */
import type { AdPoint } from '../../../contracts/ads';
import type { PanelContexts } from '../../../contracts/panels';
import type { Done } from '../../../contracts/shared';
import { Logger } from '../../../core/Logger';
import { PROP, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { FileRecord } from '../../../core/save/FileRecord';
import { Mathf } from '../../../core/tools/Mathf';
import { calcWheelTarget } from '../../../core/tools/picks';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { goToNewDay } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite, XY } from '../../../platform';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { CURRENCY } from '../../../tables/items';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { local2local } from '../../../ui/helper/places';
import { SAVED } from '../saved';
import { mgrSelectPartGame, TRIAL_STAGE } from './mgrSelectPartGame';

/** The four start cards: how often each is drawn, and the level that it starts at. */
const IDX_ARR = [
  { idx: 0, weight: 40, level: 0 },
  { idx: 1, weight: 30, level: 2 },
  { idx: 2, weight: 20, level: 4 },
  { idx: 3, weight: 10, level: 7 },
] as const;
type CardIdx = (typeof IDX_ARR)[number]['idx'];
/**
 * Saved in place of a card index when no drawn card is waiting.
 */
const NO_CARD = -1;

const PRICE = 150;
const AD = { start: 'select_part_game_start', again: 'select_part_game_reselect_level' } as const satisfies Record<
  string,
  AdPoint
>;

/** Statistics events, and what the player does. */
const DRAW = { event: 27005, leaves: 0, free: 1, buys: 2, ad: 3 };
const BEGIN = { event: 27006, leaves: 0, starts: 1, again: 2 };

/** The running light, in seconds: from one card to the next, and the parts of a blink. */
const LIGHT = { step: 0.1, blink: 0.2, least: 3, most: 5 };
const MOVE = 0.5;
const TURN = 0.3;
const ON_TOP = 100;

/**
 * Node names count from 1 and card indexes from 0, so index 0 belongs to card1 and role1.
 */
const CARDS = [1, 2, 3, 4] as const;
const NODES = {
  cc_nodeCard: 'Sprite',
  ...numbered('cc_card', CARDS, 'Sprite'),
  ...numbered('cc_cardFocus', CARDS, 'Sprite'),
  cc_nodeRole: 'Sprite',
  ...numbered('cc_role', CARDS, 'Sprite'),
  ...numbered('cc_roleFocus', CARDS, 'Sprite'),
  cc_nodeSelect: 'Sprite',
  cc_buttonSelect: 'UIButton',
  cc_layoutSelect: 'Sprite',
  cc_buttonBuySelect: 'UIButton',
  cc_buttonAdvSelect: 'UIButton',
  cc_nodeCenter: 'Sprite',
  cc_layoutBtns: 'Sprite',
  cc_buttonStart: 'UIButton',
  cc_buttonAd: 'UIButton',
  cc_btnBack: 'UIButton',
} as const;

/** The way into the trial: a light runs over four cards, and stops on the title that the player gets. */
export class PanelSelectPartGamePreview extends withNodes(
  PanelBase<PanelContexts['PanelSelectPartGamePreview'] | undefined>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;

  private selectedIdx: CardIdx = 0;
  /** The places of the titles in their row. */
  private places: readonly XY[] = [];
  private readonly startAd = this.own(new AskedAd(AD.start, () => this.drawWithNewEnergy()));
  private readonly againAd = this.own(new AskedAd(AD.again, () => this.drawAgain()));

  private get cards() {
    return [this.card1, this.card2, this.card3, this.card4] as const;
  }
  private get cardLights() {
    return [this.cardFocus1, this.cardFocus2, this.cardFocus3, this.cardFocus4] as const;
  }
  private get roles() {
    return [this.role1, this.role2, this.role3, this.role4] as const;
  }
  private get roleLights() {
    return [this.roleFocus1, this.roleFocus2, this.roleFocus3, this.roleFocus4] as const;
  }

  override buildUi() {
    this.btnBack.node.visible = false;
    // Taken before any card has moved, because drawAgain puts the chosen card and its title back
    // here.
    this.places = this.cards.map(({ x, y }) => ({ x, y }));
    this.nodeRole.visible = false;
    this.offerDraw();
    mgrVideoRecorder.startRecordGameVideo();
    GameStatistics.statisOnStageStart(TRIAL_STAGE);
  }
  override onOpenComplete() {
    super.onOpenComplete();
    // The way back appears only after the panel has fully opened.
    this.btnBack.node.visible = true;
  }
  private lightsOff() {
    for (const light of [...this.cardLights, ...this.roleLights]) light.visible = false;
  }
  /**
   * Offers the plain draw if there is energy, and otherwise buying or an ad.
   */
  private offerDraw() {
    const hasEnergy = mgrSelectPartGame.getEnergyCount() > 0;
    const mayWatch = mgrAdv.checkActive(AD.start);
    this.nodeSelect.visible = true;
    this.layoutBtns.visible = false;
    this.buttonSelect.node.visible = hasEnergy;
    this.layoutSelect.visible = !hasEnergy;
    this.buttonAdvSelect.node.visible = mayWatch;
    // The ad button sits among the choices for players without energy, so its showing is counted
    // only then.
    if (!hasEnergy && mayWatch) mgrAdv.statisVideoShow(AD.start);
  }

  // Drawing a card.

  on_click_buttonSelect() {
    GameStatistics.statisCommonEvent(DRAW.event, DRAW.free);
    const saved = FileRecord.getData(SAVED.SELECT_PART_GAME_INIT_LEVEL);
    // A card left over from an earlier visit is used again. Leaving and coming back therefore
    // cannot change the result.
    this.run(saved === NO_CARD ? drawCard() : saved);
  }
  on_click_buttonBuySelect() {
    // If the day has changed, nothing is counted or paid.
    if (goToNewDay()) return;
    GameStatistics.statisCommonEvent(DRAW.event, DRAW.buys);
    if (mgrAlert.pay(CURRENCY.diamond, PRICE)) this.drawWithNewEnergy();
  }
  on_click_buttonAdvSelect() {
    if (goToNewDay()) return;
    GameStatistics.statisCommonEvent(DRAW.event, DRAW.ad);
    this.startAd.play();
  }
  private drawWithNewEnergy() {
    // The energy is added first and in any case, so what was paid for is kept even if the panel is
    // gone.
    mgrSelectPartGame.addEnergy(1);
    // The player may have bought a draw while the ad was loading. Then the energy stays for the next run.
    if (!this.isDisposed && this.nodeSelect.visible) this.run(drawCard());
  }

  /** Runs the light over the cards. It stops on this one. */
  private run(chosen: CardIdx) {
    // Hiding the buttons also marks the draw as running, which drawWithNewEnergy checks before it
    // starts another.
    this.nodeSelect.visible = false;
    const rounds = Mathf.random(LIGHT.least, LIGHT.most);
    for (const [index, light] of this.cardLights.entries()) {
      Object.assign(light, { visible: true, alpha: 0 });
      const { blink, step } = LIGHT;
      const motion = tween(light, true).delay(step * index);
      // One round takes 0.6 seconds: fade in, fade out, pause. Cards before the chosen one blink
      // once more, so that the light passes them on its last lap. With chosen 2 and 3 rounds,
      // cards 0 and 1 blink four times, and card 2 is lit for good after 0.2 + 3 * 0.6 + 0.2 = 2.2
      // seconds.
      for (let round = 0; round < (index < chosen ? rounds + 1 : rounds); round++) {
        motion.to(blink, PROP.ALPHA1).to(blink, PROP.ALPHA0).delay(blink);
      }
      // There is no fade out after this, so the chosen card stays lit, and its tween alone reports
      // the end.
      if (index === chosen) motion.to(blink, PROP.ALPHA1).call(() => this.onDrawn(chosen));
      motion.start();
    }
  }
  private onDrawn(chosen: CardIdx) {
    if (this.isDisposed) return;
    this.selectedIdx = chosen;
    // Saved as soon as the light stops, so the card survives if the player leaves before starting.
    FileRecord.setData(SAVED.SELECT_PART_GAME_INIT_LEVEL, chosen);
    this.showTitle();
  }

  /** The card comes to the middle, and all cards turn over to show their titles. */
  private showTitle() {
    const card = this.cards[this.selectedIdx];
    const role = this.roles[this.selectedIdx];
    const { x, y } = local2local(this.nodeCenter, this.nodeCard);
    card.zOrder = role.zOrder = ON_TOP;
    // The title waits in its hidden row at the spot the card moves to. The position is reckoned in
    // the row of cards, so both rows must share the same origin and scale.
    role.pos(x, y);
    this.roleLights[this.selectedIdx].visible = true;
    tween(card, true)
      .to(MOVE, { x, y })
      .call(() => this.turn(this.cards, this.nodeCard, this.roles, this.nodeRole, () => this.offerStart()))
      .start();
  }
  private offerStart() {
    // The card is hidden by now and can go back to its normal order. Its title stays on top until
    // drawAgain has turned it away.
    this.cards[this.selectedIdx].zOrder = this.selectedIdx;
    this.layoutBtns.visible = true;
    this.buttonAd.node.visible = mgrAdv.offer(AD.again);
  }
  /** Turns one row away, and the other one towards the player. */
  private turn(from: readonly Sprite[], fromRow: Sprite, to: readonly Sprite[], toRow: Sprite, done: Done) {
    for (const node of from) tween(node, true).to(TURN, { scaleX: 0 }).start();
    // The new row is still hidden here, so its nodes can be made flat without being seen.
    for (const node of to) node.scaleX = 0;
    // The rows are swapped after 0.3 seconds, when the old nodes have no width left. The new ones
    // need another 0.3 seconds, so done runs after 0.6.
    this.scheduleOnce(TURN, () => {
      fromRow.visible = false;
      toRow.visible = true;
      for (const node of to) tween(node, true).to(TURN, { scaleX: 1 }).start();
      this.scheduleOnce(TURN, done);
    });
  }

  // Starting, or drawing once more.

  on_click_buttonStart() {
    GameStatistics.statisCommonEvent(BEGIN.event, BEGIN.starts);
    // Without energy nothing is saved, and the drawn card stays for later.
    if (!mgrSelectPartGame.tryCostEnergy(1)) return Logger.warn('select part game: no energy');
    // The card's idx serves as its place in the table, so the order of IDX_ARR must match its idx
    // values. Card 3 gives level 7.
    const { level } = IDX_ARR[this.selectedIdx];
    mgrSelectPartGame.recordCurLevel(level);
    // Clearing the card marks it as used, and an ad for another draw that ends after this is
    // turned down.
    FileRecord.setData(SAVED.SELECT_PART_GAME_INIT_LEVEL, NO_CARD);
    mgrAlert.openGameLoading('PanelSelectPartGameStage', { level });
    this.context?.fOnClick?.();
    this.close();
  }
  on_click_buttonAd() {
    GameStatistics.statisCommonEvent(BEGIN.event, BEGIN.again);
    this.againAd.play();
  }
  /** Returns false if the trial has already begun with the card. */
  private drawAgain(): boolean {
    if (FileRecord.getData(SAVED.SELECT_PART_GAME_INIT_LEVEL) === NO_CARD) return false;
    FileRecord.setData(SAVED.SELECT_PART_GAME_INIT_LEVEL, NO_CARD);
    // A player who has left draws again the next time.
    if (this.isClosing || !this.layoutBtns.visible) return true;
    this.layoutBtns.visible = false;
    const role = this.roles[this.selectedIdx];
    const place = this.places[this.selectedIdx]!;
    // The card jumps back while its row is hidden. Its title glides to the same place in view, so
    // the two match when they turn.
    this.cards[this.selectedIdx].pos(place.x, place.y);
    tween(role, true)
      .to(MOVE, place)
      .call(() =>
        this.turn(this.roles, this.nodeRole, this.cards, this.nodeCard, () => {
          role.zOrder = this.selectedIdx;
          // The drawn card cost no energy, so the plain draw can be offered again.
          this.offerDraw();
        }),
      )
      .start();
    // After 0.8 seconds the titles have turned edge-on and the rows are swapped. The lights go out
    // at that moment, so the cards come back unlit.
    this.scheduleOnce(MOVE + TURN, () => this.lightsOff());
    return true;
  }

  on_click_btnBack() {
    mgrVideoRecorder.stopRecordGameVideo();
    GameStatistics.statisOnStageEnd(TRIAL_STAGE);
    // While the light runs or the cards turn, neither group is visible and no leaving event is
    // sent.
    if (this.nodeSelect.visible) GameStatistics.statisCommonEvent(DRAW.event, DRAW.leaves);
    else if (this.layoutBtns.visible) GameStatistics.statisCommonEvent(BEGIN.event, BEGIN.leaves);
    this.close();
  }
}

/**
 * The weights add up to 100, so each one is a chance in percent. Card 0 stands in if nothing is
 * picked.
 */
const drawCard = (): CardIdx => calcWheelTarget(IDX_ARR, 'weight')?.idx ?? 0;

/*
 * Lets the player look over and change three cards before a fight, and then starts it. `buildUi`
 * turns the context into a stage that the other methods read, while the line-up itself stays in
 * `mgrCard` and is read again for each refresh. The fight button checks the line-up, turns the
 * opponent's cards and ends in `openFight`, which draws the rounds, books the result and hands the
 * same rounds to the next panel. Leaving without a fight goes through `leave`, which undoes what
 * `buildUi` has set up.
 */
import type { GuideNode } from '../../../contracts/guide';
import type { PanelContexts } from '../../../contracts/panels';
import type { CardId } from '../../../contracts/rows';
import type { Easing } from '../../../core/motion/Easing';
import { Ease, OPTION, PROP, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite, XY } from '../../../platform';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { addUIButtonClick } from '../../../ui/helper/taps';
import { mgrCard } from '../mgrCard';
import { SLOTS, type Slot } from '../rules/lineUp';
import { holdTicket, returnHeldTicket } from '../rules/tickets';
import { showCard, showOwnCard } from '../showCard';
import { endFight } from './endFight';
import { drawRounds, myFighter } from './rounds';
import { type FightStage, type StageFamily, stageOf } from './stageOf';

const AD_POINT = 'card_choose_highest_power';
/** Statistics event: a duel starts. */
const DUEL_BEGINS = 29016;

const QUESTION = {
  path: '中途退出无法获得关卡奖励哦，确定退出吗？',
  boss: '中途退出无法获得奖励哦，确定退出吗？',
};
/** Fights of these families are recorded. The other opponents are bosses. */
const FILMED: readonly StageFamily[] = ['normal', 'festival', 'newYear', 'twoYears', 'duel'];

/** Seconds between the turning of two cards, how long half a turn takes, and the pause after it. */
const TURN = { next: 0.4, half: 0.2, rest: 0.2 };

/**
 * The panel's fields drop the prefix: `cc_buttonFight` is read as `this.buttonFight`. The numbered
 * names are built from the slot at run time, so they have to match the values in `SLOTS`.
 */
const NODES = {
  cc_buttonFight: 'UIButton',
  cc_buttonClose: 'UIButton',
  ...numbered('cc_buttonMyCard', [1, 2, 3], 'UIButton'),
  cc_buttonChooseHighestPower: 'UIButton',
  cc_buttonChooseHighestPowerFree: 'UIButton',
  cc_spriteStageName: 'Sprite',
  cc_labelStageName: 'Label',
  ...numbered('cc_boxEnemyCard', [1, 2, 3], 'Sprite'),
  ...numbered('cc_boxMyCard', [1, 2, 3], 'Sprite'),
  cc_spriteChangeDesc: 'Sprite',
  cc_spriteMyTotalPower: 'Sprite',
  cc_spriteMyHeader: 'Sprite',
  cc_labelMyPower: 'Label',
  cc_spriteEnemyTotalPower: 'Sprite',
  cc_spriteEnemyHeader: 'Sprite',
  cc_labelEnemyPower: 'Label',
} as const;

/** Before a fight: the opponent's cards, still face down, and the three that the player sends against them. */
export class PanelCardStagePreview extends withNodes(PanelBase<PanelContexts['PanelCardStagePreview']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private stage: FightStage | null = null;
  /**
   * The fallback applies only when the index is null or undefined; an index of 0 is kept.
   */
  private readonly myRoleIdx = mgrGame.contractIndex ?? ROLEIDX_NAME_MAP.TGZ;
  private readonly ad = this.own(new AskedAd(AD_POINT, () => this.chooseHighest()));

  /**
   * Slots count from 1 but this array counts from 0, so slot 3 is found at index 2. The same holds
   * for `myBoxes`.
   */
  private get enemyBoxes() {
    return SLOTS.map((slot) => this[`boxEnemyCard${slot}`]);
  }
  private get myBoxes() {
    return SLOTS.map((slot) => this[`boxMyCard${slot}`]);
  }

  override buildUi() {
    mgrCard.clearTempCardInfos();
    this.stage = stageOf(this.context);
    // The tables have changed since this stage was listed.
    if (!this.stage) return this.close();
    const { levels, ticketWhenLeft } = this.stage;
    // From here on `leave` can give the ticket back. `endFight` replaces it with null once the
    // fight is booked, because the ticket is then spent.
    holdTicket(ticketWhenLeft ?? null);
    if (levels.opened) GameStatistics.statisOnStageStart(levels.opened);
    this.fillData(this.stage);
    this.offerStrongerCards(this.stage);
    for (const slot of SLOTS) addUIButtonClick(this[`buttonMyCard${slot}`].node, () => this.changeMyCard(slot));
    mgrVideoRecorder.startRecordGameVideo();
    // A changed card changes the total power, and with it whether the ad for the strongest cards
    // is worth offering.
    this.registerMsg({ BATTLE_CARD_CHANGE: () => this.refreshButtons() });
    this.refreshButtons();
    this.playUiAction();
  }

  // The two sides.

  private fillData(stage: FightStage) {
    this.spriteStageName.visible = stage.name !== undefined;
    this.labelStageName.text = stage.name ?? '';
    const headOf = (character: number) => db.get_role_contract_db(character)?.headIcon ?? '';
    this.spriteEnemyHeader.loadImage(headOf(stage.character));
    this.spriteMyHeader.loadImage(headOf(this.myRoleIdx));
    this.refreshEnemyInfo(stage);
    this.refreshMyInBattleInfo();
  }
  /**
   * Powers and cards share one order, so an index fits both. Powers of 120, 90 and 150 give a
   * total of 360.
   */
  private refreshEnemyInfo(stage: FightStage) {
    const powers = enemyPowers(stage);
    this.labelEnemyPower.text = `${powers.reduce((sum, power) => sum + power, 0)}`;
    for (const [index, [cardId, count]] of stage.cards.entries()) {
      showCard(this.enemyBoxes[index]!, cardId, { power: powers[index], count });
    }
  }
  private refreshMyInBattleInfo() {
    // This also runs as a callback of the card-change panel and after an ad, when this panel may
    // already be gone.
    if (this.isDisposed) return;
    this.labelMyPower.text = `${mgrCard.getTotalPower()}`;
    const lineUp = mgrCard.getInBattleCardInfo();
    for (const slot of SLOTS) this.fillMyCardData(this.myBoxes[slot - 1]!, lineUp[slot]);
  }
  private fillMyCardData(box: Sprite, cardId: CardId) {
    // An empty place shows only its back; the rest of the box stays as it was.
    backOf(box).visible = !cardId;
    if (!cardId) return;
    const { power, copies: count } = myFighter(cardId);
    showOwnCard(box, cardId, { power, count });
  }
  /** Lends cards that are stronger than all on the table, and may suggest one for the player's weakest place. */
  private offerStrongerCards(stage: FightStage) {
    const lineUp = mgrCard.getInBattleCardInfo();
    const powers = SLOTS.map((slot) => mgrCard.calcCardPower(lineUp[slot], true));
    // The bar is the highest power on either side. With own powers 50, 80, 65 and enemy powers 70,
    // 90, 60 it is 90, and the suggestion is for slot 1, which holds the 50. If two places are
    // equally weak, `indexOf` picks the first. The powers follow the order of `SLOTS`, so the
    // index leads straight back to the slot.
    mgrCard.setThreeHigherCardIds(Math.max(...powers, ...enemyPowers(stage)));
    const weakest = SLOTS[powers.indexOf(Math.min(...powers))]!;
    mgrCard.tryAlertCardChange(() => this.changeMyCard(weakest));
  }

  /**
   * The two buttons exclude each other: `canOfferAd` refuses while a guide runs, and the free one
   * shows only then.
   */
  private refreshButtons() {
    this.buttonChooseHighestPower.node.visible = this.canOfferAd();
    this.buttonChooseHighestPowerFree.node.visible = mgrGuide.isGuiding;
  }
  private canOfferAd() {
    // With fewer owned cards than places there is no full line-up to choose.
    if (mgrGuide.isGuiding || mgrCard.getAllHadCard().length < SLOTS.length) return false;
    // The ad service is asked last, only when the line-up can still gain power.
    return mgrCard.getTotalPower() < mgrCard.getMyHighestPower() && mgrAdv.offer(AD_POINT);
  }

  /** Slides everything in from the edges. A guide may only point at what has come to rest. */
  private playUiAction() {
    // Notes where the node stands, moves it away and lets it travel back. A node at y 100 with a
    // `y` of -500 starts at -400 and ends at 100. The layout must therefore be final before this
    // runs, and running it again in mid-flight would take a wrong place for home.
    const slide = (node: Sprite, way: Partial<XY>, delay = 0.1, seconds = 0.3, easing: Easing = Ease.backOut) => {
      // The other coordinate is set by the row that the node stands in.
      const home = way.x === undefined ? { y: node.y } : { x: node.x };
      node.x += way.x ?? 0;
      node.y += way.y ?? 0;
      return tween(node).delay(delay).to(seconds, home, { easing });
    };
    // The delay lets the cards arrive first: the last pair starts at 0.6 seconds and needs 0.4, so
    // it rests at 1.0, and these buttons begin to grow at 1.1.
    const grow = (node: Sprite) => {
      Object.assign(node, PROP.SCALE0);
      return tween(node).delay(1.1).to(0.3, PROP.SCALE1, OPTION.BACK_OUT);
    };
    const free = this.buttonChooseHighestPowerFree.node;
    const fight = this.buttonFight.node;
    const entrances = [
      slide(this.spriteStageName, { y: -500 }),
      slide(this.spriteMyTotalPower, { x: -300 }, 0.1, 0.3, Ease.backIn),
      slide(this.spriteEnemyTotalPower, { x: 300 }, 0.1, 0.3, Ease.backIn),
      slide(this.buttonChooseHighestPower.node, { y: 500 }),
      slide(free, { y: 500 }).call(() => this.offerToGuide('PANELCARDSTAGEPREVIEW_BUTTONGHIGHEST', free)),
      slide(this.spriteChangeDesc, { y: 500 }),
      grow(this.buttonClose.node),
      grow(fight).call(() => this.offerToGuide('PANELCARDSTAGEPREVIEW_BUTTONGFIGHT', fight)),
    ];
    for (const slot of SLOTS) {
      // The cards come in pairs: the last card of one side with the first of the other.
      const delay = 0.3 + slot / 10;
      // Slot 1 pairs the enemy box at index 2 with the player's box at index 0, both after 0.4
      // seconds; slot 3 pairs index 0 with index 2 after 0.6.
      entrances.push(slide(this.enemyBoxes[SLOTS.length - slot]!, { x: -576 }, delay, 0.4));
      entrances.push(slide(this.myBoxes[slot - 1]!, { x: 576 }, delay, 0.4));
    }
    for (const entrance of entrances) entrance.start();
  }
  private offerToGuide(key: GuideNode, node: Sprite) {
    // The entrance may outlast the panel, and a guide must not point at a node that is gone.
    if (!this.isDisposed) mgrGuide.registerGuideNode(key, node);
  }

  // The line-up.

  private changeMyCard(cardIndex: Slot) {
    mgrAlert.openPanelLoading('PanelCardBattleChange', { cardIndex, fOnClick: () => this.refreshMyInBattleInfo() });
  }
  on_click_buttonChooseHighestPower() {
    this.ad.play();
  }
  on_click_buttonChooseHighestPowerFree() {
    this.chooseHighest();
  }
  private chooseHighest() {
    mgrCard.chooseHighestPowerCards();
    this.refreshMyInBattleInfo();
  }

  // The fight.

  on_click_buttonFight() {
    if (this.stage?.family === 'duel') GameStatistics.statisCommonEvent(DUEL_BEGINS);
    const lineUp = mgrCard.getInBattleCardInfo();
    // One empty place is enough to stop here, before any button is locked, so the player can go on
    // choosing.
    if (SLOTS.some((slot) => !lineUp[slot])) return mgrAlert.alertDialog('需要设置3张出战卡牌哦！');
    // Locked before the cards turn: a second tap would start another fight, and a changed line-up
    // would no longer be the one just checked.
    this.lockButtons();
    // Each card narrows to nothing, loses its back at that moment, and widens again, which looks
    // like a turn. The third card starts at 0.8 seconds, drops its back at 1.0, is open at 1.2 and
    // has rested by 1.4. Since the turns run in parallel, the fight opens after that last one.
    const turns = this.enemyBoxes.map((box, index) =>
      tween(box)
        .delay(index * TURN.next)
        .to(TURN.half, { scaleX: 0 })
        .call(() => {
          if (!box.destroyed) backOf(box).visible = false;
        })
        .to(TURN.half, { scaleX: 1 })
        .delay(TURN.rest),
    );
    tween(this.resNode)
      .parallel(...turns)
      .call(() => this.openFight())
      .start();
  }
  private lockButtons() {
    const buttons = [
      ...SLOTS.map((slot) => this[`buttonMyCard${slot}`]),
      this.buttonChooseHighestPower,
      this.buttonChooseHighestPowerFree,
      this.buttonFight,
      this.buttonClose,
    ];
    for (const button of buttons) button.interactable = false;
  }
  private openFight() {
    const { stage, context, myRoleIdx } = this;
    if (!stage || this.isDisposed) return;
    const { character: enemyRoleIdx, rival } = stage;
    const fight = { ...context, rival };
    // Drawn exactly once, and before `endFight`, which clears the temporary card data. The booked
    // result and the fight on screen both come from this array, so they cannot disagree.
    const rounds = drawRounds(stage);
    endFight(fight, rounds);
    const film = { ...fight, enemyRoleIdx, myRoleIdx, rounds };
    // The result is already booked here, so waiting for this panel to be in front delays only the
    // show. The panel closes once the next one has opened.
    whenInFront(this, () => mgrAlert.openPanelLoading('PanelCardFightingTransition', film, () => this.close()));
  }

  // Leaving the screen.

  override on_click_buttonClose() {
    const { stage } = this;
    if (!stage || stage.family === 'duel') return this.leave();
    // A duel has returned above, so the first question is left for the other four filmed families.
    const question = FILMED.includes(stage.family) ? QUESTION.path : QUESTION.boss;
    mgrAlert.askBeforeLeaving(question, () => this.leave(), '坚持退出', '再想想');
  }
  private leave() {
    const { stage } = this;
    this.stopProcMsg();
    // Without a stage `buildUi` stopped early, so no ticket was held and there is nothing to
    // return or to count.
    if (stage) {
      returnHeldTicket();
      if (FILMED.includes(stage.family)) mgrVideoRecorder.stopRecordGameVideo();
      if (stage.levels.left) GameStatistics.statisOnStageEnd(stage.levels.left);
    }
    mgrCard.clearTempCardInfos();
    this.close();
  }
}

function enemyPowers({ cards }: FightStage) {
  return cards.map(([cardId, copies]) => mgrCard.calcEnemyCardPower(cardId, copies));
}

/** The back of a face-down card, or of an empty place in the line-up. */
function backOf(box: Sprite) {
  // Each card box needs a child of this name, as the callers use the result unchecked.
  return box.getChildByName('spriteMaskBg')!;
}

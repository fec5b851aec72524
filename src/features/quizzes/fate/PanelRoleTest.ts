/*
 * Runs the fate test from the first drop to the paid result. Taps on the bottles fill
 * `colorIdArr`, and with six colours the ways to pay replace the hint to go on filling. Diamonds
 * and an ad both end in `reveal`, which commits the goals, takes the gift, keeps the result and
 * then shows it. `bAction` lets only one drop fall at a time, and `isPaid` shuts out further drops
 * and payments.
 */
import type { PanelContexts } from '../../../contracts/panels';
import type { RoleTestRow } from '../../../contracts/rows';
import type { ResLoader } from '../../../core/load/ResLoader';
import { OPTION, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { mgrSound } from '../../../core/sound/mgrSound';
import {
  ANNIVERSARY_QUEST,
  COLOR_EGGS_QUEST,
  ColorEggTargetId,
  EGGS_STEP,
  ROLE_TEST_SUIT_ID,
} from '../../../data/constants/features';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { PanelDialogCat } from '../../../hub/cat/PanelDialogCat';
import { mgrColorEggs } from '../../../hub/eggs/mgrColorEggs';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { backToCollection } from '../../../hub/wayBack/backToCollection';
import { backToSuit } from '../../../hub/wayBack/backToSuit';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { MoreGameIcon } from '../../../services/otherGames/MoreGameIcon';
import { CURRENCY } from '../../../tables/items';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { addUIButtonClick } from '../../../ui/helper/taps';
import { mgrRoleTest } from '../mgrRoleTest';
import { answersInOrder, isAnswerKnown } from './answers';
import { FateBall, FLIGHT } from './FateBall';
import { takeGift } from './gift';
import { closeWithHall } from './hall';
import { STAGE } from './PanelRoleTestOver';
import { keepResult, showPaidResult } from './paidResult';
import { WON_HERE } from './rewards';

const AD_POINT = 'role_test';
const PRICE = 100;
const DROPS = 6;
/**
 * Statistics events. `dropped` is the number for the first colour, and the others follow; `asked` and `bought` say how
 * the player wants to pay, and whether she can.
 */
const EVENT = { shown: 9301, full: 9302, dropped: 20804, asked: 20810, left: 20811, bought: 2555, suit: 54005 };
const BY = { diamonds: 0, ad: 1 };
const CAT_SLOT = 4;
const ICON_SLOT = 1;
/** How a bottle tips towards the ball. */
const POUR = { degrees: 26, rise: 18 };

/**
 * These are the numbers in the button names. A colour is the position in this list, so
 * `cc_button1` drops colour 0 and `cc_button5` colour 4.
 */
const ANSWERS = [1, 2, 3, 4, 5] as const;
const NODES = {
  cc_barMaskProgress: 'UIBarMask',
  cc_labelProgress: 'Label',
  cc_nodeProgress: 'Sprite',
  cc_spriteRole: 'Sprite',
  cc_spriteGlass: 'Sprite',
  cc_nodeParticle1: 'Sprite',
  cc_nodeParticle2: 'Sprite',
  ...numbered('cc_button', ANSWERS, 'UIButton'),
  cc_needFill: 'Sprite',
  cc_layout: 'UIHVLayout',
  cc_buttonBuy: 'UIButton',
  cc_buttonAdv: 'UIButton',
  cc_buttonColorEggMianJu: 'UIButton',
  cc_gameIcon: 'Sprite',
  cc_buttonRoleTestAnswer: 'UIButton',
  cc_spriteAnswerHead: 'Sprite',
  cc_buttonSuitReward: 'UIButton',
} as const;

/** The fate test: the player drops six colours into the ball, and the ball names a character. */
export class PanelRoleTest extends withNodes(PanelBase3D<PanelContexts['PanelRoleTest'] | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private ball!: FateBall;
  /**
   * The row is found before the ad starts and comes back with the paid call, so the ad reveals
   * exactly the result that was asked for.
   */
  private readonly ad = this.own(new AskedAd(AD_POINT, (paid) => this.reveal(paid.roleTestData, true)));

  /** The colours in the ball, in the order in which they fell in. */
  private readonly colorIdArr: number[] = [];
  /** True while a drop is falling. */
  private bAction = false;
  /**
   * True once a result is paid for, on this screen or on an earlier visit.
   */
  private isPaid = false;

  private get bottles() {
    return ANSWERS.map((answer) => this[`button${answer}`].node);
  }

  override addPreloadRes(loader: ResLoader) {
    FateBall.addPreloadRes(loader);
  }

  override buildUi() {
    // The ball flies its drops and keeps its gems in this scene, so it has to exist before the
    // first drop.
    this.createScene3DEffect();
    this.buttonColorEggMianJu.node.visible = mgrColorEggs.isStepEnable(COLOR_EGGS_QUEST.MIAN_JU, EGGS_STEP.THIRD);
    this.ball = this.own(
      new FateBall(this, {
        back: this.nodeParticle1,
        front: this.nodeParticle2,
        figures: this.spriteRole,
        glass: this.spriteGlass,
        progress: this.nodeProgress,
      }),
    );
    for (const [color, bottle] of this.bottles.entries()) {
      addUIButtonClick(bottle, () => this.drop(color));
      this.ball.glitterOver(bottle);
    }
    mgrSound.playTalk('zlv_87');
    this.barMaskProgress.progress = 0;
    this.refreshButtons();
    GameStatistics.statisCommonEvent(EVENT.shown);
    GameStatistics.statisOnStageStart(STAGE);
    this.own(MoreGameIcon.addTo(this.gameIcon, ICON_SLOT));
    this.showNextAnswer();
    // A kept result from an earlier visit counts as paid, which blocks the bottles and the pay
    // buttons while it is shown.
    this.isPaid = this.showResult();
    if (this.isPaid) mgrAlert.alertText('上次的祈福结果来啦~');
  }
  private showNextAnswer() {
    const rows = answersInOrder();
    // The picture hints at the first character whose colours are still unknown. When all are known
    // it falls back to the first row, and with no rows it stays as it is.
    const next = rows.find(({ id }) => !isAnswerKnown(id)) ?? rows[0];
    if (next) this.spriteAnswerHead.loadImage(next.headUrl);
  }

  // The colours.

  /** Drops a colour into the ball. */
  drop(color: number) {
    // The count is taken before the new colour is added, so it is 0 for the first drop. That drop
    // sends event 20804 and the sixth 20809, just below `asked`.
    const count = this.colorIdArr.length;
    if (this.isPaid || this.bAction || count >= DROPS || !db.get_role_test_color_map()[color]) return;
    GameStatistics.statisCommonEvent(EVENT.dropped + count);
    this.bAction = true;
    this.pour(color);
    this.ball.drop(color, this.bottles[color]!, count);
    // The colour counts only when the drop lands, half a second after the tap. Until then
    // `bAction` turns away other taps, so the order in `colorIdArr` is the order of the taps and
    // never grows past six.
    this.scheduleOnce(FLIGHT, () => {
      this.colorIdArr.push(color);
      this.refreshButtons();
      this.bAction = false;
    });
  }
  private pour(color: number) {
    const bottle = this.bottles[color]!.getChildByName('bottle')!;
    // Colours 0 and 1 tip by 26 degrees and colours 2 to 4 by -26, so the bottles on both sides of
    // the split lean in opposite directions.
    const rotation = Math.sign(1.5 - color) * POUR.degrees;
    // The resting height is read from the bottle itself. The movement takes 0.44 seconds, less
    // than the flight, so the bottle is back in place before the next drop is accepted.
    const { y } = bottle;
    tween(bottle)
      .to(0.14, { rotation, y: y - POUR.rise })
      .to(0.3, { rotation: 0, y }, OPTION.BACK_OUT)
      .start();
  }
  /**
   * Runs once when the screen is built and once after each landed drop. Since no drop is accepted
   * after the sixth, the `full` event is sent only once, and the ad is offered only at that point.
   */
  private refreshButtons() {
    const count = this.colorIdArr.length;
    const isFull = count >= DROPS;
    this.needFill.visible = !isFull;
    this.layout.node.visible = isFull;
    if (isFull) {
      GameStatistics.statisCommonEvent(EVENT.full);
      this.buttonAdv.node.visible = mgrAdv.offer(AD_POINT);
    }
    this.barMaskProgress.progressTo(count / DROPS, () => {
      this.labelProgress.text = `${count}/${DROPS}`;
    });
  }

  // The result.

  on_click_buttonBuy() {
    if (this.isPaid) return;
    GameStatistics.statisCommonEvent(EVENT.asked, BY.diamonds);
    // The result is looked up before the payment, so a mix of colours without a row costs no
    // diamonds.
    const row = this.findResult();
    if (!row) return;
    const isBought = mgrAlert.pay(CURRENCY.diamond, PRICE);
    // Sent for both outcomes: 1 when the diamonds were paid, 0 when they were not.
    GameStatistics.statisCommonEvent(EVENT.bought, isBought ? 1 : 0);
    if (isBought) this.reveal(row);
  }
  on_click_buttonAdv() {
    if (this.isPaid) return;
    GameStatistics.statisCommonEvent(EVENT.asked, BY.ad);
    const roleTestData = this.findResult();
    if (roleTestData) this.ad.play({ roleTestData });
  }
  /**
   * Both ways to pay use this. If there is no row, the player is told to start again and the
   * caller stops before taking anything.
   */
  private findResult(): RoleTestRow | undefined {
    const row = mgrRoleTest.finishTest(this.colorIdArr);
    if (!row) mgrAlert.alertText('缘分祈福失败，请退出后重新开始祈福');
    return row;
  }
  /** Does nothing if the player has left before her ad was over. */
  private reveal(roleTestData: RoleTestRow, isByAd = false): boolean {
    if (this.isPaid || this.isClosing) return false;
    // Set before anything is given, so a second call cannot commit the goals or take the gift
    // again.
    this.isPaid = true;
    const { contractIdx } = roleTestData;
    models.mGoal.commit('ROLE_TEST', 1, contractIdx);
    registry.mgrTwoAnniversary.tryEndQuest(...ANNIVERSARY_QUEST.fate);
    const role = db.get_role_contract_db(contractIdx);
    if (role) mgrRoleTest.markRoleTested(role.roleId);
    // Only characters on this list also give a chip, whichever way the player paid.
    if (mgrRoleTest.oneAdRoleIdxes.includes(contractIdx)) registry.mgrCollect.giveChipOfRole(contractIdx);
    for (const { node } of [this.buttonBuy, this.buttonAdv]) node.visible = false;
    // `takeGift` runs first, as an argument, so the result is kept together with its gift. Both
    // must be done before the next line, because showing may have to wait until this screen is in
    // front.
    keepResult(roleTestData, takeGift(isByAd));
    whenInFront(this, () => this.showResult());
    PanelDialogCat.tryOpenPanel(CAT_SLOT);
    return true;
  }
  private showResult() {
    return showPaidResult(() => this.close());
  }

  on_click_buttonColorEggMianJu() {
    mgrColorEggs.playAndCommitColorEggStep(this.buttonColorEggMianJu.node, ColorEggTargetId.mian_ju);
  }
  on_click_buttonRoleTestAnswer() {
    mgrAlert.openPanelLoading('PanelRoleTestAnswer');
  }
  on_click_buttonSuitReward() {
    GameStatistics.statisCommonEvent(EVENT.suit);
    mgrAlert.openPanelLoading('PanelRoleTestSuitReward', { bHideGetButton: true });
  }
  override on_click_buttonClose() {
    GameStatistics.statisCommonEvent(EVENT.left);
    // Ends the stage for a player who leaves from here. When a result follows instead,
    // `PanelRoleTestOver` ends it in its `dispose`.
    GameStatistics.statisOnStageEnd(STAGE);
    const covered = () => closeWithHall(this);
    const collected = registry.mgrCollect.getCollectRoleIdx();
    // The ways back are tried in a fixed order: the character being collected, if this test can
    // give something for her, then the suit of the test, and last the hall or the main screen.
    if (collected !== null && WON_HERE.includes(collected)) {
      return backToCollection(collected, covered);
    }
    if (backToSuit([ROLE_TEST_SUIT_ID], covered)) return;
    // Opened from the hall, this screen only has to close to show it again. Otherwise the main
    // screen is entered, and `covered` closes things once the curtain hides them.
    if (this.context?.bFromPre) this.close();
    else mgrGame.tryEnterMain(covered);
  }
}

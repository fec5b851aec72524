/*
 * Lets the player draw a partner for the parent already chosen, in one or more rolls. `buildUi`
 * collects the candidates, the start button or a reselect button begins a roll, and `endRoll`
 * stops it by tap or countdown and offers the next step. Accepting hands the drawn id to
 * `fOnSelectRole` of the context as the panel closes. The visible stop button doubles as the mark
 * of a running roll, which `roll` reads before it starts another.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { randomOne } from '../../../../core/tools/picks';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { BannerButton } from '../../../../services/ads/native/BannerButton';
import type { MakeBabyRoleRow } from '../../../../tables/make-baby';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { growIn } from '../../../../ui/effects/entrances';

const AD = 'make_baby_reselect';
const BANNER_SLOT = 5;
/** Statistics events. */
const EVENT = { started: 27048, accepted: 27049, drawnAgain: 27050 };
const DRAWN_FOR = { nothing: 0, ad: 1 };
const COUNTDOWN = 20;
/** Faster faces would flash more than three times a second. */
const FLICKER_SECONDS = 0.2;

const NODES = {
  cc_bg: 'Box',
  cc_nodeRoleBlack: 'Sprite',
  cc_imageRole: 'Sprite',
  cc_labelCountDown: 'Label',
  cc_buttonStart: 'UIButton',
  cc_buttonStop: 'UIButton',
  cc_layoutBtns: 'UIHVLayout',
  cc_buttonMake: 'UIButton',
  cc_buttonReselect: 'UIButton',
  cc_buttonReselectAd: 'UIButton',
} as const;

/** Draws the second parent. The flickering faces are only for show: the result is fixed from the start. */
export class PanelMakeBabyRandomRole extends withNodes(PanelBase<PanelContexts['PanelMakeBabyRandomRole']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  private readonly ad = this.own(new AskedAd(AD, () => this.roll()));
  private roleDatas: MakeBabyRoleRow[] = [];
  private selectedRoleData: MakeBabyRoleRow | null = null;
  /** How many rolls have ended. */
  private randomCount = 0;
  private flickered = 0;
  private secondsLeft = 0;

  override buildUi() {
    const roles = Object.values(db.get_make_baby_role_db_map());
    // The first parent is left out, so nobody can be drawn as her own partner.
    this.roleDatas = roles.filter(({ id }) => id !== this.context.selectedRoleId);
    const shownLater = [this.buttonStop.node, this.layoutBtns.node, this.labelCountDown, this.imageRole];
    for (const node of shownLater) node.visible = false;
    // The first roll starts with this face.
    this.flicker();
    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg);
  }

  on_click_buttonStart() {
    GameStatistics.statisCommonEvent(EVENT.started);
    this.buttonStart.node.visible = false;
    this.roll();
  }
  private roll(): boolean {
    if (this.isClosing || this.buttonStop.node.visible) return false;
    // The result of the previous roll is left out, so a new roll brings somebody else: with A, B
    // and C as candidates and B drawn before, it picks from A and C. On the first roll the field
    // is null and nobody is excluded.
    this.selectedRoleData = randomOne(this.roleDatas.filter((role) => role !== this.selectedRoleData));
    this.secondsLeft = COUNTDOWN;
    this.layoutBtns.node.visible = false;
    this.nodeRoleBlack.visible = false;
    for (const node of [this.labelCountDown, this.buttonStop.node, this.imageRole]) node.visible = true;
    this.showSeconds();
    // Both timers get the method itself, since `endRoll` needs the same reference to unschedule
    // it.
    this.schedule(FLICKER_SECONDS, this.flicker);
    this.schedule(1, this.countDown);
    return true;
  }
  private flicker() {
    this.flickered += 1;
    // The counter is never reset, and the remainder keeps it in range: with 4 roles, counts 3, 4
    // and 5 show indexes 3, 0 and 1.
    this.imageRole.loadImage(this.roleDatas[this.flickered % this.roleDatas.length]?.icon);
  }
  private countDown() {
    this.secondsLeft -= 1;
    this.showSeconds();
    if (this.secondsLeft <= 0) this.endRoll();
  }
  private showSeconds() {
    this.labelCountDown.text = `选定倒计时：${this.secondsLeft}s`;
  }
  on_click_buttonStop() {
    this.endRoll();
  }
  private endRoll() {
    // The flicker must stop before the result is loaded, or its next face would replace the drawn
    // one.
    this.unschedule(this.flicker);
    this.unschedule(this.countDown);
    for (const node of [this.labelCountDown, this.buttonStop.node]) node.visible = false;
    this.imageRole.loadImage(this.selectedRoleData?.icon);
    this.randomCount += 1;
    this.offerAnotherRoll();
  }
  /** The second roll is free. Every later one costs an ad. */
  private offerAnotherRoll() {
    // `endRoll` has already counted this roll, so 1 means that the first has just ended. From the
    // second on, if no ad can be offered, accepting is what remains.
    const isFree = this.randomCount === 1;
    this.buttonReselect.node.visible = isFree;
    this.buttonReselectAd.node.visible = !isFree && mgrAdv.offer(AD);
    growIn(this.layoutBtns.node);
  }

  on_click_buttonMake() {
    GameStatistics.statisCommonEvent(EVENT.accepted);
    const role = this.selectedRoleData;
    if (role) this.closeWith(() => this.context.fOnSelectRole(role.id));
    else mgrAlert.alertText('当前选中的角色不可用，请重新选择！');
  }
  on_click_buttonReselect() {
    GameStatistics.statisCommonEvent(EVENT.drawnAgain, DRAWN_FOR.nothing);
    this.roll();
  }
  on_click_buttonReselectAd() {
    GameStatistics.statisCommonEvent(EVENT.drawnAgain, DRAWN_FOR.ad);
    this.ad.play();
  }
}

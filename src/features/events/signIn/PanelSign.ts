import type { EffectId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import type { ResLoader } from '../../../core/load/ResLoader';
import { OPTION, PROP, scaleTo, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Timer } from '../../../core/Timer';
import { Mathf } from '../../../core/tools/Mathf';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { goToNewDay } from '../../../hub/game/afterGame';
import { mgrGame } from '../../../hub/game/mgrGame';
import { swapAndPulse } from '../../../hub/items/swapAndPulse';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite } from '../../../platform';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { fadeIn } from '../../../ui/effects/entrances';
import { playBreathe, removeBreathe } from '../../../ui/effects/loops';
import { middleOf } from '../../../ui/helper/places';
import { addClickEvent } from '../../../ui/helper/taps';
import { RewardTick, TICK_NODES } from '../../../ui/widgets/RewardTick';
import { mgrSign, PRESENTS } from './mgrSign';
import { SignItem } from './SignItem';

const AD = 'sign_adv';
/** The places of this screen in the lists of online parameters. */
const SLOT = { dimFlag: 2, buttonStyle: 0 };

/** Statistics events: the screen opens; the player leaves although a present is ripe. */
const OPENS = 7301;
const LEAVES = 2508;

const GARDEN_COMES = 'zlvsd_24';
const POP: EffectId = '145';
const SHINE: EffectId = '118';
/** The middle of a blossom, relative to its node. */
const BLOSSOM = { x: 40, y: 36 };

/** When each stem starts to grow, in seconds after the board has arrived. */
const GROWTH_DELAYS = [0.4, 0.5, 0.2, 0.6, 0] as const;
const BOARD_COMES = 0.8;
const OPENED = 2;

/** In delay mode, the button for taking a present appears after a countdown of this many seconds. */
const COUNT_DOWN = 3;
const COUNT_DOWN_AFTER = 2;

/** Scales with which two or three buttons fit side by side. */
const SCALE = { two: 0.8, three: 0.7 };

const WORDS = { one: '免费领取', all: '全部领取' } as const;

const DAYS = [0, 1, 2, 3, 4] as const;
const NODES = {
  cc_mask: 'Sprite',
  cc_bg: 'Box',
  cc_roleSprite: 'Sprite',
  cc_bgPnl: 'Sprite',
  ...numbered('cc_line', DAYS, 'Sprite'),
  ...numbered('cc_item', DAYS, 'Sprite'),
  cc_spriteGetParent: 'Sprite',
  cc_buttonGrayGet: 'UIButton',
  cc_buttonGet: 'UIButton',
  cc_btnGetText: 'Label',
  cc_buttonCancel: 'UIButton',
  cc_buttonAdv: 'UIButton',
  cc_spriteAdFlag: 'Sprite',
  cc_advText: 'Label',
  cc_countDown: 'Label',
  ...TICK_NODES,
} as const;

/** The places of the buttons, from the middle of their group. A button without a place is hidden. */
interface Places {
  readonly take?: number;
  readonly wait?: number;
  readonly ad?: number;
  readonly giveUp?: number;
}

/** The garden of the daily sign-in, where five presents a day grow on stems. */
export class PanelSign extends withNodes(PanelBase3D<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  private items: SignItem[] = [];
  private readonly ad = this.own(new AskedAd(AD, () => this.onAdWatched()));
  /** Whether only the ad is offered at first. */
  private readonly isDelayed = db.cop.b_sign_delay_mode !== 0;
  /** Whether a tick box decides if the button plays the ad. */
  private hasTick = false;
  private tick: RewardTick | null = null;
  private buttonScale = 1;
  private isOpen = false;
  private secondsLeft = 0;

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(POP, SHINE);
  }

  override buildUi() {
    if (!this.isDelayed) this.buttonScale = mgrAdv.isStrict ? SCALE.three : SCALE.two;
    this.hasTick = mgrGame.getShowConfirm();
    const { gains } = mgrSign;
    this.items = DAYS.map((day) => this.own(new SignItem()).createFromNode(this[`item${day}`]));
    for (const [place, item] of this.items.entries()) {
      const gain = gains[place];
      if (gain) item.fillItem(gain);
      addClickEvent(item.node, () => this.onClickItem(place), null, undefined, true);
    }
    this.updateItems(true);
    this.registerMsg({
      SIGN_REFRESH_ITEM: () => this.updateItems(),
      ADV_SHOW_SUC: () => {
        if (mgrSign.isTodayFinish) this.updateItems();
      },
    });
    GameStatistics.statisCommonEvent(OPENS);
  }

  // The opening: first the garden appears, then the presents grow, then the buttons appear.

  override onDialogOpenAnim(done: Done) {
    mgrSound.playSound(GARDEN_COMES);
    const { mask, roleSprite, bgPnl, spriteGetParent } = this;
    fadeIn(mask);
    comeFrom(roleSprite, -800, 0.4, OPTION.BACK_OUT);
    comeFrom(bgPnl, -1050, 0, OPTION.SINE_OUT);
    for (const day of DAYS) this.grow(this[`line${day}`], this[`item${day}`], BOARD_COMES + GROWTH_DELAYS[day]);
    Object.assign(spriteGetParent, PROP.SCALE_ALPHA0);
    this.scheduleOnce(OPENED, () => {
      if (db.cop.b_adv_full_screen) addClickEvent(mask, () => this.onClickMask());
      this.isOpen = true;
      tween(spriteGetParent)
        .to(0.3, { ...scaleTo(this.buttonScale), alpha: 1 }, OPTION.BACK_OUT)
        .start();
      done();
    });
  }
  private grow(line: Sprite, node: Sprite, delay: number) {
    const { height } = line;
    const { y } = node;
    line.height = 0;
    Object.assign(node, { ...PROP.SCALE0, y: 0 });
    const seconds = Mathf.lerp(0.2, 0.5, height / 200);
    tween(line).delay(delay).to(seconds, { height }, OPTION.BACK_OUT).start();
    tween(node)
      .delay(delay)
      .to(seconds, { ...PROP.SCALE1, y }, OPTION.BACK_OUT)
      .call(() => this.isDisposed || this.addEffect(POP, node.localToGlobal(BLOSSOM)).play())
      .start();
  }
  override onOpenComplete() {
    super.onOpenComplete();
    this.addEffect(SHINE, middleOf(this.bg)).play();
  }

  // The buttons that are possible now. Each mode has its own layout.

  /** Shows how ripe the presents are, with the right buttons. `isFirst` means that the screen is just opening. */
  updateItems(isFirst = false) {
    const { index, nextTime } = mgrSign.signData;
    const isRipe = mgrSign.canGetAward();
    for (const [place, item] of this.items.entries()) {
      if (place < index) item.fillGetted();
      else if (place > index) item.fillEmpty();
      else if (isRipe) item.fillCanGet();
      else item.fillCountDown(nextTime - Timer.time);
    }
    const hasAd = mgrAdv.getActive(AD);
    if (hasAd && db.cop.ad_flag_unclear[SLOT.dimFlag]) this.spriteAdFlag.alpha = 0.25;
    this.spriteRewardLayout.visible = false;
    this.countDown.text = '';
    for (const timer of [this.startCountDown, this.countOn]) this.unschedule(timer);
    for (const { node } of [this.buttonGet, this.buttonAdv]) removeBreathe(node);

    const isLast = index === PRESENTS - 1;
    if (mgrSign.isTodayFinish) this.showEnd();
    else if (hasAd && isLast) this.offerAd(WORDS.one);
    else if (this.isDelayed) this.showWithDelay(hasAd, isRipe, isFirst, isLast);
    else this.showAtOnce(hasAd, isRipe);
  }
  private showEnd() {
    this.place({ take: 0 });
    this.buttonGet.gray = true;
    this.btnGetText.text = '已领取';
    this.buttonScale = 1;
    if (this.isOpen) Object.assign(this.spriteGetParent, PROP.SCALE1);
  }
  private showAtOnce(hasAd: boolean, isRipe: boolean) {
    const takeAt = (x: number) => (isRipe ? { take: x } : { wait: x });
    if (!hasAd) return this.place(takeAt(0));
    if (mgrAdv.isStrict) this.place({ ...takeAt(-200), giveUp: 0, ad: 200 });
    else this.place({ ...takeAt(-170), ad: 130 });
    this.advText.text = WORDS.all;
    this.presentAd();
    if (mgrAdv.isStrict && isRipe && db.cop.rnd_switch_btn_style[SLOT.buttonStyle]) {
      swapAndPulse([this.buttonGet.node, this.btnGetText], [this.buttonAdv.node, this.advText]);
    }
  }
  private showWithDelay(hasAd: boolean, isRipe: boolean, isFirst: boolean, isLast: boolean) {
    if (!hasAd) {
      this.place({ take: 0 });
      if (isLast && isRipe) playBreathe(this.buttonGet.node);
    } else if (!isRipe) {
      this.placeAdAlone(WORDS.all);
    } else if (isFirst) {
      this.offerAd(WORDS.all);
      this.countDown.text = `剩余${COUNT_DOWN}秒`;
      this.scheduleOnce(COUNT_DOWN_AFTER, this.startCountDown);
    } else {
      this.place({ take: -130, ad: 130 });
      playBreathe(this.buttonAdv.node);
    }
  }
  private offerAd(words: string) {
    this.placeAdAlone(words);
    this.presentAd();
  }
  private placeAdAlone(words: string) {
    this.place(mgrAdv.isStrict ? { giveUp: -130, ad: 130 } : { ad: 0 });
    this.advText.text = words;
  }
  private presentAd() {
    mgrAdv.statisVideoShow(AD);
    if (this.hasTick) this.randomRewardText();
  }
  private randomRewardText() {
    this.spriteRewardLayout.visible = true;
    this.tick = new RewardTick(this.ad, this.spriteRewardConfirm, this.labelRewardHint);
  }
  private place({ take, wait, ad, giveUp }: Places) {
    const buttons = [
      [this.buttonGet, take],
      [this.buttonGrayGet, wait],
      [this.buttonAdv, ad],
      [this.buttonCancel, giveUp],
    ] as const;
    for (const [{ node }, x] of buttons) {
      node.visible = x !== undefined;
      if (x !== undefined) node.x = x;
    }
  }

  private readonly startCountDown = () => this.updateCountDown(COUNT_DOWN);
  /** The countdown stops while an ad is playing. */
  private readonly countOn = () => this.updateCountDown(this.ad.isPlaying ? this.secondsLeft : this.secondsLeft - 1);
  updateCountDown(seconds: number) {
    if (seconds <= 0) return this.updateItems();
    this.secondsLeft = seconds;
    this.countDown.text = `剩余${seconds}秒`;
    this.scheduleOnce(1, this.countOn);
  }

  // What the player does.

  on_click_buttonGet() {
    if (this.isClosing) return;
    if (mgrSign.isTodayFinish) {
      if (!goToNewDay()) mgrAlert.alertDialog('今日已领取完，明日再来吧~');
      return;
    }
    if (!mgrSign.canGetAward()) return mgrAlert.alertDialog('还有一会才能领取，请稍等');
    if (this.spriteRewardLayout.visible && this.tick?.wantsVideo) return this.on_click_buttonAdv();
    this.takePresents(false);
  }
  /** A tap on the open blossom takes its present, like the button. The others only bounce. */
  private onClickItem(place: number) {
    const canTake = mgrSign.canGetAward() && this.buttonGet.node.visible;
    if (canTake && place === mgrSign.signData.index) this.on_click_buttonGet();
  }
  private takePresents(all: boolean) {
    mgrSign.getAward(all);
    if (this.isClosing) return;
    this.updateItems();
    if (db.cop.b_show_flop_card) mgrAlert.openPanelLoading('PanelFlopCard');
  }

  on_click_buttonAdv() {
    if (!this.isClosing) this.ad.play(undefined, false);
  }
  private onClickMask() {
    if (this.buttonAdv.node.visible) this.on_click_buttonAdv();
  }
  /** The ad gives all presents that are left. If there is only one, the ad saves the wait for it. */
  private onAdWatched(): boolean {
    if (mgrSign.isTodayFinish) return false;
    this.takePresents(mgrSign.signData.index < PRESENTS - 1);
    return true;
  }

  on_click_buttonRewardBox() {
    this.tick?.toggle();
  }
  on_click_buttonCancel() {
    this.on_click_buttonClose();
  }
  override on_click_buttonClose() {
    const { index, nextTime } = mgrSign.signData;
    if (nextTime <= Timer.time) GameStatistics.statisCommonEvent(LEAVES, index);
    this.close();
  }

  override dispose() {
    super.dispose();
    mgrGame.tryOpenReview();
  }
}

/** Makes a node slide in from the left to its place. */
function comeFrom(node: Sprite, from: number, delay: number, easing: typeof OPTION.BACK_OUT | typeof OPTION.SINE_OUT) {
  const { x } = node;
  node.x = from;
  tween(node).delay(delay).to(0.4, { x }, easing).start();
}

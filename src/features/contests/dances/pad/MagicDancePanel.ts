import type { AdPoint } from '../../../../contracts/ads';
import type { EffectId, SoundId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { _G } from '../../../../core/_G';
import { clearTween, OPTION, tween } from '../../../../core/motion/tween';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { FileRecord } from '../../../../core/save/FileRecord';
import type { SaveKey } from '../../../../core/save/keys';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { Timer } from '../../../../core/Timer';
import { Mathf } from '../../../../core/tools/Mathf';
import { models } from '../../../../data/models/models';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { type Sprite, timer } from '../../../../platform';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { mgrSdk } from '../../../../services/channel/mgrSdk';
import { mgrVideoRecorder } from '../../../../services/share/mgrVideoRecorder';
import type { DanceRow } from '../../../../tables/dance';
import { CURRENCY } from '../../../../tables/items';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../../../ui/base/withNodes';
import { growIn } from '../../../../ui/effects/entrances';
import { ScreenTouchEffect } from '../../../../ui/effects/ScreenTouchEffect';
import { moveNodeToNodeByKeepPos } from '../../../../ui/helper/places';
import { addUIButtonClick } from '../../../../ui/helper/taps';
import { SimpleRichText } from '../../../../ui/widgets/SimpleRichText';
import type { Called } from '../saved';
import { DancePad } from './DancePad';

const MUSIC: SoundId = 'bj_003';
/** The effects: under the finger, over the finished drawing, and when the dance starts. */
const EFFECT = { touch: '156', rises: '157', begins: '159' } as const satisfies Record<string, EffectId>;
const RISES_UP = -280;
const BEGINS_SCALE = 0.8;
/** What the player can throw during the dance. */
export const CHEERS = { stars: '175', hearts: '174', flowers: '176' } as const satisfies Record<string, EffectId>;
const CHEER_PAUSE = 1;

const COLORS = [0, 1, 2, 3, 4, 5, 6] as const;
/** Where the chosen pen has its mark. */
const MARK_PLACE = { x: 25, y: 27 };
/** How far below their places the pad and the cheering buttons wait. */
const BELOW = { pad: 700, cheers: 300 };
const CHEERS_Y = -100;
const RECORDING_CHECK = 10;

/** How many seconds a dance lasts, and after how many the recording ends. */
const DANCE = { seconds: 10, recorded: 8 };

/** What the summon costs, and the text of the offer. */
export interface SummonOffer {
  readonly adPoint: AdPoint & ('draw_dance' | 'draw_dance_with_me');
  readonly price: number;
  readonly desc: string;
  /** The label of the button that confirms, for diamonds or after the dialog. */
  readonly confirmText: string;
  readonly bFromDanceWithMe?: boolean;
  /** For statistics: the player pays with diamonds (if she has enough), watches the ad, or refuses. */
  readonly onPay?: (hasEnough: boolean) => void;
  readonly onAd?: Done;
  readonly onRefuse?: Done;
}

/** The text over the result: mostly white, with the partner's name in green. */
export const white = (words: string) => `<color:#ffffff fontSize:30>${words}</>`;
export const green = (words: string) => `<color:#2dff33 fontSize:30>${words}</>`;

const NODES = {
  cc_nodeRecording: 'Sprite',
  cc_buttonDancePre: 'UIButton',

  cc_nodeDrawPanel: 'Sprite',
  cc_nodePad: 'Sprite',
  cc_nodeSelectColor: 'Sprite',
  ...numbered('cc_buttonColor', COLORS, 'UIButton'),
  cc_buttonOk: 'UIButton',
  cc_spriteOkVideo: 'Sprite',
  cc_nodePadEffect: 'Sprite',

  cc_nodeResult: 'Sprite',
  cc_labelRoleInfo: 'Label',
  cc_labelDanceInfo: 'Label',
  cc_spriteDanceBg: 'Sprite',
  cc_spriteDanceIcon: 'Sprite',
  cc_buttonDance: 'UIButton',

  cc_nodeInteraction: 'Sprite',
  ...numbered('cc_buttonInteraction', [1, 2, 3], 'UIButton'),
} as const;

/**
 * A magic circle calls a partner and a dance. Drawing, summoning, revealing and dancing work the same at both balls; a
 * subclass decides who comes, what is danced, and what follows.
 *
 * The order is: `raisePad`, a stroke, `summon`, `call`, `onSummoned`, `reveal`, `startDance`. If the player leaves or
 * closes the page after paying and before the dance, the partner comes at her next visit.
 */
export abstract class MagicDancePanel<Context> extends withNodes(PanelBase3D, NODES)<Context> {
  override panelStyle = PANEL_STYLE.fullScreen;

  protected abstract readonly offer: SummonOffer;
  /** The colour of a pen, from its table. */
  protected abstract colorOf(colorId: number): string | undefined;
  /** Where the save record keeps the partner who still has to dance. */
  protected abstract readonly dueKey: SaveKey<Called | null>;
  /** Runs when the summon is paid: draws who comes. What the dance gives belongs to the player from now on. */
  protected abstract call(): Called;
  /** Whether the partner and the dance are still in the tables. */
  protected abstract knows(called: Called): boolean;
  /** Runs when the partner's files are loaded. `reveal` comes next. */
  protected abstract onSummoned(called: Called): void;

  protected pad!: DancePad;
  protected readonly randomColorIndex = Mathf.random(COLORS.length) - 1;
  protected isDancing = false;
  /** Who was called, here or at an earlier visit. Before that the summon is not paid. */
  protected called: Called | null = null;

  private ad!: AskedAd<SummonOffer['adPoint']>;
  private clickEffect!: ScreenTouchEffect;
  private nextInteractionTime = 0;
  /** The music that played before the dance. */
  private soundId: SoundId | undefined;
  private padY = 0;

  protected get colorButtons() {
    return COLORS.map((color) => this[`buttonColor${color}`]);
  }

  override buildUi() {
    for (const [id, { node }] of this.colorButtons.entries()) addUIButtonClick(node, () => this.selectColor(id));
    this.clickEffect = this.own(new ScreenTouchEffect(EFFECT.touch, true));
    this.soundId = mgrSound.getPlayingMusicSoundId();
    mgrSound.playMusic(MUSIC);

    this.pad = new DancePad(this.nodePad, {
      colorOf: (id) => this.colorOf(id),
      onTouch: () => this.onPadTouched(),
      onStroke: (isFinished) => this.onStroke(isFinished),
    });
    this.pad.open();
    this.padY = this.nodeDrawPanel.y;
    this.nodeDrawPanel.y += BELOW.pad;

    this.ad = this.own(new AskedAd(this.offer.adPoint, () => this.paid()));
    this.own(mgrVideoRecorder.record());
    timer.frameLoop(RECORDING_CHECK, this, this.showRecording);
    mgrSdk.closeCrossRecommend();
  }
  private showRecording() {
    this.nodeRecording.visible = mgrVideoRecorder.isRecording();
  }

  // The pad.

  protected raisePad(risen: Done) {
    tween(this.nodeDrawPanel, true)
      .delay(0.6)
      .to(0.5, { y: this.padY }, OPTION.SINE_IN)
      .delay(0.05)
      .call(risen)
      .start();
  }
  /** `lowered` runs when the pad is off the screen. */
  protected lowerPad(lowered: Done, ease = OPTION.SINE_IN) {
    tween(this.nodeDrawPanel, true)
      .to(0.5, { y: this.padY + BELOW.pad }, ease)
      .call(lowered)
      .start();
  }

  /** Chooses a pen, and returns whether it is another one. The drawing keeps its colours. */
  protected selectColor(colorId: number): boolean {
    if (colorId === this.pad.selectedColorId) return false;
    this.pad.selectedColorId = colorId;
    const mark = this.nodeSelectColor;
    this.colorButtons[colorId]?.node.addChild(mark);
    mark.pos(MARK_PLACE.x, MARK_PLACE.y);
    mark.visible = true;
    return true;
  }

  protected onPadTouched() {}
  /** The first stroke that reaches a cell completes the drawing. */
  protected onStroke(isFinished: boolean) {
    if (!isFinished) return;
    this.buttonOk.node.visible = true;
    this.spriteOkVideo.visible = !this.isForSale && !mgrAdv.isStrict;
    this.closePad();
  }
  private closePad() {
    this.pad.close();
    this.clickEffect.dispose();
  }

  // The summon.

  /** Whether diamonds can pay for it. Without an ad only they can. */
  private get isForSale() {
    return !!db.cop.b_show_adv_cost || !this.ad.isThere;
  }
  /** Asks for the ad or the diamonds, depending on the online parameters. */
  protected summon() {
    const { adPoint, price, desc, confirmText, bFromDanceWithMe, onAd, onRefuse } = this.offer;
    mgrAdv.statisVideoShow(adPoint);
    const watch = () => {
      onAd?.();
      this.ad.play();
    };
    if (this.isForSale) {
      mgrAlert.openPanelLoading('PanelAdvCostDialog', {
        ad: this.ad,
        desc,
        costText: confirmText,
        advText: '免费召唤',
        cost: price,
        bFromDanceWithMe,
        fOnClickCost: () => this.pay(),
        fOnClickAdv: watch,
      });
    } else if (mgrAdv.isStrict) {
      mgrAlert.alertAdvDialog(this.ad, desc, '提示', watch, confirmText, onRefuse);
    } else this.ad.play();
  }
  private pay() {
    if (this.isDisposed || this.called) return;
    const isPaid = mgrAlert.pay(CURRENCY.diamond, this.offer.price);
    this.offer.onPay?.(isPaid);
    if (isPaid) this.paid();
  }
  /**
   * Removes the button, however the player has paid. Returns false if she had paid already: an ad may end after she has
   * paid with diamonds.
   */
  protected paid(): boolean {
    if (this.called) return false;
    models.mGoal.commit('DANCE_DRAW');
    const called = this.call();
    this.called = called;
    FileRecord.setData(this.dueKey, called);
    if (this.isDisposed) return true;
    this.buttonOk.node.visible = false;
    this.closePad();
    mgrAlert.playParticleForever(EFFECT.rises)?.followTarget(this.nodePad, _G.effectCamera, 0, RISES_UP);
    this.onSummoned(called);
    return true;
  }
  /** Goes on with a partner who was called but has not danced. Returns false if there is none. */
  protected goOnWithCalled(): boolean {
    const called = FileRecord.getData(this.dueKey);
    if (!called || !this.knows(called)) return false;
    this.called = called;
    this.nodeDrawPanel.visible = false;
    this.onSummoned(called);
    return true;
  }

  // The reveal.

  /** The drawing flies up and dissolves, and the result replaces it. `dissolved` runs just before that. */
  protected reveal(dissolved: Done) {
    const { nodePad } = this;
    if (!this.nodeDrawPanel.visible) return this.showResult(dissolved);
    moveNodeToNodeByKeepPos(nodePad, this.nodePadEffect);
    this.lowerPad(() => this.nodeDrawPanel.setVisible(false), OPTION.SINE_OUT);
    tween(nodePad, true)
      .to(1.8, { x: 0, y: 0 }, OPTION.SINE_IN_OUT)
      .delay(0.5)
      .to(0.8, { scaleX: 1.5, scaleY: 1.5, alpha: 0 })
      .delay(0.7)
      .call(() => this.showResult(dissolved))
      .delay(0.6)
      .hide()
      .start();
  }
  private showResult(dissolved: Done) {
    if (this.isDisposed) return;
    const { nodeResult, buttonDance } = this;
    nodeResult.visible = true;
    dissolved();
    nodeResult.scaleY = 0;
    tween(nodeResult, true).to(0.5, { scaleY: 1 }, OPTION.BACK_OUT).start();
    growIn(buttonDance.node, { delay: 0.5, seconds: 1 });
  }
  /** Writes who has come, and which dance. */
  protected showDanceInfo(who: string, dance: Readonly<DanceRow> | null | undefined) {
    const name = `<color:#fffc00 fontSize:30>${dance?.name ?? ''}</>`;
    this.writeOver(this.labelRoleInfo, who);
    this.writeOver(this.labelDanceInfo, white('来跳') + name + white('吧！'));
    if (!dance) return;
    this.spriteDanceIcon.loadImage(dance.iconTexture);
    this.spriteDanceBg.loadImage(dance.bgTexture);
  }
  /** Replaces a label by a text in several colours. */
  private writeOver(label: Sprite, words: string) {
    label.visible = false;
    const text = new SimpleRichText(words, { align: 'center', strokeColor: '#7a4aa6', stroke: 4 });
    label.parent!.addChild(text).pos(label.x + label.width / 2, label.y);
  }

  // The dance.

  /** Clears the stage for the dancers. `dance` starts them, and `danced` runs after ten seconds. */
  protected startDance(dance: Done, danced: Done) {
    clearTween(this.nodePad);
    for (const node of [this.nodePad, this.nodeDrawPanel, this.nodeResult]) node.visible = false;
    this.showCheers();
    dance();
    const effect = this.addEffect(EFFECT.begins);
    effect.setScale(BEGINS_SCALE);
    effect.play();
    this.isDancing = true;
    this.scheduleOnce(DANCE.recorded, () => mgrVideoRecorder.stopRecordGameVideo());
    this.scheduleOnce(DANCE.seconds, () => {
      this.isDancing = false;
      // Another partner may be waiting: a late ad has called one, or this dance was only shown for an ad.
      if (FileRecord.getData(this.dueKey) === this.called) FileRecord.setData(this.dueKey, null);
      danced();
    });
  }
  /** The buttons for cheering. */
  protected get cheerButtons(): Sprite {
    return this.nodeInteraction;
  }
  private showCheers() {
    const buttons = this.cheerButtons;
    buttons.visible = true;
    buttons.y = CHEERS_Y + BELOW.cheers;
    tween(buttons, true).to(0.3, { y: CHEERS_Y }, OPTION.BACK_OUT).start();
  }
  /** Whether the dance is still going on. If so, a tip tells the player to wait. */
  protected mustWait() {
    if (this.isDancing) _G.sendMsg('UI_SHOW_TIP', '请稍候');
    return this.isDancing;
  }
  /** Offers to share the recorded dance, if there is one. `next` runs exactly once. */
  protected offerShare(shareIdx: number, desc: string, next: Done) {
    if (!mgrVideoRecorder.canShare()) return next();
    let isOver = false;
    const goOn = () => {
      if (isOver) return;
      isOver = true;
      this.scheduleOnce(0.1, next);
    };
    const words = { desc, descWithoutShare: '哇，跳得好棒！' };
    const context = { shareIdx, ...words, closeCallback: goOn, shareSucCallback: goOn };
    mgrAlert.offerShare(context, this);
  }

  on_click_buttonInteraction1() {
    this.cheer('zlvsd_24', CHEERS.stars);
  }
  on_click_buttonInteraction2() {
    this.cheer('zlvsd_25', CHEERS.hearts);
  }
  on_click_buttonInteraction3() {
    this.cheer('zlvsd_26', CHEERS.flowers);
  }
  /** Sends an effect to the dancers, at most once a second. */
  protected cheer(sound: SoundId, effect: EffectId) {
    if (Timer.time < this.nextInteractionTime || !this.scene3DBack) return;
    this.nextInteractionTime = Timer.time + CHEER_PAUSE;
    mgrSound.playSound(sound);
    this.playEffectIn(effect, this.scene3DBack.root);
  }

  override dispose() {
    this.pad?.close();
    if (this.soundId) mgrSound.playMusic(this.soundId);
    super.dispose();
  }
}

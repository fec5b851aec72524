/*
 * Finds the result for a dream's answers, asks for payment and then shows the character with what
 * the dream gave. buildUi either waits behind the shadow or, if the context already holds gifts,
 * unlocks at once. Buying and watching the ad both lead to unlock, which takes the gifts and fades
 * the shadow before showResult chooses the buttons. The field gifts is the sign that the result is
 * paid for, and both buttons for paying check it first. An ad that ends after the panel is gone
 * leads to a new panel with the gifts.
 */
import type { PanelContexts } from '../../../contracts/panels';
import type { DreamTestResultRow } from '../../../contracts/rows';
import { Logger } from '../../../core/Logger';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PROP, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { EFFECT_DB_ID } from '../../../data/constants/resourceIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { PanelDialogCat } from '../../../hub/cat/PanelDialogCat';
import { whenHome } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { CURRENCY } from '../../../tables/items';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { growIn, playUiBackOutFrom } from '../../../ui/effects/entrances';
import { INK } from '../../../ui/widgets/inks';
import { SimpleRichText } from '../../../ui/widgets/SimpleRichText';
import { FEELINGS, findResult, GUARDIAN, RABBIT_DREAM } from './dreams';
import { takeGifts } from './gifts';

const AD_POINT = 'dream_test_role_result_check';
const PRICE = 150;
const DUST = EFFECT_DB_ID['83_ui_loop_bgpartcile_01'];
const SHARE_SLOT = 50;
const CAT_SLOT = 48;

type Moment = 'shown' | 'bought' | 'ad' | 'left' | 'ok' | 'gift';
/** Statistics events, some with a value. Not every moment counts in both dreams. */
type Events = Readonly<Partial<Record<Moment, readonly [event: number, value?: number]>>>;
const GUARDIAN_EVENTS: Events = {
  shown: [70004, 0],
  bought: [70004, 1],
  ad: [70004, 2],
  left: [70004, 3],
  ok: [70005],
  gift: [70009],
};
/**
 * The value for leaving differs: 0 here, 3 in the other dream. Moments without an entry, shown and
 * gift, are not sent.
 */
const FEELINGS_EVENTS: Events = { bought: [61005, 1], ad: [61005, 2], left: [61005, 0], ok: [61006] };

const FADE = 0.3;
/** How far away things start to slide in. */
const FROM = { title: -300, buttons: 300, shadow: 600 };

const NODES = {
  cc_spriteTitle: 'Sprite',
  cc_labelTitle: 'Label',
  cc_boxBefore: 'Sprite',
  cc_spriteShadow: 'Sprite',
  cc_spriteUnlock: 'Sprite',
  cc_buttonBuyUnlock: 'UIButton',
  cc_buttonAdvUnlock: 'UIButton',
  cc_boxResult: 'Sprite',
  cc_imageRole: 'Sprite',
  cc_labelTitleRoleName: 'Label',
  cc_nodeBubble: 'Sprite',
  cc_labelTip: 'Label',
  cc_spriteDesc1: 'Sprite',
  cc_spriteDesc2: 'Sprite',
  cc_labelRoleName: 'Label',
  cc_spriteRightText: 'Sprite',
  cc_buttonOk: 'UIButton',
  cc_buttonGetReward: 'UIButton',
  cc_nodeParticle: 'Sprite',
  cc_buttonClose: 'UIButton',
} as const;

/** The character at the end of a dream. She is only a shadow until the player pays or watches an ad. */
export class PanelDreamTestResult extends withNodes(PanelBase3D<PanelContexts['PanelDreamTestResult']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /**
   * Undefined if no row fits the answers. The buttons for paying are hidden then, so the code
   * after a payment can rely on it.
   */
  private resultData: DreamTestResultRow | undefined;
  /** What the dream has given; null until it is paid for. */
  private gifts = this.context.gifts ?? null;
  /**
   * Gifts that are already there make a finished ad count for nothing, for example when the player
   * has bought the result in the meantime.
   */
  private readonly ad = this.own(new AskedAd(AD_POINT, () => !this.gifts && this.onAdWatched()));

  private get isRabbitDream() {
    return this.context.type === RABBIT_DREAM;
  }
  private report(moment: Moment) {
    const event = (this.isRabbitDream ? FEELINGS_EVENTS : GUARDIAN_EVENTS)[moment];
    if (event) GameStatistics.statisCommonEvent(...event);
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(DUST);
  }

  override buildUi() {
    this.report('shown');
    const { title, resultArr } = this.context;
    if (title) this.labelTitle.text = title;
    this.resultData = findResult(resultArr);
    if (!this.resultData) {
      // Without a result there is nothing to pay for.
      for (const { node } of [this.buttonAdvUnlock, this.buttonBuyUnlock]) node.visible = false;
      Logger.warn('不存在该结果', ...resultArr);
      return;
    }
    mgrSound.playSound('zlvsd_24');
    this.describe(this.resultData);
    this.playEffectOn(DUST, this.nodeParticle);
    // Gifts in the context mean that the ad was watched in an earlier panel, so no payment is
    // asked for again.
    if (this.gifts) return this.unlock();
    this.buttonAdvUnlock.node.visible = mgrAdv.offer(AD_POINT);
    this.slideIn();
  }
  private describe({ roleImg, name, desc }: DreamTestResultRow) {
    this.imageRole.loadImage(roleImg);
    this.labelRoleName.text = name;
    this.labelTitleRoleName.text = this.isRabbitDream ? name : `梦境-${name}`;
    if (this.isRabbitDream) this.labelTip.text = '我的情感你\n读懂了吗？';
    this.spriteDesc1.visible = !this.isRabbitDream;
    this.spriteDesc2.visible = this.isRabbitDream;
    // The table writes a line break as a backslash and an n, which become a real line break here.
    const text = `<color:${INK.plain}>${desc.replaceAll('\\n', '\n')}</>`;
    this.spriteRightText.addChild(new SimpleRichText(text, { fontSize: 24, lineHeight: 20 }));
  }
  private slideIn() {
    playUiBackOutFrom(this.spriteTitle, 0, FROM.title);
    playUiBackOutFrom(this.spriteUnlock, 0, FROM.buttons);
    playUiBackOutFrom(this.spriteShadow, FROM.shadow, 0, 0.3);
    growIn(this.buttonClose.node, { delay: 0.6 });
  }

  // Ways to pay.

  on_click_buttonBuyUnlock() {
    // The gifts are checked before pay is called, so a second tap cannot cost another 150
    // diamonds. If pay returns false, the shadow stays.
    if (this.gifts || !mgrAlert.pay(CURRENCY.diamond, PRICE)) return;
    this.report('bought');
    this.unlock();
  }
  on_click_buttonAdvUnlock() {
    if (!this.gifts) this.ad.play();
  }
  private onAdWatched() {
    this.report('ad');
    if (!this.isDisposed) return this.unlock();
    // If the player has left before the ad was over, she sees the result the next time that she is on the hub.
    const gifts = takeGifts(this.resultData!, this.isRabbitDream);
    this.gifts = gifts;
    // The new panel gets these gifts in its context, so its unlock does not take them again.
    whenHome(() => mgrAlert.openPanelLoading('PanelDreamTestResult', { ...this.context, gifts }));
  }

  private unlock() {
    // Gifts from the context are kept; they are only taken here if there are none yet.
    this.gifts ??= takeGifts(this.resultData!, this.isRabbitDream);
    // From here the player leaves by Ok or by the reward button, so a paid result is not reported
    // as left.
    this.buttonClose.node.visible = false;
    tween(this.spriteShadow, true)
      .to(FADE, PROP.ALPHA0)
      .call(() => this.isDisposed || this.showResult())
      .start();
  }
  private showResult() {
    this.boxBefore.visible = false;
    this.boxResult.visible = true;
    const { isNewPrint, balloon } = this.gifts!;
    // If there is a new print, it is shown before its balloon.
    const isBalloonNext = !isNewPrint && balloon !== null;
    if (!this.isRabbitDream && !isNewPrint) this.nodeBubble.visible = isBalloonNext;
    // With a new print, Ok leads to PanelDreamTestPrinting, which opens the balloon's screen
    // itself. Without one, a balloon brings up the reward button instead of Ok, and if there is no
    // balloon either, Ok closes the guardian's dream.
    this.buttonOk.node.visible = !isBalloonNext;
    this.buttonGetReward.node.visible = isBalloonNext;
    mgrAlert.tryOpenShare(this, SHARE_SLOT, '快和小伙伴们分享你的祈福结果吧！', '恭喜你完成了祈福！');
    PanelDialogCat.tryOpenPanel(CAT_SLOT);
  }

  // Ways out.

  on_click_buttonOk() {
    this.report('ok');
    // Passed on to the next screen, so this panel stays open until that one calls it.
    const fOnClose = () => this.close();
    if (this.isRabbitDream) {
      if (this.gifts!.hasChip) mgrAlert.openPanelLoading('PanelBeautifulRabbit', { fOnClose });
      else this.closeWith(this.context.fOnClose);
      return;
    }
    const { isNewPrint, balloon } = this.gifts!;
    const { printingId } = this.resultData!;
    if (isNewPrint) mgrAlert.openPanelLoading('PanelDreamTestPrinting', { printingId, balloon, fOnClose });
    else this.close();
  }
  on_click_buttonGetReward() {
    const rewardPartId = this.gifts?.balloon;
    if (!rewardPartId) return;
    this.report('gift');
    const fOnClose = () => this.close();
    mgrAlert.openPanelLoading('PanelDreamTestReward', { rewardPartId, fOnClose });
  }
  override on_click_buttonClose() {
    this.report('left');
    this.close();
  }

  /**
   * Ends what earlier screens began: the recording from PanelDreamTestTransition and the stage
   * from DreamTestPanel. It is done here and not in a button's handler because the panel can be
   * closed in several ways.
   */
  override dispose() {
    mgrVideoRecorder.stopRecordGameVideo();
    GameStatistics.statisOnStageEnd((this.isRabbitDream ? FEELINGS : GUARDIAN).stage);
    super.dispose();
  }
}

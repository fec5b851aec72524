import { mgrPart } from '../../avatar/parts/mgrPart';
import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { PanelContexts } from '../../contracts/panels';
import { numberTo, OPTION, scaleTo, tween } from '../../core/motion/tween';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { registry } from '../../core/registry';
import { mgrSound } from '../../core/sound/mgrSound';
import { ROLEIDX_NAME_MAP, STAFFID_NAME_MAP } from '../../data/constants/collectIds';
import { models } from '../../data/models/models';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { countLevelStep, LEVEL_STAGE, LEVEL_STEP } from '../../data/statistics/levels';
import { db } from '../../data/tables/db';
import { whenInFront } from '../../hub/game/afterGame';
import { mgrGame } from '../../hub/game/mgrGame';
import { mgrJumpPanel } from '../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../hub/mgrAlert';
import type { Sprite } from '../../platform';
import { GConfig } from '../../sdk/GConfig';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { ShareButton, ShareMode } from '../../services/share/ShareButton';
import { JUMP_PANEL } from '../../tables/codes';
import { CURRENCY } from '../../tables/items';
import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { withNodes } from '../../ui/base/withNodes';
import { growIn, playStampEffect } from '../../ui/effects/entrances';
import { middleOf } from '../../ui/helper/places';
import { CurrencyBar } from '../../ui/widgets/CurrencyBar';
import { openTanZhenZhen, showCollected } from './collectedNext';
import { DIAMONDS_FOR_AD, forgetOwedReward, payOwedReward } from './owedReward';
import { PHOTO_HEIGHT, PHOTO_WIDTH } from './photos';
import { ADD_SCORE, countedLevel, isSpecial, levelOf } from './shownLevel';

const SHARE_SLOT = 3;

/** Shares of the target score. Each of them is worth a star; for the first star, a single point is enough. */
const STAR_SHARES = [0, 0.5, 0.8, 1];

/** Seconds in which the score counts up, and seconds until each of the two chat lines appears. */
const COUNTING = 1;
const CHAT = { comment: 0.8, answer: 1.4 };
/**
 * Seconds until everything has been said and the last star has been seen. Then the reward comes, and the player may
 * leave.
 */
const SAID = 2.4;

/** The x at which the client's head and speech bubble wait, and the x to which they slide. */
const HEAD_X = { from: -900, to: -271 };
const SPEECH_X = { from: 400, to: -255 };

const SOUND = { star: 'zlvsd_02', message: 'fx_message', passed: 'zlvsd_17', failed: 'zlvsd_19' };

const NODES = {
  cc_topNode: 'Sprite',
  cc_labelScore: 'Label',
  cc_nodeStars: 'Sprite',
  cc_nodeRole: 'Sprite',
  cc_head: 'Sprite',
  cc_labelName: 'Label',
  cc_nodeSpeech: 'Sprite',
  cc_labelText: 'Label',
  cc_nodePhoto: 'Sprite',
  cc_photoMask: 'Sprite',
  cc_photo: 'Sprite',
  cc_imageFail: 'Sprite',
  cc_nodePlayer: 'Sprite',
  cc_labelPlayer: 'Label',
  cc_nodeNpc: 'Sprite',
  cc_labelNpc: 'Label',
  cc_headNpc: 'Sprite',
  cc_headPlayer: 'Sprite',
  cc_buttonOk: 'UIButton',
  cc_buttonClose: 'UIButton',
  cc_shareLayout: 'Sprite',
  cc_buttonFullScreenShare: 'Sprite',
} as const;

/** The client posts the doll's photo and says how she likes it; friends reply, and a reward comes. */
export class PanelFriends extends withNodes(PanelBase3D<PanelContexts['PanelFriends'] | null | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private shareButton: ShareButton | null = null;
  /** Whether the player has been offered an ad that wins the client over. That happens only once. */
  private isRemedyOffered = false;
  /** Whether an ad has won the client over after her first reply. */
  private isRemedied = false;
  private isPaid = false;

  private get roomType() {
    return this.context?.roomType;
  }
  private get level() {
    return levelOf(this.roomType)!;
  }
  private get result() {
    return mgrPart.partScoreResult;
  }

  override buildUi() {
    this.labelScore.font = GConfig.bmf_over;
    this.own(new CurrencyBar()).setParent(this.topNode);
    this.countLevel();
    const client = db.get_role_db(this.level.roleId);
    for (const head of [this.head, this.headNpc]) head.loadImage(client?.head);
    this.headPlayer.loadImage(mgrGame.head);
    this.labelName.text = client?.name ?? '';
    this.showTexts();
    this.playEntrance();
  }
  private countLevel() {
    const index = countedLevel(this.roomType);
    countLevelStep(index, LEVEL_STEP.clientAnswered);
    if (index > 0) GameStatistics.statisOnStageEnd(LEVEL_STAGE.clientLevel + index, Number(this.result.suc));
  }
  private get canBeRemedied() {
    const { suc, totalScore } = this.result;
    return !suc && !this.context?.bAd && totalScore < this.level.score && mgrAdv.getActive(ADD_SCORE);
  }
  /** An ad has changed the client's mind. Whatever the first reply had still to show is cancelled. */
  private refresh() {
    if (this.isDisposed) return;
    this.isRemedied = true;
    this.showTexts();
    this.playResult();
  }

  // The post and the chat.

  private showTexts() {
    const { level, result } = this;
    this.imageFail.visible = !result.suc;
    this.labelText.text = result.suc ? level.sucText : level.failText;
    this.labelPlayer.text = `我：${result.suc ? level.sucPlayerText : level.failPlayerText}`;
    this.labelNpc.text = `${this.labelName.text}  回复  我：${result.suc ? level.sucNpcText : level.failNpcText}`;
    this.showPhoto();
  }
  private showPhoto() {
    const { photo, photoMask } = this;
    photo.texture = mgrPart.roleTexture;
    const middle = { pivotX: PHOTO_WIDTH / 2, pivotY: PHOTO_HEIGHT / 2 };
    Object.assign(photo, middle, scaleTo(photoMask.width / PHOTO_WIDTH));
    photo.pos(photoMask.width / 2, photoMask.height / 2);
  }

  private playEntrance() {
    const { nodeRole, nodeSpeech, nodePhoto } = this;
    nodeRole.x = HEAD_X.from;
    nodeSpeech.x = SPEECH_X.from;
    tween(nodeRole).delay(0.3).to(0.5, { x: HEAD_X.to }, OPTION.BACK_OUT).start();
    tween(nodeSpeech).delay(0.3).to(0.3, { x: SPEECH_X.to }, OPTION.BACK_OUT).start();
    growIn(nodePhoto);
    this.playResult();
  }
  /** The score counts up and stamps the stars, the friends write one after the other, and then the reward comes. */
  private playResult() {
    const { totalScore } = this.result;
    tween(this.labelScore, true)
      .then(numberTo(COUNTING, 0, totalScore))
      .start();
    this.stampStars(totalScore / this.level.score);
    this.write(this.nodePlayer, CHAT.comment);
    this.write(this.nodeNpc, CHAT.answer);
    for (const node of [this.buttonOk.node, this.buttonClose.node, this.shareLayout]) node.visible = false;
    this.scheduleOnce(SAID, this.finish);
  }
  private stampStars(share: number) {
    for (const [index, star] of this.nodeStars.children.entries()) {
      star.visible = false;
      const wanted = STAR_SHARES[index]!;
      if (share < wanted) continue;
      const stamp = () => {
        star.visible = true;
        mgrSound.playSound(SOUND.star);
        playStampEffect(star, undefined, 0);
      };
      this.scheduleOnce((COUNTING * wanted) / Math.max(share, 1) + 0.2, stamp);
    }
  }
  private write(line: Sprite, delay: number) {
    growIn(line, { delay, seconds: 0.25 });
    this.scheduleOnce(delay, () => mgrSound.playSound(SOUND.message));
  }

  private offerShare() {
    this.shareButton ??= this.own(
      new ShareButton({
        shareNode: this.shareLayout,
        copIdx: SHARE_SLOT,
        fullButton: this.buttonFullScreenShare,
        buttonOK: this.buttonOk.node,
        buttonClose: this.buttonClose.node,
        panel: this,
        onClickClose: () => this.showOk(),
        onShared: () => this.scheduleOnce(0, this.showOk),
      }),
    );
    if (this.shareButton.shareMode === ShareMode.None) this.showOk();
  }
  private showOk() {
    for (const node of [this.buttonFullScreenShare, this.shareLayout, this.buttonClose.node]) node.visible = false;
    growIn(this.buttonOk.node);
  }

  // The reward, and the way on.

  /**
   * Everything has been said. If the client can still be won over, that question comes first and nothing else
   * meanwhile.
   */
  private finish() {
    whenInFront(this, () => this.offerRemedy());
  }
  private offerRemedy() {
    if (this.isRemedyOffered || !this.canBeRemedied) return this.conclude();
    this.isRemedyOffered = true;
    const conclude = () => {
      // The better reply has its own ending.
      if (!this.isDisposed && !this.isRemedied) this.conclude();
    };
    const context = { roomType: this.roomType, fOnClick: () => this.refresh(), fOnClose: conclude };
    mgrAlert.openPanelLoading('PanelOverRemedy', context);
  }
  private conclude() {
    if (this.result.suc) this.offerShare();
    else this.showOk();
    this.giveReward();
  }
  private giveReward() {
    const next = () => showCollected(() => this.close());
    if (!this.result.suc) {
      if (isSpecial(this.roomType)) return;
      mgrSound.playSound(SOUND.failed);
      return next();
    }
    if (this.isPaid) return;
    this.isPaid = true;
    forgetOwedReward();
    const { itemId, itemCount = 1 } = this.level;
    if (!isSpecial(this.roomType) && itemId) {
      // Its window has a fanfare of its own.
      mgrAlert.addAndAlert({ itemId, count: itemCount }, ITEM_REASON.clientLevel, next);
    } else mgrSound.playSound(SOUND.passed);
    if (this.context?.bAd || this.isRemedied) this.giveDiamonds();
    models.mGoal.commit('LEVEL_FINISH_COUNT');
    mgrAlert.letRibbonsFall();
  }
  private giveDiamonds() {
    models.mItem.addItem(CURRENCY.diamond, DIAMONDS_FOR_AD, ITEM_REASON.newLevelByAd);
    mgrAlert.playItemToCurrency(CURRENCY.diamond, middleOf(this.nodePhoto), DIAMONDS_FOR_AD);
  }

  on_click_buttonOk() {
    this.leave();
  }
  override on_click_buttonClose() {
    this.leave();
  }
  private leave() {
    const { mgrCollect } = registry;
    const { suc } = this.result;
    const close = () => this.close();
    if (!isSpecial(this.roomType)) {
      if (mgrCollect.getCollectRoleIdx() === ROLEIDX_NAME_MAP.TZZ) openTanZhenZhen(false, close);
      else mgrAlert.openInstead(this, 'PanelPhone');
    } else if (mgrCollect.getCollectStaffId() === STAFFID_NAME_MAP.YGZFZ) {
      mgrJumpPanel.jumpTo(JUMP_PANEL.UNLOCK_STAVES_YGZ, close, { bAddKey: suc });
    } else if (suc) mgrAlert.openInstead(this, 'PanelUnlockStaveYGZ', { bAddKey: true });
    else mgrAlert.openInstead(this, 'PanelPhone');
  }

  override dispose() {
    this.stopProcMsg();
    payOwedReward();
    GameStatistics.statisOnStageEnd(LEVEL_STAGE.client);
    if (isSpecial(this.roomType)) GameStatistics.statisOnStageEnd(LEVEL_STAGE.special, Number(this.result.suc), 1);
    super.dispose();
  }
}

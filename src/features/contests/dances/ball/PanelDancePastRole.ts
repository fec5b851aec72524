/*
 * Shows how far the player has come towards three dances of DANCE_ANSWER_ANIM_ID, and leads to the
 * answer that tells how to draw it. buildUi fills the progress bar and chooses between the show
 * button and the ad button. A watched ad stores the answer and opens it, and the jump button in
 * the answer goes on to the ball.
 */
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { DANCE_ANSWER_ANIM_ID } from '../../../../data/constants/features';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { placeRefusal } from '../../../../services/ads/placeRefusal';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { showCount } from '../../../../ui/helper/showCount';
import { stress } from '../../../../ui/widgets/inks';
import { SimpleRichText } from '../../../../ui/widgets/SimpleRichText';
import { keepAnswer } from './danceAnswers';
import { goToBall } from './goToBall';

const DANCES = 3;
const LIGHT = '199';
const TEXT_WIDTH = 278;

const NODES = {
  cc_nodeDesc: 'Sprite',
  cc_spriteDanceIcon: 'Sprite',
  cc_barMaskProgress: 'UIBarMask',
  cc_labelProgress: 'Label',
  cc_buttonShow: 'UIButton',
  cc_buttonAdv: 'UIButton',
  cc_buttonCancel: 'UIButton',
  cc_buttonClose: 'UIButton',
} as const;

/** The character who is won by three dances, and the dance that is named after her. */
export class PanelDancePastRole extends withNodes(PanelBase3D<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /**
   * The answer is kept even when the panel is already closing, so that the ad was not watched for
   * nothing. Only the opening of the answer is left out then.
   */
  private readonly ad = this.own(
    new AskedAd('dance_answer', () => {
      keepAnswer(DANCE_ANSWER_ANIM_ID);
      if (!this.isClosing) this.showAnswer();
    }),
  );

  private get isKnown() {
    const isTested = mgrGame.checkDanceIsTested(DANCE_ANSWER_ANIM_ID);
    return isTested || mgrGame.getRecordAdDanceAnswer(DANCE_ANSWER_ANIM_ID);
  }

  override buildUi() {
    const text = stress(24, '在舞会中跳出', `${DANCES}支舞`, '，\n即可缔结契约。');
    this.nodeDesc.addChild(new SimpleRichText(text, { align: 'center', width: TEXT_WIDTH, lineHeight: 8 }));

    // The record can go beyond the goal, so 5 dances still show as 3 of 3.
    const count = Math.min(mgrGame.getRecordDanceCount(DANCE_ANSWER_ANIM_ID), DANCES);
    showCount(this.barMaskProgress, this.labelProgress, count, DANCES);
    // An ad is asked for only while the answer is unknown, so the show button and the ad button
    // are not visible together.
    this.showButtons(this.isKnown, !this.isKnown && mgrAdv.offer('dance_answer'));
    this.registerMsg({
      ADV_SHOW_SUC: () => {
        if (this.isKnown) this.showButtons(true, false);
      },
    });

    // The light sits at the middle of the icon, moved 6 to the left and 5 up.
    const { width, height } = this.spriteDanceIcon;
    this.playEffectOn(LIGHT, this.spriteDanceIcon, width / 2 - 6, height / 2 - 5);
  }
  private showButtons(isKnown: boolean, hasAd: boolean) {
    this.buttonShow.node.visible = isKnown;
    this.buttonAdv.node.visible = hasAd;
    // The close button is hidden when placeRefusal returns true for the cancel button.
    this.buttonClose.node.visible = !placeRefusal(this.buttonCancel, this.buttonAdv, { isOffered: hasAd });
  }

  private showAnswer() {
    mgrAlert.openPanelLoading('PanelDanceAnswer', {
      danceAnimId: DANCE_ANSWER_ANIM_ID,
      fOnJump: () => goToBall(this),
    });
  }
  on_click_buttonShow() {
    this.showAnswer();
  }
  on_click_buttonAdv() {
    this.ad.play({ danceAnimId: DANCE_ANSWER_ANIM_ID });
  }
  on_click_buttonCancel() {
    this.close();
  }
}

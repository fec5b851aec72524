/*
 * Offers a locked garment in return for ads. The button plays an ad with the garment's model id,
 * the handler given to the ad passes that id on to be counted, and a message about a shown ad
 * either closes the panel or rewrites its label. Each step is reported under the same event.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { PanelDialogCat } from '../../../../hub/cat/PanelDialogCat';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { mgrDIY } from '../mgrDIY';

const CAT_SLOT = 24;
/** Statistics event of the offer. Its value is the step. */
const OFFER = 20717;
const STEP = { shown: 0, asked: 1, refused: 2 };

const NODES = {
  cc_imageRole: 'Sprite',
  cc_spritePart: 'Sprite',
  cc_labelAdv: 'Label',
  cc_buttonAdv: 'UIButton',
  cc_buttonCancel: 'UIButton',
} as const;

/** A character offers the garment that she wears, for one ad or more. */
export class PanelDIYPartAdv extends withNodes(PanelBase<PanelContexts['PanelDIYPartAdv']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /**
   * A request without a modelId yields false and counts nothing.
   */
  private readonly ad = this.own(
    new AskedAd('unlock_diy_part', ({ modelId }) => modelId !== undefined && mgrDIY.addModelAdvCount(modelId)),
  );

  /**
   * The row is taken to exist, and buildUi reads its icon at once, so open the panel only with a
   * modelId from the table.
   */
  private get garment() {
    return db.get_make_clothes_model_db(this.context.modelId)!;
  }

  override buildUi() {
    const { garment } = this;
    this.spritePart.loadImage(garment.icon);
    this.imageRole.loadImage(garment.roleTexture);
    this.refreshLabel();
    this.registerMsg({
      ADV_SHOW_SUC: () => {
        // One ad may not be enough: while the garment is locked, the panel stays open and shows
        // the new label.
        if (mgrDIY.isPartUnlocked(garment.id)) this.close();
        else this.refreshLabel();
      },
    });
    PanelDialogCat.tryOpenPanel(CAT_SLOT);
    GameStatistics.statisCommonEvent(OFFER, STEP.shown);
  }
  private refreshLabel() {
    this.labelAdv.text = mgrDIY.adLabelOf(this.garment);
  }

  on_click_buttonAdv() {
    GameStatistics.statisCommonEvent(OFFER, STEP.asked);
    this.ad.play({ modelId: this.context.modelId, bPrompt: true });
  }
  on_click_buttonCancel() {
    // Only this way out counts as a refusal; closing after the unlock doesn't pass here.
    this.closeWith(() => GameStatistics.statisCommonEvent(OFFER, STEP.refused));
  }
}

import { allParts, partsOf, usualParts } from '../../avatar/parts/outfits';
import type { PanelContexts } from '../../contracts/panels';
import type { PartId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { randomOne } from '../../core/tools/picks';
import { db } from '../../data/tables/db';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import { LevelEnd } from './LevelEnd';
import { PanelOverNormal } from './PanelOverNormal';
import { PanelPhoto } from './PanelPhoto';
import { ADD_SCORE } from './shownLevel';

const NODES = {
  cc_spriteIcon: 'Sprite',
  cc_labelDesc: 'Label',
  cc_buttonAdv: 'UIButton',
} as const;

/** The look is finished: for an ad, a part with great charm is added and the client is happy. */
export class PanelHighScoreArtifact extends withNodes(PanelBase<PanelContexts['PanelHighScoreArtifact']>, NODES) {
  override panelLayer = PANEL_LAYER.DIALOG;
  override panelStyle = PANEL_STYLE.fullScreen;

  private partId: PartId | null = null;
  private readonly levelEnd = new LevelEnd(this, () => this.showWithPart());

  override buildUi() {
    // Many of the usual parts stand for wearing nothing, such as no earrings.
    const usual = partsOf(usualParts());
    this.partId = randomOne(allParts().filter((partId) => !usual.includes(partId)));
    const part = db.get_item_db(this.partId);
    if (part) {
      this.spriteIcon.loadImage(part.icon);
      this.labelDesc.text = part.desc ?? part.name;
    }
    mgrAdv.statisVideoShow(ADD_SCORE);
  }

  private showWithPart() {
    if (this.partId) _G.sendMsg('SET_PART', { partId: this.partId });
    PanelPhoto.openPanel(() => this.close(), { roomType: this.context.roomType });
  }

  on_click_buttonAdv() {
    this.levelEnd.playAd();
  }
  override on_click_buttonClose() {
    if (!this.levelEnd.refuseAd()) return;
    // This dialog would hide the flash, and the client's answer.
    const close = () => this.close();
    PanelOverNormal.openPanel(() => {}, { roomType: this.context.roomType }, close);
  }

  override dispose() {
    super.dispose();
    _G.sendMsg('CLOSE_ROOM');
  }
}

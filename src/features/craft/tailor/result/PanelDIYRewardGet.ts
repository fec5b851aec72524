import type { PanelContexts } from '../../../../contracts/panels';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { ANIMATION_DB_ID } from '../../../../data/constants/resourceIds';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { addClickEvent } from '../../../../ui/helper/taps';
import { FashionShow, type ShowAct } from './FashionShow';

const GIVES: ShowAct = { body: ANIMATION_DB_ID.songli_songli, face: ANIMATION_DB_ID.face_songli_face_songli };
/** Seconds after which the show ends in any case. */
const PATIENCE = 10;

/** A character in her new dress gives the player a present. No way leads here yet. */
export class PanelDIYRewardGet extends PanelBase3D<PanelContexts['PanelDIYRewardGet']> {
  override panelStyle = PANEL_STYLE.fullScreen;

  private isPresentShown = false;

  override addPreloadRes(loader: ResLoader) {
    FashionShow.addPreloadRes(loader, this.context.roleId, [GIVES], this.context.partId);
  }
  override buildUi() {
    const { roleId, partId } = this.context;
    // Taps have a sound, but don't stop the show.
    addClickEvent(this.resNode, () => {});
    const show: FashionShow = this.own(
      new FashionShow(this, roleId, partId, () => show.play([GIVES], () => this.showPresent())),
    );
    this.scheduleOnce(PATIENCE, () => {
      if (!this.isPresentShown) this.close();
    });
  }
  private showPresent() {
    const { itemId } = this.context;
    if (!itemId) return this.scheduleOnce(0, () => this.close());
    this.isPresentShown = true;
    mgrAlert.alertItems({ itemId, count: 1 }, true, () => this.close());
  }

  override dispose() {
    super.dispose();
    this.context.fOnClick();
  }
}

/*
 * Lends a part for one ad and then sells it for more ads. `bTrySuc` tells the two stages apart: it
 * decides what `showOffer` displays and what the button asks `AskedAd` for. The answer comes back
 * to `onWatched`, which either lends the part or adds a step. The steps are counted in `mgrPart`,
 * not here, so they do not vanish with the panel.
 */
import type { PanelContexts } from '../../contracts/panels';
import type { PartId } from '../../contracts/rows';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { registry } from '../../core/registry';
import { randomOne } from '../../core/tools/picks';
import { listedCharacters, roleOf } from '../../data/tables/characters';
import { db } from '../../data/tables/db';
import { AskedAd } from '../../services/ads/AskedAd';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import { showCount } from '../../ui/helper/showCount';
import { mgrPart } from './mgrPart';

const NODES = {
  cc_imageRole: 'Sprite',
  cc_spritePart: 'Sprite',
  cc_titleFreePart: 'Sprite',
  cc_titleTrySuc: 'Sprite',
  cc_labelDesc: 'Label',
  cc_nodeProgress: 'Sprite',
  cc_barMaskProgress: 'UIBarMask',
  cc_labelProgress: 'Label',
  cc_buttonAdv: 'UIButton',
  cc_labelAdv: 'Label',
  cc_buttonCancel: 'UIButton',
} as const;

/** One ad lends a part to the doll. After that, a few more ads give it for good. */
export class PanelPartTryAdv extends withNodes(PanelBase<PanelContexts['PanelPartTryAdv']>, NODES) {
  override panelLayer = PANEL_LAYER.DIALOG;
  override panelStyle = PANEL_STYLE.overlay;

  /**
   * Starts true when the opener says that the part is already lent, which skips the first stage.
   */
  private bTrySuc = !!this.context.bTrySuc;
  private readonly ad = this.own(new AskedAd('try_part', (lent) => this.onWatched(lent)));

  override buildUi() {
    const part = db.get_item_db(this.context.partId);
    if (!part) return this.close(true);
    this.spritePart.loadImage(part.icon);
    const friend = roleOf(randomOne(listedCharacters()));
    if (friend) this.imageRole.loadImage(friend.image);
    this.showOffer();
  }
  private showOffer() {
    const { tryPartCount, get_part_try_count } = mgrPart;
    const { bTrySuc } = this;
    this.titleFreePart.visible = !bTrySuc;
    this.titleTrySuc.visible = this.nodeProgress.visible = bTrySuc;
    this.labelAdv.text = bTrySuc ? '想要' : '试用';
    // The number is what is still to be watched: with a limit of 3 and 1 ad counted, it says 2.
    this.labelDesc.text = bTrySuc
      ? `再看${get_part_try_count - tryPartCount}次广告可获得部件！`
      : '这个部件很适合你，快换上试试吧！';
    showCount(this.barMaskProgress, this.labelProgress, tryPartCount, get_part_try_count);
  }

  /**
   * An ad with a part lends that part; the makeup room takes care of it. An ad without one is a step towards owning the
   * part.
   */
  private onWatched(lent: PartId | void): boolean {
    // A refused loan returns false before anything has changed, so the panel stays in its first
    // stage.
    if (lent && !mgrPart.lendPart(lent)) return false;
    if (lent) this.bTrySuc = true;
    else mgrPart.addTryPartCount();
    // The lending ad adds no step itself. Until the goal is reached the panel is only redrawn, and
    // not even that once it is disposed.
    if (!mgrPart.isGetPartTry) {
      if (!this.isDisposed) this.showOffer();
      return true;
    }
    // The steps are used up by this part, so the count goes back before the part is handed over.
    mgrPart.resetTryPartCount();
    registry.mgrAlert.addAndAlert({ itemId: this.context.partId, count: 1 });
    this.close();
    return true;
  }

  on_click_buttonAdv() {
    // Passing the part asks for a loan; passing undefined makes `onWatched` count a step instead.
    this.ad.play(this.bTrySuc ? undefined : this.context.partId);
  }
  on_click_buttonCancel() {
    this.close();
  }
}

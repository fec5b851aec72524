/*
 * Presents a finished garment that turns beside the character in the tailor's room. One button
 * only closes the panel; the other saves the garment, puts it on and goes on to the wardrobe. The
 * garment's model is kept in a field from buildUi until dispose, because its endless tween and its
 * link to mgrDIY have to be ended by hand.
 */
import { RoleAvatar } from '../../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../../avatar/parts/mgrPart';
import type { PanelContexts } from '../../../../contracts/panels';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { clearTween, tween } from '../../../../core/motion/tween';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { Vector3 } from '../../../../platform';
import type { GModel } from '../../../../render/models/GModel';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { growIn } from '../../../../ui/effects/entrances';
import { mgrDIY } from '../../garments/mgrDIY';
import { Atelier } from '../Atelier';

/** The garment floats beside the character, smaller than in reality, and turns. */
const GARMENT = { place: new Vector3(0.35, 0.7, 0.5), size: 0.5, round: 20 };
const GROWS = 0.3;

const NODES = {
  cc_nodeBubble: 'Sprite',
  cc_buttonMake: 'UIButton',
  cc_buttonSave: 'UIButton',
} as const;

/** A new garment is finished: the player can keep it, and wear it at once. No way leads here yet. */
export class PanelMakeClothEnd extends withNodes(PanelBase3D<PanelContexts['PanelMakeClothEnd']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /**
   * Stays null if mgrDIY creates no model for the part. The panel then works without a garment,
   * and dispose has nothing to give back.
   */
  private garment: GModel | null = null;

  override addPreloadRes(loader: ResLoader) {
    Atelier.addPreloadRes(loader);
    mgrPart.addPartResList(mgrPart.partsWear, loader, true);
  }
  override buildUi() {
    this.own(new Atelier(this, 'ShopCamera'));
    const avatar = new RoleAvatar(null, (loaded) => loaded.playZaYang());
    this.own(this.scene3DBack.root.addChild(avatar));
    this.showGarment();
    mgrAlert.celebrate();
    growIn(this.nodeBubble, { seconds: GROWS });
  }
  private showGarment() {
    const garment = mgrDIY.createDrawedDIYPartModel(this.context.partId, this.resNode);
    this.garment = garment;
    if (!garment) return;
    const { place, size, round } = GARMENT;
    garment.setParent(this.scene3DBack.root);
    garment.setPosition(place);
    garment.setScale(size);
    // The turn is started in the callback because it works on the transform of the loaded model.
    garment.callIfLoaded(() => {
      const { transform } = garment;
      // The step is relative: each round adds 360 degrees and ends at the angle where it began, so
      // the repeats join without a jump.
      tween(transform)
        .repeatForever(tween<typeof transform>().by(round, { localRotationEulerY: 360 }))
        .start();
    });
  }

  on_click_buttonMake() {
    this.close();
  }
  on_click_buttonSave() {
    const { partId } = this.context;
    // The garment is saved before it is worn, so the worn part refers to something that is already
    // stored.
    mgrDIY.saveDiy(partId);
    mgrPart.setWearPart(partId);
    // The panel is closed by the callback of the loading screen and not right here.
    mgrAlert.openGameLoading('PanelDIYWardrobe', undefined, () => this.close());
  }

  override dispose() {
    if (this.garment) {
      // A tween that repeats forever does not end by itself, so it is cleared before its target
      // goes away.
      if (this.garment.callable) clearTween(this.garment.transform);
      // mgrDIY gets the model back before it is disposed of, and the base class cleans up last.
      mgrDIY.recoverPreviewDiyModel(this.garment);
      this.garment.dispose();
    }
    super.dispose();
  }
}

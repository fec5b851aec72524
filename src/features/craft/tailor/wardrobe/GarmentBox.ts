/*
 * Plays the opening of a present in a panel: a spine animation runs on a 2D node, and a 3D garment
 * appears at the place of another node. The constructor prepares both parts hidden, and open
 * starts a chain of timers on the panel that shows the garment and then fades in its real colours.
 * The static preload has to be given the same part id as the constructor, since both look up the
 * model through modelOf.
 */
import type { PartId } from '../../../../contracts/rows';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { SPINE_DB_ID } from '../../../../data/constants/resourceIds';
import { db } from '../../../../data/tables/db';
import { type Sprite, Vector3, Vector4 } from '../../../../platform';
import { createPart } from '../../../../render/models/createPart';
import type { GModel } from '../../../../render/models/GModel';
import type { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { SpineNode } from '../../../../ui/spine/SpineNode';

const OPENS = 'idle2';
const BOX = SPINE_DB_ID.ui_hezi;
const FLARE = 'eff_ui_box_flare';
/** Seconds after the box starts to open. */
const TIME = { rises: 1.3, fades: 0.6, fading: 1 };
/** The model is measured in metres, and its middle is above the ground. */
const SIZE = 3.1;
const MIDDLE = 0.8;
/** The garment loses its paint, and shows this plain colour. */
const PAINT = new Vector4(1, 0.62, 0.78, 1);

const modelOf = (partId: PartId) => db.get_item_db(partId)?.viewList?.[0];

/** A present opens, and an unpainted garment floats out of it. */
export class GarmentBox {
  private readonly box = new SpineNode(BOX);
  private readonly garment: GModel | null = null;

  static addPreloadRes(loader: ResLoader, partId: PartId) {
    loader.addSpine(BOX);
    loader.addParticleId(FLARE);
    loader.addModelId(modelOf(partId));
  }

  constructor(
    private readonly panel: PanelBase3D,
    private readonly places: { readonly box: Sprite; readonly garment: Sprite },
    partId: PartId,
  ) {
    places.box.addChild(this.box);
    this.box.visible = false;
    // The effect scene has to exist before the garment can be attached to its root.
    panel.createScene3DEffect();
    const modelId = modelOf(partId);
    // A part without a model leaves garment null. The box still opens and the flare still plays,
    // but nothing floats out.
    if (!modelId) return;
    this.garment = createPart(modelId);
    this.garment.setParent(panel.scene3DEffect.root);
    this.garment.hide();
  }

  open() {
    this.box.visible = true;
    this.box.play(OPENS, false);
    this.panel.scheduleOnce(TIME.rises, () => this.showGarment());
  }
  private showGarment() {
    const { panel, garment } = this;
    const place = panel.node2Camera(this.places.garment);
    const flare = panel.addEffect(FLARE);
    flare.setPosition(place);
    flare.play();
    if (!garment) return;
    garment.setScale(SIZE);
    // The middle of the model is 0.8 above its origin, which becomes 0.8 * 3.1 = 2.48 after
    // scaling. Lowering the origin by that much puts the middle, not the hem, on the marked place.
    garment.setPosition(new Vector3(place.x, place.y - MIDDLE * SIZE, -2));
    garment.show();
    garment.enableDisToWhite(true, PAINT);
    garment.setDisValue(1);
    // Counted from the opening of the box, the garment appears in the plain colour at 1.3 seconds,
    // starts to change at 1.9 and has its own colours at 2.9.
    panel.scheduleOnce(TIME.fades, () => garment.playColor2NormalAnim(TIME.fading, PAINT));
  }

  dispose() {
    this.garment?.dispose();
  }
}

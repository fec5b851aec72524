/** Garments that are shown without a doll, with their paint and ornament. */
import type { HangingId, ModelId } from '../../../contracts/rows';
import { mgrRes } from '../../../core/load/mgrRes';
import { db } from '../../../data/tables/db';
import { type Sprite, type Texture, Vector4 } from '../../../platform';
import { createPart } from '../../../render/models/createPart';
import type { GModel } from '../../../render/models/GModel';
import { PaintedMaterial } from '../../../render/paint/PaintedMaterial';
import { mainClothOf, showPaint } from '../../../render/paint/paintedCloth';
import type { MakeClothesStyleRow } from '../../../tables/make-clothes';
import type { Design } from './saved';

/**
 * Finds the ornament that hangs on a garment when it is replaced or removed. The keys are weak, so
 * an entry doesn't keep a discarded garment in memory.
 */
const ornaments = new WeakMap<GModel, GModel>();

/**
 * Returns the model without waiting for its files; the paint follows once they are loaded. The
 * result is null only if the modelId has no row.
 */
export function createPaintedModel({ modelId, paintCommands, decId }: Design, owner: Sprite): GModel | null {
  const garment = db.get_make_clothes_model_db(modelId);
  if (!garment) return null;
  const model = createPart(garment.modelId);
  model.callIfLoaded(() => {
    // The owner may be destroyed during loading, and paint must not be made for it then.
    if (owner.destroyed) return;
    model.own(new PaintedMaterial(paintCommands, owner)).showOn(mainClothOf(model.sharedMaterials));
  });
  hangOrnament(model, decId);
  return model;
}

export function createStyleModel(modelId: ModelId, style: MakeClothesStyleRow, owner: Sprite): GModel {
  const model = createPart(modelId);
  const color = db.get_paint_color_db(style.colorId);
  const print = db.get_paint_print_db(style.printingId);
  const show = (url: string, paint: (texture: Texture) => object) =>
    mgrRes.loadTexture2D(url, (texture) => {
      // The texture arrives later, or not at all if loading fails. By then the owner or the model
      // may be gone, so the cloth is left alone.
      if (!texture || owner.destroyed || model.isDisposed) return;
      // Tiling can reach past the edge of the texture, where the pattern has to start again.
      texture.wrapModeU = texture.wrapModeV = 'repeat';
      showPaint(mainClothOf(model.sharedMaterials), paint(texture));
    });
  model.callIfLoaded(() => {
    if (color) {
      const paintLayer1TilingOffset = new Vector4(...color.tillingOffset);
      // Colour and print use separate layers, and each is shown when its own texture arrives,
      // without waiting for the other.
      show(color.paint, (paintLayer1Texture) => ({ paintLayer1Texture, paintLayer1TilingOffset }));
    }
    if (print) {
      const paintLayer2TilingOffset = new Vector4(...print.tillingOffset2);
      show(print.paint, (paintLayer2Texture) => ({ paintLayer2Texture, paintLayer2TilingOffset }));
    }
  });
  hangOrnament(model, style.decorativeId);
  return model;
}

/** Puts an ornament on a garment, replacing the one before. */
export function hangOrnament(garment: GModel, id: HangingId | undefined) {
  // This comes before the lookup, so an undefined or unknown id leaves the garment bare.
  removeOrnament(garment);
  const row = db.get_paint_hangings_db(id);
  if (!row) return;
  const ornament = garment.own(createPart(row.modelId));
  ornaments.set(garment, ornament);
  // The garment owns the ornament from the start, but it is attached only once the garment has
  // loaded.
  garment.callIfLoaded(() => ornament.setParent(garment.node));
}
export function removeOrnament(garment: GModel) {
  // Does nothing if no ornament hangs there.
  ornaments.get(garment)?.dispose();
  ornaments.delete(garment);
}

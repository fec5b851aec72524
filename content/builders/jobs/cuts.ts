/**
 * Draws the cuts of a garment: the icon of each and of the whole garment, and for each the picture that says where
 * scissors work.
 */
import { cutIconOf, cutPictureOf } from '../../models/sewing/cutPictures';
import type { Cut } from '../../models/sewing/cuts';
import type { GarmentDesign } from '../../models/sewing/garment';
import { onAnyCore } from '../../pipeline/cores';

export default onAnyCore(import.meta.url, async (name: string) => {
  const { default: design } = (await import(`../../models/designs/garments/${name}`)) as { default: GarmentDesign };
  const { canvas, satin } = await design.shapes();
  const iconOf = (cut: Cut) => cutIconOf(canvas!, satin!, cut);
  return {
    whole: await iconOf(() => -1),
    cuts: await Promise.all(
      design.cuts.map(async (cut) => ({ picture: await cutPictureOf(canvas!, cut), icon: await iconOf(cut) })),
    ),
  };
});

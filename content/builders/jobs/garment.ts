/** Sews one design into its model file. For a dress it also paints its shadow on the skin. */
import { writeModel } from '../../../src/platform/files3d/write';
import { type Design, sewn, skinBelow } from '../../models/sewing/design';
import { onAnyCore } from '../../pipeline/cores';

interface Garment extends Omit<Parameters<typeof sewn>[0], 'design'> {
  /** The design's path from content/models/designs. */
  readonly source: string;
  readonly isDress: boolean;
}

export default onAnyCore(import.meta.url, async ({ source, isDress, ...settings }: Garment) => {
  const { default: design } = (await import(`../../models/designs/${source}`)) as { default: Design };
  const { model, whole } = await sewn({ design, ...settings });
  return { model: writeModel(model), skin: isDress ? await skinBelow(whole) : null };
});

/** Combs one hairstyle into its model file, with the shadow that it throws on the face. */
import { writeModel } from '../../../src/platform/files3d/write';
import { type Hairstyle, hair } from '../../models/hair/hair';
import { onAnyCore } from '../../pipeline/cores';

export default onAnyCore(import.meta.url, async (style: string, picture: string, options?: { isFixed: boolean }) => {
  const { default: design } = (await import(`../../models/hair/styles/${style}`)) as { default: Hairstyle };
  const { model, shadow } = await hair(design, picture, options);
  return { model: writeModel(model), shadow };
});

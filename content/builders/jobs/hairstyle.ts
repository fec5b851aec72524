/** Combs one hairstyle into a model file for each of its pictures, with its shadow on the face. */
import { writeModel } from '../../../src/platform/files3d/write';
import { type Hairstyle, hair } from '../../models/hair/hair';
import { onAnyCore } from '../../pipeline/cores';

export default onAnyCore(import.meta.url, async (style: string, pictures: string[], options?: { isFixed: boolean }) => {
  const { default: design } = (await import(`../../models/hair/styles/${style}`)) as { default: Hairstyle };
  const { models, shadow } = await hair(design, pictures, options);
  return { models: models.map(writeModel), shadow };
});

/** Shapes a creature into its model file, and paints its coat. */
import { writeModel } from '../../../src/platform/files3d/write';
import { type Creature, shapeCreature } from '../../models/creatures/creature';
import { webp } from '../../models/file/pictures';
import { onAnyCore } from '../../pipeline/cores';

/**
 * Takes only a file name and imports the creature itself. Model and coat come from the same
 * shaping and are returned together, already encoded for their files.
 */
export default onAnyCore(import.meta.url, async (file: string) => {
  const { default: creature } = (await import(`../../models/creatures/cast/${file}`)) as { default: Creature };
  const { model, coat } = await shapeCreature(creature);
  return { model: writeModel(model), coat: await webp(coat) };
});

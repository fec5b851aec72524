/** Every effect of content/effects has its row. */
import type { TableContent } from '../../src/tables/registry';
import { allEffects, effectFile } from '../effects/all';

const ids = Object.keys(await allEffects());
export default Object.fromEntries(
  ids.map((id) => [id, { id, res: effectFile(id) }]),
) satisfies TableContent<'effect_db'>;

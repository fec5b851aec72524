/** The waste of the sorting game, each thing with its bin. */
import { LAJI_KINDS } from '../../src/tables/accompany';
import type { TableContent } from '../../src/tables/registry';
import { thingPicture, things } from '../waste/things';

export default LAJI_KINDS.flatMap((typeName, type) =>
  things[typeName].map((thing) => ({
    type,
    typeName,
    name: thing.name,
    bSpe: !!thing.isSpecial,
    icon: thingPicture(thing),
  })),
) satisfies TableContent<'laji_db'>;

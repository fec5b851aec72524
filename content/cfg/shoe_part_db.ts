/** The parts of all shoes, and those of the feet that wear them. */
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { shoeParts } from '../shoes/parts';

export default byId(
  shoeParts.map(({ id, views }) => ({
    id,
    viewList: views.map(({ picture }) => picture.path),
    zOrderList: views.map(({ zOrder = 0 }) => zOrder),
  })),
) satisfies TableContent<'shoe_part_db'>;

import type { TableContent } from '../../src/tables/registry';
import { letters } from '../babies/names';

export default Object.fromEntries(
  letters.map((row) => [row.id, row]),
) satisfies TableContent<'make_baby_first_name_db'>;

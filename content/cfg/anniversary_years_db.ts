/** The years and months in which the player may have made her first contract. The game opened in autumn 2020. */
import type { TableContent } from '../../src/tables/registry';
import { byKey } from '../pipeline/byId';

const FIRST = { year: 2020, month: 9 };
const YEARS = 8;
const MONTHS = Array.from({ length: 12 }, (_, index) => index + 1);

export default byKey(
  'age',
  Array.from({ length: YEARS }, (_, index) => {
    const age = FIRST.year + index;
    return { age, month: index === 0 ? MONTHS.slice(FIRST.month - 1) : MONTHS };
  }),
) satisfies TableContent<'anniversary_years_db'>;

/*
 * Gives each print a row whose two pictures follow from its id; free prints start with an amount
 * of 1, others with 0.
 */
import type { TableContent } from '../../src/tables/registry';
import { printIcon, printPicture, prints } from '../garments/prints';
import { byId } from '../pipeline/byId';

export default byId(
  prints.map(({ id, name, desc, isFree }) => ({
    id,
    name,
    desc,
    icon: printIcon(id),
    paint: printPicture(id),
    tillingOffset2: [6, 6, 0, 0],
    defaultAmount: isFree ? 1 : 0,
  })),
) satisfies TableContent<'paint_print_db'>;

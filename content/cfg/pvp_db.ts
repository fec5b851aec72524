/*
 * Passes the ladder's matches on unchanged, checked against the table's type.
 */
import type { TableContent } from '../../src/tables/registry';
import { matches } from '../ladder/matches';

export default matches satisfies TableContent<'pvp_db'>;

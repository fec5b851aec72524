/*
 * Publishes the shared list of letters unchanged, as a table by id.
 */
import type { TableContent } from '../../src/tables/registry';
import { letters } from '../babies/names';
import { byId } from '../pipeline/byId';

export default byId(letters) satisfies TableContent<'make_baby_first_name_db'>;

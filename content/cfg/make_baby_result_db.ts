/*
 * Lets byPairs fill the table with what babiesOf gives for parents.
 */
import type { TableContent } from '../../src/tables/registry';
import { babiesOf, byPairs } from '../babies/parents';

export default byPairs(babiesOf) satisfies TableContent<'make_baby_result_db'>;

/*
 * Joins the signs of both parents, the first parent's signs leading.
 */
import type { TableContent } from '../../src/tables/registry';
import { byPairs } from '../babies/parents';

export default byPairs((first, second) => [
  ...first.signs,
  ...second.signs,
]) satisfies TableContent<'make_baby_second_name_db'>;

/** Those who can be under contract. */
import type { TableContent } from '../../../src/tables/registry';
import { characters, figureOf, headOf, roleOf } from '../../models/wardrobe/characters';

/** She is among the clients. */
const PLAYER = 'main';
const rows = Object.entries(characters).map(([index, { name }]) => ({
  id: roleOf(Number(index)),
  name,
  head: headOf(Number(index)),
  image: figureOf(Number(index)),
}));

export default Object.fromEntries(
  rows.filter(({ id }) => id !== PLAYER).map((row) => [row.id, row]),
) satisfies TableContent<'role_db'>;

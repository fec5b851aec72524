/** The characters who can be under contract. */
import type { TableContent } from '../../../src/tables/registry';
import { characters, headOf, largeFigureOf, roleOf } from '../../models/wardrobe/characters';
import { byId } from '../../pipeline/byId';
import { fightPlaceOf } from './fightPlaces';
import { requests } from './requests';
import { reviewPlaces } from './reviewPlaces';

/** The player's own character has her row in `clients.ts`. */
const PLAYER = 'main';
const rows = Object.entries(characters).map(([index, { name }]) => ({
  id: roleOf(Number(index)),
  name,
  head: headOf(Number(index)),
  image: largeFigureOf(Number(index)),
  text1: requests[roleOf(Number(index))],
  ...fightPlaceOf(Number(index)),
  ...reviewPlaces,
}));

export default byId(rows.filter(({ id }) => id !== PLAYER)) satisfies TableContent<'role_db'>;

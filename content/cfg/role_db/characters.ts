/** The characters who can be under contract. */
import type { TableContent } from '../../../src/tables/registry';
import { characters, headOf, largeFigureOf, roleOf } from '../../models/wardrobe/characters';
import { byId } from '../../pipeline/byId';
import { fightPlaceOf } from './fightPlaces';
import { requests } from './requests';
import { reviewPlaces } from './reviewPlaces';

const rows = Object.entries(characters).map(([key, { name }]) => {
  const character = Number(key);
  const id = roleOf(character);
  return {
    id,
    name,
    head: headOf(character),
    image: largeFigureOf(character),
    text1: requests[id],
    ...fightPlaceOf(character),
    ...reviewPlaces,
  };
});

/** The player's own character has her row in `clients.ts`. */
export default byId(rows.filter(({ id }) => id !== 'main')) satisfies TableContent<'role_db'>;

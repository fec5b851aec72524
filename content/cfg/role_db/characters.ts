/** The characters who can be under contract, among them the player's own. */
import type { TableContent } from '../../../src/tables/registry';
import { characters, headOf, largeFigureOf, roleOf } from '../../models/wardrobe/characters';
import { byId } from '../../pipeline/byId';
import { fightPlaceOf } from './fightPlaces';
import { requests } from './requests';

/**
 * Where the picture of a character is in the review of the second anniversary: in the choice, and on the last page.
 * Both are counted from the middle of the screen.
 */
const reviewPlaces = { posSclectRole: [-147, -470], posEndRole: [-175, -440] } as const;

export default byId(
  Object.entries(characters).map(([key, { name }]) => {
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
  }),
) satisfies TableContent<'role_db'>;

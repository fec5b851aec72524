/** The heads of the characters who can be under contract, in the same frames as those of the clients. */
import { tones } from '../../kit/theme/color';
import { characters, roleOf } from '../../models/wardrobe/characters';
import { namesOf } from '../../pipeline/namesOf';
import { portrait } from './clients';

const grounds = namesOf(tones);
/** The head of the player's own character is drawn in `clients.ts`. */
const PLAYER = 'main';

export default Object.keys(characters)
  .map(Number)
  .filter((index) => roleOf(index) !== PLAYER)
  .map((index) => portrait(roleOf(index), grounds[index % grounds.length]!));

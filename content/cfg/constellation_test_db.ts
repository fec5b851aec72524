/** The star signs. */
import type { TableContent } from '../../src/tables/registry';
import { figurePicture, signPicture, signs } from '../signs/signs';

/**
 * The order of the signs sets their ids from 1, and constellation_test_over_db counts the same
 * list in the same way.
 */
export default signs.map(({ name, words }, index) => ({
  id: index + 1,
  name,
  icon: signPicture(index + 1),
  texture: figurePicture(index + 1),
  desc: words,
})) satisfies TableContent<'constellation_test_db'>;

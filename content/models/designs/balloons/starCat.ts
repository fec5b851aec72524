/** The star that a night cat has caught. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'star',
  shape: 'cat',
  foil: 'night',
  small: ['lilac', 'sun'],
});

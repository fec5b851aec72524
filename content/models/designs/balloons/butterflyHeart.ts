/** A butterfly that has landed on a heart. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'butterfly',
  shape: 'heart',
  foil: 'pink',
  small: ['lilac', 'sun'],
});

/** A butterfly in the middle of a flower. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'butterfly',
  shape: 'flower',
  foil: 'mint',
  small: ['pink', 'sun'],
});

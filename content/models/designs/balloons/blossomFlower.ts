/** A blossom in a blossom. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'blossom',
  shape: 'flower',
  foil: 'berry',
  small: ['pink', 'cream'],
});

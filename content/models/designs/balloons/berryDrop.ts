/** A drop of strawberry juice. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'strawberry',
  shape: 'drop',
  foil: 'mint',
  small: ['berry', 'sun'],
});

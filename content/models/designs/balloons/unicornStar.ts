/** A unicorn that jumps over a star. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'unicorn',
  shape: 'star',
  foil: 'sun',
  small: ['lilac', 'sky'],
});

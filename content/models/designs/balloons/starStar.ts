/** A star within a star. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'star',
  shape: 'star',
  foil: 'lilac',
  small: ['sun', 'pink'],
});

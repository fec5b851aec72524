/** A rainbow that fits into a heart. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'rainbow',
  shape: 'heart',
  foil: 'sky',
  small: ['sun', 'berry'],
});

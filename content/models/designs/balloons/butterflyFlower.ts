/** A butterfly in the middle of a flower. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'butterfly',
  shape: 'flower',
  foil: ['#e8fff4', '#8fe6c6', '#3fb99a'],
  small: ['#ff9ec9', '#ffdc78'],
});

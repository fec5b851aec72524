/** A drop of strawberry juice. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'strawberry',
  shape: 'drop',
  foil: ['#e8fff4', '#8fe6c6', '#3fb99a'],
  small: ['#f9859f', '#ffdc78'],
});

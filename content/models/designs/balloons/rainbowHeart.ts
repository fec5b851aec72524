/** A rainbow that fits into a heart. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'rainbow',
  shape: 'heart',
  foil: ['#e6f5ff', '#8fcaff', '#4a8ee8'],
  small: ['#ffdc78', '#f9859f'],
});

/** A star within a star. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'star',
  shape: 'star',
  foil: ['#f2e8ff', '#c3a6ff', '#8a66e6'],
  small: ['#ffdc78', '#ff9ec9'],
});

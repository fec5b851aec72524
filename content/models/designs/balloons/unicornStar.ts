/** A unicorn that jumps over a star. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'unicorn',
  shape: 'star',
  foil: ['#fffbe0', '#ffdc78', '#f5a83c'],
  small: ['#c3a6ff', '#8fcaff'],
});

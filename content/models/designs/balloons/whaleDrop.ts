/** A whale in a drop of the sea. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'whale',
  shape: 'drop',
  foil: ['#e6fdff', '#7cdcea', '#2fa5c4'],
  small: ['#8fcaff', '#eef4ff'],
});

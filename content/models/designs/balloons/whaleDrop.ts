/** A whale in a drop of the sea. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'whale',
  shape: 'drop',
  foil: 'sea',
  small: ['sky', 'snow'],
});

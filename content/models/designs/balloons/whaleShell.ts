/** A whale that sings into a shell. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'whale',
  shape: 'shell',
  foil: 'coral',
  small: ['sea', 'cream'],
});

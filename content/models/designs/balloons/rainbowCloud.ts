/** A rainbow over its cloud. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'rainbow',
  shape: 'cloud',
  foil: 'snow',
  small: ['pink', 'mint'],
});

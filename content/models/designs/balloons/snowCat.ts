/** A cat with snow on its face. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'snow',
  shape: 'cat',
  foil: 'berry',
  small: ['snow', 'sky'],
});

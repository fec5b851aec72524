/** The rabbit of the full moon. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'rabbit',
  shape: 'moon',
  foil: 'moon',
  small: ['night', 'snow'],
});

/** A cat with snow on its face. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'snow',
  shape: 'cat',
  foil: ['#ffe4ea', '#f9859f', '#d8446c'],
  small: ['#eef4ff', '#8fcaff'],
});

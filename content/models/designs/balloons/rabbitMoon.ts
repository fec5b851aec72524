/** The rabbit of the full moon. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'rabbit',
  shape: 'moon',
  foil: ['#fffbe0', '#ffe48a', '#f6b648'],
  small: ['#6d6ad4', '#eef4ff'],
});

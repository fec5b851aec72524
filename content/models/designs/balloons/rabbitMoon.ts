/** The rabbit of the full moon. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'rabbit',
  shape: 'disc',
  foil: ['#a9a4f4', '#6d6ad4', '#40409c'],
  small: ['#ffdc78', '#eef4ff'],
});

/** A blossom in a blossom. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'blossom',
  shape: 'flower',
  foil: ['#ffe4ea', '#f9859f', '#d8446c'],
  small: ['#ff9ec9', '#fff2e2'],
});

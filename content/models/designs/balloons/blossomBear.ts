/** A bear with a blossom on its nose. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'blossom',
  shape: 'bear',
  foil: ['#ffffff', '#fff2e2', '#f2c9a8'],
  small: ['#f9859f', '#8fe6c6'],
});

/** A bear with a blossom on its nose. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'blossom',
  shape: 'bear',
  foil: 'cream',
  small: ['berry', 'mint'],
});

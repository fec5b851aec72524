/** A bear with a strawberry. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'strawberry',
  shape: 'bear',
  foil: 'pink',
  small: ['berry', 'mint'],
});

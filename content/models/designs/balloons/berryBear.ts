/** A bear with a strawberry. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'strawberry',
  shape: 'bear',
  foil: ['#ffe3f0', '#ff9ec9', '#f2609f'],
  small: ['#f9859f', '#8fe6c6'],
});

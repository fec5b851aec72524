/** A butterfly that has landed on a heart. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'butterfly',
  shape: 'heart',
  foil: ['#ffe3f0', '#ff9ec9', '#f2609f'],
  small: ['#c3a6ff', '#ffdc78'],
});

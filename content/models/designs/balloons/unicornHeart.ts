/** A unicorn on a heart. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'unicorn',
  shape: 'heart',
  foil: ['#f2e8ff', '#c3a6ff', '#8a66e6'],
  small: ['#8fe6c6', '#ff9ec9'],
});

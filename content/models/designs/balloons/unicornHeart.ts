/** A unicorn on a heart. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'unicorn',
  shape: 'heart',
  foil: 'lilac',
  small: ['mint', 'pink'],
});

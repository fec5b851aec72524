/** A rabbit that sleeps in a cloud. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'rabbit',
  shape: 'cloud',
  foil: 'sky',
  small: ['snow', 'pink'],
});

/** A rabbit that sleeps in a cloud. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'rabbit',
  shape: 'cloud',
  foil: ['#e6f5ff', '#8fcaff', '#4a8ee8'],
  small: ['#eef4ff', '#ff9ec9'],
});

/** A rainbow over its cloud. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'rainbow',
  shape: 'cloud',
  foil: ['#ffffff', '#eef4ff', '#b8c8f2'],
  small: ['#ff9ec9', '#8fe6c6'],
});

/** A snowflake in the shape of a star. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'snow',
  shape: 'star',
  foil: 'sky',
  small: ['snow', 'lilac'],
});

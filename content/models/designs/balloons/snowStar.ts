/** A snowflake in the shape of a star. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'snow',
  shape: 'star',
  foil: ['#e6f5ff', '#8fcaff', '#4a8ee8'],
  small: ['#eef4ff', '#c3a6ff'],
});

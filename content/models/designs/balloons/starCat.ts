/** The star that a night cat has caught. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'star',
  shape: 'cat',
  foil: ['#a9a4f4', '#6d6ad4', '#40409c'],
  small: ['#c3a6ff', '#ffdc78'],
});

/** A whale that sings into a shell. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'whale',
  shape: 'shell',
  foil: ['#fff0e4', '#ffba92', '#f47f5e'],
  small: ['#7cdcea', '#fff2e2'],
});

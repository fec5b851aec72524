/** A whale that sings into a shell. */
import { dreamBalloon } from '../../sewing/dreamBalloon';

export default dreamBalloon({
  print: 'whale',
  shape: 'shell',
  foil: ['#fff4ec', '#ffc4b0', '#f98a80'],
  small: ['#7cdcea', '#fff2e2'],
});

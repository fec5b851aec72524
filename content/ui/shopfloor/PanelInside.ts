/** The shop. Sometimes a mask is hidden in it. */
import { feature, hidden } from '../../kit';
import { accompanyFrame } from './frame';

export default accompanyFrame({
  // The doll stands closer than on the street.
  bubbleX: 92,
  own: [hidden(feature('theater', '面具', { name: 'buttonColorEggMianJu', left: 6, centerY: 40 }))],
});

/** The shop. Sometimes a mask is hidden in it. */
import { feature, group, hidden } from '../../kit';
import { accompanyFrame } from './frame';

// Nothing in the corners: the shop is full enough.
const corners = { left: group({}), right: group({}) };

export default accompanyFrame({
  corners,
  // The doll stands closer than on the street.
  bubbleX: 92,
  own: [hidden(feature('theater', '面具', { name: 'buttonColorEggMianJu', left: 6, centerY: 40 }))],
});

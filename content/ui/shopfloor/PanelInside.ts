/** The shop. Somewhere in it a mask may be hidden. */
import { feature, group, hidden } from '../../kit';
import { accompanyFrame } from './frame';

// The shop is full enough.
const corners = { left: group({}), right: group({}) };

export default accompanyFrame({
  corners,
  // She stands nearer than on the street.
  bubbleX: 92,
  own: [hidden(feature('theater', '面具', { name: 'buttonColorEggMianJu', left: 6, centerY: 40 }))],
});

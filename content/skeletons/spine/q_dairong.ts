/** 黛溶, the fairy of the evening sky. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  hair: ['long', 'blue'],
  fringe: 'full',
  eyes: ['gentle', 'violet'],
  outfit: ['starlight', 'navy', 'gold'],
  wears: ['tiara'],
});

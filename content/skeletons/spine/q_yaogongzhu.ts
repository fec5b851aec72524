/** 瑶公主, in her silk robe. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  hair: ['long', 'lilac'],
  fringe: 'full',
  eyes: ['gentle', 'blue'],
  outfit: ['hanfu', 'lilac', 'pink'],
  wears: ['blossom'],
});

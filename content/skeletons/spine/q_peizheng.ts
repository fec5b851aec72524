import { person } from '../../people/person';

export default person({
  kind: 'girl',
  hair: ['buns', 'midnight'],
  eyes: ['round', 'rose'],
  outfit: ['hanfu', 'red', 'gold'],
  wears: ['blossom', 'earrings'],
});

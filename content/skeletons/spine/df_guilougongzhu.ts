/** 裴筝 as a princess of the night, who dances on cakes. */
import { onCakes } from '../../people/motions/cakes';
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  hair: ['bob', 'pink'],
  fringe: 'full',
  eyes: ['round', 'rose'],
  outfit: ['petals', 'plum', 'rose'],
  wears: ['catEars', 'pearls'],
  motions: onCakes,
});

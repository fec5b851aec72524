/** 裴筝, who jumps higher than any cat. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  hair: ['bob', 'pink'],
  fringe: 'full',
  eyes: ['round', 'rose'],
  outfit: ['sailor', 'navy', 'lilac'],
  wears: ['catEars'],
});

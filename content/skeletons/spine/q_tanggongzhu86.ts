/** 棠公主, the fairy with whom every player begins. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  hair: ['long', 'blonde'],
  eyes: ['round', 'blue'],
  outfit: ['petals', 'pink', 'rose'],
  wears: ['crown', 'locket', 'wings'],
});

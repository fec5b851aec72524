/** The queen, who teaches the class of magic. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  age: 'grownUp',
  hair: ['ringlets', 'silver'],
  fringe: 'parted',
  eyes: ['almond', 'rose'],
  outfit: ['gown', 'rose', 'cream'],
  wears: ['crown', 'pearls'],
});

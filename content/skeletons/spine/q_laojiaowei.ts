/** The princess of the coral nest, who has fins for ears. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  hair: ['wavy', 'blue'],
  eyes: ['gentle', 'teal'],
  outfit: ['gown', 'rose', 'sky'],
  wears: ['tiara', 'finEars', 'pearls'],
});

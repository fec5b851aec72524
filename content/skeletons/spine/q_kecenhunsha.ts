/** 柯岑 as a bride. */
import { person } from '../../people/person';

/**
 * Keeps the schoolgirl's hair and eyes, so that she stays recognisable as a bride.
 */
export default person({
  kind: 'girl',
  hair: ['twintails', 'mint'],
  eyes: ['round', 'green'],
  outfit: ['gown', 'pearl', 'pink'],
  wears: ['veil', 'pearls'],
});

/** 柯岑, a schoolgirl. */
import { person } from '../../people/person';

/**
 * Hair and eyes match her bridal figure, so change both together.
 */
export default person({
  kind: 'girl',
  hair: ['twintails', 'mint'],
  eyes: ['round', 'green'],
  outfit: ['sailor', 'mint', 'gold'],
});

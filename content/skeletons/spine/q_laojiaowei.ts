/** 老娇薇, who grew up in the coral nest. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  hair: ['wavy', 'silver'],
  eyes: ['gentle', 'blue'],
  outfit: ['gown', 'pink', 'gold'],
  wears: ['glasses', 'pearls'],
});

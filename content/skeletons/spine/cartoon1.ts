/** 水之芮荞, who has come out of the sea for the ball. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  hair: ['wavy', 'blue'],
  fringe: 'swept',
  eyes: ['gentle', 'blue'],
  outfit: ['gown', 'sky', 'mint'],
  wears: ['pearls', 'finEars'],
});

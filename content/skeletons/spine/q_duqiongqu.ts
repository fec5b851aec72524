/** 毒琼蕖, who only looks stern. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  hair: ['long', 'cherry'],
  fringe: 'full',
  eyes: ['almond', 'rose'],
  outfit: ['pinafore', 'plum', 'rose'],
  wears: ['bow'],
});

/** 觅觅 finds whatever is lost. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  age: 'small',
  hair: ['bob', 'silver'],
  eyes: ['round', 'blue'],
  outfit: ['coat', 'cocoa', 'peach'],
  wears: ['sleuthCap', 'loupe'],
});

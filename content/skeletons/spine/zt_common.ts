/** The detective of the stories, unless the player has chosen another one for the case. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  hair: ['bob', 'chestnut'],
  eyes: ['bright', 'amber'],
  outfit: ['coat', 'cocoa', 'red'],
  wears: ['beret'],
});

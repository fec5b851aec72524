/** 熊熊 loves honey. */
import { person } from '../../people/person';

/**
 * To person() he is a small 'boy'; bearEars in wears make him a bear.
 */
export default person({
  kind: 'boy',
  age: 'small',
  skin: 'brown',
  hair: ['tousled', 'cocoa'],
  eyes: ['bright', 'amber'],
  outfit: ['dungarees', 'gold', 'red'],
  wears: ['bearEars'],
});

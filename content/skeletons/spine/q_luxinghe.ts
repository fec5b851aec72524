/** 陆星河, who counts the stars. */
import { person } from '../../people/person';

export default person({
  kind: 'boy',
  skin: 'brown',
  hair: ['tousled', 'cocoa'],
  eyes: ['calm', 'amber'],
  outfit: ['blazer', 'plum', 'gold'],
});

/** 甜甜 bakes the best cakes. */
import { person } from '../../people/person';

/**
 * The freckles are listed in wears beside the hat, not given with the skin.
 */
export default person({
  kind: 'boy',
  age: 'small',
  skin: 'rosy',
  hair: ['neat', 'blonde'],
  eyes: ['bright', 'blue'],
  outfit: ['dungarees', 'mint', 'rose'],
  wears: ['chefHat', 'freckles'],
});

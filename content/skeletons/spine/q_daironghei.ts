/** 暗影黛溶, the fairy of the night. */
import { onCakes } from '../../people/motions/cakes';
import { person } from '../../people/person';

/**
 * Takes the same cake motions as the princess of the night; her fringe is left to person().
 */
export default person({
  kind: 'girl',
  hair: ['wavy', 'midnight'],
  eyes: ['almond', 'violet'],
  outfit: ['starlight', 'plum', 'lilac'],
  wears: ['tiara', 'pearls'],
  motions: onCakes,
});

/** 少女琼蕖 in her apron. */
import { person } from '../../people/person';

/**
 * The outfit names `rose` twice, so its two colours are the same.
 */
export default person({
  kind: 'girl',
  hair: ['bob', 'pink'],
  fringe: 'full',
  eyes: ['round', 'rose'],
  outfit: ['pinafore', 'rose', 'rose'],
  wears: ['bow', 'earrings'],
});

/** 卓芸, who tells fortunes with wish cards. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  hair: ['bob', 'blue'],
  eyes: ['gentle', 'violet'],
  outfit: ['pinafore', 'sky', 'gold'],
  wears: ['starClip', 'earrings'],
});

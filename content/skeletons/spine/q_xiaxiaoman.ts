/** 夏小满, who is always in the sun. */
import { person } from '../../people/person';

export default person({
  kind: 'boy',
  skin: 'golden',
  hair: ['tousled', 'ginger'],
  eyes: ['bright', 'green'],
  outfit: ['dungarees', 'mint', 'gold'],
  wears: ['freckles'],
});

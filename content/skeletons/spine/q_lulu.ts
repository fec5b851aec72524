/** 鹿鹿 knows every flower of the wood. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  age: 'small',
  skin: 'brown',
  hair: ['long', 'chestnut'],
  fringe: 'parted',
  eyes: ['gentle', 'amber'],
  outfit: ['petals', 'gold', 'mint'],
  wears: ['antlers'],
});

/** 狐狐 has the finest nose of all detectives. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  age: 'small',
  skin: 'golden',
  hair: ['ponytail', 'ginger'],
  eyes: ['almond', 'green'],
  outfit: ['hanfu', 'red', 'gold'],
  wears: ['foxEars', 'loupe'],
});

/** 聂钿葵, when she uses her magic: a sunflower with wings. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  skin: 'golden',
  hair: ['ponytail', 'ginger'],
  eyes: ['almond', 'green'],
  outfit: ['petals', 'gold', 'mint'],
  wears: ['wreath', 'wings'],
});

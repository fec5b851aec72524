/** 浪浪 has sailed round the world in a bath. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  age: 'small',
  skin: 'golden',
  hair: ['puffs', 'cherry'],
  eyes: ['round', 'teal'],
  outfit: ['sailor', 'navy', 'red'],
  wears: ['bandana', 'loupe'],
});

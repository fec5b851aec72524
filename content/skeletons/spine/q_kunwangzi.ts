/** The prince of the eastern sea. */
import { person } from '../../people/person';

export default person({
  kind: 'boy',
  hair: ['neat', 'silver'],
  eyes: ['calm', 'teal'],
  outfit: ['prince', 'navy', 'gold'],
  wears: ['crown'],
});

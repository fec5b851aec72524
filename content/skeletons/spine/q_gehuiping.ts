/** 葛蕙萍, who bakes for everybody. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  hair: ['bob', 'chestnut'],
  fringe: 'full',
  eyes: ['round', 'brown'],
  outfit: ['pinafore', 'cocoa', 'rose'],
  wears: ['bow'],
});

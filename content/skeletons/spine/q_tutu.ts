/** 兔兔, who is always the first to come. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  age: 'small',
  hair: ['bob', 'pink'],
  eyes: ['round', 'rose'],
  outfit: ['pinafore', 'pink', 'mint'],
  wears: ['bunnyEars'],
});

/** 卓芸, who tells fortunes with wish cards. */
import { ARM, sway } from '../../people/motions/language';
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  hair: ['bob', 'blue'],
  eyes: ['gentle', 'violet'],
  outfit: ['pinafore', 'sky', 'gold'],
  wears: ['starClip', 'earrings'],
  motions: {
    /** Has fallen asleep on the ground. */
    doze: {
      seconds: 3.6,
      mood: 'asleep',
      rise: -50,
      tuck: 0.2,
      nod: 6,
      tilt: sway(8, 2),
      arms: ARM.atHeart,
      leftLeg: { swing: 78, knee: 8 },
      rightLeg: { swing: 88, knee: 12 },
    },
  },
});

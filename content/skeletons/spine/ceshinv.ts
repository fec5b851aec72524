/** The fairy who reads fates. In the ball of the fate test she floats, and is happy about each colour that falls in. */
import { ARM, arm, bounce, sway } from '../../people/motions/language';
import { person } from '../../people/person';

const floating = {
  leftLeg: { swing: sway(-8, 4), knee: sway(34, 6, 1, 0.1) },
  rightLeg: { swing: sway(8, 4, 1, 0.2), knee: sway(22, 6, 1, 0.3) },
};

export default person({
  kind: 'girl',
  hair: ['buns', 'pink'],
  eyes: ['round', 'violet'],
  outfit: ['petals', 'mint', 'gold'],
  wears: ['tiara', 'wings'],
  motions: {
    idle: {
      seconds: 3.6,
      mood: 'content',
      shift: 10,
      rise: sway(0, 7),
      tilt: sway(0, 4, 1, 0.1),
      arms: arm(sway(40, 5), sway(34, 5, 1, 0.1), 'open'),
      ...floating,
    },
    enjoy: {
      seconds: 0.9,
      mood: 'dazzled',
      shift: 10,
      rise: bounce(16),
      tilt: sway(0, 6),
      arms: ARM.up,
      ...floating,
    },
  },
});

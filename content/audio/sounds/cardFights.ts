/** The sounds of a card fight. */
import type { Sounds } from '../catalogue';
import { cardFights } from '../effects/cardFights';

/**
 * Takes arrives out first, or the spread below would also file it as kp_arrives.
 */
const { arrives, ...elements } = cardFights;

export default {
  kp_gongji: arrives,
  ...Object.fromEntries(Object.entries(elements).map(([element, sound]) => [`kp_${element}`, sound])),
} satisfies Sounds;

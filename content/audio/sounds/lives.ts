/** The life story. */
import type { Sounds } from '../catalogue';
import { lives } from '../effects/lives';
import { life } from '../pieces/life';

/**
 * Checked against Sounds, yet the type keeps its four exact keys.
 */
export default { bj_zzrs: life, xtzz_1: lives.glad, xtzz_2: lives.stars, xtzz_3: lives.card } satisfies Sounds;

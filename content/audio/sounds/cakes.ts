/*
 * Files two cake effects under the ids tiao and zhuang.
 */
import type { Sounds } from '../catalogue';
import { cakes } from '../effects/cakes';

export default { tiao: cakes.hop, zhuang: cakes.bump } satisfies Sounds;

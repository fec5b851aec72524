/*
 * Gives the quiz its two sounds: dui for right, cuo for wrong.
 */
import type { Sounds } from '../catalogue';
import { quiz } from '../effects/quiz';

export default { dui: quiz.right, cuo: quiz.wrong } satisfies Sounds;

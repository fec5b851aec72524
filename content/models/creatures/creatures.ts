/** Finds the creatures: each file of the folder `cast` exports one. */
import { sourcesIn } from '../../pipeline/sources';
import type { Creature } from './creature';

/** By the names of their files. */
export const allCreatures = () => sourcesIn<Creature>('content/models/creatures/cast');

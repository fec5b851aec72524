/** Finds the 3D figures. Each file of the folder `cast` exports some by name. */
import { gather } from '../../pipeline/sources';
import type { Figure } from './figure';

export const allFigures = () => gather<Figure>('figure', 'content/models/figures/cast');

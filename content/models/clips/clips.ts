/** All clips of the doll by their ids. Each file of this folder exports some as its default. */
import type { ClipFile } from '../../../src/platform/files3d/write';
import { gather } from '../../pipeline/sources';

export const allClips = () => gather<ClipFile>('clip', 'content/models/clips');
export const clipFile = (id: string) => `res/animation/${id}.lani`;

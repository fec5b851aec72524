import { readFileSync } from 'node:fs';
import type { PictureTable } from '../../src/platform/pictures/pictureTable';

/** Call this only when the content has been built. */
export const readPictureTable = (): PictureTable => JSON.parse(readFileSync('public/fileconfig.json', 'utf8'));

import sharp from 'sharp';
import { webp } from './pictures';

/**
 * A skin is soft everywhere, and several are on the graphics card at once: so it is stored with fewer pixels than it is
 * made with.
 */
export const smallSkin = (skin: Uint8Array) => webp(sharp(skin).resize({ width: 576 }));

import { loader, type Texture } from '../../platform';

/**
 * Soft repeating clouds, for things that dissolve and fires that flicker. The main scene loads the picture at the
 * start.
 */
export const cloudNoise = (): Texture | null => loader.getRes('res/texture/sf_noise_clouds_01.png', 'texture2D');

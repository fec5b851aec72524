/** Builds "res/font". */
import { makeBitmapFonts } from '../fonts/bitmapFonts';
import { makeBrowserFonts } from '../fonts/browserFonts';
import { Output } from '../pipeline/output';

/**
 * Makes the fonts for the browser and the bitmap fonts together into one output.
 */
const output = new Output('fonts');
await Promise.all([makeBrowserFonts(output), makeBitmapFonts(output)]);
output.finish();

/** A moon with a small star in its arm. */
import { stuff } from '../../sewing/materials';
import { moon, plate, star } from '../../sewing/metal';
import { ahead, onBosom, ornament } from '../../sewing/ornament';

export default ornament(() => ({
  gold: moon(onBosom(), ahead, 0.042, stuff.on('gold')),
  gem: plate(star(), onBosom(0.008, 0.004, 0.002), ahead, 0.019, 0.007, stuff.on('bead')),
}));

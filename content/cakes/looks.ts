/** The cakes of the two editions. */
import { oval, path } from '../art/svg';
import { clothTones } from '../people/colors';
import { bead, piece } from '../people/pen';
import type { CakeLook } from './cakeFigure';

const strawberry = () =>
  piece('M0,14 C-14,6 -16,-8 -8,-12 Q0,-15 8,-12 C16,-8 14,6 0,14Z', clothTones.rose) +
  path('M-9,-11 L-3,-15 L0,-20 L3,-15 L9,-11 Q0,-5 -9,-11Z', { fill: clothTones.mint.deep }) +
  oval(-5, -3, 1.2, 1.8, { fill: '#ffe9a8' }) +
  oval(4, -1, 1.2, 1.8, { fill: '#ffe9a8' }) +
  oval(-1, 5, 1.2, 1.8, { fill: '#ffe9a8' });
const blueberries = () => bead(-6, 0, 9, clothTones.navy) + bead(7, 2, 8, clothTones.sky);

export const strawberryCake: CakeLook = {
  sponge: clothTones.cream,
  cream: clothTones.pink,
  icing: clothTones.pearl,
  berry: strawberry,
};
export const chocolateCake: CakeLook = {
  sponge: clothTones.cocoa,
  cream: clothTones.cream,
  icing: clothTones.lilac,
  berry: blueberries,
};

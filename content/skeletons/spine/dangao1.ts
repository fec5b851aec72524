/** A chocolate cake of the night, with blueberries. */
import { cakeFigure } from '../../cakes/cakeFigure';
import { clothTones } from '../../people/colors';
import { bead } from '../../people/pen';

export default cakeFigure({
  sponge: clothTones.cocoa,
  cream: clothTones.cream,
  icing: clothTones.lilac,
  berry: () => bead(-6, 0, 9, clothTones.navy) + bead(7, 2, 8, clothTones.sky),
});

/** A cake with strawberries. */
import { oval, path } from '../../art/svg';
import { cakeFigure } from '../../cakes/cakeFigure';
import { clothTones } from '../../people/colors';
import { piece } from '../../people/pen';

const strawberry = () =>
  piece('M0,14 C-14,6 -16,-8 -8,-12 Q0,-15 8,-12 C16,-8 14,6 0,14Z', clothTones.rose) +
  path('M-9,-11 L-3,-15 L0,-20 L3,-15 L9,-11 Q0,-5 -9,-11Z', { fill: clothTones.mint.deep }) +
  oval(-5, -3, 1.2, 1.8, { fill: '#ffe9a8' }) +
  oval(4, -1, 1.2, 1.8, { fill: '#ffe9a8' }) +
  oval(-1, 5, 1.2, 1.8, { fill: '#ffe9a8' });

export default cakeFigure({
  sponge: clothTones.cream,
  cream: clothTones.pink,
  icing: clothTones.pearl,
  berry: strawberry,
});

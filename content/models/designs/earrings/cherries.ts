/** Two cherries on their stalks. */
import { below, earrings } from '../../sewing/ears';
import { stuff } from '../../sewing/materials';
import { beads, wire } from '../../sewing/metal';
import { ball } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

export default earrings(() => ({
  cloth: Shape.join(
    wire([below(0), below(0.016, -0.006, 0.006), below(0.036, -0.008, 0.01)], 0.0014, stuff.on('beadLight')),
    wire([below(0), below(0.02, 0.006, 0.004), below(0.048, 0.01, 0.004)], 0.0014, stuff.on('beadLight')),
    ball(below(0.006, 0.006), v(0.0085, 0.005, 0.003), { picture: stuff.on('beadLight'), columns: 7, rows: 5 }),
    beads([below(0.044, -0.008, 0.01), below(0.057, 0.011, 0.004)], 0.0112, stuff.on('bead')),
  ),
}));

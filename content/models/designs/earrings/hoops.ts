/** Wide golden rings with a bead. */
import { below, earrings, hook, OUT } from '../../sewing/ears';
import { stuff } from '../../sewing/materials';
import { beads, circle, wire } from '../../sewing/metal';
import { Shape } from '../../shape/Shape';

export default earrings(() => ({
  gold: Shape.join(hook(0.004), wire(circle(below(0.03), OUT, 0.026), 0.0026, stuff.on('gold'), true)),
  gem: beads([below(0.056), below(0.03)], 0.0058, stuff.on('bead')),
}));

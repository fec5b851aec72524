/** A moon that holds a drop. */
import { below, earrings, hook, OUT } from '../../sewing/ears';
import { stuff } from '../../sewing/materials';
import { moon } from '../../sewing/metal';
import { gem } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

export default earrings(() => ({
  gold: Shape.join(hook(0.01), moon(below(0.03), OUT, 0.021, stuff.on('gold'))),
  gem: gem(below(0.062), v(0.55, 0, 1), 0.008, { picture: stuff.on('gem'), tall: 1.7 }),
}));

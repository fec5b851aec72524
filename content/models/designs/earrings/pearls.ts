/** Three pearls, the largest at the bottom. */
import { below, earrings, hook } from '../../sewing/ears';
import { stuff } from '../../sewing/materials';
import { beads } from '../../sewing/metal';

export default earrings(() => ({
  gold: hook(0.05),
  gem: beads([below(0.014), below(0.026), below(0.044)], (i) => 0.0055 + i * 0.0026, stuff.on('pearl')),
}));

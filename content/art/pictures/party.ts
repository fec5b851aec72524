/** The party behind all that is won: its layers keep to the edges of the screen by themselves. */
import { screen } from '../../kit/theme/metrics';
import type { Picture } from '../picture';
import { beams, FEAST, feast, GARLAND, garland, halo, partySky } from '../scenes/party';

const BEAMS = 512;
const HALO = 560;

export default [
  {
    path: 'res/ui/party/sky.jpg',
    width: screen.maxWidth,
    height: screen.maxHeight,
    isSoft: true,
    draw: partySky,
  },
  { path: 'res/ui/party/beams.png', width: BEAMS, height: BEAMS, isSoft: true, draw: () => beams(BEAMS) },
  { path: 'res/ui/party/halo.png', width: HALO, height: HALO, isSoft: true, draw: () => halo(HALO) },
  { path: 'res/ui/party/garland.png', ...GARLAND, draw: garland },
  { path: 'res/ui/party/feast.png', ...FEAST, draw: feast },
] satisfies Picture[];

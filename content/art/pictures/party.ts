import { FULL_SCREEN, type Picture } from '../picture';
import { beams, FEAST, feast, GARLAND, garland, halo, partySky } from '../scenes/party';

const BEAMS = 512;
const HALO = 560;

export default [
  { path: 'res/ui/party/sky.jpg', ...FULL_SCREEN, isSoft: true, draw: partySky },
  { path: 'res/ui/party/beams.png', width: BEAMS, height: BEAMS, isSoft: true, draw: () => beams(BEAMS) },
  { path: 'res/ui/party/halo.png', width: HALO, height: HALO, isSoft: true, draw: () => halo(HALO) },
  { path: 'res/ui/party/garland.png', ...GARLAND, draw: garland },
  { path: 'res/ui/party/feast.png', ...FEAST, draw: feast },
] satisfies Picture[];

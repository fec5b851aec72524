/** What her face does while her body moves. */
import type { TableContent } from '../../src/tables/registry';

export default {
  'zjm-idle_01': { id: 'zjm-idle_01', faceAnims: ['face_hufu-face_idle01'] },
} satisfies TableContent<'animation_face_db'>;

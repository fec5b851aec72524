/** The fate test. */
import type { Sounds } from '../catalogue';
import { fateBall } from '../effects/fate';
import { doll } from '../voice/lines';

export default {
  ...fateBall,
  // The ball waits for its first colour.
  zlv_87: doll('invite', 'Drop in what your heart loves!'),
} satisfies Sounds;

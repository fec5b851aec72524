/** A soap bubble, whose lights always face the viewer. At size 1 a girl fits into it. */
import { inRoom, shine } from '../../effects/kit';
import type { ToneName } from '../../kit/theme/color';
import type { Thing } from '../language/things';

export const bubble = (tone: ToneName): Thing => ({
  tone,
  height: 1.9,
  floats: true,
  model: inRoom(shine('bubble', { size: 200, grow: [0, 0.97, 0.5, 1.02, 1, 0.97] })),
});

/** All clips of the doll, by their ids. */
import type { ClipFile } from '../../../src/platform/files3d/write';
import { everyday } from './everyday';
import { faces } from './faces';
import { games } from './games';
import { gestures } from './gestures';
import { holdings } from './holding';
import { clip } from './pose';
import { stand } from './stand';

export const clips: Readonly<Record<string, ClipFile>> = {
  'zjm-idle_01': clip(4, stand),
  ...everyday,
  ...games,
  ...gestures,
  ...holdings,
  ...faces,
};

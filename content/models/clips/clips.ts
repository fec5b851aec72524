/** All clips of the doll, by their ids. */
import type { ClipFile } from '../../../src/platform/files3d/write';
import { faceClip } from './face';
import { gestures } from './gestures';
import { holdings } from './holding';
import { clip } from './pose';
import { stand } from './stand';

export const clips: Readonly<Record<string, ClipFile>> = {
  'zjm-idle_01': clip(4, stand),
  ...gestures,
  ...holdings,
  'face_hufu-face_idle01': faceClip({ duration: 2, looping: true }),
  'face_hufu-face_zhayan': faceClip({ duration: 0.4, shut: [[0.04, 0.2]] }),
};

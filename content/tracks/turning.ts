/** Things to collect turn on the spot, by one clip that all tracks share. */
import type { ClipFile, NodeFile } from '../../src/platform/files3d/write';

const SECONDS = 2.4;
const quarters = [0, 1, 2, 3, 4];

export const turningFile = {
  path: 'res/model/track/turning.lani',
  clip: {
    duration: SECONDS,
    looping: true,
    tracks: [
      {
        path: [],
        part: 'rotation',
        times: Float32Array.from(quarters, (quarter) => (quarter / 4) * SECONDS),
        values: Float32Array.from(
          quarters.flatMap((quarter) => [0, Math.sin((quarter * Math.PI) / 4), 0, Math.cos((quarter * Math.PI) / 4)]),
        ),
      },
    ],
  } satisfies ClipFile,
};

/** The look of a thing that turns. */
export const turning = (mesh: NodeFile['mesh']): NodeFile => ({
  name: 'look',
  children: [
    {
      name: 'turning',
      mesh,
      animator: { layers: [{ name: '', default: 'turn', states: [{ name: 'turn', clip: turningFile.path }] }] },
    },
  ],
});

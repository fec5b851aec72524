import type { ClipFile, Track } from '../../../src/platform/files3d/write';
import { lazily } from '../../pipeline/lazily';

/** Calculates the tracks of a clip only when somebody needs them: the tables contain only its length. */
export function lazyClip(duration: number, makeTracks: () => readonly Track[]): ClipFile {
  const tracks = lazily(makeTracks);
  return {
    duration,
    get tracks() {
      return tracks();
    },
  };
}

/** The same clip, repeated without end. */
export const repeated = (clip: ClipFile): ClipFile => ({
  duration: clip.duration,
  get tracks() {
    return clip.tracks;
  },
  looping: true,
});

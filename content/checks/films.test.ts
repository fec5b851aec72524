/*
 * Builds tiny films from a doll, a heart and one set of cues, and compares what `checkFilm` says
 * about them. Films that keep the rules must give an empty list, and films that break one must
 * give the matching fault. Two tests also look into what `produce` makes of a film: its tracks,
 * and the times of its magic.
 */
import { expect, test } from 'vitest';
import type { FilmCues } from '../../src/scripts/timeline/cues';
import { after, doll, type Film, film, gem, prop, type Shot, shot } from '../films/language';
import { poses } from '../films/language/poses';
import { produce } from '../films/making/produce';
import { namesOf } from '../pipeline/namesOf';
import { motion } from '../rooms/props/motion';
import { checkFilm } from './films';

/**
 * The film waits in frames 20 to 65 and goes on at 66, so a shot may start at 66, but not at 30.
 */
const cues = {
  figures: [{ path: 'stage/doll' }],
  stops: [{ window: [20, 65], jump: 66, finger: [100, 0] }],
} as const satisfies FilmCues;
const her = doll(cues.figures[0], 'pink');
const heart = prop('heart', gem('heart', 'pink'));
/**
 * Rises from 0 to 1 at half of the clip and sinks back to 0, so that its end meets its beginning.
 */
const bob = (node: string) => motion(1.3, (share) => ({ [node]: { place: [0, Math.sin(share * Math.PI), 0] } }));
const filmOf = (...shots: Shot[]) => film(cues, undefined, 90, shots);
const plain = filmOf(shot(0, 'push', her));

test.each(namesOf(poses))('a window closes in the pose %s, whatever moves into it', (pose) => {
  const acts = [
    after(12, her.does(pose, 'joy')),
    her.glides([0, 1, 0]),
    her.spins(1),
    her.magic('burst'),
    heart.invites(),
  ];
  // An empty list also proves that the film has sound, since silence is a fault of its own.
  expect(checkFilm('test', filmOf(shot(0, 'circle', her, ...acts), shot(66, 'pull', her, her.does('wave'))))).toEqual(
    [],
  );
});

test.each<[string, Film]>([
  ['nothing in it can be heard', plain],
  ['there is no node "stage/doll"', filmOf(shot(0, 'push', heart))],
  ['there is no node "mirror"', { ...plain, cues: { ...cues, nodes: ['mirror'] } }],
  ['there is no node "heart/wing"', filmOf(shot(0, 'push', her, heart.plays(bob('wing'))))],
  ['it has 66 frames, but code jumps to frame 66', { ...plain, frames: 66 }],
  ['no shot begins at frame 0', filmOf(shot(5, 'push', her))],
  ['frame 30, inside a window', filmOf(shot(0, 'push', her), shot(30, 'pull', her))],
  ['comes after its end', filmOf(shot(0, 'push', her, after(15, her.does('wave'))), shot(10, 'pull', her))],
  [
    'cuts off "stage/doll"',
    { ...filmOf(shot(0, 'push', heart, her.does('wave'), her.glides([0.3, 0, 0], 5))), backdrop: 'garden' },
  ],
  ['the window 20 to 65 jerks', filmOf(shot(0, 'push', her, after(30, her.does('wave'))))],
])('the check says: %s', (fault, broken) => {
  // Looks for one fault among all of them, because a film here can have several: the one without a
  // mirror is silent too.
  expect(checkFilm('test', broken).join('\n')).toContain(fault);
});

test.each(['plays', 'repeats'] as const)('a prop %s a clip of any length, and the window closes', (verb) => {
  const film = filmOf(shot(0, 'push', her, heart[verb](bob('mesh')), her.sounds('toy_bell')));
  const tracks = Object.values(produce('test', film).clips).flatMap((clip) => clip.tracks);
  // The heart must really come within 0.05 of its full height; a prop that stood still would close
  // the window as well.
  expect(Math.max(...tracks.find(({ path }) => path.at(-1) === 'mesh')!.values)).toBeCloseTo(1, 1);
  expect(checkFilm('test', film)).toEqual([]);
});

test('magic that would end inside a window lasts until the end of the window, so that it does not start again each time', () => {
  const { timeline } = produce('test', filmOf(shot(0, 'push', her, her.magic('burst'))));
  expect(timeline.controlTrackList[0]?.clipList).toMatchObject([{ start: 0, end: 2.2 }]);
});

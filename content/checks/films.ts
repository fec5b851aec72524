/** Each film must contain everything in its cues, be heard, and its windows must close without a jerk. */
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { NodeFile, Track } from '../../src/platform/files3d/write';
import type { FilmCues } from '../../src/scripts/timeline/cues';
import { allFilms } from '../films/films';
import { type Act, Doll, Prop } from '../films/language/cast';
import { type Film, FPS } from '../films/language/film';
import { valueOfTrack } from '../films/making/movingParts';
import { type Production, produce } from '../films/making/produce';
import { Schedule } from '../films/making/Schedule';
import { Staging } from '../films/making/Staging';
import { filesBelow } from '../pipeline/filesBelow';

/** A millimetre, or about a tenth of a degree. */
const UNSEEN = 0.001;

/**
 * Lists the paths below this node without its own name: a child `stage` that holds `doll` gives
 * `stage` and `stage/doll`.
 */
const pathsBelow = ({ children = [] }: NodeFile): string[] =>
  children.flatMap((child) => [child.name, ...pathsBelow(child).map((path) => `${child.name}/${path}`)]);

/**
 * Compares what the cues and the timeline name with the nodes of the produced scene. Figures are
 * found by their full path, but the cues' `nodes` by the last part alone, wherever the node is.
 */
function missingNodes({ cues }: Film, { timeline, scene, clips }: Production): string[] {
  const paths = new Set(['', ...pathsBelow(scene.root)]);
  const names = new Set([...paths].map((path) => path.split('/').at(-1)));
  const { animationTrackList, activationTrackList, cinemachineTrackList, controlTrackList } = timeline;
  const driven = [...animationTrackList, ...activationTrackList, ...cinemachineTrackList, ...controlTrackList].flatMap(
    ({ owner, clipList }) => [owner, ...clipList.flatMap(({ camera, parent }) => [camera, parent])],
  );
  // Tracks owned by the root, whose path is empty, name their nodes by paths from the root, as
  // `paths` does. Tracks of other owners are left out here.
  const onRoot = animationTrackList.filter(({ owner }) => owner === '').flatMap(({ clipList }) => clipList);
  const moved = onRoot.flatMap(
    ({ assetPath }) => clips[assetPath ?? '']?.tracks.map(({ path }) => path.join('/')) ?? [],
  );
  // The test of `path` drops the empty path of the root, and cameras and parents that a clip
  // doesn't have.
  const lackedPaths = [...cues.figures.map(({ path }) => path), ...driven, ...moved].filter(
    (path) => path && !paths.has(path),
  );
  const lackedNames = (cues.nodes ?? []).filter((name) => !names.has(name));
  return [...lackedPaths, ...lackedNames].map((node) => `there is no node "${node}"`);
}

function faultsOfTime(film: Film): string[] {
  const schedule = new Schedule(film);
  const faults: string[] = [];
  if (film.shots[0]?.frame !== 0) faults.push('no shot begins at frame 0');
  for (const jump of [...film.cues.stops.map((stop) => stop.jump), ...(film.cues.jumps ?? [])]) {
    // Frames count from 0, so a film of 66 frames ends with frame 65, and a jump to 66 is too far.
    if (jump >= film.frames) faults.push(`it has ${film.frames} frames, but code jumps to frame ${jump}`);
  }
  for (const { from, cut, acts } of schedule.shots) {
    if (cut <= from) faults.push(`the shot at frame ${from} is never seen`);
    // `cut` is the first frame after the shot: if it starts at 0 and is cut at 10, a delay of 9 is
    // in time, and one of 10 is not.
    if (acts.some(({ delay }) => from + delay >= cut)) {
      faults.push(`an act of the shot at frame ${from} comes after its end`);
    }
  }
  for (const { from } of [...schedule.shots, ...schedule.acts]) {
    const window = schedule.windowAround(from);
    // A window repeats while the film waits, so what begins inside it would begin again each time.
    // Its last frame is allowed: in a window of 20 to 65, frame 30 is a fault and 65 isn't.
    if (window && from < window.to) faults.push(`something begins at frame ${from}, inside a window`);
  }
  return faults;
}

/** Every screen must show who appears, who acts while the film waits, and the animal that a shot follows. */
function faultsOfPicture(film: Film): string[] {
  if (!film.backdrop) return [];
  const schedule = new Schedule(film);
  const staging = new Staging(schedule);
  const animals = film.cues.figures.flatMap((cue) => ('animal' in cue ? cue.path : []));
  return schedule.shots.flatMap((shot) => {
    const waits = schedule.stopIn(shot) !== undefined;
    // A doll counts when an act shows her, or when she takes a pose in a shot with a stop. If both
    // happen she is listed twice, and `checkFilm` drops the double.
    const isSeen = (act: Act) => (act.kind === 'show' && act.isShown) || (act.kind === 'pose' && waits);
    const dolls = shot.acts.flatMap((act) => (isSeen(act) && act.actor instanceof Doll ? act.actor : []));
    const pets = shot.subjects.filter((actor) => actor instanceof Prop).filter(({ path }) => animals.includes(path));
    return [
      ...dolls.filter((doll) => staging.isCutOff(doll, shot)).map(({ cue }) => cue.path),
      ...pets.filter((pet) => !staging.showsAnimal(pet, shot)).map(({ path }) => path),
    ].map((path) => `the shot at frame ${shot.from} cuts off "${path}" on some screens`);
  });
}

/**
 * Tells whether a track has different values at two frames, which `FPS` turns into seconds. A
 * single axis that is off by 0.001 or more is enough.
 */
function differs(track: Track, start: number, end: number): boolean {
  const before = valueOfTrack(track, start / FPS);
  const after = valueOfTrack(track, end / FPS);
  const isNear = (sign: number) => before.every((value, axis) => Math.abs(value - sign * after[axis]!) < UNSEEN);
  // A quaternion and its negative are the same rotation.
  return !isNear(1) && !(track.part === 'rotation' && isNear(-1));
}

function jerks({ cues }: Film, { clips }: Production): string[] {
  return cues.stops.flatMap(({ window: [start, end] }) =>
    Object.entries(clips).flatMap(([url, { tracks }]) => {
      // Only the first such track of a clip is named for each window; others in the same clip may
      // jerk too.
      const track = tracks.find((each) => differs(each, start, end));
      return track ? `the window ${start} to ${end} jerks: ${track.part} of "${track.path.join('/')}" in ${url}` : [];
    }),
  );
}

export function checkFilm(name: string, film: Film): string[] {
  const production = produce(name, film);
  const faults = [
    ...(production.timeline.soundTrackList.length ? [] : ['nothing in it can be heard']),
    ...missingNodes(film, production),
    ...faultsOfTime(film),
    ...faultsOfPicture(film),
    ...jerks(film, production),
  ];
  // Several tracks can lack the same node, and the set then reports it once.
  return [...new Set(faults)].map((fault) => `film ${name}: ${fault}`);
}

/** The rows of all features, each with the name of its film. */
async function allCues(): Promise<[name: string, cues: FilmCues][]> {
  const files = filesBelow('src').filter((file) => file.endsWith('/filmCues.ts'));
  // `import` would take a path such as `src/...` for the name of a package, so each becomes a file
  // URL first.
  const modules: { FILM_CUES: Record<string, FilmCues> }[] = await Promise.all(
    files.map((file) => import(pathToFileURL(resolve(file)).href)),
  );
  return modules.flatMap(({ FILM_CUES }) => Object.entries(FILM_CUES));
}

export async function checkFilms(): Promise<string[]> {
  const films = await allFilms();
  // Compares the objects themselves: a film must use the very cues that the feature exports. A
  // copy with equal values counts as unwritten, just like a film that doesn't exist.
  const unwritten = (await allCues()).filter(([name, cues]) => films[name]?.cues !== cues);
  return [
    ...unwritten.map(([name]) => `film ${name}: content/films/reels has no film of this name with its cues`),
    ...Object.entries(films).flatMap(([name, film]) => checkFilm(name, film)),
  ];
}

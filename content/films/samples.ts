/** Small films that show everything in the language. They are only made for the sheet of stills. */
import type { FilmCues } from '../../src/scripts/timeline/cues';
import { namesOf } from '../pipeline/namesOf';
import { backdrops } from './backdrops/backdrops';
import { cameraMoves } from './language/cameraMoves';
import { doll, prop } from './language/cast';
import { faces } from './language/faces';
import { after, type Film, film, type Shot, shot } from './language/film';
import { type MagicName, magics } from './language/magic';
import { poses } from './language/poses';
import { gem } from './language/things';
import { sampleThings } from './sampleThings';

/**
 * Builds sample films and pairs them with the frames and captions of their stills. The backdrops
 * get a film each, while poses, moves, things and magic go through oneByOne, which lines up one
 * shot per table entry in a single film. Frames of stills are therefore counted from the start of
 * the film, not of the shot.
 */
export interface Sample {
  readonly film: Film;
  readonly stills: readonly { readonly frame: number; readonly caption: string }[];
}

const cues = { figures: [{ path: 'doll', role: 1 }], stops: [] } as const satisfies FilmCues;
/**
 * For the film of things, whose shots hold a prop and no doll.
 */
const WITHOUT_DOLLS: FilmCues = { figures: [], stops: [] };
const her = doll(cues.figures[0], 'pink');

/** One shot of this many frames for each entry of a table, with stills at these frames of it. */
function oneByOne<Name extends string>(
  table: Readonly<Record<Name, unknown>>,
  frames: number,
  moments: number[],
  shotOf: (frame: number, name: Name, index: number) => Shot,
  cast: FilmCues = cues,
): Sample[] {
  const names = namesOf(table);
  const shots = names.map((name, index) => shotOf(index * frames, name, index));
  // With 24 frames per shot and the moment 21, the third name starts at 48 and its still is at 69.
  // A moment must stay below the length of a shot, or its caption would land on the next entry.
  const stills = names.flatMap((caption, index) =>
    moments.map((moment) => ({ frame: index * frames + moment, caption })),
  );
  return [{ film: film(cast, 'stars', names.length * frames, shots), stills }];
}

const star = prop('star', gem('star', 'gold'), { at: [0.35, 0.6, 0.3] });
/** These are too small to be visible on a doll. */
const FOR_PROPS: readonly MagicName[] = ['stardust', 'invite', 'shimmer'];
const faceNames = namesOf(faces);

/**
 * The backdrop stills at 45 and 60 lie on either side of the cut at 50, so both framings are seen.
 * Poses take the faces in turn and start over when these run out.
 */
export const samples: Readonly<Record<string, readonly Sample[]>> = {
  backdrops: namesOf(backdrops).map((name) => ({
    film: film(cues, name, 70, [shot(0, 'wide', her, her.does('welcome')), shot(50, 'still', her)]),
    stills: [45, 60].map((frame) => ({ frame, caption: name })),
  })),
  poses: oneByOne(poses, 24, [21], (frame, pose, index) =>
    shot(frame, 'still', her, her.does(pose, faceNames[index % faceNames.length])),
  ),
  moves: oneByOne(cameraMoves, 20, [2, 18], (frame, move) => shot(frame, move, her)),
  things: oneByOne(
    sampleThings,
    50,
    [15, 40],
    (frame, name) => {
      const [thing, clip] = sampleThings[name]!;
      // A thing without a middle, or with a middle of 0, is lifted by 0.9.
      const shown = prop(name, thing, { at: [0, thing.middle ? 0 : 0.9, 0] });
      const acts = clip ? [shown.plays(clip)] : [];
      // The wait of 49 keeps the vanishing behind the later still, at 40.
      return shot(frame, 'circle', shown, shown.appears(), acts, after(49, shown.vanishes()));
    },
    WITHOUT_DOLLS,
  ),
  magic: oneByOne(magics, 90, [9, 40], (frame, magic) =>
    shot(frame, 'still', her, (FOR_PROPS.includes(magic) ? star : her).magic(magic)),
  ),
};

/** A piano as long as the stage: she hops over its keys, and each lights up with its note. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, FPS, film, prop, shot } from '../language';
import { floorPiano, keyAt, pianoPlays } from '../things/piano';
import { trinket, trinketRing } from '../things/small';

const cues = FILM_CUES.tzz_gangqin_qiyue;
/** Frames from one key to the next. */
const STEP = 15;
const KEY_TOP = 0.1;
const onKey = (key: number) => [keyAt(key), KEY_TOP, 0.25] as const;
const her = doll(cues.figures[0], 'rose', { at: onKey(0) });
const piano = prop('piano', floorPiano('rose'));
const note = prop('note', trinket('note', 'gold'), { at: [0.6, 1.9, 0.4] });
const notes = prop('notes', trinketRing('note', 'rose'), { at: [0, 0.5, 0] });
const sinks = (...keys: number[]) => piano.plays(pianoPlays(keys, STEP / FPS));
const sounds = (...keys: number[]) => [sinks(...keys), ...keys.flatMap((key, step) => after(step * STEP, piano.sounds(`film_key${key}`)))];
/** She hops from key to key, one at each step of the piano's clip. */
const hops = (...keys: number[]) => keys.flatMap((key, step) => after(step * STEP, her.leaps(onKey(key), STEP - 2)));

export default film(cues, 'stage', 480, [
  shot(0, 'wide', her, sinks(0, 1, 2), her.does('skip', 'laugh'), hops(1, 2, 3), her.magic('notes')),
  shot(48, 'still', her, her.does('dance', 'smile'), note.appears(), note.invites()),
  shot(121, 'wide', her, note.magic('quietBurst', 'gold'), note.vanishes(), her.does('skip', 'joy'), sounds(4, 5, 6, 5, 4), hops(4, 5, 6, 5, 4), her.magic('notes', 'gold')),
  shot(200, 'overhead', her, her.does('twirl', 'laugh'), her.spins(2), sounds(3, 2, 1, 2), hops(3, 2, 1, 2), her.magic('waves')),
  shot(266, 'still', her, her.does('curtsy', 'wink'), note.appears(), note.invites()),
  shot(354, 'circle', her, note.magic('quietBurst', 'gold'), note.vanishes(), her.does('cheer', 'joy'), sounds(3, 4, 5, 4), hops(3, 4, 5, 4), notes.appears(), notes.spins(1), notes.glides([0, 1.5, 0])),
  shot(420, 'hero', her, her.does('idol', 'laugh'), her.magic('fireworks', 'pink'), her.magic('notes')),
]);

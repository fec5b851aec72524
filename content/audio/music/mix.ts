import { INSTRUMENTS, PERCUSSION } from '../instruments';
import { integrated } from '../master/loudness';
import { chorus } from '../sound/chorus';
import { hertzOf } from '../sound/pitch';
import { between, type Random, randomOf } from '../sound/random';
import { echo } from '../sound/reverb';
import { gainOf, place, type Sound, samples } from '../sound/sound';
import { beatsOf, type Note, perform } from './perform';
import type { Piece, Player } from './piece';

const TUNE_LOUDNESS = -24;
const USUAL_ECHO = 0.25;

/**
 * A loop lasts a whole number of steps of this many seconds. Each step contains five MP3 frames, so the end of a loop
 * is encoded exactly like the moment before its start, and a whole number of samples at every common rate.
 */
const STEP = 0.18;

/** The length of a piece's loop. The tempo changes by up to a thousandth to make it fit. */
export const loopSeconds = (piece: Piece): number => Math.round((beatsOf(piece) * 60) / piece.tempo / STEP) * STEP;

/** Plays a piece as a ring: sounds that continue after its end are added to its start. */
export function mix(piece: Piece): Sound {
  const notes = perform(piece);
  const dry = new Float32Array(samples(loopSeconds(piece)));
  const toRoom = new Float32Array(dry.length);
  for (const [name, player] of Object.entries(piece.players)) {
    const own = notes.filter((note) => note.player === name);
    const part = play(piece, player, own, randomOf(name));
    const gain = gainOf(TUNE_LOUDNESS + player.level - integrated(part));
    place(dry, part, 0, gain);
    place(toRoom, part, 0, gain * (player.echo ?? USUAL_ECHO));
  }
  place(dry, echo(toRoom, piece.room, true), 0);
  return dry;
}

/** One player alone. Small differences in time and force keep it from sounding like a machine. */
function play(piece: Piece, player: Player, notes: Note[], random: Random): Sound {
  const part = new Float32Array(samples(loopSeconds(piece)));
  const beat = loopSeconds(piece) / beatsOf(piece);
  for (const note of notes) {
    const late = player.falters ? between(random, 0, 0.09) : between(random, -0.004, 0.006);
    const at = (piece.lead ?? 0) + swung(note.at, piece.swing ?? 0) * beat + late;
    const force = Math.min(1, note.force * between(random, 0.93, 1.05));
    place(part, sound(player, note, note.beats * beat, force, random), at, 1, true);
  }
  return player.chorus ? chorus(part) : part;
}

function sound(player: Player, note: Note, seconds: number, force: number, random: Random): Sound {
  if (player.reads === 'beat') return PERCUSSION[player.plays](force, random);
  const beside = player.falters ? between(random, -0.9, 0.8) : 0;
  return INSTRUMENTS[player.plays](hertzOf(note.key! + beside), seconds * 0.96, force, random);
}

function swung(beats: number, swing: number): number {
  const whole = Math.floor(beats + 1e-6);
  const part = beats - whole;
  const half = 0.5 + swing;
  return whole + (part <= 0.5 ? part * 2 * half : half + (part - 0.5) * 2 * (1 - half));
}

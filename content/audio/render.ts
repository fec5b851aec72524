/** Makes the sounds of the catalogue. */
import { effects, music, voices } from './catalogue';
import { LEVELS } from './master/levels';
import { masterLoop, masterOnce } from './master/master';
import { tidied } from './master/tidy';
import { encodeLoop, encodeShort } from './mp3/encode';
import { mix } from './music/mix';
import type { Sound } from './sound/sound';
import { speak } from './voice/speak';

/** The finished sound. For music this is one turn of its loop. */
export function render(id: string): Sound {
  if (music[id]) return masterLoop(mix(music[id]), LEVELS.music);
  if (effects[id]) return masterOnce(tidied(effects[id].play(), 0.25), LEVELS[effects[id].level]);
  if (voices[id]) return masterOnce(tidied(speak(voices[id]), 0.04), LEVELS.voice);
  throw new Error('not in the catalogue');
}

export const renderFile = async (id: string): Promise<Uint8Array> =>
  music[id] ? encodeLoop(render(id)) : encodeShort(render(id));

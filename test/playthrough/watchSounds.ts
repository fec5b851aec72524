/** Sounds must not cover each other: one that starts again and again grows to a roar, and two voices are a babble. */
import type { Game } from './Game';

/** A child hears at most this many new sounds in a second. */
const MOST_STARTS = 12;
/** The longest voice, in seconds. */
const LONGEST_VOICE = 2.2;

/**
 * Notes what is heard besides music. Reports a sound that starts too often, two voices at once, and a voice whose
 * speaker is still behind the curtain.
 */
export function watchSounds({ heard, inside, registry }: Game, tell: (text: string) => void) {
  const { PanelGameLoading1, sound, Timer } = inside;
  const { playSound, stopSound, stopAllSound } = sound;
  const idOf = (url: string) => url.replace(/^.*\/|\.mp3$/g, '');
  const starts = new Map<string, number[]>();
  let voice = { id: '', time: 0 };
  const where = () => registry.mgrPanel.getDialogViewStack().at(-1)?.panelName;

  sound.playSound = function (this: typeof sound, url, loops) {
    const id = idOf(url);
    const now = Timer.elapsed;
    heard.add(id);
    const recent = (starts.get(id) ?? []).filter((time) => time > now - 1);
    starts.set(id, [...recent, now]);
    if (recent.length === MOST_STARTS) tell(`The sound ${id} starts again and again on ${where()}`);
    if (id in registry.db.get_voice_db_map()) {
      if (registry.mgrPanel.findPanel(PanelGameLoading1)?.bg.alpha === 1) tell(`${id} speaks behind the curtain`);
      if (voice.id && now - voice.time < LONGEST_VOICE) tell(`${voice.id} and ${id} speak at once on ${where()}`);
      voice = { id, time: now };
    }
    playSound.call(this, url, loops);
  };
  sound.stopSound = function (this: typeof sound, url) {
    if (idOf(url) === voice.id) voice.id = '';
    stopSound.call(this, url);
  };
  sound.stopAllSound = function (this: typeof sound) {
    voice.id = '';
    stopAllSound.call(this);
  };
}

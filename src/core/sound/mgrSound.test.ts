/*
 * Runs `mgrSound` against mocked playback and loading, so that the requests it passes on can be
 * counted. A load answers at once or, for urls with "lost", never, which leaves the url in the
 * loading set. The manager is static and its state outlives a test, so the hook before each test
 * stops everything and reads the saved volumes again.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { loader, sound } from '../../platform';
import { passTime } from '../../platform/testing';
import { partly } from '../partly';
import { registry } from '../registry';
import { FileRecord } from '../save/FileRecord';
import { SAVED } from '../saved';
import { mgrSound } from './mgrSound';

const playSound = vi.spyOn(sound, 'playSound').mockReturnValue();
const playMusic = vi.spyOn(sound, 'playMusic').mockReturnValue();
const voice = { id: '', speaker: 'doll' };
const heard = () => playSound.mock.calls.map(([url]) => url.slice('res/audio/'.length));
// Files with "lost" in their names never arrive, as on a bad connection.
vi.spyOn(loader, 'load').mockImplementation((url, _type, loaded) => {
  if (!url.includes('lost')) loaded?.(null);
});

// `onload` takes its voices from here, so `playSound` treats just `hello` and `bye` as voices.
registry.db = partly({ get_voice_db_map: () => ({ hello: voice, bye: voice }) });

beforeEach(() => {
  // This also forgets the start times; otherwise a `click` from the previous test could be less
  // than 0.1 seconds old, and the new one would be dropped.
  mgrSound.stopAll();
  playSound.mockClear();
  mgrSound.onload();
});

test('music that is playing continues if it is requested again', () => {
  for (const id of ['hub', 'hub', 'room']) mgrSound.playMusic(id);
  expect(playMusic.mock.calls).toEqual([['res/audio/hub.mp3'], ['res/audio/room.mp3']]);
});

test('an effect that does not arrive silences no other', () => {
  // No time passes between the calls, so the second `lost` falls within the shortest pause.
  for (const id of ['lost', 'lost', 'click']) mgrSound.playSound(id);
  expect(heard()).toEqual(['lost.mp3', 'click.mp3']);
});

test('while a sound loads slowly, the last request counts, because the first one is soon too old', () => {
  const stop = vi.spyOn(sound, 'stopSound');
  mgrSound.playSound('lostBark');
  // This is beyond the shortest pause, so the second request gets through, finds the url still
  // loading and stops it before starting anew.
  passTime(0.9);
  mgrSound.playSound('lostBark');
  expect(heard()).toEqual(['lostBark.mp3', 'lostBark.mp3']);
  expect(stop.mock.calls).toEqual([['res/audio/lostBark.mp3']]);
  stop.mockRestore();
});

// `stopAll` keeps `talkId`, so a voice played in an earlier test would add a stop call here.
test('a voice ends the previous one, whoever plays it', () => {
  const stop = vi.spyOn(sound, 'stopSound');
  for (const id of ['hello', 'click', 'bye']) mgrSound.playSound(id);
  expect(stop.mock.calls).toEqual([['res/audio/hello.mp3']]);
  mgrSound.playTalk('anySound');
  expect(stop.mock.lastCall).toEqual(['res/audio/bye.mp3']);
});

test('a sound that was stopped is heard if it is requested again at once, even while it loads', () => {
  for (const id of ['click', 'lostWord']) {
    mgrSound.playSound(id);
    mgrSound.stopSoundAll();
    mgrSound.playSound(id);
  }
  expect(heard()).toEqual(['click.mp3', 'click.mp3', 'lostWord.mp3', 'lostWord.mp3']);
});

// Requests for `tick` come every 0.04 seconds, and those at 0, 0.12, 0.24 and 0.36 are played:
// four. `tock` is requested every 0.15 seconds and played at 0, 0.6 and 1.2, which makes seven.
test('a sound starts again only when it can be heard as a new one, or after a longer pause', () => {
  for (let i = 0; i < 10; i++) {
    mgrSound.playSound('tick');
    passTime(0.04);
  }
  expect(heard()).toHaveLength(4);
  for (let i = 0; i < 10; i++) {
    mgrSound.playSoundIfTimeout('tock', 'default_click', 0.5);
    passTime(0.15);
  }
  expect(heard()).toHaveLength(7);
});

test("pauses silence everything until the last reason is gone, and leave the player's switches alone", () => {
  mgrSound.soundEnabled = false;
  mgrSound.pauseSound();
  mgrSound.pauseMusic('film');
  expect([sound.musicVolume, sound.soundVolume]).toEqual([0, 0]);
  mgrSound.resumeSound();
  // The default reason is gone from both switches, but 'film' still holds the music.
  expect(sound.musicVolume).toBe(0);
  mgrSound.resumeMusic('film');
  expect([sound.musicVolume, sound.soundVolume]).toEqual([1, 0]);
  expect(FileRecord.getData(SAVED.sound)).toEqual({ musicVolume: 1, effectVolume: 0 });
  mgrSound.onload();
  expect([mgrSound.musicEnabled, mgrSound.soundEnabled]).toEqual([true, false]);
});

test('a volume survives a pause and a restart', () => {
  mgrSound.setMusicVomue(0.4);
  mgrSound.pauseMusic();
  expect([sound.musicVolume, mgrSound.getMusicVolmue()]).toEqual([0, 0.4]);
  mgrSound.resumeMusic();
  // Reads the record again as a restart does; the pause never wrote its 0 there.
  mgrSound.onload();
  expect(sound.musicVolume).toBe(0.4);
});

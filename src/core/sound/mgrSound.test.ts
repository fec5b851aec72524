import { beforeEach, expect, test, vi } from 'vitest';
import { loader, sound } from '../../platform';
import { passTime } from '../../platform/testing';
import { FileRecord } from '../save/FileRecord';
import { SAVED } from '../saved';
import { Timer } from '../Timer';
import { mgrSound } from './mgrSound';

const playSound = vi.spyOn(sound, 'playSound').mockReturnValue();
const playMusic = vi.spyOn(sound, 'playMusic').mockReturnValue();
const heard = () => playSound.mock.calls.map(([url]) => url.slice('res/audio/'.length));
// Files with "lost" in their names never arrive, as on a bad connection.
vi.spyOn(loader, 'load').mockImplementation((url, _type, loaded) => {
  if (!url.includes('lost')) loaded?.(null);
});

beforeEach(() => {
  playSound.mockClear();
  mgrSound.onload();
});

test('music that is playing continues if it is requested again', () => {
  for (const id of ['hub', 'hub', 'room']) mgrSound.playMusic(id);
  expect(playMusic.mock.calls).toEqual([['res/audio/hub.mp3'], ['res/audio/room.mp3']]);
});

test('an effect that does not arrive silences no other', () => {
  for (const id of ['lost', 'lost', 'click']) mgrSound.playSound(id);
  expect(heard()).toEqual(['lost.mp3', 'click.mp3']);
});

test('a voice ends the previous one', () => {
  const stop = vi.spyOn(sound, 'stopSound');
  mgrSound.playTalk('hello');
  mgrSound.playTalk('bye');
  expect(stop.mock.calls).toEqual([['res/audio/hello.mp3']]);
});

test('a sound that was stopped while it loads is heard if it is requested again', () => {
  mgrSound.playTalk('lostWord');
  mgrSound.playTalk('lostWord');
  mgrSound.stopSoundAll();
  mgrSound.playSound('lostWord');
  expect(heard()).toEqual(['lostWord.mp3', 'lostWord.mp3', 'lostWord.mp3']);
});

test('a click makes at most one sound in its interval', () => {
  const plays = [0, 0.05, 0.06].map((pause) => {
    passTime(pause);
    Timer.updateTime();
    mgrSound.playSoundIfTimeout('tap', 'default_click', 0.1);
    return heard().length;
  });
  expect(plays).toEqual([1, 1, 2]);
});

test("pauses silence everything until the last reason is gone, and leave the player's switches alone", () => {
  mgrSound.soundEnabled = false;
  mgrSound.pauseSound();
  mgrSound.pauseMusic('film');
  expect([sound.musicVolume, sound.soundVolume]).toEqual([0, 0]);
  mgrSound.resumeSound();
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
  mgrSound.onload();
  expect(sound.musicVolume).toBe(0.4);
});

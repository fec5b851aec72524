import { beforeEach, expect, test, vi } from 'vitest';
import { system } from '../system/node';
import { passTime, setConnection, setFiles } from '../testing';
import { host } from './host';
import { sound } from './sound';

const SOUNDS = ['a', 'b', 'c', 'late', 'slow', 'slow2', 'greeting', 'click', 'late-click', 'rain', 'wind'].map(
  (name) => `${name}.mp3`,
);
/** Together they are longer than what stays decoded. */
const MANY_SOUNDS = Array.from({ length: 100 }, (_, index) => `${index}.mp3`);
setFiles(Object.fromEntries([...SOUNDS, ...MANY_SOUNDS].map((name) => [name, 'ID3'])));
host.console.error = () => {};

const output = system.sound;
beforeEach(() => {
  sound.stopAll();
  output.played.length = 0;
});

test('only one piece of music at a time, the last one requested', () => {
  sound.playMusic('a.mp3');
  sound.playMusic('b.mp3');
  passTime(0.1);
  expect(output.playing).toEqual(['b.mp3']);
  sound.playMusic('b.mp3');
  sound.playMusic('c.mp3');
  sound.stopMusic();
  passTime(0.1);
  expect(output.playing).toEqual([]);
  expect(output.played).toEqual(['b.mp3']);
});

test('music whose file was lost plays once the connection is back, and nobody requests again what does not exist', () => {
  let isOffline = true;
  setConnection(() => (isOffline ? { failure: 0 } : {}));
  const asked = vi.spyOn(system, 'readFile');
  sound.playMusic('late.mp3');
  passTime(12);
  expect(output.playing).toEqual([]);
  isOffline = false;
  passTime(6);
  expect(output.playing).toEqual(['late.mp3']);

  sound.playMusic('none.mp3');
  passTime(1);
  asked.mockClear();
  passTime(20);
  expect(asked).not.toHaveBeenCalled();
  asked.mockRestore();
});

test('music goes on until the next piece has loaded, or until it is wanted again', () => {
  sound.playMusic('a.mp3');
  passTime(0.1);
  setConnection(() => ({ delay: 5 }));
  sound.playMusic('slow.mp3');
  passTime(4);
  sound.playMusic('a.mp3');
  passTime(2);
  expect([output.played, output.playing]).toEqual([['a.mp3'], ['a.mp3']]);
  sound.playMusic('slow2.mp3');
  passTime(4);
  expect(output.playing).toEqual(['a.mp3']);
  passTime(2);
  expect(output.playing).toEqual(['slow2.mp3']);
  setConnection(() => ({}));
});

test('an effect that arrives long after its moment is not heard; the next time it is', () => {
  setConnection(() => ({ delay: 2 }));
  sound.playSound('greeting.mp3');
  passTime(3);
  expect(output.played).toEqual([]);
  sound.playSound('greeting.mp3');
  expect(output.played).toEqual(['greeting.mp3']);
  setConnection(() => ({}));
});

test('effects play in parallel and can be stopped, even while they load', () => {
  sound.playSound('click.mp3');
  sound.playSound('click.mp3');
  sound.playSound('rain.mp3', 0);
  sound.playSound('missing.mp3', 0);
  passTime(0.1);
  expect(output.played).toEqual(['click.mp3', 'click.mp3', 'rain.mp3']);
  expect(output.playing).toEqual(['rain.mp3']);
  sound.stopSound('rain.mp3');
  sound.playSound('wind.mp3', 0);
  sound.stopAllSound();
  passTime(0.1);
  expect(output.playing).toEqual([]);
});

test('what was not heard for long is decoded again when it plays, without its file; a click is always ready', () => {
  for (const name of MANY_SOUNDS) {
    sound.playSound(name);
    sound.playSound('click.mp3');
    passTime(0.1);
  }
  setConnection(() => ({ failure: 0 }));
  const decode = vi.spyOn(output, 'decode');
  sound.playSound('click.mp3');
  expect(decode).not.toHaveBeenCalled();
  sound.playSound('0.mp3');
  expect(decode).toHaveBeenCalledOnce();
  expect(output.played.slice(-2)).toEqual(['click.mp3', '0.mp3']);
  decode.mockRestore();
  setConnection(() => ({}));
});

test('before the first touch effects are dropped and music waits', () => {
  output.isAwake = false;
  sound.playSound('click.mp3');
  sound.playMusic('a.mp3');
  output.isAwake = true;
  passTime(0.1);
  expect(output.played).toEqual(['a.mp3']);
});

test('effects whose files arrive while the output sleeps are not heard later', () => {
  setConnection(() => ({ delay: 1 }));
  sound.playSound('late-click.mp3');
  sound.playMusic('b.mp3');
  output.isAwake = false;
  passTime(2);
  output.isAwake = true;
  expect(output.played).toEqual(['b.mp3']);
  setConnection(() => ({}));
});

test('a muted channel keeps its volume for later', () => {
  sound.musicVolume = 0.4;
  sound.musicMuted = true;
  expect(output.volumes.music).toBe(0);
  sound.musicVolume = 0.6;
  expect(output.volumes.music).toBe(0);
  sound.musicMuted = false;
  expect(output.volumes).toEqual({ music: 0.6, effects: 1 });
});

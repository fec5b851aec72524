/** Files, sounds and requests in a real browser: lists what is wrong. */
import { system } from '#system';
import { HttpRequest, host, loader, type ResourceType, sound, storage } from '../../src/platform';
import { startStage } from './canvas';

/** A sound file with a tone that lasts a tenth of a second. */
function wave(): string {
  const samples = 800;
  const view = new DataView(new ArrayBuffer(44 + samples));
  const write = (text: string, at: number) => {
    for (const [index, letter] of [...text].entries()) view.setUint8(at + index, letter.charCodeAt(0));
  };
  write('RIFF', 0);
  view.setUint32(4, 36 + samples, true);
  write('WAVEfmt ', 8);
  view.setUint32(16, 16, true);
  view.setUint16(20, 1, true);
  view.setUint16(22, 1, true);
  view.setUint32(24, 8000, true);
  view.setUint32(28, 8000, true);
  view.setUint16(32, 1, true);
  view.setUint16(34, 8, true);
  write('data', 36);
  view.setUint32(40, samples, true);
  for (let at = 0; at < samples; at++) view.setUint8(44 + at, 128 + 100 * Math.sin(at / 2));
  return URL.createObjectURL(new Blob([view]));
}

function picture(): string {
  const canvas = system.createCanvas(30, 20);
  canvas.getContext('2d')!.fillRect(0, 0, 30, 20);
  return canvas.toDataURL();
}

const load = <Type extends ResourceType>(url: string, type: Type) =>
  new Promise<unknown>((done) => loader.load(url, type, done));

const ask = (url: string) =>
  new Promise<string>((done) => {
    const request = new HttpRequest();
    request.on('COMPLETE', request, (answer) => done(`${request.status} ${answer}`));
    request.on('ERROR', request, done);
    request.send(url);
  });

export default async function run() {
  host.console.error = () => {};
  await startStage();
  const problems: string[] = [];
  const expect = (what: string, found: unknown, wanted: unknown) => {
    if (found !== wanted) problems.push(`${what}: ${found}, not ${wanted}`);
  };

  const url = picture();
  await load(url, 'image');
  expect('the width of a picture', loader.getRes(url, 'image')?.width, 30);
  expect('a missing picture', await load('missing.png', 'image'), null);
  expect('a broken picture', await load('data:,nothing', 'image'), null);
  expect('a text', await load('data:text/plain;charset=utf-8,%E5%A5%BD', 'text'), '好');

  const tone = wave();
  await load(tone, 'sound');
  const heard = new Promise((done) => loader.getRes(tone, 'sound')?.open((audio) => done(audio?.duration.toFixed(1))));
  expect('the length of a sound', await heard, '0.1');
  sound.playMusic(tone);
  sound.playSound(tone, 2);
  sound.stopAll();

  expect('an answer', await ask('data:,yes'), '200 yes');
  expect('a refusal', (await ask('missing.json')).slice(0, 3), '404');
  expect('no answer', await ask('http://localhost:1/'), 'no answer');

  storage.setItem('名字', '小美');
  expect('what is kept', storage.getItem('名字'), '小美');
  return problems;
}

import { createCanvas } from '@napi-rs/canvas';
import { beforeEach, expect, test, vi } from 'vitest';
import { host, Label, loader } from '../../platform';
import { passTime, setFiles } from '../../platform/testing';
import { _G } from '../_G';
import { Logger } from '../Logger';
import { mgrRes } from './mgrRes';

const reports = vi.spyOn(Logger, 'catchError').mockImplementation(() => {});
host.console.error = () => {};
beforeEach(() => reports.mockClear());

test('everybody who asks for a file gets the same one in order, later ones inside the call', () => {
  setFiles({ 'a.json': { coins: 5 } });
  const heard: unknown[] = [];
  mgrRes.loadJson('a.json', (file) => heard.push(['first', file]));
  mgrRes.loadJson('a.json', (file) => heard.push(['second', file]));
  expect(heard).toEqual([]);
  passTime(0.1);
  expect(heard).toEqual([
    ['first', { coins: 5 }],
    ['second', { coins: 5 }],
  ]);
  mgrRes.loadJson('a.json', () => heard.push('at once'));
  expect(heard).toHaveLength(3);
});

test('a file that fails to load asks the player to check the network, then returns null', () => {
  _G.showReconnectDialog = vi.fn();
  const loaded = vi.fn();
  mgrRes.loadJson('missing.json', loaded);
  passTime(0.1);
  expect(loaded.mock.calls).toEqual([[null]]);
  expect(_G.showReconnectDialog).toHaveBeenCalledOnce();
});

test('an error in one callback does not stop the others', () => {
  setFiles({ 'b.json': {} });
  const answer = vi.fn();
  mgrRes.loadJson('b.json', () => {
    throw new Error('no');
  });
  mgrRes.loadJson('b.json', answer);
  passTime(0.1);
  expect([reports.mock.calls.length, answer.mock.calls]).toEqual([1, [[{}]]]);
});

test('labels can use a bitmap font by the url of its description', () => {
  const picture = new Uint8Array(createCanvas(64, 32).toBuffer('image/png'));
  const description = [
    'info face="num" size=32 padding=1,2,3,4 spacing=0,0',
    'page id=0 file="num.png"',
    'chars count=2',
    'char id=49 x=0 y=0 width=10 height=30 xoffset=1 yoffset=2 xadvance=12 page=0 chnl=15',
    'char id=50 x=10 y=0 width=20 height=30 xoffset=0 yoffset=0 xadvance=22 page=0 chnl=15',
  ].join('\n');
  setFiles({ 'res/font/num.fnt': description, 'res/font/num.png': picture });
  const loaded = vi.fn();
  mgrRes.loadBmfontWithText('res/font/num.fnt', loaded);
  passTime(0.1);
  expect(loaded).toHaveBeenCalledOnce();
  const label = new Label();
  label.font = 'res/font/num.fnt';
  label.fontSize = 32;
  label.text = '12';
  expect(label.width).toBe(34);
  // This keeps garbage collection from freeing it.
  expect(loader.getRes('res/font/num.png', 'image')?._referenceCount).toBeGreaterThan(0);
});

import { beforeEach, expect, test, vi } from 'vitest';
import { toUtf8 } from '../codecs';
import { system } from '../system/node';
import { passTime } from '../testing';
import { HttpRequest } from './HttpRequest';

let request: HttpRequest;
let heard: unknown[][];

beforeEach(() => {
  request = new HttpRequest();
  heard = [];
  request.on('COMPLETE', heard, (answer) => heard.push(['COMPLETE', request.status, answer]));
  request.on('ERROR', heard, (reason) => heard.push(['ERROR', request.status, reason]));
});

test.each([
  { status: 200, event: 'COMPLETE', value: '好' },
  { status: 500, event: 'COMPLETE', value: '好' },
  { status: 0, event: 'ERROR', value: 'no answer' },
])('a response with status $status sends $event', ({ status, event, value }) => {
  system.server = vi.fn(() => ({ status, bytes: toUtf8('好') }));
  request.send('http://server/list', 'a=1', 'post', 'text', { 'Content-Type': 'text/plain' });
  passTime(0.1);
  expect(heard).toEqual([[event, status, value]]);
  const headers = { 'Content-Type': 'text/plain' };
  expect(system.server).toHaveBeenCalledWith({ url: 'http://server/list', method: 'post', data: 'a=1', headers });
});

test('raw bytes, and a request that is aborted or replaced stays silent', () => {
  system.server = ({ url }) => ({ status: 200, bytes: toUtf8(url) });
  request.send('a', null, 'get', 'buffer');
  request.send('b', null, 'get', 'buffer');
  passTime(0.1);
  expect(heard).toEqual([['COMPLETE', 200, toUtf8('b')]]);
  request.send('c');
  request.abort();
  passTime(0.1);
  expect(heard).toHaveLength(1);
});

test('a slow server times out once', () => {
  vi.spyOn(system, 'ask').mockReturnValue(() => {});
  request.timeout = 5000;
  request.send('http://server/slow');
  passTime(4.9);
  expect(heard).toEqual([]);
  passTime(10);
  expect(heard).toEqual([['ERROR', 0, 'timeout']]);
});

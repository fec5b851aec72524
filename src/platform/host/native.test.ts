import { zipSync } from 'fflate';
import { expect, test } from 'vitest';
import { host, native } from '..';
import { toUtf8 } from '../codecs';
import { passTime, startInShell } from '../testing';

test('an update can be fetched, opened and used instead of the packed files', () => {
  expect(host.isNativeShell).toBe(false);
  const shell = startInShell({ 'patch_info.json': '{}' });
  expect(host.isNativeShell).toBe(true);
  expect(native?.readAsset('patch_info.json')).toBe('{}');

  shell.server['http://server/3.zip'] = zipSync({ 'res/a.txt': toUtf8('new') });
  const answers: number[][] = [];
  native?.download('http://server/3.zip', '/cache/3.zip', (...answer) => answers.push(answer));
  native?.download('http://server/4.zip', '/cache/4.zip', (...answer) => answers.push(answer));
  passTime(0.1);
  expect(answers).toEqual([
    [0, 200],
    [0, 404],
  ]);
  expect(native?.openZip('/cache/4.zip')).toBeNull();

  const zip = native?.openZip('/cache/3.zip');
  expect(zip?.entries).toEqual([{ name: 'res/a.txt', isFolder: false }]);
  native?.appCache.write(native.appCache.keyOf('/res/a.txt'), zip?.read(0) ?? new Uint8Array());
  expect(shell.updated).toEqual({ '/res/a.txt': toUtf8('new') });
});

/*
 * Runs a tool and a game as real processes from a temporary folder, and checks that the game
 * answers while the tool lives and stops answering once a signal has ended the tool.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { expect, test, vi } from 'vitest';
import { makeFolder, write } from '../test/temporaryFolder';

const GAME = `
const server = require('node:http').createServer((_, answer) => answer.end());
server.listen(0, '127.0.0.1', () => console.log('http://127.0.0.1:' + server.address().port + '/'));`;
/**
 * This visit never finishes, so the signal arrives while `startCopy` still waits, and only its
 * "exit" handler can stop the game.
 */
const TOOL = `
import { startCopy } from '${pathToFileURL(resolve('tools/startCopy.ts'))}';
await startCopy(process.argv[2], (address) => {
  console.log(address);
  return new Promise(() => {});
});`;

test('a tool that is ended ends the game that it has started', async () => {
  const folder = makeFolder();
  write(folder, 'package.json', JSON.stringify({ scripts: { start: 'node game.cjs' } }));
  write(folder, 'game.cjs', GAME);
  write(folder, 'tool.mjs', TOOL);
  const tool = spawn(process.execPath, ['--import', 'tsx', `${folder}/tool.mjs`, folder]);
  const [address] = await once(tool.stdout, 'data');
  expect((await fetch(`${address}`)).ok).toBe(true);
  tool.kill('SIGTERM');
  await once(tool, 'exit');
  // The tool's exit does not prove that the port is closed already, so the fetch is repeated until
  // it is refused.
  await vi.waitFor(() => expect(fetch(`${address}`)).rejects.toThrow(), 10_000);
});

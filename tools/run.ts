/** Runs the project's scripts and its installed tools. */
import { type ChildProcess, spawn, spawnSync } from 'node:child_process';

/** The Node script of each tool. Started by Node itself they work on every system, unlike their shell scripts. */
const TOOLS = {
  biome: 'node_modules/@biomejs/biome/bin/biome',
  tsc: 'node_modules/typescript/bin/tsc',
  vitest: 'node_modules/vitest/vitest.mjs',
};
type Tool = keyof typeof TOOLS;

const scriptWords = (script: string) => ['--import', 'tsx', script];

function complain(words: readonly string[], reason: string) {
  console.error(`node ${words.join(' ')}: ${reason}`);
}

/** Runs Node, and returns false if it fails. Its output is printed at once. */
function tryNode(...words: string[]): boolean {
  const { status, signal, error } = spawnSync(process.execPath, words, { stdio: 'inherit' });
  if (error || signal) complain(words, error?.message ?? `ended by ${signal}`);
  return status === 0;
}

function endOf(child: ChildProcess, words: readonly string[]): Promise<boolean> {
  process.once('exit', () => child.kill());
  return new Promise((done) => {
    child.once('error', ({ message }) => {
      complain(words, message);
      done(false);
    });
    child.once('close', (status, signal) => {
      if (signal) complain(words, `ended by ${signal}`);
      done(status === 0);
    });
  });
}
/** The same while other work continues. The output is printed at the end, so that it stays together. */
function tryNodeBeside(...words: string[]): Promise<boolean> {
  const printed: Buffer[] = [];
  const child = spawn(process.execPath, words, { stdio: ['ignore', 'pipe', 'pipe'] });
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (data: Buffer) => printed.push(data));
  child.once('close', () => process.stdout.write(Buffer.concat(printed)));
  return endOf(child, words);
}

export const tryToolBeside = (name: Tool, ...more: string[]) => tryNodeBeside(TOOLS[name], ...more);
export const tryScriptBeside = (script: string, ...more: string[]) => tryNodeBeside(...scriptWords(script), ...more);
/** The output of this tool is printed at once, while other work continues. */
export function watchTool(name: Tool, ...more: string[]): Promise<boolean> {
  const words = [TOOLS[name], ...more];
  return endOf(spawn(process.execPath, words, { stdio: 'inherit' }), words);
}

/** Builds `public/res` from the sources in `content`: all of it, or the part of these builders. */
export const buildContent = (...builders: string[]) => tryNode(...scriptWords('content/build.ts'), ...builders);

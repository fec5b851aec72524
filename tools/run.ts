/** Runs the project's scripts and the tools that it has installed, one after another. */
import { spawnSync } from 'node:child_process';

/** The Node script of each tool. Started by Node itself they work on every system, which their shell scripts do not. */
const TOOLS = {
  biome: 'node_modules/@biomejs/biome/bin/biome',
  tsc: 'node_modules/typescript/bin/tsc',
  vitest: 'node_modules/vitest/vitest.mjs',
};

/** Runs Node, and answers false if it fails. What it prints is seen at once. */
function tryNode(...words: string[]): boolean {
  const { status, signal, error } = spawnSync(process.execPath, words, { stdio: 'inherit' });
  if (error || signal) console.error(`node ${words.join(' ')}: ${error?.message ?? `ended by ${signal}`}`);
  return status === 0;
}

export const tryTool = (name: keyof typeof TOOLS, ...more: string[]) => tryNode(TOOLS[name], ...more);
export const tryScript = (script: string, ...more: string[]) => tryNode('--import', 'tsx', script, ...more);

/** Makes `public/res` from the sources in `content`: all of it, or what these builders make. */
export const buildContent = (...builders: string[]) => tryScript('content/build.ts', ...builders);

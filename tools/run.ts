/** Runs the project's scripts and the tools that it has installed, one after another. */
import { spawnSync } from 'node:child_process';

/** False when it has failed. What it prints is seen at once. */
export function tryTool(name: string, ...more: string[]): boolean {
  return spawnSync(`node_modules/.bin/${name}`, more, { stdio: 'inherit' }).status === 0;
}
export const tryScript = (script: string, ...more: string[]) => tryTool('tsx', script, ...more);

/** Makes `public/res` from the sources in `content`: all of it, or what these builders make. */
export const buildContent = (...builders: string[]) => tryScript('content/build.ts', ...builders);

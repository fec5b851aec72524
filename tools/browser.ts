/** Finds a browser for tests and pictures, or installs one, and opens it. */
import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { homedir } from 'node:os';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** Where the installers of macOS and Windows put the browser; they do not add it to the PATH. */
function usualPlaces(): string[] {
  const { PROGRAMFILES, LOCALAPPDATA, 'PROGRAMFILES(X86)': PROGRAMFILES_X86 } = process.env;
  const onMac = ['/Applications', join(homedir(), 'Applications')].flatMap((folder) =>
    ['Google Chrome', 'Chromium'].map((name) => join(folder, `${name}.app`, 'Contents/MacOS', name)),
  );
  const onWindows = [PROGRAMFILES, PROGRAMFILES_X86, LOCALAPPDATA].flatMap((folder) =>
    folder ? ['Google/Chrome', 'Chromium'].map((name) => join(folder, name, 'Application/chrome.exe')) : [],
  );
  return [...onMac, ...onWindows];
}

/** With these arguments WebGL works without a graphics card, and the browser makes no requests of its own. */
const ARGUMENTS = [
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  '--ignore-gpu-blocklist',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-quic',
  '--disable-sync',
  '--no-first-run',
];

const isProgram = (path: string) => {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** Returns the path of the first of these programs that exists. */
export function findProgram(names: readonly string[], morePlaces: readonly string[] = []): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = folders.flatMap((folder) => names.map((name) => join(folder, name)));
  return [...onPath, ...morePlaces].find(isProgram);
}
const findChromium = () => process.env.CHROMIUM || findProgram(NAMES, usualPlaces());

/** A new machine often installs its own updates first. We wait for so many seconds until it has finished. */
const PATIENCE = 600;
const PAUSE = 10;

/**
 * Installs a browser if the system has apt-get and we run as root. Returns the last line that apt-get has printed about
 * a failure.
 */
export function installBrowser(name: string, ...packages: string[]): string {
  if (process.getuid?.() !== 0) return '';
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  const aptGet = (...more: string[]): string => {
    const words = ['-qq', '-o', `DPkg::Lock::Timeout=${PATIENCE}`, ...more];
    const { status, stderr, error } = spawnSync('apt-get', words, { encoding: 'utf8', env });
    return status === 0 ? '' : (error?.message ?? stderr.trim().split('\n').at(-1)!);
  };
  console.log(`Installing ${name} ...`);
  // Only `install` waits for its lock by itself.
  for (let waited = 0; waited < PATIENCE && /lock/.test(aptGet('update')); waited += PAUSE) {
    spawnSync('sleep', [`${PAUSE}`]);
  }
  // A package that this system does not know must not block the others.
  const failures = packages.map((wanted) => aptGet('install', '-y', '--no-install-recommends', wanted));
  return failures.filter(Boolean).at(-1) ?? '';
}

/** Returns the browser's path. If there is no browser, ends the program with one line that says what to do. */
export function needChromium(): string {
  const known = findChromium();
  if (known) return known;
  const failure = installBrowser('Chromium', 'chromium');
  const installed = findChromium();
  if (installed) return installed;
  console.error(
    'No Chromium or Chrome found: install one, or name its full path in the environment variable CHROMIUM.',
    failure,
  );
  process.exit(1);
}

export function openBrowser(...more: string[]): Promise<Browser> {
  return chromium.launch({ executablePath: needChromium(), args: [...ARGUMENTS, ...more] });
}

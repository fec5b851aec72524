/** The browsers besides Chromium in which tests play the game. They need a screen, which Xvfb provides. */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { findProgram, installBrowser } from '../browser';
import { serveFolders } from '../serveFolders';
import { areDriversThere, installDrivers } from './drivers';
import { FirefoxPage } from './FirefoxPage';
import { KEEP_ERRORS, type OtherPage } from './OtherPage';
import { WebKitPage } from './WebKitPage';

interface OtherBrowser {
  readonly name: string;
  readonly programs: readonly string[];
  /** The browser's package in Debian. */
  readonly package: string;
  open(program: string, address: string): Promise<OtherPage>;
}

export const OTHER_BROWSERS: readonly OtherBrowser[] = [
  { name: 'Firefox', programs: ['firefox-esr', 'firefox'], package: 'firefox-esr', open: FirefoxPage.open },
  { name: 'WebKit', programs: ['WebKitWebDriver'], package: 'webkit2gtk-driver', open: WebKitPage.open },
];

const findPrograms = ({ programs }: OtherBrowser) => findProgram(['Xvfb']) && findProgram(programs);
/** The path of the browser, if tests can use it. */
export const findOther = (browser: OtherBrowser) => (areDriversThere() ? findPrograms(browser) : undefined);

/** Installs what is missing, and reports what could not be installed. */
export function installOthers(): void {
  const missing = OTHER_BROWSERS.filter((browser) => !findPrograms(browser));
  if (missing.length > 0) {
    installBrowser(missing.map(({ name }) => name).join(' and '), 'xvfb', ...missing.map((browser) => browser.package));
  }
  if (!areDriversThere() && OTHER_BROWSERS.some(findPrograms)) installDrivers();
  const lacking = OTHER_BROWSERS.filter((browser) => !findOther(browser)).map(({ name }) => name);
  if (lacking.length > 0) console.log(`The tests skip ${lacking.join(' and ')}: see docs/testing.md.`);
}

/** Opens a finished page. `firstScript` runs there before the game. */
export async function visitIn(browser: OtherBrowser, folder: string, firstScript: string): Promise<OtherPage> {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const name = `${browser.name}.html`;
  writeFileSync(
    join(folder, name),
    page.replace('<head>', () => `<head><script>${KEEP_ERRORS}${firstScript}</script>`),
  );
  const { address, server } = await serveFolders(folder);
  // The last connection ends with the browser.
  server.unref();
  return browser.open(findOther(browser)!, address + name);
}

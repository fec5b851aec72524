/**
 * The libraries that control Firefox and WebKit. Only these tests need them, so they are installed with the browsers.
 */
import { spawnSync } from 'node:child_process';
import { cpSync, existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { resolve } from 'node:path';

const WANTED = 'tools/browsers/drivers';
const HOME = resolve('.cache/drivers');

const readLock = (folder: string) => readFileSync(`${folder}/package-lock.json`, 'utf8');
export const areDriversThere = () =>
  existsSync(`${HOME}/node_modules/.package-lock.json`) && readLock(HOME) === readLock(WANTED);

export function installDrivers(): void {
  cpSync(WANTED, HOME, { recursive: true });
  spawnSync('npm', ['ci', '--ignore-scripts', '--no-audit', '--no-fund'], { cwd: HOME, stdio: 'ignore' });
}

const load = createRequire(`${HOME}/index.js`);

/** What we use of "puppeteer-core". */
export interface FirefoxTab {
  readonly mouse: { move(x: number, y: number): Promise<void>; down(): Promise<void>; up(): Promise<void> };
  setViewport(size: { readonly width: number; readonly height: number }): Promise<void>;
  goto(address: string): Promise<unknown>;
  reload(): Promise<unknown>;
  evaluate(expression: string): Promise<unknown>;
}
export interface FirefoxBrowser {
  newPage(): Promise<FirefoxTab>;
  close(): Promise<void>;
}
interface Puppeteer {
  launch(options: Readonly<Record<string, unknown>>): Promise<FirefoxBrowser>;
}

/** What we use of "selenium-webdriver". */
interface Finger {
  move(place: Readonly<Record<string, unknown>>): Finger;
  press(): Finger;
  release(): Finger;
  perform(): Promise<void>;
}
interface Window {
  setRect(place: Readonly<Record<'x' | 'y' | 'width' | 'height', number>>): Promise<unknown>;
}
export interface WebDriver {
  manage(): { setTimeouts(ms: { readonly script: number }): Promise<void>; window(): Window };
  navigate(): { refresh(): Promise<void> };
  get(address: string): Promise<void>;
  executeScript(script: string): Promise<unknown>;
  actions(): Finger;
  quit(): Promise<void>;
}
interface Builder {
  usingServer(address: string): Builder;
  withCapabilities(wanted: Readonly<Record<string, unknown>>): Builder;
  build(): Promise<WebDriver>;
}
interface Service {
  start(): Promise<string>;
  kill(): Promise<void>;
}
interface ServiceBuilder {
  setEnvironment(environment: Readonly<Record<string, string>>): ServiceBuilder;
  build(): Service;
}

export const loadPuppeteer = (): Puppeteer => load('puppeteer-core').default;
export const loadSelenium = (): { readonly Builder: new () => Builder } => load('selenium-webdriver');
export const loadServices = (): { readonly ServiceBuilder: new (program: string) => ServiceBuilder } =>
  load('selenium-webdriver/safari');

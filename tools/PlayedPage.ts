import type { XY } from '../src/platform/math';
import type { Playtest } from '../src/start/playtest';
import { ErrorLog } from './ErrorLog';

/** A browser without a graphics card is slow, especially on a busy machine. */
export const PATIENCE_MS = 120_000;
/** A window this small can be drawn fast enough without a graphics card. */
export const SMALL_WINDOW = { width: 216, height: 384 };
/** How long a finger stays on what it taps. */
const TAP_MS = 50;

/** The finished game in a browser, and what a player does there. Each browser implements the few basic actions. */
export abstract class PlayedPage {
  /**
   * Every error that the page logs, catches or does not catch fails the test, unless it is expected or allowed here.
   */
  readonly errors = new ErrorLog();

  abstract readonly size: { readonly width: number; readonly height: number };
  /** Returns the value of an expression, and waits for it if it is a promise. */
  abstract evaluate<Value>(expression: string): Promise<Value>;
  /** Returns the value of an expression as soon as it is true. */
  protected abstract find<Value>(expression: string): Promise<Value>;
  abstract moveTo(x: number, y: number): Promise<void>;
  abstract press(): Promise<void>;
  abstract release(): Promise<void>;
  abstract reload(): Promise<void>;
  protected abstract end(): Promise<void>;

  async waitFor<Value>(expression: string): Promise<Value> {
    const value = await this.find<Value>(expression).catch(async (error) => {
      this.errors.check();
      throw new Error(`${expression} never became true; these are open: ${(await this.state()).panels}`, {
        cause: error,
      });
    });
    this.errors.check();
    return value;
  }
  /** Waits until nothing is loading any more. */
  async quiet(): Promise<void> {
    await this.waitFor('globalThis.playtest?.isQuiet()');
  }
  /** The game's state, as far as a player could see it. */
  state(): Promise<ReturnType<Playtest['state']>> {
    return this.evaluate('playtest.state()');
  }

  /** Taps the middle of a node as soon as a player could. The path is its name, or the names on the way to it. */
  async tap(path: string): Promise<void> {
    await this.click(await this.waitFor<XY>(`globalThis.playtest?.whereToTap(${JSON.stringify(path)})`));
  }
  /** Taps a node if a player could do so now. Something may have covered it in the meantime. */
  async tryTap(path: string): Promise<boolean> {
    const place = await this.evaluate<XY | null>(`playtest.whereToTap(${JSON.stringify(path)})`);
    if (place) await this.click(place);
    return place !== null;
  }
  private async click({ x, y }: XY) {
    await this.moveTo(x, y);
    await this.press();
    await new Promise((done) => setTimeout(done, TAP_MS));
    await this.release();
    this.errors.check();
  }

  /** Lets the game run for this many seconds of its own clock. */
  async pass(seconds: number): Promise<void> {
    await this.evaluate(`new Promise((done) => {
      const end = performance.now() + ${seconds * 1000};
      const wait = () => (performance.now() >= end ? done() : requestAnimationFrame(wait));
      requestAnimationFrame(wait);
    })`);
    this.errors.check();
  }

  /** From the title to the hub, past the first contract and the tutorial. */
  async enterHub(): Promise<void> {
    await this.quiet();
    await this.evaluate('playtest.skipTutorial()');
    await this.evaluate('playtest.skipGreetings()');
    await this.tap('PanelSplash/cc_bg');
    await this.waitFor(`playtest.isOpen('PanelMain') && !playtest.isOpen('PanelSplash')`);
  }

  async close(): Promise<void> {
    await this.end();
    this.errors.finish();
  }
}

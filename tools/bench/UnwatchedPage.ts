/*
 * Plays the game through the browser's own protocol instead of a Playwright page. `open` creates
 * and attaches to a tab, and every later action goes through `send`, which wraps a command in a
 * message for that tab and matches the answer by its number. The inherited taps and waits build on
 * the few actions here.
 */
import type { CDPSession } from 'playwright-core';
import type { GameBrowser } from '../GameBrowser';
import { PATIENCE_MS, PlayedPage, SMALL_WINDOW } from '../PlayedPage';

/** Milliseconds between two looks at whether something has become true. */
const PAUSE = 30;

/**
 * The game in a page that the browser does not watch for the tool that plays. In all others it keeps a copy of each
 * loaded file for that tool, 45 MB after a long stay.
 */
export class UnwatchedPage extends PlayedPage {
  readonly size = SMALL_WINDOW;
  private finger = { x: 0, y: 0 };
  private calls = 0;

  private constructor(
    private readonly browser: CDPSession,
    private readonly sessionId: string,
  ) {
    super();
  }
  /** `firstScript` runs in the page before the game. */
  static async open({ browser, address }: GameBrowser, firstScript: string): Promise<UnwatchedPage> {
    const session = await browser.newBrowserCDPSession();
    // The tab starts empty, so that the window size and the first script are in place before the
    // game loads.
    const { targetId } = await session.send('Target.createTarget', { url: 'about:blank' });
    const { sessionId } = await session.send('Target.attachToTarget', { targetId });
    const page = new UnwatchedPage(session, sessionId);
    await page.send('Emulation.setDeviceMetricsOverride', { ...SMALL_WINDOW, deviceScaleFactor: 1, mobile: false });
    await page.send('Page.enable');
    await page.send('Page.addScriptToEvaluateOnNewDocument', { source: firstScript });
    await page.send('Page.navigate', { url: address });
    return page;
  }

  /** Sends a command of the browser's own protocol, and waits for its result. */
  async send<Result>(method: string, params: object = {}): Promise<Result> {
    this.calls += 1;
    const id = this.calls;
    const answered = new Promise<Result>((done, fail) => {
      const hear = ({ sessionId, message }: { sessionId: string; message: string }) => {
        const answer = JSON.parse(message) as { id?: number; result: Result; error?: object };
        // Answers to other commands and events without a number arrive here too; each listener
        // takes only its own answer and then removes itself.
        if (sessionId !== this.sessionId || answer.id !== id) return;
        this.browser.off('Target.receivedMessageFromTarget', hear);
        if (answer.error) fail(new Error(`${method}: ${JSON.stringify(answer.error)}`));
        else done(answer.result);
      };
      // Listening starts before the command is sent, so a quick answer cannot be missed.
      this.browser.on('Target.receivedMessageFromTarget', hear);
    });
    const message = JSON.stringify({ id, method, params });
    await this.browser.send('Target.sendMessageToTarget', { sessionId: this.sessionId, message });
    return answered;
  }

  async evaluate<Value>(expression: string): Promise<Value> {
    const request = { expression, awaitPromise: true, returnByValue: true };
    const { result, exceptionDetails } = await this.send<{
      result: { value: Value };
      exceptionDetails?: { exception?: { description?: string } };
    }>('Runtime.evaluate', request);
    // An error in the page arrives as a normal answer, so it has to be turned into a rejection
    // here.
    if (exceptionDetails) throw new Error(exceptionDetails.exception?.description ?? expression);
    return result.value;
  }
  protected async find<Value>(expression: string): Promise<Value> {
    for (const end = Date.now() + PATIENCE_MS; Date.now() < end; ) {
      const value = await this.evaluate<Value>(expression);
      // Null, 0, false and an empty string all mean "not yet". An expression that throws ends the
      // wait at once, so one used during loading must allow for a missing `playtest`, as `quiet`
      // does with `?.`.
      if (value) return value;
      await new Promise((done) => setTimeout(done, PAUSE));
    }
    throw new Error(`Not within ${PATIENCE_MS} ms: ${expression}`);
  }
  moveTo(x: number, y: number): Promise<void> {
    // Presses and releases name no place of their own: they happen where the last move ended, so
    // `moveTo` has to come first.
    this.finger = { x, y };
    return this.point('mouseMoved', 'none');
  }
  press(): Promise<void> {
    return this.point('mousePressed', 'left');
  }
  release(): Promise<void> {
    return this.point('mouseReleased', 'left');
  }
  private point(type: string, button: string): Promise<void> {
    return this.send('Input.dispatchMouseEvent', { type, button, ...this.finger, clickCount: 1 });
  }
  reload(): Promise<void> {
    return this.send('Page.reload');
  }
  protected end(): Promise<void> {
    return this.send('Page.close');
  }
}

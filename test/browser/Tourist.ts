import { type GameBrowser, type GamePage, PATIENCE_MS } from '../../tools/GameBrowser';
import { HURRY } from '../../tools/shot/hurry';
import { Onlooker } from './Onlooker';
import { Visitor } from './Visitor';

const WAIT = { timeout: PATIENCE_MS, polling: 20 };

/** A visitor in the browser, with eyes open. */
export class Tourist extends Visitor {
  readonly onlooker: Onlooker;

  private constructor(private readonly game: GamePage) {
    super();
    this.onlooker = new Onlooker(game);
  }

  /** Opens the game in a small window: a browser without a graphics card pays for every pixel. */
  static async start(browser: GameBrowser): Promise<Tourist> {
    const tourist = new Tourist(await browser.visit(216, 384, HURRY));
    await tourist.game.enterHub();
    return tourist;
  }
  /** Begins again in the hub, whatever has gone wrong. */
  async startAnew(): Promise<void> {
    this.onlooker.takeFaults();
    this.game.errors.take();
    await this.game.page.reload();
    await this.game.enterHub();
  }

  protected run(script: string) {
    return this.game.page.evaluate(script);
  }
  protected async waitFor<Value>(expression: string): Promise<Value> {
    const { page, errors } = this.game;
    const found = await page.waitForFunction<Value>(expression, null, WAIT).catch(async () => {
      errors.check();
      throw new Error(`${expression} was in vain; open are ${await this.openPanels()}`);
    });
    return found.jsonValue();
  }
  protected tap(path: string) {
    return this.game.tap(path);
  }
  protected tryTap(path: string) {
    return this.game.tryTap(path);
  }
  protected pass(seconds: number) {
    return this.game.pass(seconds);
  }
  protected look(step: string) {
    return this.onlooker.look(step);
  }
  protected async openPanels() {
    return (await this.game.state()).panels;
  }
}

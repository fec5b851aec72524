import type { GameBrowser } from '../../tools/GameBrowser';
import type { PlayedPage } from '../../tools/PlayedPage';
import { HURRY } from '../../tools/shot/hurry';
import { Onlooker } from './Onlooker';
import { Visitor } from './Visitor';

/** A visitor in the browser who looks at every step. */
export class Tourist extends Visitor {
  /** The game must be on the hub. */
  constructor(
    private readonly game: PlayedPage,
    readonly onlooker = new Onlooker(game),
  ) {
    super();
  }

  /** Opens the game in a small window, because a browser without a graphics card needs time for every pixel. */
  static async start(browser: GameBrowser): Promise<Tourist> {
    const game = await browser.visit(216, 384, HURRY);
    await game.enterHub();
    return new Tourist(game);
  }
  /** Starts again on the hub, whatever has gone wrong. */
  async startAnew(): Promise<void> {
    this.onlooker.takeFaults();
    this.game.errors.take();
    await this.game.reload();
    await this.game.enterHub();
  }

  protected run(script: string) {
    return this.game.evaluate(script);
  }
  protected waitFor<Value>(expression: string) {
    return this.game.waitFor<Value>(expression);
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

import type { GameBrowser } from '../../tools/GameBrowser';
import type { PlayedPage } from '../../tools/PlayedPage';
import { HURRY } from '../../tools/shot/hurry';
import { TODAY } from '../today';
import { Onlooker } from './Onlooker';
import { Visitor } from './Visitor';

/**
 * A small window, because a browser without a graphics card needs time for every pixel. Every other day it is as wide
 * as on a laptop. `SCREEN=1366x657` chooses another one.
 */
const WINDOWS = ['216x384', '799x384'] as const;
const [width, height] = (process.env.SCREEN ?? WINDOWS[TODAY % WINDOWS.length]!).split('x').map(Number);

/** A visitor in the browser who looks at every step. */
export class Tourist extends Visitor {
  /** The game must be on the hub. */
  constructor(
    private readonly game: PlayedPage,
    readonly onlooker = new Onlooker(game),
  ) {
    super();
  }

  static async start(browser: GameBrowser): Promise<Tourist> {
    const game = await browser.visit(width, height, HURRY);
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

/** Takes the browser's tour in Node. */
import { runInThisContext } from 'node:vm';
import { Visitor } from '../browser/Visitor';
import type { Game } from './Game';

const PATIENCE = 60;

export class Walker extends Visitor {
  constructor(private readonly game: Game) {
    super();
  }
  private ask(expression: string) {
    Object.assign(globalThis, { playtest: this.game.playtest });
    return runInThisContext(expression);
  }
  protected async run(script: string) {
    this.ask(script);
  }
  protected async waitFor<Value>(expression: string): Promise<Value> {
    const { game } = this;
    for (let passed = 0; passed < PATIENCE; passed += game.frameMs / 1000) {
      const value: Value | false = this.ask(expression);
      if (value) return value;
      game.run(0);
      await game.serverAnswers();
    }
    throw new Error(`${expression} never became true; these are open: ${game.panels}`);
  }
  protected async tap(path: string) {
    await this.waitFor(`playtest.canTap(${JSON.stringify(path)})`);
    this.game.tap(path);
  }
  protected tryTap(path: string) {
    return this.tap(path);
  }
  protected async pass(seconds: number) {
    this.game.run(seconds);
  }
  protected async look() {}
  protected async openPanels() {
    return this.game.panels;
  }
}

/** One running game for many short tests. Each begins and ends on the hub; only after a failure a new game starts. */
import { setImmediate } from 'node:timers/promises';
import { beforeEach, expect } from 'vitest';
import { Game } from './Game';
import { Child } from './wildTaps';

/** Few frames a second are enough to see where something leads. */
const FRAME_MS = 100;

export class OneGame {
  private running: Game | null = null;
  private isAtHome = false;

  /** Declare it once, at the top of a file of tests. */
  constructor() {
    beforeEach(() => this.begin());
  }
  private async begin() {
    if (!this.isAtHome) {
      this.running = await Game.startToTitle();
      this.running.enterHub();
      this.running.frameMs = FRAME_MS;
    }
    this.isAtHome = false;
    await this.freeMemory();
  }
  /** The collector does not see how large pictures are, so it would come too late by itself. */
  async freeMemory() {
    globalThis.gc?.();
    await setImmediate();
  }

  get game(): Game {
    return this.running!;
  }
  /** The names of the open screens, as soon as nothing moves on by itself. */
  settle(seconds = 5) {
    this.game.run(seconds);
    this.game.until(() => this.game.playtest.isQuiet(), 60);
    return this.game.panels;
  }
  /** She finds the way back to the hub, and no screen is left below it. */
  goHome() {
    const child = new Child(this.game, Math.random);
    child.goHome();
    const isLost = (move: string) => / on PanelMain\/.*; open are (?!PanelMain$)/.test(move);
    expect(child.moves.filter(isLost)).toEqual([]);
    this.isAtHome = true;
  }
}

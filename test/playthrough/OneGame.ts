/** One running game for many short tests. Each starts and ends on the hub; a new game starts only after a failure. */
import { beforeEach, expect } from 'vitest';
import { freeMemory, type Game } from './Game';
import { enterHub } from './services';
import { Child } from './wildTaps';

/** A few frames per second are enough to see where something leads. */
const FRAME_MS = 100;

export class OneGame {
  private running: Game | null = null;
  private isAtHome = false;

  /** Create it once, at the top of a test file. */
  constructor() {
    beforeEach(() => this.begin());
  }
  private async begin() {
    if (!this.isAtHome) {
      this.running = await enterHub();
      this.running.frameMs = FRAME_MS;
    }
    this.isAtHome = false;
    await freeMemory();
  }

  get game(): Game {
    return this.running!;
  }
  /** The names of the open screens, as soon as nothing changes by itself any more. */
  settle(seconds = 5) {
    this.game.run(seconds);
    this.game.until(() => this.game.playtest.isQuiet(), 60);
    return this.game.panels;
  }
  /** The player returns to the hub, and no other screen stays open. */
  goHome() {
    const child = new Child(this.game, Math.random);
    child.goHome();
    const isLost = (move: string) => / on PanelMain\/.*; these are open: (?!PanelMain$)/.test(move);
    expect(child.moves.filter(isLost)).toEqual([]);
    this.isAtHome = true;
  }
}

/*
 * Gives `checkUnused` a small project of strings, and compares the names and lines that it
 * reports.
 */
import { expect, test } from 'vitest';
import { checkUnused } from './unusedNames';

/**
 * `turn` and `turnOn` only call each other, so neither is reached. The public `zoom` reaches
 * `mode`, which reaches `follow`.
 */
const game = `import { follow } from './follow';

export class Camera {
  private mode = follow;
  constructor() {
    this.start();
  }
  start() {}
  /** Turns back with \`turn\`. */
  turn() {
    this.turnOn();
  }
  protected turnOn() {
    this.turn();
  }
  /** @public For the editor. */
  get zoom() {
    return this.mode;
  }
  set zoom(zoom) {
    this.mode = zoom;
  }
  on_click_buttonZoom() {}
  stop() {}
}

new Camera();
`;
const followers = `export const follow = () => count();
function count() {}

export function lead() {
  count();
}
`;

test('finds what is used by nobody, by itself, by unused code or only by tests', () => {
  const project = [
    { path: 'src/Camera.ts', text: game },
    { path: 'src/follow.ts', text: followers },
    { path: 'src/Camera.test.ts', text: 'new Camera().stop();' },
  ];
  // Lines are those of the code, not of its comment: `turn` is at 10, below its comment at 9.
  expect(checkUnused(project)).toEqual([
    'src/Camera.ts:10: nobody uses turn',
    'src/Camera.ts:13: nobody uses turnOn',
    'src/Camera.ts:24: nobody uses stop',
    'src/follow.ts:4: nobody uses lead',
  ]);
});

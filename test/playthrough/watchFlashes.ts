/**
 * Light that flashes can give a child a seizure, so no large part of the screen may flash more than three times in a
 * second, however exciting a draw is.
 */
import type { Sprite } from '../../src/platform';
import type { Game } from './Game';

/** Three flashes: each of them changes the light of a place, and then changes it back. */
const MOST_CHANGES = 6;
/** A quarter of what the eye sees sharply at once, which is 341 x 256 pixels. */
const LARGE = (341 * 256) / 4;

const isSeen = ({ visible, alpha }: Sprite) => visible && alpha > 0.5;
/** What a node shows: a picture, or only what lies below it, or nothing. */
const lookOf = (node: Sprite) => isSeen(node) && (node.texture ?? true);
/** The largest box among the node and everything visible below it. */
const areaOf = (node: Sprite): number =>
  Math.max(Math.abs(node.displayWidth * node.displayHeight), ...node.children.filter(isSeen).map(areaOf));

/**
 * Reports nodes that blink, or change their pictures, too fast. It does not know how light a picture is, and does not
 * look into effects, films and figures.
 */
export function watchFlashes(game: Game, tell: (text: string) => void) {
  const { isShown, Sprite, stage, timer } = game.inside;
  const looks = new WeakMap<Sprite, ReturnType<typeof lookOf>>();
  /** The nodes that were written to since the last frame. */
  const written = new Set<Sprite>();
  /** How often each node has changed in this second. */
  const changes = new Map<Sprite, number>();

  for (const key of ['texture', 'visible', 'alpha'] as const) {
    const { get, set } = Object.getOwnPropertyDescriptor(Sprite.prototype, key)!;
    const write = function (this: Sprite, value: unknown) {
      set!.call(this, value);
      written.add(this);
    };
    Object.defineProperty(Sprite.prototype, key, { get, set: write });
  }

  const count = (node: Sprite) => {
    changes.set(node, (changes.get(node) ?? 0) + 1);
    if (changes.get(node)! <= MOST_CHANGES) return;
    const fast = [...changes].flatMap(([each, times]) => (times > MOST_CHANGES && isShown(each) ? [each] : []));
    if (fast.reduce((area, each) => area + areaOf(each), 0) <= LARGE) return;
    tell(`More than three flashes a second: ${fast.map(({ name }) => name)} on ${game.panels}`);
    changes.clear();
  };
  timer.loop(1000, changes, changes.clear);
  // How fast a list shows other pictures while she drags it is up to her.
  stage.on('mousemove', changes, changes.clear);
  timer.frameLoop(1, written, () => {
    for (const node of written) {
      const before = looks.get(node);
      const look = lookOf(node);
      looks.set(node, look);
      if (look === before || node.destroyed) continue;
      count(node);
      // A picture that passes by changes the light twice: when it comes, and when it has gone.
      const { x, y } = node;
      if (look && before) timer.frameOnce(1, node, () => (node.x !== x || node.y !== y) && count(node));
    }
    written.clear();
  });
}

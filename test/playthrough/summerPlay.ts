/** How a child plays the summer run. */
import type { Question } from '../../src/features/fashion/summer/questions';
import type { TrackThing } from '../../src/features/fashion/track/TrackThing';
import type { Sprite3D } from '../../src/platform';
import type { Game } from './Game';

export const START = 'PanelSummerParkour/cc_buttonStart';
export const SURE = 'PanelSummerParkour/cc_buttonSure';

/** Screen pixels for one unit of the path. */
const PIXELS = 100;
/** The player turns to a garment when its gate is this close. */
const SEEN = 8;

/** Walks to the end. At each gate the player takes the better garment, or the worse one. */
export function walk(game: Game, takesBetter: boolean) {
  game.tap(START);
  game.run(6);
  const { avatar, track } = game.view<Run>('PanelSummerParkour');
  while (!game.find(SURE)) {
    const { x, z } = avatar.transform.position;
    const gate = track.gates.find(({ isTouched, position }) => !isTouched && position.z < z);
    if (!gate || z - gate.position.z > SEEN) {
      game.run(0.2);
      continue;
    }
    const [left, right] = gate.answers;
    const goesLeft = left.score > right.score === takesBetter;
    const goal = gate.node.getChildByName(goesLeft ? 'part1' : 'part2')!.transform.position.x;
    const way = Math.max(-2, Math.min(2, goal - x)) * PIXELS;
    game.drag([
      { x: 288, y: 700 },
      { x: 288 + way, y: 700 },
    ]);
    game.run(0.2);
  }
}
interface Run {
  readonly avatar: Sprite3D;
  readonly track: { readonly gates: readonly (TrackThing & { readonly answers: Question['answers'] })[] };
}

/** Plays a puzzle's solution, counts its goals, and writes the hints that show it. */
import type { EventChain } from '../../../src/tables/house-scenes';
import type { RoleHouseStageRow } from '../../../src/tables/role-house';
import { type Step, withoutReturn } from '../deeds';
import type { Move, Taking } from '../scene';
import { type Cast, type Member, placeName } from './cast';

/** The picture that each thing shows. */
type Looks = Record<string, number>;

export type Hints = Pick<
  RoleHouseStageRow,
  `tipType${number}` | `tipNodes${number}` | `triggerNode${number}` | `triggerEvent${number}`
>;

type Played = Step & { readonly taking?: Taking };

function play(cast: Cast, move: Move, looks: Looks): Played {
  const name = 'tap' in move ? move.tap : move.onto;
  const member = cast.member(name);
  const look = looks[name] ?? member.manners.look ?? 0;
  const step = 'tap' in move ? cast.tapped(member, look) : cast.meeting(cast.member(move.drag), member, look);
  if (!step) throw new Error(`The solution contains an impossible move: ${JSON.stringify(move)}`);
  Object.assign(looks, step.turned);
  return step;
}

/** A puzzle must be solved by its last move, and not before. */
export function countGoals(cast: Cast): number {
  const looks: Looks = {};
  const steps = cast.scene.solution.map((move) => play(cast, move, looks));
  if (steps.length && !steps.at(-1)!.isGoal) throw new Error('The last move of the solution is not "solved"');
  return steps.filter(({ isGoal }) => isGoal).length;
}

/**
 * How the stage looks after it is solved: the picture of each thing, the places where things are, and what has
 * disappeared.
 */
export function endingOf(cast: Cast) {
  const looks: Looks = {};
  const places: Record<string, string> = {};
  const gone: string[] = [];
  for (const move of cast.scene.solution) {
    const { taking } = play(cast, move, looks);
    if (!taking || 'tap' in move) continue;
    if ('place' in taking) places[move.drag] = placeName(cast.member(move.onto), taking.place);
    if (taking.way === 'eats') gone.push(move.drag);
  }
  return { looks, places, gone };
}

/** The finger points at the middle of a thing. */
const middleOf = ({ name, body }: Member) => [name, `0_${Math.round(body.hangs ? body.height / 2 : -body.height / 2)}`];

/** What happens to a thing that a hint brings to another. */
function leave(cast: Cast, dragged: Member, onto: Member, taking: Taking): string[] {
  switch (taking.way) {
    case 'keeps':
      return ['moveOn', placeName(onto, taking.place)];
    case 'holds':
      return ['moveOn', placeName(onto, taking.place), ...cast.settled(dragged).chain];
    case 'eats':
      return ['destroy'];
    case 'uses':
      return [];
  }
}

interface Hint {
  readonly type: 'click' | 'slide';
  /** The finger points to them. */
  readonly things: readonly [string, ...string[]];
  /** What the first of them then does. */
  readonly event: EventChain;
}
function hintOf(cast: Cast, move: Move, { chain, taking }: Played): Hint {
  const reaction = withoutReturn(chain);
  if ('tap' in move) return { type: 'click', things: [move.tap], event: reaction };
  const { drag, onto } = move;
  const left = leave(cast, cast.member(drag), cast.member(onto), taking!);
  return { type: 'slide', things: [drag, onto], event: [...left, 'triggerNodeEvent', onto, ...reaction] };
}

/** The last hint has no event: after it the player continues alone. */
export function buildHints(cast: Cast): Hints {
  const { solution } = cast.scene;
  const looks: Looks = {};
  const hints: Hints = {};
  solution.forEach((move, index) => {
    const n = index + 1;
    const { type, things, event } = hintOf(cast, move, play(cast, move, looks));
    hints[`tipType${n}`] = type;
    hints[`tipNodes${n}`] = things.flatMap((name) => middleOf(cast.member(name)));
    if (n === solution.length) return;
    hints[`triggerNode${n}`] = things[0];
    hints[`triggerEvent${n}`] = event;
  });
  return hints;
}

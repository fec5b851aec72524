/**
 * Finds a way through a course by the rules of the run: when to swipe, and where the skater is then. It proves that a
 * track can be won without a hit, and shows where the coins belong.
 */
import { boxes, type Course, type Hurdle, LANES, type Lane, RAMP, RAMP_TOP, xOf } from './course';

export type Move = 'left' | 'right' | 'up' | 'down';

/** The run's own times and sizes. */
const LANE_CHANGE = 0.2;
const JUMP = { seconds: 0.565, bottom: 0.7 };
const DUCK = { seconds: 1.05, height: 1 };
const HEIGHT = 1.5;
const REACH = 0.2;
const GRAVITY = 1.2;

/** A child swipes at most this often, and never at the very last moment. */
const TICK = 0.1;
const LEEWAY = 0.3;
/** How often the skater looks at the course between two ticks. */
const LOOKS = 4;

export interface Moment {
  /** Units after the start. */
  readonly at: number;
  readonly lane: Lane;
  readonly x: number;
  /** The bottom end of the part that can be hit. */
  readonly bottom: number;
  /** The height of the skater's feet over a ramp. */
  readonly y: number;
  /** The swipe that is made here. */
  readonly move?: Move;
}

/** The effect of a ramp: the distance from its start, or the seconds since its top. */
interface Flight {
  readonly climbed?: number;
  readonly falling?: number;
}

/** Here `move` is the swipe that has led to this state. */
interface State extends Moment {
  readonly before: State | null;
  readonly action: Move | null;
  /** Seconds since the swipe. */
  readonly since: number;
  readonly rush: number;
  readonly flight: Flight | null;
  readonly cost: number;
}

export interface Speeds {
  readonly speed: number;
  readonly rush: { readonly more: number; readonly seconds: number };
}

/** How long each move takes. */
const SECONDS: Readonly<Record<Move, number>> = {
  left: LANE_CHANGE,
  right: LANE_CHANGE,
  up: JUMP.seconds,
  down: DUCK.seconds,
};
/** How much a route avoids each move: the calmest way is the one that a child finds. */
const PRICES: Readonly<Record<Move, number>> = { left: 1, right: 1, up: 1.2, down: 1.2 };
const OFF_CENTRE = 0.01;

/** `from` is where the skater begins: at the start, or where she has got up after a fall. */
export function findRoute(
  course: Course,
  { speed, rush: boost }: Speeds,
  from: Pick<Moment, 'at' | 'lane'> = { at: 0, lane: 1 },
): readonly Moment[] | null {
  /** What the skater could touch, by each unit of the way. */
  const nearby = Array.from({ length: Math.ceil(course.length) + 8 }, (_, unit) =>
    course.hurdles.filter(({ kind, at }) => unit + 1 > at - 1 && unit < at + boxes[kind].z[1] + 1),
  );
  const boosts = course.prizes.filter(({ kind }) => kind === 'rush');
  const start: State = {
    ...from,
    x: LANES[from.lane],
    bottom: 0,
    y: 0,
    before: null,
    action: null,
    since: 0,
    rush: 0,
    flight: null,
    cost: 0,
  };
  let states: State[] = [start];
  while (states.length > 0) {
    const next = new Map<string, State>();
    for (const state of states) {
      if (state.at >= course.length) return wayTo(state);
      for (const move of movesIn(state)) {
        const after = advance(state, move);
        if (!after) continue;
        const key = keyOf(after);
        const rival = next.get(key);
        if (!rival || after.cost < rival.cost) next.set(key, after);
      }
    }
    states = [...next.values()].sort((a, b) => a.cost - b.cost);
  }
  return null;

  /** One tick later, or null if the skater has touched something. */
  function advance(state: State, move: Move | null): State | null {
    let { at, x, y, flight, rush: left } = state;
    const lane = (state.lane + (move === 'left' ? -1 : move === 'right' ? 1 : 0)) as Lane;
    const action = move ?? state.action;
    const from = LANES[state.lane];
    let since = move ? 0 : state.since;
    let bottom = 0;
    for (let look = 0; look < LOOKS; look++) {
      const seconds = TICK / LOOKS;
      const way = seconds * (left > 0 ? speed + boost.more : speed);
      at += way;
      since += seconds;
      left = Math.max(0, left - seconds);
      if (move === 'left' || move === 'right') x = from + ((LANES[lane] - from) * since) / LANE_CHANGE;
      else x = approach(x, LANES[lane], (LANES[2] * seconds) / LANE_CHANGE);
      ({ y, flight } = flown(flight, y, way, seconds));
      bottom = y + (action === 'up' && since < JUMP.seconds ? JUMP.bottom : 0);
      const top = bottom + (action === 'down' && since < DUCK.seconds ? DUCK.height : HEIGHT);
      for (const hurdle of nearby[Math.floor(at)]!) {
        if (!touches(hurdle, at, x, bottom, top)) continue;
        if (hurdle.kind !== 'ramp') return null;
        if (!flight && Math.abs(hurdle.at - at) <= REACH) flight = { climbed: 0 };
      }
      if (boosts.some((prize) => Math.abs(prize.at - at) <= REACH && prize.lane === lane)) left = boost.seconds;
    }
    const isOver = !action || since >= SECONDS[action];
    return {
      at,
      lane,
      x,
      bottom,
      y,
      move: move ?? undefined,
      before: state,
      action: isOver ? null : action,
      since: isOver ? 0 : since,
      rush: left,
      flight,
      cost: state.cost + (move ? PRICES[move] : 0) + (lane === 1 ? 0 : OFF_CENTRE),
    };
  }
}

/** States with the same key have the same future. */
const keyOf = ({ at, lane, action, since, flight }: State) =>
  [Math.round(at * 5), lane, action, Math.round(since * 10), flight && Math.round((flight.falling ?? -1) * 10)].join();

const approach = (from: number, to: number, step: number) =>
  Math.abs(to - from) <= step ? to : from + Math.sign(to - from) * step;

/** The skater finishes each move before the next one. */
function movesIn({ action, lane, flight }: State): readonly (Move | null)[] {
  if (action) return [null];
  const aside = [...(lane > 0 ? ['left' as const] : []), ...(lane < 2 ? ['right' as const] : [])];
  return flight ? [null, ...aside] : [null, ...aside, 'up', 'down'];
}

/** A ramp lifts the skater up to its top; then she sinks faster and faster. */
function flown(flight: Flight | null, y: number, way: number, seconds: number): { y: number; flight: Flight | null } {
  if (!flight) return { y: 0, flight: null };
  if (flight.climbed !== undefined) {
    const climbed = flight.climbed + way;
    return { y: (RAMP_TOP * climbed) / RAMP, flight: climbed < RAMP ? { climbed } : { falling: 0 } };
  }
  const falling = (flight.falling ?? 0) + seconds;
  const height = y - seconds * GRAVITY * falling;
  return height < 0 ? { y: 0, flight: null } : { y: height, flight: { falling } };
}

/** Boxes are a little larger here than in the run, so that the skater needs no perfect timing. */
function touches(hurdle: Hurdle, runner: number, x: number, bottom: number, top: number): boolean {
  const box = boxes[hurdle.kind];
  const middle = xOf(hurdle);
  const ahead = runner - hurdle.at;
  return (
    ahead >= box.z[0] - REACH - LEEWAY &&
    ahead <= box.z[1] + REACH + LEEWAY &&
    x >= middle + box.x[0] &&
    x <= middle + box.x[1] &&
    bottom <= box.y[1] &&
    top >= box.y[0]
  );
}

function wayTo(last: State): Moment[] {
  const way: Moment[] = [];
  let move: Move | undefined;
  for (let state: State | null = last; state; state = state.before) {
    const { at, lane, x, bottom, y } = state;
    way.push({ at, lane, x, bottom, y, move });
    move = state.move;
  }
  return way.reverse();
}

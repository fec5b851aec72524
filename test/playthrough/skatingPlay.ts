/** How a child plays the runs on the ice: she looks ahead, and swipes in time. */
import type { PanelName } from '../../src/contracts/panels';
import type { Scene3D, Sprite3D } from '../../src/platform';
import type { Game } from './Game';

type Move = 'left' | 'right' | 'up' | 'down';

/** An obstacle as the player sees it. Distances are counted from the start. */
interface Hurdle {
  readonly lanes: readonly number[];
  readonly near: number;
  readonly far: number;
  /** How she gets past it without leaving her lane; null when she can't. */
  readonly move: 'up' | 'down' | null;
}

const LANES = [-1.34, 0, 1.34];
/** The marker of the top bar rides over so many pixels. */
const FLAG_WAY = 255;
/** A finger moves so far for one move. */
const SWIPE = 60;
/** How long before an obstacle she jumps, ducks or leaves the lane, in seconds. */
const AHEAD = { up: 0.22, down: 0.35, aside: 0.6 };
/** The room that she leaves to an obstacle beside her, in units. */
const ROOM = 0.5;

const child = (node: Sprite3D, name: string) => node.getChildByName(name)!;

export class SkatingPlayer {
  private readonly track: Sprite3D;
  private readonly hurdles: readonly Hurdle[];
  private readonly length: number;
  private lane = 1;

  constructor(
    private readonly game: Game,
    private readonly panel: PanelName,
  ) {
    const scene = game.find(panel)!.children.find((node) => 'root' in node) as Scene3D;
    this.track = scene.root.children.find((node) => node.getChildByName('zhangais'))!;
    const start = child(this.track, 'originPosNode').transform.position.z;
    this.length = start - child(this.track, 'endPosNode').transform.position.z;
    this.hurdles = child(this.track, 'zhangais')
      .children.filter(({ name }) => !name.startsWith('zhangai05'))
      .map((node) => hurdleOf(node, start));
  }

  get place() {
    return (this.game.find(`${this.panel}/cc_spritePosFlag`)!.x / FLAG_WAY) * this.length;
  }

  /** Plays until she has crossed the finish line or is out of the game. */
  play(speed: number, goesOn: () => boolean = () => true) {
    let rest = 0;
    for (let frames = 0; goesOn() && this.place < this.length - 0.2; frames += 1) {
      if (frames > 200 * 60) throw new Error(`${this.panel}: she stands still at ${this.place}`);
      rest -= 1;
      const move = rest <= 0 && this.choose(speed);
      if (!move) {
        this.game.run(0);
        continue;
      }
      this.swipe(move);
      rest = 12;
    }
  }
  swipe(move: Move) {
    const x = this.game.stage.width / 2;
    const y = this.game.stage.height / 2;
    const way = { left: [-1, 0], right: [1, 0], up: [0, -1], down: [0, 1] }[move];
    this.game.drag([
      { x, y },
      { x: x + way[0]! * SWIPE, y: y + way[1]! * SWIPE },
    ]);
    if (move === 'left') this.lane = Math.max(0, this.lane - 1);
    if (move === 'right') this.lane = Math.min(2, this.lane + 1);
  }

  private choose(speed: number): Move | null {
    const { place, lane } = this;
    const next = this.nextIn(lane, place);
    if (!next) return null;
    const distance = next.near - place;
    if (next.move) return distance < AHEAD[next.move] * speed ? next.move : null;
    if (distance > AHEAD.aside * speed) return null;
    const beside = [lane - 1, lane + 1].filter(
      (other) => LANES[other] !== undefined && this.isFree(other, place, next.near),
    );
    const best = beside.sort((one, other) => this.freeWay(other, place) - this.freeWay(one, place))[0];
    if (best === undefined) return null;
    return best < lane ? 'left' : 'right';
  }
  private nextIn(lane: number, place: number) {
    const ahead = this.hurdles.filter(({ lanes, far }) => lanes.includes(lane) && far > place - 0.2);
    return ahead.sort((one, other) => one.near - other.near)[0];
  }
  private isFree(lane: number, from: number, to: number) {
    return !this.hurdles.some(({ lanes, near, far }) => lanes.includes(lane) && near < to + ROOM && far > from - ROOM);
  }
  /** How far she gets in a lane until she has to leave it, looking on from there. */
  private freeWay(lane: number, place: number, depth = 4): number {
    const wall = this.hurdles
      .filter(({ lanes, near, move }) => lanes.includes(lane) && near > place && !move)
      .sort((one, other) => one.near - other.near)[0];
    if (!wall) return Infinity;
    if (depth === 0) return wall.near;
    const ways = [lane - 1, lane + 1]
      .filter((other) => LANES[other] !== undefined && this.isFree(other, wall.near - 2, wall.near))
      .map((other) => this.freeWay(other, wall.near, depth - 1));
    return Math.max(wall.near, ...ways);
  }
}

function hurdleOf(node: Sprite3D, start: number): Hurdle {
  const range = child(node, 'range');
  const one = child(range, 'size1').transform.position;
  const other = child(range, 'size2').transform.position;
  const [left, right] = [Math.min(one.x, other.x), Math.max(one.x, other.x)];
  const [bottom, top] = [Math.min(one.y, other.y), Math.max(one.y, other.y)];
  const depth = node.name === 'zhangai06' ? Math.abs(one.z - other.z) : 0;
  const at = start - node.transform.position.z;
  return {
    lanes: [0, 1, 2].filter((lane) => LANES[lane]! >= left && LANES[lane]! <= right),
    near: at - 0.2,
    far: at + depth + 0.2,
    move: top < 0.7 ? 'up' : bottom > 1 ? 'down' : null,
  };
}

/** For tests: a child who plays in a house with one finger. */
import { triggerHouseMapEvent } from '../../src/features/rolehouse/mapEvents';
import type { HouseCenter } from '../../src/features/rolehouse/scene/HouseCenter';
import { HousePartBase } from '../../src/features/rolehouse/scene/HousePartBase';
import { type Sprite, stage, type XY } from '../../src/platform';
import { pointer, step, tap } from '../../src/platform/testing';
import { clamp } from '../models/shape/numbers';
import { GUEST } from './build/cast';
import type { Prize } from './prizes';
import type { Move } from './scene';
import { FRIEND } from './testing';

/** What the narrowest screen shows. The house continues on both sides of it. */
const SCREEN = { width: 576, height: 1024 };
/** Closer to the top and bottom edge a finger lets go. */
const EDGE = 50;
/** Things hang above the finger. */
const ABOVE_FINGER = 30;
/** A part is tested at this many points in each direction. */
const GRID = 9;
/** Two parts that are farther apart cannot be visible together. */
const FAR = 700;
const FRAME_MS = 50;
const MOST_FRIENDS = 3;

export const isKey = (name: string) => name.startsWith('key');

/** The part that a press at this point of the screen reaches. */
export function partAt({ x, y }: XY): HousePartBase | null {
  const isSeen = x > 0 && x < SCREEN.width && y > 0 && y < SCREEN.height;
  let node: Sprite | null = isSeen ? stage.nodeAt(x, y) : null;
  while (node && !(node instanceof HousePartBase)) node = node.parent;
  return node;
}

export class HouseChild {
  /** How many friends must be in the house. */
  invited: number;

  constructor(
    readonly house: HouseCenter,
    private readonly random: () => number = Math.random,
    /** What the child has done. */
    readonly told: string[] = [],
  ) {
    this.invited = this.friends.length;
  }

  private pick = <Item>(list: readonly Item[]): Item => list[Math.floor(this.random() * list.length)]!;
  private somewhere = (): XY => ({
    x: this.random() * SCREEN.width,
    y: EDGE + this.random() * (SCREEN.height - 2 * EDGE),
  });
  private pointIn = (part: HousePartBase): XY =>
    part.localToGlobal({ x: (0.2 + 0.6 * this.random()) * part.width, y: (0.2 + 0.6 * this.random()) * part.height });

  get parts(): HousePartBase[] {
    const parts: HousePartBase[] = [];
    this.house.housePartRoot!.foreachNode((node) => {
      if (node instanceof HousePartBase) parts.push(node);
    });
    return parts;
  }
  /** What the child can see and carry. */
  get things() {
    return this.parts.filter(({ isDragEnable, visible }) => isDragEnable && visible);
  }
  get friends() {
    return this.parts.filter(({ partId }) => partId === GUEST);
  }
  private find(name: string) {
    return this.parts.findLast((part) => part.name === name && part.visible);
  }

  /** The points at which a press reaches the part and nothing in front of it, evenly spread over its box. */
  pointsOn(part: HousePartBase): XY[] {
    const steps = Array.from({ length: GRID }, (_, index) => (index + 0.5) / GRID);
    return steps
      .flatMap((row) => steps.map((column) => part.localToGlobal({ x: column * part.width, y: row * part.height })))
      .filter((point) => partAt(point) === part);
  }
  /** The fraction of the part that a finger can press. */
  shareOf = (part: HousePartBase) => this.pointsOn(part).length / GRID ** 2;
  /**
   * The same, after everything in front of it that can be carried or taken was moved away. A friend can also be carried
   * away with what she holds.
   */
  reachOf(part: HousePartBase): number {
    const isInWay = (other: HousePartBase) => other !== part && !isHolding(other, part) && !isHolding(part, other);
    const keys = this.parts.filter(({ name, visible }) => visible && isKey(name));
    const others = [...this.things, ...keys].filter(isInWay);
    this.scrollTo(part);
    for (const other of others) other.visible = false;
    const share = this.shareOf(part);
    for (const other of others) other.visible = true;
    const owner = part.parent?.parent;
    return owner instanceof HousePartBase && owner.isDragEnable ? Math.max(share, this.reachOf(owner)) : share;
  }

  private heightOf(part: HousePartBase) {
    return this.house.housePartRoot!.globalToLocal(part.localToGlobal({ x: 0, y: part.height / 2 })).y;
  }
  /** Brings what is between these parts to the middle of the screen, as far as the house can scroll. */
  scrollTo(...parts: HousePartBase[]) {
    const middle = parts.reduce((sum, part) => sum + this.heightOf(part), 0) / parts.length;
    const { root, housePartRoot } = this.house;
    const share = (middle - root.height / 2) / (housePartRoot!.height - root.height);
    this.house.scrollToPercent(clamp(share), 0);
    step(0.1, FRAME_MS);
  }

  private carry(part: HousePartBase, to: XY, pause = 1) {
    const points = this.pointsOn(part);
    if (points.length === 0) return;
    const from = this.pick(points);
    pointer('down', from.x, from.y);
    step(0);
    pointer('move', to.x, to.y + ABOVE_FINGER);
    step(1, FRAME_MS / 2);
    pointer('up', to.x, to.y + ABOVE_FINGER);
    step(pause, FRAME_MS);
  }
  /** Drops a thing at a point of the house, which may be off the screen, and waits until it has landed. */
  dropAt(part: HousePartBase, { x, y }: XY) {
    part.stopMoving();
    part.willGoBackTo(part.parent!, { x: part.x, y: part.y });
    this.house.houseTopNode.addChild(part);
    part.pos(x, y);
    part.drop();
    step(1.3, FRAME_MS);
  }
  /** The same at a point of the screen. */
  dropOnScreen(part: HousePartBase, point: XY) {
    this.dropAt(part, this.house.housePartRoot!.globalToLocal(point));
  }
  touch(part: HousePartBase, pause = 1.5) {
    const points = this.pointsOn(part);
    if (points.length === 0) return;
    const { x, y } = this.pick(points);
    tap(x, y);
    step(pause, FRAME_MS);
  }

  /** Invites a friend, gives her something, or sends her home. */
  playWithFriends() {
    const { friends } = this;
    const dice = this.random();
    if (friends.length === 0 || (friends.length < MOST_FRIENDS && dice < 0.2)) this.invite();
    else if (dice < 0.4) this.sendHome();
    else this.give(this.pick(this.things), this.pick(friends));
  }
  private invite() {
    this.told.push('invites a friend');
    this.invited += 1;
    const friend = this.house.createRole(GUEST, FRIEND)!;
    const { x, y } = friend.parent!.globalToLocal({ x: SCREEN.width / 2, y: 724 });
    friend.pos(x, y);
    step(0.1);
    friend.drop();
    step(1, FRAME_MS);
  }
  private sendHome() {
    this.told.push('sends a friend home');
    this.invited -= 1;
    this.house.removeChildBySpineRes(`${FRIEND}.sk`);
    step(this.pick([0, 0.1, 1]), FRAME_MS);
  }
  /** Wins a prize for the house. Before that, the child puts something on the thing that the prize replaces. */
  win({ event, replaces }: Prize) {
    const old = this.find(this.pick(Object.keys(replaces?.nodes ?? {})));
    if (old) this.give(this.pick(this.things), old);
    this.told.push(`wins ${event}`);
    triggerHouseMapEvent(this.house, event);
    step(this.pick([0, 0.1, 1]), FRAME_MS);
  }
  private give(thing: HousePartBase, owner: HousePartBase) {
    if (thing === owner) return;
    this.told.push(`gives ${thing.name} to ${owner.name}`);
    this.carryOnto(thing, owner);
  }

  /** Does anything, mostly with the things that these moves need. */
  playAbout(moves: readonly Move[]) {
    const tools = moves.flatMap((move) => ('drag' in move ? [move.drag] : []));
    const owners = moves.map((move) => ('drag' in move ? move.onto : move.tap));
    const dice = this.random();
    if (dice < 0.08) {
      this.house.scrollToPercent(this.pick([0, 0.5, 1]), 0);
      step(0.1, FRAME_MS);
      return;
    }
    if (dice < 0.4) {
      const part = dice < 0.3 ? this.find(this.pick(owners)) : this.pick(this.parts);
      if (!part) return;
      this.told.push(`taps ${part.name}`);
      this.touch(part, this.pick([0, 0.3, 1]));
      return;
    }
    const part = dice < 0.7 && tools.length ? this.find(this.pick(tools)) : this.pick(this.things);
    if (!part) return;
    // This includes things behind a closed floor.
    const onto = this.random() < 0.4 ? this.find(this.pick(owners)) : this.pick(this.parts);
    const goal = onto && this.pointIn(onto);
    const isSeen = goal && goal.y > EDGE && goal.y < SCREEN.height - EDGE;
    this.told.push(`drags ${part.name} to ${isSeen ? onto.name : 'any place'}`);
    this.carry(part, isSeen ? goal : this.somewhere(), this.pick([0, 0.2, 1]));
  }

  /** A planned move, as well as it is still possible. At a second try the child first makes room. */
  play(move: Move, isSecondTry = false) {
    const part = this.find('tap' in move ? move.tap : move.drag);
    if (!part) return;
    if ('tap' in move) {
      this.scrollTo(part);
      if (isSecondTry) this.clear(part);
      this.touch(part);
      return;
    }
    const onto = this.find(move.onto);
    if (onto) this.carryOnto(part, onto, isSecondTry);
  }
  private carryOnto(part: HousePartBase, onto: HousePartBase, isSecondTry = false) {
    const way = this.heightOf(onto) - this.heightOf(part);
    if (Math.abs(way) > FAR) {
      this.scrollTo(part);
      this.carry(part, { x: SCREEN.width / 2, y: way > 0 ? SCREEN.height - EDGE : EDGE });
    }
    this.scrollTo(part, onto);
    if (isSecondTry) {
      this.clear(onto);
      this.clear(part);
    }
    this.carry(part, this.pointIn(onto), 1.5);
  }
  /** Moves away what is in front of a part. */
  private clear(part: HousePartBase) {
    const area = part.worldTriggerRect;
    for (const other of this.parts) {
      const isBefore = other.visible && other !== part && !isHolding(other, part);
      if (!isBefore || !other.worldTriggerRect.intersects(area)) continue;
      if (other.isDragEnable) this.carry(other, this.somewhere());
      else if (isKey(other.name)) this.touch(other);
    }
  }

  /** What has happened to things, to find out why a riddle cannot be solved. */
  whereIs(name: string) {
    const part = this.parts.find((each) => each.name === name);
    if (!part) return `${name} is gone`;
    this.scrollTo(part);
    const { x, y } = this.house.housePartRoot!.globalToLocal(part.localToGlobal({ x: 0, y: 0 }));
    const place = `in ${part.parent!.name} at ${Math.round(x)} ${Math.round(y)}`;
    return `${part.partId} is ${place}, ${part.visible ? `${this.pointsOn(part).length} points free` : 'unseen'}`;
  }
}

const isHolding = (owner: Sprite, part: Sprite): boolean =>
  !!part.parent && (part.parent === owner || isHolding(owner, part.parent));

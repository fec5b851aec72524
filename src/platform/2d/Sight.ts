import { loop } from '../loop';
import type { Sprite } from './Sprite';
import type { Stage } from './stage';

/** Seconds between two snapshots of the screen, and how long each is remembered after the last tap. */
const PACE = 0.1;
const MEMORY = 1.2;
/** A frame counts for this many seconds at most: during a long one the player has seen nothing new. */
const LONGEST_FRAME = 0.1;

/** Seconds after which the player has seen what is new. */
const GLANCE = 0.4;
/** Seconds after which a player who keeps tapping may mean what has appeared there. */
const NOTICED = 1;

/** Taps count as one series if they follow each other within this many seconds, and are this close together. */
const DOUBLE_TAP = 0.6;
const SPOT = 80;

/** A part of the stage. */
interface Area {
  readonly left: number;
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
}

/** An area where something caught the pointer, and the node that heard of it. */
interface Catcher extends Area {
  readonly listener: Sprite;
}
/** Everything that caught the pointer at one moment, the topmost first. */
interface Look {
  readonly time: number;
  readonly catchers: readonly Catcher[];
}

/** What the player means by a press. */
interface Meaning {
  /** Whether she can have seen what it hits. */
  readonly isMeant: boolean;
  /**
   * Whether what it hits has just reacted to another tap there, or has come while she was tapping, or one of these taps
   * has cost something.
   */
  readonly isRepeated: boolean;
}

/** A press about which nothing is known. */
export const PLAIN: Meaning = { isMeant: true, isRepeated: false };

/** Taps that quickly follow each other on the same spot. */
interface Series {
  x: number;
  y: number;
  readonly began: number;
  last: number;
  /** Whether one of these taps has hit anything, which may answer later. */
  isAnswered: boolean;
  /** The node that reacted to the last intended tap, as long as it stays under the finger. */
  held: Sprite | null;
  /** The nodes that have reacted to one of these taps. */
  readonly tapped: Set<Sprite>;
  /** Whether one of these taps has cost the player something. */
  isPaid: boolean;
}

/**
 * Knows what the player can have seen, and so what she means by a press. Small children tap again before they see what
 * the first tap has done. So whatever has just appeared, moved or been uncovered under the finger must not take the
 * second tap, nor the tenth: a player who drums on one spot has chosen one thing, until she pauses.
 */
export class Sight {
  /** Whether the player is watching. Until then every press counts as intended. */
  isOpen = false;
  /** Seconds of frames that were shown. */
  private time = 0;
  private looks: readonly Look[] = [];
  private series: readonly Series[] = [];
  /** The node that the player has pressed last. */
  private pressed: Sprite | null = null;

  constructor(private readonly stage: Stage) {
    loop.on('draw', () => this.isOpen && this.look());
  }

  private look() {
    this.time += Math.min(loop.delta / 1000, LONGEST_FRAME);
    const [newest] = this.looks;
    if (newest && this.time < newest.time + PACE) return;
    const { stage } = this;
    const catchers: Catcher[] = [];
    gather(stage, stage, areaOf(stage, 0, 0, stage.width, stage.height), catchers);
    const since = Math.min(this.time, ...this.drumming.map(({ began }) => began)) - MEMORY;
    this.looks = [{ time: this.time, catchers }, ...this.looks.filter(({ time }) => time > since)];
    for (const each of this.series) if (listenerAt(catchers, each.x, each.y) !== each.held) each.held = null;
  }

  /** Records a press, and returns what the player means by it. */
  press(target: Sprite, x: number, y: number): Meaning {
    if (!this.isOpen) return PLAIN;
    const isSeen = this.hasSeen(target, x, y);
    const isMeant = isSeen || this.insists(target, x, y);
    const series = this.continueSeries(x, y);
    const listener = listenerOf(target);
    this.pressed = listener;
    if (isMeant && listener !== this.stage) Object.assign(series, { isAnswered: true, held: listener });
    const wasThere = this.secondsSeen(listener, x, y) >= this.time - this.beginOf(series);
    return { isMeant, isRepeated: !isSeen || !wasThere || series.isPaid || series.tapped.has(listener) };
  }
  /** Records that the node has reacted: the finger has not slipped off it, and it takes taps. */
  tap() {
    if (this.pressed) this.series.at(-1)?.tapped.add(this.pressed);
  }
  /** Records that the last tap has cost something. A finger that strays to the next button must not pay once more. */
  pay() {
    const series = this.series.at(-1);
    if (series) series.isPaid = true;
  }
  /** The series that another tap would continue. */
  private get drumming() {
    return this.series.filter(({ last }) => last > this.time - DOUBLE_TAP);
  }
  private seriesAt(x: number, y: number) {
    return this.drumming.find((each) => Math.hypot(each.x - x, each.y - y) < SPOT);
  }
  /** When the player began to tap. Fingers that tap in turn on several spots have begun together. */
  private beginOf({ began }: Series) {
    const together = this.drumming.filter(({ last }) => last > began);
    return Math.min(began, ...together.map((each) => each.began));
  }
  private continueSeries(x: number, y: number): Series {
    const { time } = this;
    const series = this.seriesAt(x, y) ?? {
      x,
      y,
      began: time,
      last: time,
      isAnswered: false,
      held: null,
      tapped: new Set(),
      isPaid: false,
    };
    const others = this.drumming.filter((each) => each !== series);
    this.series = [...others, Object.assign(series, { x, y, last: time })];
    return series;
  }

  /** Whether the player can have seen what a press on this place would hit now, before she began to tap there. */
  hasSeen(target: Sprite, x: number, y: number): boolean {
    const listener = listenerOf(target);
    const series = this.seriesAt(x, y);
    if (series?.held === listener) return true;
    if (this.secondsSeen(listener, x, y) < GLANCE) return false;
    return !series || this.secondsHere(listener, x, y) >= this.time - series.began;
  }
  /** Whether a player who keeps tapping means what has appeared there meanwhile. Such a tap pays for nothing. */
  private insists(target: Sprite, x: number, y: number) {
    const series = this.seriesAt(x, y);
    if (!series || this.secondsHere(listenerOf(target), x, y) < NOTICED) return false;
    // She waits for something to react, or looks between her taps.
    return !series.isAnswered || this.time - series.last >= GLANCE;
  }
  private secondsHere(listener: Sprite, x: number, y: number) {
    return this.secondsOf(({ catchers }) => listenerAt(catchers, x, y) === listener);
  }
  /** For how many seconds the player has seen a node on this place, or elsewhere if it moves. */
  private secondsSeen(listener: Sprite, x: number, y: number) {
    return this.secondsOf(({ catchers }) => {
      const places = catchers.filter((each) => each.listener === listener);
      const isElsewhere = places.length > 0 && !places.some((each) => contains(each, x, y));
      return isElsewhere || listenerAt(catchers, x, y) === listener;
    });
  }
  /** For how many seconds `isSo` has been true without a break; Infinity if it was true in every snapshot. */
  private secondsOf(isSo: (look: Look) => boolean) {
    const first = this.looks.findIndex((look) => !isSo(look));
    if (first < 0) return Infinity;
    return first === 0 ? 0 : this.time - this.looks[first - 1]!.time;
  }
}

const contains = ({ left, top, right, bottom }: Area, x: number, y: number) =>
  x >= left && y >= top && x < right && y < bottom;
const listenerAt = (catchers: readonly Catcher[], x: number, y: number) =>
  catchers.find((each) => contains(each, x, y))?.listener;

/** The first node that hears of a press. */
function listenerOf(target: Sprite): Sprite {
  let node = target;
  while (!node.listensItself && node.parent) node = node.parent;
  return node;
}

/** Visits the nodes in the same order as `hitTest`, except for those that wait at alpha 0 until they appear. */
function gather(node: Sprite, listenerAbove: Sprite, clip: Area, into: Catcher[]) {
  if (!node.visible || node.alpha === 0 || node.mouseEnabled === false) return;
  const listener = node.listensItself ? node : listenerAbove;
  const rect = node.scrollRect;
  const area = rect ? intersect(clip, areaOf(node, rect.x, rect.y, rect.width, rect.height)) : clip;
  for (let i = node.children.length - 1; i >= 0; i--) gather(node.children[i]!, listener, area, into);
  // Nodes that only block taps, for example while something loads, hide nothing from the player.
  if (!node.catchesPointer || !(node.listensItself || showsAnything(node))) return;
  for (const { x, y, width, height } of node.touchAreas) {
    const seen = intersect(area, areaOf(node, x, y, width, height));
    // What is off the screen, scrolled away or not yet grown is nowhere for the player.
    if (seen.left < seen.right && seen.top < seen.bottom) into.push({ listener, ...seen });
  }
}
const showsAnything = (node: Sprite): boolean =>
  node.visible && node.alpha > 0 && (node.hasLook || node.children.some(showsAnything));
function intersect(one: Area, other: Area): Area {
  return {
    left: Math.max(one.left, other.left),
    top: Math.max(one.top, other.top),
    right: Math.min(one.right, other.right),
    bottom: Math.min(one.bottom, other.bottom),
  };
}
/** The area that a part of a node covers on the stage. A rotated node is treated as if it were not rotated. */
function areaOf(node: Sprite, x: number, y: number, width: number, height: number): Area {
  const one = node.localToGlobal({ x, y });
  const other = node.localToGlobal({ x: x + width, y: y + height });
  return {
    left: Math.min(one.x, other.x),
    top: Math.min(one.y, other.y),
    right: Math.max(one.x, other.x),
    bottom: Math.max(one.y, other.y),
  };
}

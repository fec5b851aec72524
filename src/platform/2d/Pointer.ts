import { system } from '#system';
import type { Finger, NodeEvents, PointerInput } from '../events';
import { guarded, loop } from '../loop';
import type { XY } from '../math';
import type { KeySignal, PointerSignal, WheelSignal } from '../system/types';
import { PLAIN, Sight } from './Sight';
import type { Sprite } from './Sprite';
import type { Stage } from './stage';

type PointerEventName = {
  [Name in keyof NodeEvents]: PointerInput extends NodeEvents[Name] ? Name : never;
}[keyof NodeEvents];

class PointerMessage implements PointerInput {
  currentTarget: Sprite;
  isStopped = false;

  constructor(
    readonly target: Sprite,
    readonly stageX: number,
    readonly stageY: number,
    readonly touches: readonly Finger[],
    readonly isMeant: boolean,
  ) {
    this.currentTarget = target;
  }
  stopPropagation() {
    this.isStopped = true;
  }
}

/** The node and everything above it, the stage last. */
function pathOf(node: Sprite): Sprite[] {
  const path: Sprite[] = [];
  for (let each: Sprite | null = node; each; each = each.parent) path.push(each);
  return path;
}

/** A finger that has rested this close to a side of the screen for so many milliseconds holds the device. */
const GRIP = { width: 40, time: 1000 };

const within = (value: number, end: number) => Math.min(Math.max(value, 0), end);
/** Whether a signal comes from beyond the edge of the canvas. There the player can drag things, but not tap them. */
const isBeyond = ({ x, y }: XY) => x !== within(x, 1) || y !== within(y, 1);

const MAIN_BUTTON = 0;
const RIGHT_BUTTON = 2;

/**
 * Turns fingers, mouse and keys into events of the nodes: they are collected as they come, and sent at the start of a
 * frame.
 */
export class Pointer {
  /** The pointer's last position, in stage units. */
  x = 0;
  y = 0;
  /** The node that has caught the event that is being sent. */
  target: Sprite | null = null;

  private readonly queue: (PointerSignal | WheelSignal | KeySignal)[] = [];
  private fingers: Finger[] = [];
  /** The finger that creates the events; if no finger is down, the mouse does. */
  private leader: number | null = null;
  /** When and where the leader came down, and with which button of a mouse. */
  private pressTime = 0;
  private pressPlace = { x: 0, y: 0 };
  private pressButton = MAIN_BUTTON;
  private hovered: Sprite[] = [];
  private pressed: Sprite | null = null;
  private meaning = PLAIN;
  /** Whether fingers and keys are being handled now. */
  private isAnswering = false;
  /** What the player sees. */
  readonly sight: Sight;
  /** Whether the pointer has left the canvas and not come back. */
  private isAway = false;
  /** Whether some finger has moved and no `mousemove` has reported it yet. */
  private hasMoved = false;
  /** The node hit by the page's own press event. */
  private pressedInPage: Sprite | null = null;

  constructor(private readonly stage: Stage) {
    this.sight = new Sight(stage);
    system.on('pointer', (signal) => {
      this.queue.push(signal);
      this.tellPageTap(signal);
    });
    system.on('wheel', (signal) => this.queue.push(signal));
    system.on('key', (signal) => this.queue.push(signal));
    system.on('visibilitychange', (isHidden) => isHidden && this.letGo());
    loop.on('input', () => {
      this.isAnswering = true;
      this.run();
      this.isAnswering = false;
    });
  }
  /** Whether the node of the current tap has just reacted to another one, or has come while the player was tapping. */
  get isRepeating() {
    return this.isAnswering && this.meaning.isRepeated;
  }

  /** Phones may fail to report that a finger was lifted while the page was hidden. It would still hold things. */
  private letGo() {
    const { width, height } = this.stage;
    for (const { id, stageX, stageY } of this.fingers) {
      const place = { x: stageX / width, y: stageY / height };
      this.queue.push({ kind: 'cancel', id, isTouch: true, button: MAIN_BUTTON, ...place });
    }
  }

  /** The finger that is down does not tap, whatever lies under it when it is lifted. */
  endTap() {
    this.meaning = { ...this.meaning, isMeant: false };
  }

  /**
   * Tells a node of a tap at once, because what the browser allows only inside its own event cannot wait for the frame.
   */
  private tellPageTap({ kind, x, y }: PointerSignal) {
    if (kind !== 'down' && kind !== 'up') return;
    const node = this.stage.nodeAt(x * this.stage.width, y * this.stage.height);
    if (kind === 'up' && node === this.pressedInPage) node.tappedInPage();
    this.pressedInPage = kind === 'down' ? node : null;
  }

  /** Only one `mousemove` is allowed per frame: whatever needs a second one waits for the next frame. */
  private run() {
    let mayMove = true;
    const move = () => {
      this.hasMoved = false;
      mayMove = false;
      this.send('mousemove', this.hover());
    };
    while (this.queue.length > 0) {
      const signal = this.queue[0]!;
      const isPointer = 'button' in signal;
      const endsMove = isPointer && signal.kind === 'up' && this.hasMoved;
      if (endsMove && !mayMove) return;
      if (endsMove) move();
      this.queue.shift();
      if (isPointer) this.takePointer(signal);
      else if ('keyCode' in signal) this.takeKey(signal);
      else this.takeWheel(signal);
    }
    if (this.hasMoved && mayMove) move();
  }

  private takeKey({ kind, keyCode, ctrlKey, shiftKey, altKey }: KeySignal) {
    const name = kind === 'down' ? 'keydown' : 'keyup';
    guarded(() => this.stage.event(name, { keyCode, ctrlKey, shiftKey, altKey }));
  }

  /** The wheel scrolls what is under the mouse, but not while the player holds something. */
  private takeWheel({ x, y, right, down }: WheelSignal) {
    if (this.fingers.length > 0) return;
    Object.assign(this, this.pointAt({ x, y }));
    const way = { x: right * this.stage.width, y: down * this.stage.height };
    const target = this.hover();
    this.send('wheel', target, Object.assign(this.message(target), { way }));
  }

  /** The stage point of a signal. What is dragged beyond the edge of the canvas stays at the edge. */
  private pointAt({ x, y }: XY): XY {
    const { width, height } = this.stage;
    return { x: within(x * width, width - 1), y: within(y * height, height - 1) };
  }
  private takePointer(signal: PointerSignal) {
    const { kind, id, isTouch, button } = signal;
    const { x, y } = this.pointAt(signal);
    const finger = { id, stageX: x, stageY: y };
    const isDown = this.fingers.some((other) => other.id === id);
    if (isDown) this.fingers = this.fingers.map((other) => (other.id === id ? finger : other));
    else if (kind === 'down') this.fingers = [...this.fingers, finger];
    else if (isTouch || kind === 'up') return;
    if (kind === 'down' && this.isGrip) {
      this.leave();
      this.leader = null;
    }
    if (kind === 'down') this.leader ??= id;

    const isLeader = this.leader === null ? !isTouch : this.leader === id;
    if (isLeader) {
      this.x = x;
      this.y = y;
      if (isBeyond(signal)) this.endTap();
    }
    if (kind === 'move') {
      if (isLeader) this.isAway = false;
      if (isLeader || (this.leader !== null && !this.isAway)) this.hasMoved = true;
      return;
    }
    if (kind === 'up' || kind === 'cancel') {
      this.fingers = this.fingers.filter((other) => other.id !== id);
      if (this.leader === id) this.leader = null;
    }
    if (!isLeader) return;
    if (kind === 'down') this.press(button);
    else if (kind !== 'up') this.leave();
    else if (!this.isAway) this.release(isTouch);
  }

  /** Whether the leader is only the thumb that holds the device. Then the other hand plays. */
  private get isGrip() {
    const { x, y } = this.pressPlace;
    const isAtSide = Math.min(x, this.stage.width - x) < GRIP.width;
    const isAtRest = Math.hypot(this.x - x, this.y - y) < GRIP.width;
    return this.leader !== null && isAtSide && isAtRest && system.runningTime() - this.pressTime > GRIP.time;
  }

  private press(button: number) {
    this.pressTime = system.runningTime();
    this.pressPlace = { x: this.x, y: this.y };
    this.pressButton = button;
    this.hasMoved = false;
    this.isAway = false;
    this.pressed = this.hover();
    this.meaning = this.sight.press(this.pressed, this.x, this.y);
    if (button === MAIN_BUTTON) this.send('mousedown', this.pressed);
  }
  private release(isTouch: boolean) {
    const button = this.pressButton;
    const target = this.hover();
    const isClick = target === this.pressed && this.meaning.isMeant;
    this.pressed = null;
    if (button === MAIN_BUTTON) this.send('mouseup', target);
    if (isClick && button === MAIN_BUTTON) {
      guarded(() => this.stage.event('tap', this.message(target)));
      this.send('click', target);
      // A listener may have ended the tap instead of reacting to it.
      if (this.meaning.isMeant) this.sight.tap();
    }
    if (isClick && button === RIGHT_BUTTON) this.send('rightclick', target);
    if (isTouch) this.hovered = [];
  }
  /** Runs when the mouse has left the canvas and holds nothing, or the page has cancelled the touch. */
  private leave() {
    this.hasMoved = false;
    this.isAway = true;
    this.pressed = null;
    const left = this.hovered;
    this.hovered = [];
    for (const node of left) this.tell('mouseout', node);
  }

  /** Sends `mouseout` and `mouseover` where due; returns the node under the pointer. */
  private hover(): Sprite {
    const target = this.stage.nodeAt(this.x, this.y);
    const before = this.hovered;
    const path = pathOf(target);
    this.hovered = path;
    for (const node of before) if (!path.includes(node)) this.tell('mouseout', node);
    for (const node of path.toReversed()) if (!before.includes(node)) this.tell('mouseover', node);
    // While something is held, the cursor stays as it is.
    if (system.canvas && this.fingers.length === 0) {
      system.canvas.style.cursor = path.some(this.stage.isButton) ? 'pointer' : '';
    }
    return target;
  }

  private message(target: Sprite) {
    return new PointerMessage(target, this.x, this.y, this.fingers, this.meaning.isMeant);
  }
  /** Sends an event only to this node. */
  private tell(name: 'mouseover' | 'mouseout', node: Sprite) {
    guarded(() => node.event(name, this.message(node)));
  }
  /** Sends an event to the node and the nodes above it, until one stops it. */
  private send(name: PointerEventName | 'wheel', target: Sprite, message = this.message(target)) {
    this.target = target;
    for (const node of pathOf(target)) {
      if (message.isStopped) break;
      message.currentTarget = node;
      guarded(() => node.event(name, message));
    }
    this.target = null;
  }
}

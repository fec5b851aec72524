/** Taps and touches on nodes. The click sound '' is silent; no value means the usual sound. */
import type { SoundId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { PROP, tween } from '../../core/motion/tween';
import { TAP_DISTANCE } from '../../core/TAP_DISTANCE';
import { Timer } from '../../core/Timer';
import { Mathf } from '../../core/tools/Mathf';
import { type PointerInput, type Sprite, stage, type XY } from '../../platform';
import { ViewBase } from '../base/ViewBase';
import { UIButton } from '../components/UIButton';
import { getSelfGlobalPos } from './places';

/** Whether a click on the node presses a button now. An entry of a list counts too. */
export function isButton(node: Sprite) {
  const button = node.getComponent(UIButton);
  const canPress = !button || (button.enabled && button.interactable);
  return canPress && node.hasListener('uibutton_click');
}

type Touched = ((input: PointerInput) => void) | null;

/** Taps that follow each other within this many seconds are one, however many they are. */
const SERIES = 0.4;

/** The caller of all listeners that `registerTouchEvent` adds. */
const toucher = {};

function playBounce(node: Sprite) {
  tween(node).to(0.05, PROP.SCALE1_2).to(0.05, PROP.SCALE1).start();
}

/** Lets one tap through, and the next one only after this many seconds. */
function oneIn(pause: number): () => boolean {
  let nextTime = 0;
  return () => {
    if (nextTime > Timer.time) return false;
    nextTime = Timer.time + pause;
    return true;
  };
}

/** Lets the first tap of each series through. */
function firstOfSeries(): () => boolean {
  let last = -SERIES;
  return () => {
    const isFirst = Timer.time - last >= SERIES;
    last = Timer.time;
    return isFirst;
  };
}

/** Calls back on a tap. Further taps within `pause` seconds only make the sound. */
export function addClickEvent(node: Sprite, call: Done, sound?: SoundId | null, pause = 0.5, bounce = false) {
  const isDue = oneIn(pause);
  node.on('click', node, (input) => {
    input?.stopPropagation();
    ViewBase.playButtonClickSound(sound);
    if (!isDue()) return;
    if (bounce) playBounce(node);
    call();
  });
}

/**
 * Calls back on a tap on a node in a list, which may also be a button. A finger that scrolls does not tap. A player who
 * keeps tapping has tapped once, because the second tap would undo the first.
 */
export function addScrollViewClick(node: Sprite, call: Done, sound?: SoundId | null, bounce = false) {
  let pressedAt: XY = { x: 0, y: 0 };
  const isDue = firstOfSeries();
  const tap = () => {
    ViewBase.playButtonClickSound(sound);
    if (isDue()) call();
  };
  node.on('mousedown', node, ({ stageX: x, stageY: y }) => {
    pressedAt = { x, y };
    if (bounce) playBounce(node);
  });
  node.on('click', node, (input) => {
    // If the node is a button, it has already sent its own click.
    if (!input || node.getComponent(UIButton)) return;
    if (Mathf.distance(pressedAt, { x: input.stageX, y: input.stageY }) > TAP_DISTANCE) return stage.endTap();
    tap();
    input.stopPropagation();
  });
  node.on('uibutton_click', node, tap);
}

/** The entry for `addToggleClick` that has reacted last. */
let toggled: Sprite | null = null;

/**
 * Like `addScrollViewClick`, for an entry that a second tap takes off again. A player who keeps tapping has tapped
 * once, even if something had to load meanwhile.
 */
export function addToggleClick(node: Sprite, call: Done) {
  addScrollViewClick(node, () => {
    if (stage.isTapRepeated && toggled === node) return;
    toggled = node;
    call();
  });
}

/** Calls back when the node's `UIButton` is clicked. */
export function addUIButtonClick(node: Sprite, call: Done, sound?: SoundId | null) {
  node.on('uibutton_click', node, () => {
    ViewBase.playButtonClickSound(sound);
    call();
  });
}
/** Calls back when the node's `UIToggle` changes. */
export function addUIToggleClick(node: Sprite, call: (isOn: boolean) => void, sound?: SoundId | null) {
  node.on('ui_toggle', node, (isOn) => {
    ViewBase.playButtonClickSound(sound);
    call(isOn);
  });
}

export function registerTouchEvent(node: Sprite, down?: Touched, move?: Touched, up?: Touched, out?: Touched) {
  registerTouchEventSimple(node, toucher, down, move, up, out);
}
/** Removes what `registerTouchEvent` has added. @public For a node that is no longer touched. */
export function unregisterTouchEvent(node: Sprite) {
  node.offCaller(toucher);
}
export function registerTouchEventSimple(
  node: Sprite,
  caller: object,
  down?: Touched,
  move?: Touched,
  up?: Touched,
  out?: Touched,
  over?: Touched,
) {
  const listeners = { mousedown: down, mousemove: move, mouseup: up, mouseout: out, mouseover: over };
  for (const [name, listener] of Object.entries(listeners)) {
    if (listener) node.on(name as keyof typeof listeners, caller, listener);
  }
}
/** Listens to a touch, which also ends if the finger slides off the node. */
export function registerTouchEventSafe(node: Sprite, caller: object, down?: Touched, move?: Touched, up?: Touched) {
  registerTouchEventSimple(node, caller, down, move, up, up);
}
/** A listener that hides an event from the nodes above. */
export function stopEventHandler(input?: PointerInput) {
  input?.stopPropagation();
}

/** Whether the pointer is within this distance of the node. */
export function isTouched(node: Sprite, radius: number) {
  return Mathf.distance(stage.mouse, getSelfGlobalPos(node)) < radius;
}

/**
 * The kinds of steps in guide scripts. Each function creates a step. Unless a step is described as waiting, the next
 * one runs in the same frame.
 */
import type { GuideEvent, GuideKey, GuideNode } from '../../contracts/guide';
import type { MessageName, Messages } from '../../contracts/messages';
import type { PanelTarget } from '../../contracts/panels';
import type { SoundId, StatisticsId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import type { Sending } from '../../core/MsgHandler';
import { mgrSound } from '../../core/sound/mgrSound';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { type Sprite, stage, type XY } from '../../platform';
import { getSelfGlobalPos } from '../../ui/helper/places';
import { HOLE_SIZE, MaskStyle } from '../constants';
import type { GuideStep } from './GuideScript';
import { mgrGuide } from './mgrGuide';
import type { GuideTarget, PanelGuide } from './PanelGuide';

/** By default a bubble is this far above the bottom edge of the fitted area. */
const BUBBLE_MARGIN = 80;

// The end and the order of steps.

/** Ends the guide; its script comes again at the next event. */
export function close(): GuideStep {
  return (guide) => guide.closeGuide(false);
}
/** Ends the guide; its script counts as finished. */
export function closeAndSave(): GuideStep {
  return (guide) => guide.closeGuide(true);
}
export function gotoTag(label: GuideStep): GuideStep {
  return (guide) => guide.gotoTag(label);
}
/** Stops the script: no further step runs. @public For guides that something else ends. */
export function stop(): GuideStep {
  return (guide) => guide.stop();
}
export function callFunc(call?: GuideStep | null): GuideStep {
  return (guide) => call?.(guide);
}
/** This is not a step: it saves a script as finished at once. */
export function saveGuide(event: GuideEvent, index: number) {
  mgrGuide.saveGuideStep(event, index);
}

// Waiting.

export function waitTime(seconds: number): GuideStep {
  return (guide) => guide.wait(seconds);
}
/**
 * Waits for the key, and then jumps to the label if there is one. If the time runs out, it continues without a jump.
 */
export function waitForMsg(key: GuideKey, seconds = Infinity, label?: GuideStep): GuideStep {
  return (guide) => guide.waitForMsg(key, seconds, label);
}
/** Waits until a panel has registered the node. */
export function waitNode(key: GuideNode): GuideStep {
  return (guide) => {
    if (!mgrGuide.getRegisterNode(key)) guide.waitForMsg(key, Infinity);
  };
}
/** Moves the guide to a panel that the player is about to open. */
export function waitPanel(panel: PanelTarget): GuideStep {
  return (guide) => guide.setWaitPanel(panel);
}

// Pointing. An offset is relative to the node's pivot. Without one, the hole shows the whole node.

/** Runs at the tap. If it returns true, the node does not receive the tap. */
type Tapped = () => boolean;

/** Creates a step that needs a node. If there is none, the guide ends, and comes again another time. */
function withNode(target: GuideTarget, act: (guide: PanelGuide, node: Sprite) => void): GuideStep {
  return (guide) => {
    const node = guide.findUi(target);
    if (node) act(guide, node);
    else guide.forceClose();
  };
}
/** Passes a tap on to a node, whichever way it listens. A toggle accepts "dummy" as a finger. */
function press(node: Sprite, finger?: 'dummy') {
  stage.touched = node;
  node.event('click');
  node.event('uibutton_click', finger);
}

/** How much the hole shows around a large button. */
const RIM = 8;
const holeFor = (length: number) => Math.max(HOLE_SIZE, length + 2 * RIM);
const fromPivotToMiddle = ({ width, height, pivotX, pivotY }: Sprite): XY => ({
  x: width / 2 - pivotX,
  y: height / 2 - pivotY,
});
/** Puts the hole around the whole node, unless a script names another place or size. */
function showNode(
  guide: PanelGuide,
  node: Sprite,
  offset = fromPivotToMiddle(node),
  width = holeFor(node.width),
  height = holeFor(node.height),
) {
  guide.moveTo(node, offset, width, height);
}

/** Darkens everything except the node, points at it, and waits for the tap. */
export function click(target: GuideTarget, offset?: XY, width?: number, height?: number, tapped?: Tapped): GuideStep {
  return withNode(target, (guide, node) => {
    guide.setMaskVisible(true);
    guide.setMaskStyle(MaskStyle.All);
    showNode(guide, node, offset, width, height);
    guide.showFingerClickAnim();
    guide.waitForClick(node, () => {
      if (!tapped?.()) press(node, 'dummy');
    });
  });
}
/** Like `click`, as soon as a panel has registered the node. */
export function waitAndClick(key: GuideNode, offset?: XY, width?: number, height?: number, tapped?: Tapped): GuideStep {
  const point = click(key, offset, width, height, tapped);
  return (guide) => {
    if (mgrGuide.getRegisterNode(key)) point(guide);
    else guide.waitForMsg(key, Infinity, null, point);
  };
}
/**
 * Moves the hole to the node and waits for the tap; mask and finger do not change.
 * @public For guides that must not be left.
 */
export function clickOnly(target: GuideTarget, width?: number, height?: number, offset?: XY): GuideStep {
  return withNode(target, (guide, node) => {
    showNode(guide, node, offset, width, height);
    guide.waitForClick(node, () => press(node));
  });
}
export function moveMaskTo(target: GuideTarget, offset?: XY, width?: number, height?: number): GuideStep {
  return withNode(target, (guide, node) => guide.moveTo(node, offset, width, height));
}
/** Makes the finger tap on a node or a point, and does not wait. */
export function moveFingerTo(target: GuideTarget | XY): GuideStep {
  const point = (guide: PanelGuide, place: Sprite | XY) => {
    guide.moveTo(place);
    guide.showFingerClickAnim();
  };
  return typeof target === 'string' ? withNode(target, point) : (guide) => point(guide, target);
}
/** Makes the finger slide between nodes or points, and does not wait. @public For guides about dragging. */
export function moveFingerBetween(
  from: GuideTarget | XY,
  to: GuideTarget | XY,
  isBackAndForth?: boolean,
  seconds?: number,
): GuideStep {
  return (guide) => {
    const [start, end] = [from, to].map((target) => placeOf(guide, target));
    if (start && end) guide.showFingerMoveAnim(start, end, isBackAndForth, seconds);
    else guide.forceClose();
  };
}
function placeOf(guide: PanelGuide, target: GuideTarget | XY): XY | null {
  if (typeof target !== 'string') return target;
  const node = guide.findUi(target);
  return node && getSelfGlobalPos(node);
}
export function hideMoveFinger(): GuideStep {
  return (guide) => guide.hideMoveFinger();
}

// Masks.

export function setMaskVisible(isShown: boolean): GuideStep {
  return (guide) => guide.setMaskVisible(isShown);
}
/** The guide catches the taps in the hole. @public For guides that darken the whole screen. */
export function showMaskAll(): GuideStep {
  return (guide) => guide.setMaskStyle(MaskStyle.All);
}
/** Shows the mask with a hole in which touches reach the game. */
export function showMaskExceptCenter(): GuideStep {
  return (guide) => {
    guide.setMaskStyle(MaskStyle.ExceptCenter);
    guide.setMaskVisible(true);
  };
}
export function showMaskNone(): GuideStep {
  return (guide) => guide.setMaskStyle(MaskStyle.None);
}
export function setMsgMaskVisible(isShown: boolean, alpha?: number, seconds?: number): GuideStep {
  return (guide) => guide.setMsgMaskVisible(isShown, alpha, seconds);
}
export function setBlockEnabled(isOn: boolean): GuideStep {
  return (guide) => guide.setBlockEnabled(isOn);
}
export function setJumpEnable(isShown: boolean): GuideStep {
  return (guide) => guide.setJumpEnable(isShown);
}
/** Hides the bubble, both masks and the tapping finger, but not the sliding finger. */
export function hideAll(): GuideStep {
  return (guide) => {
    guide.hideMsg();
    guide.setMsgMaskVisible(false);
    guide.setMaskVisible(false);
  };
}
/** Brings the guide in front of the panels that have opened after it. */
export function setToTop(): GuideStep {
  return (guide) => guide.setTop();
}

// Talking. A bubble is near the bottom edge; a negative `offsetY` raises it.

const bubbleY = (offsetY: number) => _G.canvasFitHeight / 2 - BUBBLE_MARGIN + offsetY;

export function showMsg(text: string, x = 0, offsetY = 0, waitsForTap = false): GuideStep {
  return (guide) => guide.showMsg(text, x, bubbleY(offsetY), waitsForTap);
}
/** Shows the bubble in front of a mask, and waits for a tap anywhere. */
export function showClickMsg(text: string, x = 0, offsetY = 0, delay = 0): GuideStep {
  return (guide) => {
    guide.setMsgMaskVisible(true);
    guide.showClickMsg(text, x, bubbleY(offsetY), delay);
  };
}
/** Waits for a tap on the bubble's mask. @public For guides that show several bubbles before they wait. */
export function setStateToWaitTalk(): GuideStep {
  return (guide) => guide.setStateToWaitTalk();
}
export function hideMsg(): GuideStep {
  return (guide) => guide.hideMsg();
}
/** @public For guides in which somebody speaks. */
export function setHead(name: string, picture: string | null, x: number, y: number): GuideStep {
  return (guide) => guide.setHead(name, picture, x, y);
}
export function playTalk(voice: SoundId): GuideStep {
  return () => mgrSound.playTalk(voice);
}
/** @public For guides with sounds. */
export function playSound(sound: SoundId): GuideStep {
  return () => mgrSound.playSound(sound);
}

// Reporting.

export function sendMsg<Name extends MessageName>(name: Name, ...value: Sending<Messages[Name]>): GuideStep {
  return () => _G.sendMsg(name, ...value);
}
/** Counts a statistics event. */
export function pointEvent(event: StatisticsId, value = 0): GuideStep {
  return () => GameStatistics.statisCommonEvent(event, value);
}

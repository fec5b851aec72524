/** Nodes that catch the eye, once or forever. */
import type { Done } from '../../contracts/shared';
import { clearTween, OPTION, PROP, scaleTo, tween } from '../../core/motion/tween';
import { Mathf } from '../../core/tools/Mathf';
import type { Sprite } from '../../platform';

export function playBreathe(node: Sprite, low = 0.9, high = 1.1, seconds = 0.8) {
  tween(node).to(seconds, scaleTo(high)).to(seconds, scaleTo(low)).union().repeatForever().start();
}
export function removeBreathe(node: Sprite) {
  clearTween(node);
  Object.assign(node, PROP.SCALE1);
}
/** Lets a node breathe, or ends that. */
export function setBreathing(node: Sprite, isOn: boolean) {
  removeBreathe(node);
  if (isOn) playBreathe(node);
}
export function playBigSmallOnce(node: Sprite, small: number, big: number, seconds = 0.1) {
  tween(node).to(seconds, scaleTo(big)).to(seconds, scaleTo(small)).start();
}

/** Seconds of each step while something new blinks or lights up, and how often it does. */
const BLINK = 0.2;
const GLOW = 0.15;
const TIMES = 3;

/** Makes a new thing blink, so that the player sees it. */
export function playBlink(node: Sprite | null | undefined, done: Done = () => {}) {
  if (!node) return;
  Object.assign(node, PROP.ALPHA1, { visible: true });
  const once = tween<Sprite>().to(BLINK, PROP.ALPHA0).delay(BLINK).to(BLINK, PROP.ALPHA1);
  tween(node, true).repeat(TIMES, once).call(done).start();
}
/** Lights a new thing up out of the dark. */
export function playGlow(node: Sprite | null | undefined) {
  if (!node) return;
  Object.assign(node, PROP.ALPHA0);
  const once = tween<Sprite>().to(GLOW, PROP.ALPHA1).delay(GLOW).to(GLOW, PROP.ALPHA0).delay(GLOW);
  tween(node, true).repeat(TIMES, once).to(GLOW, PROP.ALPHA1).start();
}

/** Keeps a node turning, like the light behind a prize. `seconds` is the time for one turn. */
export function playTurning(node: Sprite, seconds = 6) {
  tween(node).by(seconds, { rotation: 360 }).repeatForever().start();
}
export function playUpDown(node: Sprite, up = 10, down = 10, seconds = 0.5) {
  const { y } = node;
  const places = [y + up, y, y - down, y];
  tween(node)
    .sequence(...places.map((place) => tween<Sprite>().to(seconds, { y: place })))
    .repeatForever()
    .start();
}

const SWING = 0.06;
const SWING_ANGLE = 10;

/** Shakes a node around its current angle. */
export function playRotShake(node: Sprite, seconds = 1, done: Done = () => {}) {
  const { rotation } = node;
  const swing = (passed: number) => {
    const count = Math.floor(passed / SWING);
    const to = count % 2 === 0 ? -SWING_ANGLE : SWING_ANGLE;
    const from = count === 0 ? 0 : -to;
    node.rotation = rotation + Mathf.lerp(from, to, passed / SWING - count);
  };
  tween(node)
    .during(seconds, (progress) => swing(progress * seconds))
    .to(0.03, { rotation })
    .call(done)
    .start();
}

/** Wobbles a node every few seconds, as red dots do. */
export function playTipRot(node: Sprite) {
  const wobble = tween<Sprite>()
    .to(0.2, { rotation: 15 }, OPTION.SINE_IN_OUT)
    .to(0.2, { rotation: -15 }, OPTION.SINE_IN_OUT);
  tween(node, true).repeat(2, wobble).to(0.1, { rotation: 0 }).delay(2).union().repeatForever().start();
}

export function playRotCycle(node: Sprite) {
  tween(node)
    .to(0.05, { rotation: 10 })
    .to(0.1, { rotation: -10 })
    .to(0.1, { rotation: 10 })
    .to(0.1, { rotation: -10 })
    .to(0.05, { rotation: 0 })
    .delay(1)
    .union()
    .repeatForever()
    .start();
}
/** Lets a node rock as `playRotCycle` does, or ends that. */
export function setRocking(node: Sprite, isOn: boolean) {
  clearTween(node);
  node.rotation = 0;
  if (isOn) playRotCycle(node);
}

/** Fingers that leave without an event on the canvas. */
import { stage } from '../../src/platform';
import { system } from '../../src/platform/system/browser';
import { startStage } from './canvas';
import { frames } from './time';

const send = (target: EventTarget, name: string, pointerId: number, isPrimary = true) =>
  target.dispatchEvent(
    new PointerEvent(name, { clientX: 50, clientY: 50, bubbles: true, pointerType: 'touch', pointerId, isPrimary }),
  );

export default async function run(): Promise<string[]> {
  await startStage();
  const canvas = system.canvas!;
  const faults: string[] = [];
  let clicks = 0;
  stage.on('click', stage, () => {
    clicks += 1;
  });
  let finger = 10;
  const checkTap = async (when: string, between: readonly string[] = []) => {
    clicks = 0;
    finger += 1;
    for (const name of ['pointerdown', ...between, 'pointerup']) send(canvas, name, finger);
    await frames(2);
    if (clicks !== 1) faults.push(`${clicks} clicks from a tap ${when}`);
  };

  send(canvas, 'pointerdown', 1);
  send(canvas, 'pointerleave', 1);
  send(document.body, 'pointercancel', 1);
  await checkTap('after a finger was lifted outside the canvas');
  send(canvas, 'pointerdown', 2);
  send(canvas, 'pointerdown', 3, false);
  await checkTap('after two fingers that sent no more events');
  await checkTap('that Firefox reported as away although it was still held', ['pointerleave', 'pointermove']);
  return faults;
}

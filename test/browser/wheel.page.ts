/** The mouse wheel in Firefox, which counts pixels, but lines for a page that asks for the unit first. */
import { stage } from '../../src/platform';
import { system } from '../../src/platform/system/browser';
import { startStage } from './canvas';
import { frames } from './time';

const PIXELS = 114;
const LINES = 6;

function turnInFirefox() {
  let countsPixels: boolean | null = null;
  const readWay = () => {
    countsPixels ??= true;
    return countsPixels ? PIXELS : LINES;
  };
  const readUnit = () => {
    countsPixels ??= false;
    return countsPixels ? WheelEvent.DOM_DELTA_PIXEL : WheelEvent.DOM_DELTA_LINE;
  };
  const turn = new WheelEvent('wheel', { clientX: 50, clientY: 50 });
  return Object.defineProperties(turn, { deltaY: { get: readWay }, deltaMode: { get: readUnit } });
}

export default async function run(): Promise<string[]> {
  await startStage();
  const canvas = system.canvas!;
  const ways: number[] = [];
  stage.on('wheel', stage, ({ way }) => ways.push(Math.round((way.y * canvas.clientHeight) / stage.height)));
  canvas.dispatchEvent(turnInFirefox());
  await frames(2);
  return `${ways}` === `${PIXELS}` ? [] : [`A turn by ${PIXELS} pixels moved the content by ${ways}`];
}

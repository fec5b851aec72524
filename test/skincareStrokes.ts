/** How a finger plays each step of skincare, in Node and in a browser. */
import type { XY } from '../src/platform';
import { OPT_TYPE } from '../src/room/skincare/steps';
import type { PlayedPage } from '../tools/PlayedPage';

export type SkincareStep = Exclude<keyof typeof OPT_TYPE, 'SUCCESS'>;
/** The steps of a full play. Those that start with "SI_" are peeled with a bare finger. */
export const SKINCARE_STEPS = Object.keys(OPT_TYPE).filter((name) => name !== 'SUCCESS') as SkincareStep[];

export const TOOL_BUTTON = {
  free: 'PanelSkincare/tool0',
  diamonds: 'PanelSkincare/tool1',
  ad: 'PanelSkincare/tool2',
} as const;
export const TOOL = 'PanelSkincare/cc_itemIcon';

/** If a finger has not finished its step after this many passes, the step is a dead end. */
export const PASSES = 8;

const DESIGN_HEIGHT = 1024;
const DESIGN_WIDTH = 576;

/** Places are in pixels from the middle of the screen. */
interface Area {
  readonly left: number;
  readonly right: number;
  readonly top: number;
  readonly bottom: number;
  /** Pixels from one row of the stroke to the next, and from one move to the next. */
  readonly row: number;
  readonly move: number;
  /** How far the finger is to the right of the tool's tip, and below it. */
  readonly grip: number;
}
const FACE: Area = { left: -220, right: 220, top: -280, bottom: 150, row: 62, move: 40, grip: 30 };
export const AREAS: Partial<Record<SkincareStep, Area>> = {
  TU_FEI_ZAO: FACE,
  SHUI_XI: FACE,
  CA_GAN: FACE,
  HEI_TOU_TIE: { left: -90, right: 90, top: -10, bottom: 50, row: 12, move: 30, grip: 50 },
  FU_MIAN_MO: { ...FACE, row: 50, grip: 55 },
  XIU_MEI_MAO: { left: -200, right: 200, top: -210, bottom: -130, row: 26, move: 20, grip: 65 },
  QU_DOU_YIN: { ...FACE, row: 36, move: 36, grip: 60 },
};

/** The places that a finger passes in one touch. Each pass is slightly beside the one before. */
export function strokeOf(step: SkincareStep, pass: number, width: number, height: number): XY[] {
  const area = AREAS[step];
  // Masks are peeled from the top right to the bottom left.
  if (!area) {
    return Array.from({ length: 13 }, (_, i) => ({ x: width / 2 + 150 - 25 * i, y: height / 2 - 150 + 20 * i }));
  }

  const points: XY[] = [];
  let isRightwards = true;
  for (let y = area.top + ((pass * 0.4) % 1) * area.row; y <= area.bottom; y += area.row) {
    for (let along = 0; along <= area.right - area.left; along += area.move) {
      const x = isRightwards ? area.left + along : area.right - along;
      points.push({
        x: Math.min(width - 4, Math.max(4, width / 2 + x + area.grip * 0.8)),
        y: height / 2 + y + area.grip,
      });
    }
    isRightwards = !isRightwards;
  }
  return points;
}

/** Plays a step with the mouse of a browser. */
export async function playStepInBrowser(page: PlayedPage, step: SkincareStep) {
  const { width, height } = page.size;
  // The stage is at least 576 x 1024, whatever the size of the window.
  const zoom = Math.max(DESIGN_WIDTH / width, DESIGN_HEIGHT / height);
  const stepAfterFrame = 'new Promise((done) => requestAnimationFrame(() => done(playtest.skincareStep)))';
  const isRunning = async () => (await page.evaluate(stepAfterFrame)) === step;
  await page.waitFor(`playtest.skincareStep === '${step}'`);
  for (let pass = 0; await isRunning(); pass++) {
    if (pass === PASSES) throw new Error(`${step} does not end`);
    const points = strokeOf(step, pass, width * zoom, height * zoom).map(({ x, y }) => ({ x: x / zoom, y: y / zoom }));
    if (AREAS[step]) points.unshift(await page.evaluate<XY>(`playtest.where('${TOOL}')`));
    for (const [index, { x, y }] of points.entries()) {
      await page.moveTo(x, y);
      if (index === 0) await page.press();
      if (!(await isRunning())) break;
    }
    await page.release();
  }
  page.errors.check();
}

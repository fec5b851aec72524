/** The page in which the game itself plays the ceremonies of contracts, as fast as it can, and shows stills of them. */
import type { Power } from '../../../src/contracts/shared';
import { PANEL_LAYER } from '../../../src/core/panel/PANEL_LAYER';
import { registry } from '../../../src/core/registry';
import { stage } from '../../../src/platform';
import { loop } from '../../../src/platform/loop';
import { nextFrame, StillSheet } from '../stills';

export interface Ceremony {
  /** A contract, the scene in which character `to` is locked away, or the one in which her lock number `to` opens. */
  readonly kind: 'contract' | 'lock' | 'unlock';
  /** The contract index of the character who leaves, or null, and of the one who comes. */
  readonly from: number | null;
  readonly to: number;
  readonly power?: Power;
  /** The seconds between two stills. */
  readonly step: number;
  readonly count: number;
}

const FRAME_MS = 1000 / 30;
/** Taps on things that wait, in design pixels below the middle of the screen. */
const TAPS = [60, 360];

function tapEverywhere() {
  const canvas = document.querySelector('canvas')!;
  for (const below of TAPS) {
    const place = { clientX: innerWidth / 2, clientY: innerHeight / 2 + (below * innerHeight) / stage.height };
    const touch = { ...place, bubbles: true, isPrimary: true, pointerId: 1, button: 0 };
    canvas.dispatchEvent(new PointerEvent('pointerdown', { ...touch, buttons: 1 }));
    loop.run(FRAME_MS);
    canvas.dispatchEvent(new PointerEvent('pointerup', touch));
    loop.run(FRAME_MS);
  }
}

function sceneOf({ kind, from, to, power }: Ceremony, finishCallback: () => void) {
  const { mgrGame, mgrRoleTest, ContractAnim, RoleContractLockAnim, RoleUnLockAnim } = registry;
  if (kind === 'lock') {
    mgrGame.tryEnterMain = finishCallback;
    return new RoleContractLockAnim({ contractIdx: to, bTheater: true });
  }
  if (kind === 'unlock') {
    mgrRoleTest.getRoleTestedCount = () => to;
    return new RoleUnLockAnim({ finishCallback });
  }
  // If the character is already under contract, nobody says goodbye.
  mgrGame.contractIndex = from ?? to;
  return new ContractAnim({ nextContract: to, powerId: power ?? null, bSwitch: true });
}

/** Returns the sheet as a PNG in Base64. It taps when a pointing finger is on two stills in a row. */
async function sheetOf(order: Ceremony, columns: number): Promise<string> {
  const { step, count } = order;
  const { mgrPanel, mgrAlert } = registry;
  const layers = [...stage.children];
  let hasEnded = false;
  const ceremony = sceneOf(order, () => {
    hasEnded = true;
  });
  stage.addChild(ceremony);
  const openPanel: typeof mgrPanel.openPanel = mgrPanel.openPanel.bind(mgrPanel);
  mgrPanel.openPanel = (...values) => {
    if (values[0] === 'PanelMain') hasEnded = true;
    else openPanel(...values);
  };
  await new Promise<void>((begun) => ceremony.startAnim(begun));
  // The characters' own films are on a layer in front of the ceremony.
  const films = mgrPanel.getLayerNode(PANEL_LAYER.DIALOG);
  while (ceremony.children.length + films.children.length === 0) await nextFrame();
  for (const layer of layers) layer.visible = false;
  films.visible = true;
  stage.addChild(films);
  // Only the finger and the darkness between two scenes are in front of the ceremony.
  stage.addChild(mgrAlert.scene3dfont);

  const sheet = new StillSheet(count, columns);
  let waited = 0;
  for (let still = 1; still <= count && !hasEnded; still++) {
    for (let now = 0; now < step; now += FRAME_MS / 1000) loop.run(FRAME_MS);
    const shown = [ceremony, ...films.children].flatMap(({ children }) => children);
    const isWaiting = shown.some(({ name }) => name === 'finger');
    sheet.add(`${(still * step).toFixed(1)} s${isWaiting ? ', waits' : ''}`);
    waited = isWaiting ? waited + 1 : 0;
    if (waited > 1) {
      tapEverywhere();
      waited = 0;
    }
  }
  return sheet.toBase64();
}

async function start() {
  await import('../../../src/start/main');
  const { mgrLoader } = await import('../../../src/start/mgrLoader');
  while (!mgrLoader.isComplete || !registry.mgrPanel.findViewByName('PanelSplash')) await nextFrame();
  Object.assign(globalThis, { studio: { sheetOf } });
}
start();

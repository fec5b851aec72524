/** The page in which the game itself plays the ceremonies of contracts, as fast as it can, and shows stills of them. */
import type { Power } from '../../../src/contracts/shared';
import { PANEL_LAYER } from '../../../src/core/panel/PANEL_LAYER';
import { registry } from '../../../src/core/registry';
import { stage } from '../../../src/platform';
import { loop } from '../../../src/platform/loop';
import { nextFrame, StillSheet } from '../stills';

export type Kind = 'contract' | 'lock' | 'unlock' | 'deerComes' | 'deerLeaves';

export interface Ceremony {
  /**
   * A contract, the scene in which character `to` is locked away, the one in which her lock number `to` opens, or those
   * in which the deer comes and leaves.
   */
  readonly kind: Kind;
  /** The contract index of the character who leaves, or null, and of the one who comes. */
  readonly from: number | null;
  readonly to: number;
  readonly power?: Power;
  /** The frames of the stills, which are `step` frames apart. */
  readonly frames: readonly [first: number, last: number];
  readonly step: number;
}

/** Frames per second. */
const FPS = 30;
const FRAME_MS = 1000 / FPS;
/** For how many frames a finger may point before the page taps. */
const PATIENCE = 30;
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

async function sceneOf({ kind, from, to, power }: Ceremony, finishCallback: () => void) {
  const { mgrGame, mgrRoleTest, ContractAnim, RoleContractLockAnim, RoleUnLockAnim, PetBackAnim } = registry;
  if (kind === 'deerComes') {
    const { PetCallAnim } = await import('../../../src/features/collect/pets/scenes/PetCallAnim');
    return new PetCallAnim();
  }
  if (kind === 'lock' || kind === 'deerLeaves') {
    mgrGame.tryEnterMain = finishCallback;
    return kind === 'lock' ? new RoleContractLockAnim({ contractIdx: to, bTheater: true }) : new PetBackAnim();
  }
  if (kind === 'unlock') {
    mgrRoleTest.getRoleTestedCount = () => to;
    return new RoleUnLockAnim({ finishCallback });
  }
  // If the character is already under contract, nobody says goodbye.
  mgrGame.contractIndex = from ?? to;
  return new ContractAnim({ nextContract: to, powerId: power ?? null, bSwitch: true });
}

/** Returns the sheet as a PNG in Base64. */
async function sheetOf(order: Ceremony, columns: number): Promise<string> {
  const { frames, step } = order;
  const [first, last] = frames.map(Math.round) as [number, number];
  const { mgrPanel, mgrAlert } = registry;
  const layers = [...stage.children];
  let hasEnded = false;
  const ceremony = await sceneOf(order, () => {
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

  const sheet = new StillSheet(Math.floor((last - first) / step) + 1, columns);
  let waited = 0;
  for (let frame = 1; frame <= last && !hasEnded; frame++) {
    loop.run(FRAME_MS);
    const shown = [ceremony, ...films.children].flatMap(({ children }) => children);
    const isWaiting = shown.some(({ name }) => name === 'finger');
    if (frame >= first && (frame - first) % step === 0) {
      sheet.add(`${(frame / FPS).toFixed(2)} s${isWaiting ? ', waits' : ''}`);
    }
    waited = isWaiting ? waited + 1 : 0;
    if (waited > PATIENCE) {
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

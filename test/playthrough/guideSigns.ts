/** What the tutorial tells a child who cannot read, in Node and in a browser. */
import type { GuideEvent } from '../../src/contracts/guide';
import type { Playtest } from '../../src/start/playtest';
import type { Game } from './Game';

export const HOLE = 'PanelGuide/cc_centerNode';
/** A player who has seen these has finished the tutorial. */
export const FIRST_RUN: readonly (readonly [GuideEvent, number])[] = [
  ['ENTER_MAIN', 0],
  ['ENTER_MAIN', 1],
  ['ENTER_PHONE', 0],
  ['ENTER_ROOM', 0],
];

/** The player has finished the tutorial, and still gets all other guides. */
export function skipFirstRun({ registry }: Game) {
  for (const step of FIRST_RUN) registry.mgrGuide.saveGuideStep(...step);
}

/** A finger taps on a node, or it strokes the face in a step of the skincare. */
export type Sign = { readonly tap: string } | { readonly stroke: string };

/** What the tutorial shows now, if anything. A browser gets this function as text, so it uses nothing from outside. */
export function readSign(playtest: Playtest): Sign | null {
  const hasHand = playtest.find('PanelGuide/cc_continueSprite')?.alpha === 1;
  const step = playtest.skincareStep;
  // The hand stays a moment longer than the mask that takes the tap.
  if (hasHand) return playtest.canTap('PanelGuide/cc_msgMask') ? { tap: 'PanelGuide/cc_msgMask' } : null;
  if (step && playtest.find('PanelGuide/cc_moveFinger')) return { stroke: step };
  // The finger of a ceremony points at what is in the middle.
  if (playtest.find('finger')) return playtest.canTap('ContractAnim') ? { tap: 'ContractAnim' } : null;
  if (playtest.canTap('PanelContractInit/cc_buttonOk')) return { tap: 'PanelContractInit/cc_buttonOk' };
  // The result of the skincare has one button, and no guide.
  const tap = playtest.find('PanelOverCommon') ? 'PanelOverCommon/cc_buttonOk' : 'PanelGuide/cc_centerNode';
  return playtest.canTap(tap) ? { tap } : null;
}
/** Taps where the tutorial or a guide points now. Returns whether there was such a place. */
export function tapSign(game: Game): boolean {
  const sign = readSign(game.playtest);
  if (!sign || !('tap' in sign)) return false;
  game.tap(sign.tap);
  return true;
}

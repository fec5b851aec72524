/** What tests see on the hub, and what can be opened over it. */
import type { PanelMain } from '../../src/hub/main/PanelMain';
import type { Game } from './Game';

export const hubOf = ({ registry }: Game) => registry.mgrPanel.findViewByName('PanelMain') as unknown as PanelMain;

/** The pet beside the doll, by its model. */
export const shownPet = ({ registry: { mgrPanel } }: Game) =>
  (mgrPanel.findViewByName('PanelMain') as { home?: { pet?: { modelId: string } } } | null)?.home?.pet?.modelId;

/** These belong to the start, to the change of screens or to developers. */
const ELSEWHERE = /^(PanelMain|PanelSplash|PanelWait|Panel\w*Loading\d?|Debug\w*|Editor\w*|Temp)$/;
export const panelsOverHub = (game: Game) => game.playtest.allPanels.filter((name) => !ELSEWHERE.test(name));

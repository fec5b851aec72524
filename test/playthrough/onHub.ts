/** What tests see on the hub, and what can be opened over it. */
import type { HubPet } from '../../src/hub/main/HubPet';
import type { PanelMain } from '../../src/hub/main/PanelMain';
import type { Game } from './Game';

/** Undefined while there is no hub. */
export const homeOf = (game: Game) => game.view<PanelMain | null>('PanelMain')?.home;
export const hubOf = (game: Game) => game.view<PanelMain>('PanelMain');

/** Whether a finger would reach a button of the hub now. */
export const canTapHub = (game: Game) => game.targets.some(({ path }) => path.startsWith('PanelMain/'));

/** The pet beside the doll, by its model. */
export const shownPet = (game: Game) => (homeOf(game) as Partial<HubPet> | undefined)?.pet?.modelId;

/** These belong to the start, to the change of screens or to developers. */
const ELSEWHERE = /^(PanelMain|PanelSplash|PanelWait|Panel\w*Loading\d?|Debug\w*|Editor\w*|Temp)$/;
export const panelsOverHub = (game: Game) => game.playtest.allPanels.filter((name) => !ELSEWHERE.test(name));

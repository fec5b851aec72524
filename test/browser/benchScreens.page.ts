/** How long a frame of the busiest screens takes, compared with the part that PixiJS and three.js need. */
import { FILM_CUES } from '../../src/features/collect/contracts/filmCues';
import { stage } from '../../src/platform';
import { TestFilm } from '../../src/scripts/timeline/testing';
import type { Playtest } from '../../src/start/playtest';
import { type FrameCost, measureFrames, reachTitle } from './shareOfLibraries';
import { wait } from './time';

/** In this order. Entering a screen leaves the one before. */
const SCREENS = {
  hub: 'PanelMain',
  'makeup room': 'PanelRoom',
  'skating run': 'PanelFashionSkating',
  'full house floor': 'PanelRoleHouse',
} as const;
/** The film with the most things in it. */
const FILM = 'tongmouzhili';
/** How many friends are in the house at once. */
const FRIENDS = 6;

async function settle(playtest: Playtest, isThere = () => true) {
  do await wait(2000);
  while (!isThere() || !playtest.isQuiet());
}

export default async function run() {
  const playtest = await reachTitle();
  const costs: Record<string, FrameCost> = {};
  for (const [name, panel] of Object.entries(SCREENS)) {
    playtest.enter(panel);
    await settle(playtest, () => playtest.isOpen(panel) && !playtest.isOpen('PanelGameLoading1'));
    playtest.inviteFriends(FRIENDS);
    costs[name] = await measureFrames(playtest);
  }
  playtest.closeAllBut();
  stage.addChild(new TestFilm(FILM_CUES[FILM]));
  await settle(playtest);
  costs.film = await measureFrames(playtest);
  return costs;
}

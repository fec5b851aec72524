/** What a frame of the busiest screens costs, against what PixiJS and three.js take of it. */
import { FILM_CUES } from '../../src/features/collect/contracts/filmCues';
import { loader, stage } from '../../src/platform';
import { TestFilm } from '../../src/scripts/timeline/testing';
import type { Playtest } from '../../src/start/playtest';
import { measureFrames, reachTitle } from './shareOfLibraries';

/** In their order, since each opens over the one before. The film has more in it than any other. */
const SCREENS: Readonly<Record<string, (playtest: Playtest) => void>> = {
  hub: (playtest) => playtest.open('PanelMain'),
  'skating run': (playtest) => playtest.open('PanelFashionSkating'),
  'full house floor': (playtest) => playtest.open('PanelRoleHouse'),
  film: () => stage.addChild(new TestFilm('tongmouzhili', FILM_CUES.tongmouzhili)),
};
/** Friends who are in the house at once. */
const FRIENDS = 6;

const wait = (ms: number) => new Promise((next) => setTimeout(next, ms));

export default async function run() {
  const playtest = await reachTitle();
  const ratios: Record<string, number> = {};
  for (const [name, open] of Object.entries(SCREENS)) {
    open(playtest);
    do await wait(2000);
    while (loader.isLoading);
    playtest.inviteFriends(FRIENDS);
    ratios[name] = await measureFrames(playtest);
    if (name !== 'hub') for (const panel of playtest.openPanels) if (panel !== 'PanelMain') playtest.close(panel);
  }
  return ratios;
}

/** Every panel opens over the hub with its sample, shows everything it has, and closes without an error. */
import { beforeEach, expect, test } from 'vitest';
import { fonts } from '../../content/kit/theme/text';
import type { Resource } from '../../src/platform';
import type { Writing } from '../../src/start/liftTexts';
import { isInFront } from './atHome';
import { brokenWords } from './brokenWords';
import { freezeTables } from './freezeTables';
import { Game } from './Game';
import { gapsIn } from './gaps';
import { harshWords } from './harshWords';
import { dollsInOldClothes, dressHer } from './herClothes';
import { clumsyHands } from './herHands';
import { beforeFaces, overHerCrown, overHerFace, overHerShoes } from './hiddenShoes';
import { hiddenWords } from './hiddenWords';
import { faultsOfOtherRows } from './otherRows';
import { squashedPictures } from './squashed';
import { stuckLists } from './stuckLists';
import { watchBuilding } from './watchBuilding';

/** The title that she wears on the hub. */
const TITLE = 'title_name_12';

async function startInHub() {
  const game = await Game.startToTitle();
  freezeTables(game);
  dressHer(game);
  game.registry.mgrRoleHouseStage.setWearTitleId(TITLE);
  game.enterHub();
  watchBuilding(game, (text) => game.errors.add(text));
  return game;
}

/**
 * Buttons without a click handler: some block taps on what is below, some are pressed or scrolled, some only show the
 * player's place or lie under a guide's hole.
 */
const WITHOUT_CLICK = [
  'PanelGameLoading1/cc_button',
  'PanelCardGetTransition/cc_buttonEmpty',
  'PanelRoleHouseStageTips/cc_buttonEmpty',
  'PanelDouFuGame/cc_buttonJump',
  'PanelDouFuGamePZ/cc_buttonJump',
  'PanelAgeconstellation/cc_btnClick',
  'PanelConstellationTestBook/cc_btnClick',
  'PanelCardStageFestival/cc_buttonFestivalStage',
  'PanelCardStageNewYear/cc_buttonNewYear',
  'PanelPvpOver/cc_buttonCrystal',
  'PanelPvpOverReady/cc_buttonCrystal',
  'PanelCpTest/cc_buttonGuide',
];

/** The flower and the cloud in which the doll stands, and the number of a round, which flies past. */
const MAY_HIDE_SHOES = [
  'res/ui/pnl_dream_test/lotus.png',
  'res/ui/pnl_card_fighting/cloud.png',
  'res/ui/pnl_card_fighting/round_01.png',
];

/** Cards that lie face down, curtains, and the clouds that hide the start of a path. */
const MAY_HIDE_WORDS = [
  'res/ui/gifts/card_back.png',
  'res/ui/card/back.png',
  'res/ui/eggs/curtains.png',
  'res/ui/card_way/clouds_top.png',
];

/** Only the font of the digits turns the star of "*3" into a cross. */
const hasStarForCross = ({ name, font }: Writing) => /\*\d/.test(name) && font !== fonts.title;

/** A mark after a Chinese character is as wide as that character. */
const hasNarrowMark = ({ name }: Writing) => /\p{Script=Han}[,:;!?]/u.test(name);

/** The files that somebody has loaded ahead and still keeps in memory. */
function keptFiles(): string[] {
  const all: ReadonlySet<{ readonly files: ReadonlyMap<Resource, boolean> }> = Reflect.get(
    game.inside.KeptFiles,
    'all',
  );
  return [...all].flatMap(({ files }) => [...files.keys()].map(({ url }) => url));
}

let game = await startInHub();
const panelsAtHome = game.playtest.openPanels;
const keptAtHome = keptFiles();
/** One game is used for panel after panel, as long as each leaves it as it was. */
let isAtHome = true;

beforeEach(async () => {
  if (!isAtHome) game = await startInHub();
  isAtHome = false;
});

test.each(game.playtest.allPanels)('%s opens and closes', async (panel) => {
  const { playtest } = game;
  playtest.close(panel);
  game.openSample(panel);
  game.until(() => playtest.isComplete(panel), 60);
  game.run(1);
  const dead = playtest.deadButtons.map((path) => `${panel}/${path.split('/').at(-1)}`);
  expect(dead.filter((button) => !WITHOUT_CLICK.includes(button))).toEqual([]);
  expect(overHerShoes(game, panel).filter((picture) => !MAY_HIDE_SHOES.includes(picture))).toEqual([]);
  expect(overHerFace(game, panel)).toEqual([]);
  expect(overHerCrown(game, panel)).toEqual([]);
  expect(beforeFaces(game, panel)).toEqual([]);
  expect(dollsInOldClothes(game, panel)).toBe(0);

  // Anything that lies over the hub must block all taps on it.
  const hub = game.registry.mgrPanel.findViewByName('PanelMain');
  const isOverHub = panel !== 'PanelMain' && game.panels.includes(panel);
  if (hub && isOverHub) expect(game.targetsIn(hub.resNode).map(({ path }) => path)).toEqual([]);

  if (!panel.startsWith('Debug')) {
    expect(await hiddenWords(playtest.coversOn(panel), MAY_HIDE_WORDS)).toEqual([]);
    expect(game.lateShaders).toEqual([]);
    expect(gapsIn(game, panel)).toEqual([]);
    expect(squashedPictures(game, panel)).toEqual([]);
    expect(faultsOfOtherRows(game, panel)).toEqual([]);
    const writings = playtest.liftTexts(panel);
    expect(harshWords(writings)).toEqual([]);
    expect(brokenWords(writings)).toEqual([]);
    expect(writings.filter(hasStarForCross).map(({ name }) => name)).toEqual([]);
    expect(writings.filter(hasNarrowMark).map(({ name }) => name)).toEqual([]);
  }
  expect(clumsyHands(game, panel)).toEqual([]);
  expect(stuckLists(game, panel)).toEqual([]);
  playtest.close(panel);
  game.run(1);
  expect(playtest.isOpen(panel)).toBe(false);

  playtest.closeAllBut(...panelsAtHome);
  game.run(1);
  // Nobody needs what the closed panel has loaded ahead.
  expect(keptFiles().filter((url) => !keptAtHome.includes(url))).toEqual([]);
  isAtHome = playtest.openPanels.join() === panelsAtHome.join() && isInFront(game, 'PanelMain');
});

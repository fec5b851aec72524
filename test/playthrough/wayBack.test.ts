/**
 * The page of a character or a suit leads to the game where she or its parts are won. A player who turns back there is
 * on the page again.
 */
import { expect, test } from 'vitest';
import { PART_SOURCE } from '../../src/avatar/sources/PART_SOURCE';
import type { PanelName } from '../../src/contracts/panels';
import { ROLEIDX_NAME_MAP as ROLE } from '../../src/data/constants/collectIds';
import { TODAY, todaysShare } from '../today';
import type { Game } from './Game';
import { press, pressUntil } from './presses';
import { enterHub } from './services';
import { followGarment } from './weekDoors';

/** Each way is tested once in this many days. */
const DAYS = 8;
/** These come with a single test, or are won on a page of their own. */
const OTHERWISE: readonly number[] = [4, 5, 6, ROLE.LJW, ROLE.RX, ROLE.TZZ, ROLE.ZY, ROLE.TMKC];
/** Their pages lead straight to the phone and to the runway. The others first say where to go. */
const AT_ONCE: readonly number[] = [ROLE.JGZ, ROLE.LTWJ];
/** The player lives with her from the start. */
const FIRST = ROLE.TGZ;

const PAGES = ['PanelCollectRoleDetail', 'PanelContract'] as const;
const characters = Object.values(ROLE)
  .flatMap((idx) => (typeof idx === 'number' ? idx : []))
  .filter((idx) => idx <= ROLE.DaGZ && idx !== FIRST && !OTHERWISE.includes(idx));
const ways = characters.flatMap((idx) => PAGES.map((page) => [idx, page] as const));

/** Leaves the game to which the page has led. */
function turnBackTo(game: Game, page: PanelName) {
  game.run(3);
  const entry = game.panels.at(-1)!;
  const isLeft = () => ![entry, 'PanelDialog'].includes(game.panels.at(-1)!);
  const isBack = () => isLeft() && (game.playtest.isOpen(page) || game.panels.includes('PanelMain'));
  const names = ['btnBack', 'buttonClose', 'buttonClose1', 'buttonClose2', 'buttonBack', 'buttonSkip'];
  // The entry may cover another screen of the game, which is left next.
  const exits = game.panels.toReversed().flatMap((panel) => names.map((name) => `${panel}/cc_${name}`));
  pressUntil(game, isBack, ['PanelDialog/cc_buttonYes', ...exits], 40);
  expect(game.playtest.isOpen(page)).toBe(true);
}

test.each(todaysShare(ways, DAYS))('character %i on %s', async (roleIdx, page) => {
  const game = await enterHub();
  game.frameMs = 50;
  const { mgrAlert, mgrCollect, mgrDIY, mgrSuit, db } = game.registry;
  mgrDIY.setCinemaFinished();
  mgrCollect.setCollectRoleIdx(roleIdx);
  mgrAlert.openGameLoading(page);
  // The page of a suit with her clothes may have led there.
  const clothes = db.get_role_contract_db(roleIdx)!.defaultParts;
  const suit = mgrSuit.getAllSuits().findLast((id) => db.get_suit_db(id)!.parts.some((part) => clothes.includes(part)));
  if (suit) mgrCollect.setCollectSuitId(suit);
  press(game, `${page}/cc_buttonEntry`);
  if (!AT_ONCE.includes(roleIdx)) press(game, 'PanelCollectRoleGet/cc_buttonGo');
  game.until(() => !game.playtest.isOpen(page), 30);
  turnBackTo(game, page);
  game.run(1);
  expect(game.textOf(`${page}/cc_labelRoleName`)).toBe(db.get_role_contract_db(roleIdx)!.name);
});

const SUIT_PAGE = 'PanelSuitDetail';
/** The games whose garments cannot be bought instead. */
const SOURCES = [
  'duel',
  'weeklyShow',
  'commission',
  'secretBall',
  'queensPlot',
  'makingClothes',
  'company',
  'eggWall',
  'manicureShop',
  'pupilsTrial',
  'fateTest',
  'starTest',
] as const;

test.each(SOURCES)('a garment from the source %s', async (source) => {
  const game = await enterHub();
  game.frameMs = 50;
  game.registry.mgrDIY.setCinemaFinished();
  followGarment(game, PART_SOURCE[source], TODAY);
  game.until(() => game.panels.at(-1) !== SUIT_PAGE, 30);
  turnBackTo(game, SUIT_PAGE);
});

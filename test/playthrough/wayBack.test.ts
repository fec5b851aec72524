/**
 * The page of a character or a suit leads to the game where she or its parts are won. A player who turns back there is on
 * the page again.
 */
import { expect, test } from 'vitest';
import { PART_SOURCE } from '../../src/avatar/sources/PART_SOURCE';
import type { PanelName } from '../../src/contracts/panels';
import { ROLEIDX_NAME_MAP as ROLE } from '../../src/data/constants/collectIds';
import { hasTurn, TODAY } from '../today';
import type { Game } from './Game';
import { press, pressUntil } from './presses';
import { enterHub } from './services';
import { followGarment } from './weekDoors';

/** Each character has her turn once in this many days. */
const DAYS = 5;
/** These come with a single test, or are won on a screen of their own. */
const OTHERWISE: readonly number[] = [4, 5, 6, ROLE.LJW, ROLE.RX, ROLE.TZZ, ROLE.ZY, ROLE.JGZ, ROLE.LTWJ, ROLE.TMKC];
/** The player lives with her from the start. */
const FIRST = ROLE.TGZ;

const PAGE = 'PanelCollectRoleDetail';
const characters = Object.values(ROLE)
  .flatMap((idx) => (typeof idx === 'number' ? idx : []))
  .filter((idx) => idx <= ROLE.DaGZ && idx !== FIRST && !OTHERWISE.includes(idx));

/** Leaves the game to which the page has led. */
function turnBackTo(game: Game, page: PanelName) {
  game.run(2);
  const entry = game.panels.at(-1)!;
  const isLeft = () => ![entry, 'PanelDialog'].includes(game.panels.at(-1)!);
  const isBack = () => isLeft() && (game.playtest.isOpen(page) || game.panels.includes('PanelMain'));
  const ways = ['Close', 'Close1', 'Close2', 'Back', 'Skip'].map((name) => `${entry}/cc_button${name}`);
  pressUntil(game, isBack, ['PanelDialog/cc_buttonYes', `${entry}/cc_btnBack`, ...ways], 40);
  expect(game.playtest.isOpen(page)).toBe(true);
}

test.each(characters.filter((_, index) => hasTurn(index, DAYS)))('character %i', async (roleIdx) => {
  const game = await enterHub();
  game.frameMs = 50;
  const { mgrAlert, mgrDIY, db } = game.registry;
  mgrDIY.setCinemaFinished();
  const { collectType } = db.get_role_contract_db(roleIdx)!;
  mgrAlert.openPanelLoading(PAGE, { roleIdx, collectType });
  press(game, `${PAGE}/cc_buttonEntry`, 'PanelCollectRoleGet/cc_buttonGo');
  game.until(() => !game.playtest.isOpen(PAGE), 30);
  turnBackTo(game, PAGE);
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

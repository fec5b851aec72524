/** A character's page leads to the game where she is won. A player who turns back there is on the page again. */
import { expect, test } from 'vitest';
import { ROLEIDX_NAME_MAP as ROLE } from '../../src/data/constants/collectIds';
import { hasTurn } from '../today';
import { press, pressUntil } from './presses';
import { enterHub } from './services';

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

test.each(characters.filter((_, index) => hasTurn(index, DAYS)))('character %i', async (roleIdx) => {
  const game = await enterHub();
  game.frameMs = 50;
  const { mgrAlert, mgrDIY, db } = game.registry;
  mgrDIY.setCinemaFinished();
  const { collectType } = db.get_role_contract_db(roleIdx)!;
  mgrAlert.openPanelLoading(PAGE, { roleIdx, collectType });
  press(game, `${PAGE}/cc_buttonEntry`, 'PanelCollectRoleGet/cc_buttonGo');
  game.until(() => !game.playtest.isOpen(PAGE), 30);
  game.run(2);
  const isBack = () => game.playtest.isOpen(PAGE) || game.panels.at(-1) === 'PanelMain';
  const entry = game.panels.at(-1)!;
  const ways = ['Close', 'Close1', 'Close2', 'Back', 'Skip'].map((name) => `${entry}/cc_button${name}`);
  pressUntil(game, isBack, ['PanelDialog/cc_buttonYes', `${entry}/cc_btnBack`, ...ways], 40);
  expect(game.playtest.isOpen(PAGE)).toBe(true);
});

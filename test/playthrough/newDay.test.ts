/**
 * A page that stays open overnight on another screen than the hub: where nothing was left in the evening, the player is
 * led to the new day, and not told to come back tomorrow.
 */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { CARD_ITEM } from '../../src/features/card/constants';
import type { AnyPanel } from '../../src/start/Sample';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { press } from './presses';
import { enterHub } from './services';

interface Evening {
  readonly panel: AnyPanel;
  readonly button: string;
  readonly useUp: (game: Game) => void;
}
const evenings: readonly Evening[] = [
  {
    panel: 'PanelPhone',
    button: 'cc_buttonYes',
    useUp: (game) => game.setCount(CURRENCY.clientTicket, 0),
  },
  {
    panel: 'PanelMakingClothes',
    button: 'cc_buttonHelp',
    useUp: ({ registry: { mgrDIY } }) => mgrDIY.addDailyCount(-mgrDIY.getDailyCount()),
  },
  {
    panel: 'PanelCardDealPreview',
    button: 'cc_buttonStart',
    useUp: ({ registry: { mgrCard } }) => {
      mgrCard.dealCount = 0;
    },
  },
  {
    panel: 'PanelCardStageSpecial',
    button: 'cc_buttonBoos1',
    useUp: (game) => game.setCount(CARD_ITEM.specialTicket, 0),
  },
];

test.each(evenings)('in the morning $panel leads to the new day', async ({ panel, button, useUp }) => {
  const game = await enterHub();
  const { mgrAdv } = game.registry;
  mgrAdv.checkActive = mgrAdv.getActive = () => false;
  useUp(game);
  game.openSample(panel);
  press(game, `${panel}/${button}`, 'PanelDialog/cc_buttonYes');
  game.run(1);
  expect(game.panels).toContain(panel);

  game.layAside(DAY);
  mgrAdv.checkActive = mgrAdv.getActive = () => true;
  press(game, `${panel}/${button}`);
  game.run(3);
  expect(game.panels).not.toContain(panel);
  expect(game.inside.models.mSwitch.isNewDay).toBe(false);
});

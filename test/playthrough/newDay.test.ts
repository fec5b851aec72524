/**
 * A page that stays open overnight on another screen than the hub: where nothing was left in the evening, the player is
 * led to the new day, and not told to come back tomorrow.
 */
import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { expect, test } from 'vitest';
import { filesBelow } from '../../content/pipeline/filesBelow';
import { DAY } from '../../src/core/tools/seconds';
import { CARD_ITEM } from '../../src/features/card/constants';
import type { AnyPanel } from '../../src/start/Sample';
import { ROOM_ITEM } from '../../src/tables/dress-up-room';
import { CURRENCY } from '../../src/tables/items';
import { Game } from './Game';
import { emptyShop } from './nailPlay';
import { press } from './presses';
import { clearRewards, enterHub, offerAds } from './services';

interface Evening {
  readonly panel: AnyPanel;
  readonly button: string;
  readonly useUp: (game: Game) => void;
  /** In the evening, one more costs an ad or diamonds. */
  readonly isPaid?: true;
}
const useUpTrial = ({ registry: { mgrSelectPartGame } }: Game) =>
  mgrSelectPartGame.addEnergy(-mgrSelectPartGame.getEnergyCount());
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
  {
    panel: 'PanelCardStage',
    button: 'cc_buttonChallengeRight',
    useUp: (game) => game.setCount(CARD_ITEM.ticket, 0),
  },
  {
    panel: 'PanelCardPvp',
    // The sample has a beaten rival in this place.
    button: 'cc_buttonEnemy2',
    useUp: () => {},
  },
  {
    panel: 'PanelCardDealSelect',
    button: 'cc_buttonChange',
    useUp: ({ registry: { mgrCard } }) => {
      mgrCard.dealChangeEnemyCount = 0;
    },
  },
  {
    panel: 'PanelFashionShow3Main',
    button: 'cc_buttonBegin',
    useUp: ({ registry: { mgrFashionShow3 } }) => {
      mgrFashionShow3.fashionShow3Count = 0;
    },
  },
  {
    panel: 'PanelZhenZhenLife',
    button: 'cc_buttonStart',
    useUp: ({ registry: { mgrGame } }) => {
      mgrGame.zhenzhenLifeCount = 0;
    },
  },
  {
    panel: 'PanelPvpSelect',
    button: 'cc_buttonStart',
    useUp: (game) => game.setCount(CURRENCY.duelTicket, 0),
    isPaid: true,
  },
  {
    panel: 'PanelDressUpRoomLottery',
    button: 'cc_buttonStart',
    useUp: (game) => game.setCount(ROOM_ITEM.ticket, 0),
    isPaid: true,
  },
  {
    panel: 'PanelSelectPartGamePreview',
    button: 'cc_buttonAdvSelect',
    useUp: useUpTrial,
    isPaid: true,
  },
  {
    panel: 'PanelSelectPartGamePreview',
    button: 'cc_buttonBuySelect',
    useUp: useUpTrial,
    isPaid: true,
  },
  {
    panel: 'PanelManicureShop',
    button: 'cc_buttonAdvAdd',
    useUp: emptyShop,
    isPaid: true,
  },
  {
    panel: 'PanelMangHeOpen',
    button: 'cc_buttonOpenBox',
    useUp: ({ registry: { mgrMangHe } }) => {
      mgrMangHe.count = 1;
    },
    isPaid: true,
  },
  {
    panel: 'PanelDollClothesChoose',
    button: 'cc_buttonStart',
    useUp: ({ registry: { mgrGame } }) => {
      mgrGame.dollClothesChooseCount = 0;
    },
  },
];

test.each(evenings)('in the morning $panel leads to the new day', async ({ panel, button, useUp, isPaid }) => {
  const game = await enterHub();
  const { mgrAdv } = game.registry;
  mgrAdv.checkActive = mgrAdv.getActive = () => !!isPaid;
  useUp(game);
  game.openSample(panel);
  if (!isPaid) press(game, `${panel}/${button}`);
  clearRewards(game);
  expect(game.panels).toContain(panel);

  game.layAside(DAY);
  mgrAdv.checkActive = mgrAdv.getActive = () => true;
  press(game, `${panel}/${button}`);
  game.run(3);
  expect(game.panels).not.toContain(panel);
  expect(game.inside.models.mSwitch.isNewDay).toBe(false);
});

test('the ladder, which has no button after the last match, leads to the new day by itself', async () => {
  const game = await enterHub();
  offerAds(game);
  game.setCount(CURRENCY.duelTicket, 0);
  game.openSample('PanelPvp');
  game.run(3);
  expect([game.panels.at(-1), game.find('PanelPvp/cc_buttonJoin')]).toEqual(['PanelPvp', null]);
  game.layAside(DAY);
  game.run(5);
  expect([game.panels[0], game.count(CURRENCY.duelTicket)]).toEqual(['PanelMain', 2]);
});

test('a new day begins even if the present of the last one never finishes loading', async () => {
  const game = await Game.newPlayer({ withGreetings: true });
  game.setConnection((url) => (url.endsWith('sign/garden.jpg') ? { failure: 503 } : {}));
  game.enterHub();
  game.frameMs = 100;
  game.layAside(DAY);
  game.run(150);
  expect([game.panels[0], game.inside.models.mSwitch.isNewDay]).toEqual(['PanelMain', false]);
});

test('whoever says that nothing is left today first looks whether it is still today', () => {
  const sendsAway = /alert(Dialog|Text)\([^)]*(明[天日]再来|已用完)/;
  const isWrong = (text: string) => sendsAway.test(text) && !text.includes('goToNewDay()');
  expect(filesBelow('src').filter((file) => isWrong(readFileSync(file, 'utf8')))).toEqual([]);
});

test('a screen whose view says so leads to the new day too', () => {
  const panelsWith = (folder: string, text: RegExp) =>
    filesBelow(folder).flatMap((file) => (text.test(readFileSync(file, 'utf8')) ? [basename(file)] : []));
  const leading = panelsWith('src', /goToNewDay\(\)/);
  const saying = panelsWith('content/ui', /明[天日]再来/);
  expect([saying.length > 0, saying.filter((panel) => !leading.includes(panel))]).toEqual([true, []]);
});

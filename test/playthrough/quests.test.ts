/** A child who watches no ads follows the quests, and does only what their buttons show her. */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { CURRENCY } from '../../src/tables/items';
import { type GoalRow, QUEST_TYPE } from '../../src/tables/progress';
import { hasTurn, todaysShare } from '../today';
import { comeHome } from './atHome';
import { closeVideos } from './channel';
import { followQuest, openQuest, playWhatIsThere } from './followQuest';
import { freeMemory, type Game } from './Game';
import { startToPlay } from './plays';
import { press } from './presses';
import { mainQuestsOf } from './services';
import { forSale } from './shopping';

type Action = GoalRow['actionId'];

/** There are only so many of these, so she does them all. Every other quest is followed on one day in five, once. */
const LIMITED: readonly Action[] = ['HOUSE_PUZZLE'];

/** What may take a child more than a day lacks only its last step. */
const LAST_STEP: Readonly<Partial<Record<Action, (game: Game, value: number) => void>>> = {
  LEVEL_FINISH: ({ registry: { mgrLevel } }, client) => {
    mgrLevel.setLastLevel(0, Math.min(client - 1, mgrLevel.getMaxLevelIndex()));
    mgrLevel.giveMissedPresents();
  },
  LEVEL_UP: (game) => game.setCount(CURRENCY.experience, game.inside.models.mUp.getUpDb('role_level')!.reqCnt1 - 1),
  NEW_SUIT: (game) => {
    const { db, mgrPart, mgrSuit } = game.registry;
    // Some garments are not sold today, but given for an ad.
    const special = mgrPart.speBuyPartData.map(({ itemId }) => itemId);
    const last = forSale(game).find(({ id, costItem }) => costItem === CURRENCY.coin && !special.includes(id))!;
    const suits = mgrSuit.getAllSuits().map((id) => db.get_suit_db(id)!.parts);
    for (const part of suits.find((parts) => parts.includes(last.id))!) if (part !== last.id) game.setCount(part, 1);
    game.setCount(CURRENCY.coin, last.costCount!);
  },
  LOTTERY: (game) => game.setCount(CURRENCY.likeTicket, game.registry.db.game_cnf.like_lottery_count),
};

test('the button of each main quest leads to something that counts', async () => {
  const game = await startToPlay();
  closeVideos(game);
  const { mQuest } = game.inside.models;
  const idle: unknown[] = [];
  for (const [index, { id, name, goals }] of mainQuestsOf(game).entries()) {
    const { actionId, value } = game.registry.db.get_goal_db(goals[0]!)!;
    const isLimited = LIMITED.includes(actionId);
    if (isLimited || hasTurn(index, 5)) {
      game.layAside(DAY);
      comeHome(game);
      LAST_STEP[actionId]?.(game, value);
      const isOpen = () => openQuest(game)?.id === id;
      let counts = !isOpen() || (await followQuest(game));
      while (isLimited && counts && isOpen()) counts = await followQuest(game);
      if (!counts) idle.push([name, openQuest(game)?.count]);
      await freeMemory();
    }
    mQuest.commit(id, true);
  }
  expect(idle).toEqual([]);
});

test('so does that of each daily quest', async () => {
  const game = await startToPlay();
  closeVideos(game);
  game.setCount(CURRENCY.coin, 5000);
  game.setCount(CURRENCY.diamond, 100);
  const { mGoal, mQuest } = game.inside.models;
  const { db, mgrDailyQuest } = game.registry;
  const quests = Object.values(db.get_quest_db_map()).filter(({ type }) => type === QUEST_TYPE.daily);
  const idle: unknown[] = [];
  for (const { id, desc, goals } of todaysShare(quests, 5)) {
    for (const earlier of mgrDailyQuest.getCurQuests()) mQuest.cancel(earlier);
    mQuest.accept(id);
    game.tap('PanelMain/cc_buttonDaily');
    press(game, 'PanelQuest/cc_buttonGo');
    await playWhatIsThere(game);
    if (mQuest.isUpdatable(id) && mGoal.getCurValue(goals[0]!) === 0) idle.push(desc);
    await freeMemory();
  }
  expect(idle).toEqual([]);
});

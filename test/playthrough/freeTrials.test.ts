/** After four ads in one day the player may try every part for free. */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { handInTestChannel } from '../../src/sdk/testing';
import { Room } from './Room';
import { clearRewards, enterHub, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const OFFER = 'PanelFreeTryPart';
const AD = `${OFFER}/cc_buttonYes`;

test('each ad counts once, even if its answer comes after the offer has closed', async () => {
  const channel = handInTestChannel();
  const game = await enterHub();
  const { mgrPart } = game.registry;
  game.openPanel(OFFER);
  channel.answer('/c/openAdv', () => null);
  tapTwice(game, AD);
  game.run(1);
  game.tap(`${OFFER}/cc_buttonCancel`);
  game.run(1);
  for (const asked of channel.asked('/c/openAdv').slice(-2)) channel.endAd(asked);
  game.run(1);
  expect(mgrPart.freeTryPartAdvCount).toBe(1);

  channel.answer('/c/openAdv', () => ({ code: 1 }));
  game.openPanel(OFFER);
  for (const progress of ['2/4解锁', '3/4解锁']) {
    tapTwice(game, AD);
    game.run(1);
    expect(game.textOf(`${AD}/cc_yesLabel`)).toBe(progress);
  }
  tapTwice(game, AD);
  expect(clearRewards(game)).toEqual(['恭喜你，今日可免费试用所有试用部件！']);
  expect([game.panels, mgrPart.isFreeTryPart]).toEqual([['PanelMain'], true]);

  const nextDay = await enterHub(game, DAY);
  expect(nextDay.registry.mgrPart.freeTryPartAdvCount).toBe(0);
});

test('when the last trial in a room makes all others free, the room still has them', async () => {
  const game = await enterHub();
  const { mgrPart } = game.registry;
  for (let ads = 1; ads < mgrPart.free_try_part_count_limit; ads++) mgrPart.addFreeTryPartAdvCount();
  game.tap('PanelMain/cc_buttonFree');
  const room = new Room(game);
  room.openList(PART_TYPE.hair);
  const tryNext = () => {
    const { partId } = room.scrollTo(({ adv, partDb }) => adv.visible && !partDb?.bAdvGet);
    room.tapPart(partId);
    return partId;
  };
  for (const answer of ['cc_buttonCancel', 'cc_buttonCancel', 'cc_buttonYes']) {
    tryNext();
    game.waitFor(OFFER);
    game.tap(`${OFFER}/${answer}`);
    game.run(1);
  }
  expect(clearRewards(game)).toEqual(['恭喜你，今日可免费试用所有试用部件！']);
  const next = tryNext();
  expect([game.playtest.isOpen(OFFER), room.worn]).toEqual([false, [next]]);

  const refused = Array.from({ length: room.listCount }, (_, index) => {
    room.openList(index);
    return room.lookFor(({ cost, lock }) => cost.visible || lock.visible)?.partId;
  });
  expect(refused.filter(Boolean)).toEqual([]);
});

wildTaps(OFFER);

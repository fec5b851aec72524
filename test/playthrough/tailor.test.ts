/** The tailor's shop: its story, its customers, what they pay, and the player's own dresses. */
import { expect, test } from 'vitest';
import type { HangingId } from '../../src/contracts/rows';
import { ROOM_TYPE } from '../../src/contracts/shared';
import { DAY } from '../../src/core/tools/seconds';
import {
  PETID_NAME_MAP,
  ROLE_SYSTEM_TYPE,
  ROLEIDX_NAME_MAP,
  SUITID_NAME_MAP,
} from '../../src/data/constants/collectIds';
import { MODEL_ANIM } from '../../src/data/constants/MODEL_ANIM';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import type { PanelMakeClothContract } from '../../src/features/craft/tailor/characters/PanelMakeClothContract';
import type { PanelDIYCinema } from '../../src/features/craft/tailor/story/PanelDIYCinema';
import type { PanelDIYWardrobe } from '../../src/features/craft/tailor/wardrobe/PanelDIYWardrobe';
import type { PaintCommand } from '../../src/render/paint/PaintRecorder';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { endVideos, holdAds, offerVideos } from './channel';
import type { Game } from './Game';
import { dollsIn } from './herClothes';
import { hubOf } from './onHub';
import { press, pressUntil, tapEntry } from './presses';
import { Room } from './Room';
import { beginDailyQuest, clearRewards, enterHub, tapTwice, wakeDoll, watchPurse } from './services';
import { tapThroughStory } from './storyTaps';
import { BENCH, deliver, RAINBOW, sewDress, showVerdict, waitForCustomer } from './tailorPlay';
import { wildTaps } from './wildTaps';

/** Every player can paint these. The first one hangs on the stand. */
const SUMMER_DRESS = '12301';
const DRESS = '12302';
const PLAIN_DRESS = '12009';
/** A heart on a golden chain. */
const NECKLACE = '15001';

const anOrnament = ({ registry }: Game) => Object.values(registry.db.get_paint_hangings_db_map())[0]!;
/** The player's doll shows the dress that was just made. */
const showDress = ({ registry: { mgrAlert, mgrGame } }: Game) =>
  mgrAlert.openGameLoading('PanelDIYResultShow', { roleId: mgrGame.contractIndex!, partId: DRESS, fOnClick() {} });
const customerIn = (game: Game) => game.registry.mgrMakeClothMain.getlastRandomedCustomerId();

test('the story plays before the first visit; then customers come, and leave when the player refuses', async () => {
  const game = await enterHub();
  game.tap('PanelMain/cc_buttonMakeClothes');
  game.until(() => game.playtest.isOpen('vCinemaDialog'), 40);
  game.run(3);
  expect(game.panels).toContain('PanelDIYCinema');
  game.playtest.close('vCinemaDialog');
  game.until(() => !game.panels.includes('PanelDIYCinema'));

  waitForCustomer(game);
  game.tap('PanelMakingClothes/cc_buttonRefuse');
  game.run(1);
  // There is nobody to help, but the way home is open.
  expect(game.playtest.canTap('PanelMakingClothes/cc_buttonHelp')).toBe(false);
  game.tap('PanelMakingClothes/cc_buttonBack');
  game.until(() => game.panels.at(-1) === 'PanelMain', 30);

  const nextDay = await enterHub(game, DAY);
  wakeDoll(nextDay);
  press(nextDay, 'PanelMain/cc_buttonMakeClothes');
  waitForCustomer(nextDay);
  expect(nextDay.panels).not.toContain('vCinemaDialog');
  expect(customerIn(nextDay)).not.toBe(nextDay.registry.mgrGame.contractIndex);
});

test.each([true, false])('a customer promises a part only if it can be given: %s', async (hasVideos) => {
  const game = await enterHub();
  const { mgrCollect, mgrDIY, mgrJumpPanel } = game.registry;
  mgrDIY.setCinemaFinished();
  mgrCollect.setCollectSuitId(SUITID_NAME_MAP.WDRQ);
  if (!hasVideos) endVideos(game);
  mgrJumpPanel.jumpTo(JUMP_PANEL.MAKE_CLOTHES);
  waitForCustomer(game);
  press(game, 'PanelMakingClothes/cc_buttonRefuse');
  game.run(3);
  expect(game.panels.includes('PanelDIYChangeCustomer')).toBe(hasVideos);
});

test.each(['bird', 'dancer'])(
  'a customer promises no chip to a player who has just got the last one: %s',
  async (whose) => {
    const game = await enterHub();
    const { db, mgrCollect, mgrDIY, mgrJumpPanel } = game.registry;
    mgrDIY.setCinemaFinished();
    const { PYQ } = PETID_NAME_MAP;
    const { RQ } = ROLEIDX_NAME_MAP;
    while (mgrCollect.giveChipOfPet(PYQ)) game.run(0);
    while (mgrCollect.giveChipOfRole(RQ)) game.run(0);
    if (whose === 'bird') mgrCollect.setCollectPetId(PYQ);
    else mgrCollect.setCollectRoleIdx(RQ);
    mgrJumpPanel.jumpTo(JUMP_PANEL.MAKE_CLOTHES);
    waitForCustomer(game);
    expect(game.find('PanelMakingClothes/cc_imageReward')?.texture?.url).toBe(db.get_item_db(CURRENCY.coin)!.icon);
  },
);

test('a player who was asked something while her ad ended designs afterwards', async () => {
  const game = await enterHub();
  const { mgrCollect, mgrDIY } = game.registry;
  offerVideos(game);
  mgrCollect.setCollectSuitId(SUITID_NAME_MAP.WDRQ);
  mgrDIY.addDailyCount(-mgrDIY.getDailyCount());
  game.playtest.open('PanelMakingClothes', { bBack: true });
  waitForCustomer(game);
  const ads = holdAds(game);
  press(game, 'PanelMakingClothes/cc_buttonAd', 'PanelMakingClothes/cc_buttonRefuse');
  game.waitFor('PanelDIYChangeCustomer');
  ads.end();
  game.run(2);
  press(game, 'PanelDIYChangeCustomer/cc_buttonNo');
  game.waitFor(BENCH, 30);
});

test.each(['cc_buttonHelp', 'cc_buttonFreeCreation'])(
  'a player who has no designs left today is told to come back tomorrow: %s',
  async (button) => {
    const game = await enterHub();
    const { mgrDIY } = game.registry;
    endVideos(game);
    mgrDIY.addDailyCount(-mgrDIY.getDailyCount());
    game.playtest.open('PanelMakingClothes', { bBack: true });
    waitForCustomer(game);
    press(game, `PanelMakingClothes/${button}`);
    game.waitFor('PanelDialog');
  },
);

test('designs that an ad brings while the next customer is coming in need no other ad', async () => {
  const game = await enterHub();
  const { mgrDIY } = game.registry;
  offerVideos(game);
  mgrDIY.addDailyCount(-mgrDIY.getDailyCount());
  game.playtest.open('PanelMakingClothes', { bBack: true });
  waitForCustomer(game);
  const ads = holdAds(game);
  press(game, 'PanelMakingClothes/cc_buttonAd', 'PanelMakingClothes/cc_buttonRefuse');
  game.run(1);
  // The buttons come back with the next customer, who is still at the door.
  game.until(() => game.playtest.canTap('PanelMakingClothes/cc_buttonAd'), 20);
  ads.end();
  waitForCustomer(game);
  press(game, 'PanelMakingClothes/cc_buttonHelp');
  game.waitFor(BENCH, 30);
});

test('a player who taps skip just after the story has ended stays in the shop', async () => {
  const game = await enterHub();
  game.tap('PanelMain/cc_buttonMakeClothes');
  game.waitToTap('vCinemaDialog/cc_buttonSkip', 60);
  const skip = game.placeOf(game.find('vCinemaDialog/cc_buttonSkip')!)!;
  tapThroughStory(game);
  game.tapAt(skip.x, skip.y);
  game.run(5);
  expect(game.panels).toEqual(['PanelMakingClothes']);
});

test('the film of the story waits for the talk, and shows the dress that the player wishes for', async () => {
  const game = await enterHub();
  game.tap('PanelMain/cc_buttonMakeClothes');
  game.until(() => game.playtest.isOpen('vCinemaDialog'), 40);
  const panel = game.view<PanelDIYCinema>('PanelDIYCinema');
  const shown = () =>
    ['stained', 'flowers', 'stars'].filter((dress) => {
      const cloth = panel.film?.director.findChildPath(`${dress}/mesh`);
      return cloth?.activeInHierarchy;
    });
  game.run(20);
  expect(shown()).toEqual(['stained']);
  game.tap('vCinemaDialog/cc_buttonSkip');
  game.run(20);
  expect(shown()).toEqual(['stained']);
  // The player wishes for the dress with the stars.
  game.tapAt(288, 771);
  game.run(5);
  expect(shown()).toEqual(['stars']);
});

test('a customer pays for her dress once, however the player leaves', async () => {
  const game = await enterHub();
  game.registry.mgrDIY.setCinemaFinished();
  const purse = watchPurse(game);
  deliver(game, 14);
  showVerdict(game);
  clearRewards(game);
  const { coins } = purse();
  expect(coins).toBeGreaterThan(0);
  game.playtest.close('PanelPetChipGetPYQ');
  tapTwice(game, 'PanelDIYResultShow/cc_buttonMake');
  waitForCustomer(game);
  expect([purse().coins, game.panels.includes('PanelDIYResultShow')]).toEqual([coins, false]);

  deliver(game, 14);
  game.playtest.close('PanelDIYResultShow');
  game.run(1);
  expect(purse().coins).toBe(2 * coins);
});

test('who already has the garment of a customer is paid for each design, and is promised nothing else', async () => {
  const game = await enterHub();
  const { mgrDIY, db } = game.registry;
  mgrDIY.setCinemaFinished();
  const CUSTOMER = 16;
  const { id, questId } = db.get_make_clothes_model_db(db.get_make_clothes_customer_db(CUSTOMER)!.modelId)!;
  const { mGoal, mQuest } = game.inside.models;
  mgrDIY.unlockPart(id);
  mGoal.commit('DIY_CLOTHES', mQuest.getDbValue(questId!) - 2, CUSTOMER);
  for (const isLast of [false, true]) {
    deliver(game, CUSTOMER);
    showVerdict(game);
    expect([mQuest.isUpdatable(questId!), clearRewards(game).length]).toEqual([!isLast, 1]);
    game.playtest.close('PanelDIYResultShow');
    game.run(1);
  }
});

test('from the hub to a customer, her dress, and what she pays', async () => {
  const game = await enterHub();
  const { mgrDIY, mgrJumpPanel } = game.registry;
  const { mQuest } = game.inside.models;
  mgrJumpPanel.jumpTo(JUMP_PANEL.MAKE_CLOTHES, null, { bBack: true });
  waitForCustomer(game);
  const purse = watchPurse(game);
  const isQuestDone = beginDailyQuest(game, '8205');
  const garment = game.registry.db.get_make_clothes_customer_db(customerIn(game))!.modelId!;
  tapTwice(game, 'PanelMakingClothes/cc_buttonHelp');
  game.waitFor(BENCH, 30);
  sewDress(game);
  showVerdict(game);
  press(game, 'PanelDIYPartUnlockDesc/cc_buttonOk');
  clearRewards(game);

  const { coins, diamonds } = purse();
  expect(coins + diamonds).toBeGreaterThan(0);
  expect(isQuestDone()).toBe(true);
  const { questId } = game.registry.db.get_make_clothes_model_db(garment)!;
  expect([mQuest.getCurValue(questId!), mgrDIY.getDailyCount()]).toEqual([1, 9]);
});

test("the player's own dress is kept for an ad, and the doll still wears it on the next day", async () => {
  const game = await enterHub();
  const { mgrDIY, mgrPart } = game.registry;
  game.playtest.open(BENCH, { roleId: 1, styleId: RAINBOW, rewardsData: null, bFree: true });
  game.waitFor(BENCH, 30);
  sewDress(game);
  showVerdict(game);
  const designs = mgrDIY.getDailyCount();
  game.playtest.close('PanelPetChipGetPYQ');
  game.run(1);
  tapTwice(game, 'PanelDIYResultShow/cc_buttonSave');
  game.waitFor('PanelDIYWardrobe', 40);
  expect([designs, mgrDIY.getDailyCount()]).toEqual([9, 9]);
  expect(Object.values(mgrPart.partsWear)).toContain(SUMMER_DRESS);

  const nextDay = await enterHub(game, DAY);
  const { registry } = nextDay;
  expect(Object.values(registry.mgrPart.partsWear)).toContain(SUMMER_DRESS);
  expect([registry.mgrDIY.isDiy(SUMMER_DRESS), registry.mgrDIY.getDailyCount()]).toEqual([true, 10]);
});

test.each([
  [
    'takes a chip of the character whom she is collecting',
    ({ registry: { mgrCollect } }: Game) => {
      mgrCollect.setCollectRoleIdx(ROLEIDX_NAME_MAP.RQ);
      mgrCollect.setRoleSystemType(ROLE_SYSTEM_TYPE.PanelContract);
    },
    ['PanelCollectOverRole/cc_buttonAdvUnlock', ['PanelItemGet/cc_buttonOk', 'PanelItemGet/cc_buttonClose']],
  ],
  [
    'goes to the bird, whose last chip she has taken',
    (game: Game) => {
      game.registry.mgrMakeClothMain.addOpenPetGetChipCount();
      game.give('pet_pyq_chip', 3);
    },
    ['PanelPetChipGetPYQ/cc_buttonAdvUnlock', 'PanelPetChipGetPYQ/cc_buttonContract'],
  ],
] as const)('the player can keep her own dress, even if she first %s', async (_, prepare, taps) => {
  const game = await enterHub();
  game.registry.mgrDIY.setCinemaFinished();
  prepare(game);
  game.playtest.open(BENCH, { roleId: 1, styleId: RAINBOW, rewardsData: null, bFree: true });
  game.waitFor(BENCH, 30);
  sewDress(game);
  showVerdict(game);
  press(game, ...taps);
  game.run(10);
  if (!game.panels.includes('PanelDIYResultShow')) game.goTo(JUMP_PANEL.MAKE_CLOTHES, BENCH);
  const isKept = () => game.panels.includes('PanelDIYWardrobe');
  const exits = ['PanelPetChipGetPYQ/cc_buttonClose', `${BENCH}/cc_buttonSummit`];
  pressUntil(game, isKept, ['PanelDIYResultShow/cc_buttonSave', ...exits]);
  game.goTo(JUMP_PANEL.MAKE_CLOTHES, 'PanelMakingClothes');
  waitForCustomer(game);
});

/** The player has made a dress of her own, and waits for the ad with which she can keep it. */
async function askToKeepDress() {
  const game = await enterHub();
  game.registry.mgrDIY.setCinemaFinished();
  const ads = holdAds(game);
  game.playtest.open(BENCH, { roleId: 1, styleId: RAINBOW, rewardsData: null, bFree: true });
  game.waitFor(BENCH, 30);
  sewDress(game);
  const exits = ['PanelPetChipGetPYQ/cc_buttonClose'];
  const keep = 'PanelDIYResultShow/cc_buttonSave';
  pressUntil(game, () => ads.count > 0, [...exits, keep]);
  return { game, ads, exits, keep };
}

test('a dress for which the ad fails still hangs on the stand, and can be kept when there is an ad again', async () => {
  const { game, ads, exits, keep } = await askToKeepDress();
  ads.end(false);
  pressUntil(game, () => game.panels.at(-1) === BENCH, [...exits, 'PanelDIYResultShow/cc_buttonMake']);
  ads.letGo();
  pressUntil(game, () => game.panels.includes('PanelDIYWardrobe'), [...exits, `${BENCH}/cc_buttonSummit`, keep]);
});

test('a dress for which the ad ends after the player has left needs no other ad', async () => {
  const { game, ads, exits, keep } = await askToKeepDress();
  press(game, 'PanelDIYResultShow/cc_buttonMake');
  game.waitFor(BENCH, 30);
  ads.end();
  pressUntil(game, () => game.panels.includes('PanelDIYWardrobe'), [...exits, `${BENCH}/cc_buttonSummit`, keep]);
  expect(ads.count).toBe(0);
});

test('a dress of her own that the player has not kept is thrown away only after a question', async () => {
  const game = await enterHub();
  game.registry.mgrDIY.setCinemaFinished();
  game.playtest.open(BENCH, { roleId: 1, styleId: RAINBOW, rewardsData: null, bFree: true });
  game.waitFor(BENCH, 30);
  sewDress(game);
  showVerdict(game);
  game.playtest.close('PanelPetChipGetPYQ');
  press(game, 'PanelDIYResultShow/cc_buttonMake', 'PanelDialog/cc_buttonNo');
  game.run(5);
  expect(game.panels.at(-1)).toBe('PanelDIYResultShow');
  press(game, 'PanelDIYResultShow/cc_buttonMake', 'PanelDialog/cc_buttonYes');
  waitForCustomer(game);
});

test('a dress that the player has kept is replaced by another one of the same cut only if she wishes so', async () => {
  const game = await enterHub();
  const { mgrDIY } = game.registry;
  const [kept, next] = ['P_COLOR', 'P_PRINT'].map((canvas): PaintCommand[] => [['CC', canvas, 1500, 1500]]);
  mgrDIY.cacheDiy(DRESS, kept!, undefined, 4);
  mgrDIY.saveDiy(DRESS);
  mgrDIY.cacheDiy(DRESS, next!, undefined, 4);
  showDress(game);
  press(game, 'PanelDIYResultShow/cc_buttonSave', 'PanelDialog/cc_buttonNo');
  game.run(1);
  expect([mgrDIY.getPartPaintCommands(DRESS), game.panels.at(-1)]).toEqual([kept, 'PanelDIYResultShow']);
  press(game, 'PanelDIYResultShow/cc_buttonSave', 'PanelDialog/cc_buttonYes');
  game.waitFor('PanelDIYWardrobe', 20);
  expect(mgrDIY.getPartPaintCommands(DRESS)).toEqual(next);
});

test('an ad that ends late keeps the dress for which it was watched, not the next one of the same cut', async () => {
  const game = await enterHub();
  const { mgrDIY } = game.registry;
  const [kept, next] = ['P_COLOR', 'P_PRINT'].map((canvas): PaintCommand[] => [['CC', canvas, 1500, 1500]]);
  mgrDIY.cacheDiy(DRESS, kept!, undefined, 4);
  showDress(game);
  const ads = holdAds(game);
  press(game, 'PanelDIYResultShow/cc_buttonSave');
  game.playtest.close('PanelDIYResultShow');
  mgrDIY.cacheDiy(DRESS, next!, undefined, 4);
  ads.end();
  game.run(1);
  expect(mgrDIY.getPartPaintCommands(DRESS)).toEqual(kept);
});

test('a dress that was kept while the player was being asked something is shown afterwards', async () => {
  const game = await enterHub();
  const { mgrDIY, mgrAlert } = game.registry;
  mgrDIY.cacheDiy(DRESS, [], undefined, 4);
  showDress(game);
  const ads = holdAds(game);
  press(game, 'PanelDIYResultShow/cc_buttonSave');
  mgrAlert.alertDialog('要离开游戏了吗？');
  game.run(1);
  ads.end();
  game.run(1);
  expect([mgrDIY.isDiy(DRESS), game.panels.at(-1)]).toEqual([true, 'PanelDialog']);
  press(game, 'PanelDialog/cc_buttonYes');
  game.waitFor('PanelDIYWardrobe', 20);
});

test('on the stage the doll wears the new dress, even if she has already kept one of the same cut', async () => {
  const game = await enterHub();
  const { mgrDIY, mgrPart } = game.registry;
  const ornament = anOrnament(game);
  const paint = (decId?: HangingId) => {
    const steps: PaintCommand[] = [
      ['CC', 'P_COLOR', 1500, 1500],
      ['SET', 'paintLayer1Texture', 'P_COLOR'],
    ];
    mgrDIY.cacheDiy(DRESS, steps, decId, 4);
  };
  const look = (panel: string) => {
    const [doll] = dollsIn(game.find(panel)!);
    const cloth = doll!.getPartByType(PART_TYPE.dress)!.views.flatMap(({ model }) => model!.sharedMaterials);
    const shows = ({ [DRESS]: painted }: typeof mgrDIY.tempMaterials) =>
      !!painted &&
      !painted.destroyed &&
      cloth.some((each) => 'paintLayer1Texture' in each && each.paintLayer1Texture === painted?.paintLayer1Texture);
    return {
      isNew: shows(mgrDIY.tempMaterials),
      isKept: shows(mgrDIY.cacheMaterials),
      hasOrnament: Object.values(doll!.getWearParts()).includes(ornament.itemId),
    };
  };
  paint(ornament.id);
  mgrDIY.saveDiy(DRESS);
  mgrPart.setWearPart(DRESS);
  game.run(2);
  expect(look('PanelMain')).toEqual({ isNew: false, isKept: true, hasOrnament: true });

  paint();
  showDress(game);
  game.waitFor('PanelDIYResultShow', 30);
  game.run(2);
  expect(look('PanelDIYResultShow')).toEqual({ isNew: true, isKept: false, hasOrnament: false });

  // The doll on the hub changes as soon as the new dress is kept.
  game.playtest.close('PanelDIYResultShow');
  mgrDIY.saveDiy(DRESS);
  mgrPart.setWearPart(DRESS);
  game.run(2);
  expect(look('PanelMain')).toEqual({ isNew: false, isKept: true, hasOrnament: false });
});

test('with an ornamented dress the doll also wears a necklace, and the ornament is in no list', async () => {
  const game = await enterHub();
  const { mgrDIY, mgrPart, db } = game.registry;
  const ornament = anOrnament(game);
  const garment = Object.values(db.get_make_clothes_model_db_map())[0]!;
  mgrDIY.cacheDiy(garment.itemId, [], ornament.id, garment.id);
  mgrDIY.saveDiy(garment.itemId);
  game.give(NECKLACE, 1);
  for (const partId of [garment.itemId, NECKLACE]) mgrPart.setWearPart(partId);
  game.run(2);
  const hub = hubOf(game);
  const worn = Object.values(hub.home.avatar!.getWearParts());
  expect(worn).toEqual(expect.arrayContaining([garment.itemId, ornament.itemId, NECKLACE]));

  mgrPart.openPanelRoom(ROOM_TYPE.free);
  const room = new Room(game);
  room.openList(PART_TYPE.necklace);
  expect(room.worn).toEqual([NECKLACE]);
  expect(room.lookFor(({ partId }) => partId === ornament.itemId)).toBeUndefined();
});

test('a garment that is tried on does not keep the ornament of the previous one', async () => {
  const game = await enterHub();
  const { mgrDIY, mgrPart, db } = game.registry;
  const [own, other] = Object.values(db.get_make_clothes_model_db_map());
  const ornament = anOrnament(game);
  mgrDIY.cacheDiy(own!.itemId, [], ornament.id, own!.id);
  mgrDIY.cacheDiy(other!.itemId, [], undefined, other!.id);
  for (const { itemId } of [own!, other!]) mgrDIY.saveDiy(itemId);
  mgrPart.setWearPart(own!.itemId);

  game.openSample('PanelDIYWardrobe');
  game.run(2);
  const { avatar, scrollView } = game.view<PanelDIYWardrobe>('PanelDIYWardrobe');
  const watched = [own!, other!, ornament].map(({ itemId }) => itemId);
  const worn = () => watched.filter((itemId) => Object.values(avatar!.getWearParts()).includes(itemId));
  const tapOther = () => {
    game.tap(scrollView.getItem(1)!.resNode);
    game.run(2);
    return worn();
  };
  expect([worn(), tapOther(), tapOther()]).toEqual([
    [own!.itemId, ornament.itemId],
    [other!.itemId],
    [own!.itemId, ornament.itemId],
  ]);

  // The doll turns around in it.
  tapOther();
  expect(avatar!.curBodyAnim).toBe(MODEL_ANIM.SHOW02);
});

test('a player who keeps tapping a garment of the wardrobe while it loads still gets to try it on', async () => {
  const game = await enterHub();
  const { mgrDIY, db } = game.registry;
  const { id, itemId } = Object.values(db.get_make_clothes_model_db_map())[0]!;
  mgrDIY.cacheDiy(itemId, [], undefined, id);
  mgrDIY.saveDiy(itemId);
  game.openSample('PanelDIYWardrobe');
  game.run(2);
  const { avatar, scrollView } = game.view<PanelDIYWardrobe>('PanelDIYWardrobe');
  const { x, y } = game.placeOf(scrollView.getItem(0)!.resNode)!;
  game.setConnection(() => ({ delay: 0.3 }));
  for (let taps = 0; taps < 4; taps++) {
    game.tapAt(x, y);
    game.run(0.45);
  }
  game.run(1);
  expect(Object.values(avatar!.getWearParts())).toContain(itemId);
});

test('the list of the wardrobe shows the garment that the player has just kept, whichever it is', async () => {
  const game = await enterHub();
  const garments = Object.values(game.registry.db.get_make_clothes_model_db_map());
  const isShown = ({ itemId }: (typeof garments)[number], place: number) => {
    game.playtest.open('PanelDIYWardrobe', { bFromResult: true, partId: itemId });
    game.waitFor('PanelDIYWardrobe', 20);
    game.run(1);
    const entry = game.view<PanelDIYWardrobe>('PanelDIYWardrobe').scrollView.getItem(place)!;
    const canTap = game.targets.some(({ node }) => node === entry.resNode);
    game.playtest.close('PanelDIYWardrobe');
    game.run(1);
    // An entry that is not in view belongs to another garment.
    return canTap && Reflect.get(entry, 'partId') === itemId;
  };
  expect(garments.filter((garment, place) => !isShown(garment, place))).toEqual([]);
});

test('an ornament that still loads does not come with the next garment', async () => {
  const game = await enterHub();
  const { mgrDIY } = game.registry;
  const ornament = anOrnament(game);
  mgrDIY.cacheDiy(DRESS, [], ornament.id, 4);
  mgrDIY.saveDiy(DRESS);
  const [doll] = dollsIn(game.find('PanelMain')!);
  const worn = () => Object.values(doll!.getWearParts());
  game.setConnection((url) => (url.includes('model/wear') ? { delay: 2 } : {}));
  doll!.setParts([DRESS]);
  game.until(() => worn().includes(DRESS), 20);
  doll!.setParts([PLAIN_DRESS]);
  game.run(10);
  expect([worn().includes(PLAIN_DRESS), worn().includes(ornament.itemId)]).toEqual([true, false]);
});

test('a character whose ad has ended after the visit to the wardrobe tries on dresses at the next one', async () => {
  const game = await enterHub();
  const WARDROBE = 'PanelDIYWardrobe';
  const CHOICE = 'PanelMakeClothContract';
  offerVideos(game);
  const ads = holdAds(game);
  /** Chooses the first character, who is locked, and returns whether she costs an ad. */
  const choose = () => {
    game.openSample(WARDROBE);
    press(game, `${WARDROBE}/cc_buttonSwitch`);
    game.waitFor(CHOICE, 20);
    game.run(1);
    tapEntry(game, game.view<PanelMakeClothContract>(CHOICE).scrollView, 0);
    press(game, `${CHOICE}/cc_buttonSur`);
    return ads.count > 0;
  };
  const isForAd = choose();
  for (const panel of [CHOICE, WARDROBE] as const) game.playtest.close(panel);
  ads.end();
  game.run(1);
  expect([isForAd, choose()]).toEqual([true, false]);
});

wildTaps('PanelMakingClothes');
wildTaps('PanelDIYWardrobe');
wildTaps('PanelDIYResultShow');

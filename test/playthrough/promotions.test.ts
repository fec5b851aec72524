/** The cards that promote a feature lead there. */
import { beforeAll, expect, test } from 'vitest';
import { posters } from '../../content/promotions/posters';
import type { PanelName } from '../../src/contracts/panels';
import type { Game } from './Game';
import { press } from './presses';
import { enterHub } from './services';
import { wildTaps } from './wildTaps';

type Card = Extract<PanelName, `PanelActive${string}`>;

/** What is open after the player has pressed the card's button. */
const features: { readonly [Feature in PanelName]?: readonly Card[] } = {
  PanelClassRoom: ['PanelActiveClass', 'PanelActiveClassNew', 'PanelActiveClassNew2', 'PanelActiveClassNew6'],
  PanelClassRoomCourseSelect: ['PanelActiveClassNew4', 'PanelActiveClassNew5', 'PanelActiveAnsweringGame'],
  PanelClassQueenMain: ['PanelActiveClassNew3'],
  PanelRoleTestPreview: ['PanelActiveTest', 'PanelActiveRoleTest2', 'PanelActiveBeautifulRabbit'],
  PanelDreamTestTransition: ['PanelActiveDreamTest'],
  PanelRoleTest: [
    'PanelActiveRoleTest3',
    'PanelActiveXiaRiJiangGongZhu',
    'PanelActiveShengShaoGongZhu',
    'PanelActiveKuangYi',
  ],
  PanelDancePreview: ['PanelActiveDance', 'PanelActiveDanceNew'],
  PanelDanceWithMe: ['PanelActiveDanceWithMe', 'PanelActiveDanceWithMe2'],
  PanelCpTestPreview: ['PanelActiveCp', 'PanelActiveCpNewYear'],
  PanelManicureShop: ['PanelActiveManicureShop'],
  PanelMakingClothes: ['PanelActivelMakingClothes', 'PanelActiveDIYCut'],
  PanelMakeBabyMain: ['PanelActiveMakeBaby'],
  PanelDressUpRoomMain: ['PanelActiveDressUpRoom'],
  PanelSelectPartGamePreview: ['PanelActiveSelectPartGame'],
  PanelShoe: ['PanelActiveShaoNvQiongQu'],
  PanelDollClothesChoose: ['PanelActiveXinZhuoYun'],
  PanelRoleHouseMap: [
    'PanelActiveRoleHouse',
    'PanelActiveRoleHouseNew',
    'PanelActiveRoleHouseNew1',
    'PanelActiveRoleHouseTTB',
    'PanelActiveRoleHouseSHC',
    'PanelActiveRoleHouseWHP',
    'PanelActiveRoleHouseMJKC',
    'PanelActiveRoleHouseMJKCSpecial',
    'PanelActiveRoleHouseSpecialEvent',
    'PanelActiveRoleHouseStageSpecial',
    'PanelActiveHouseAdventure',
  ],
  PanelRoleHouseStageSelect: ['PanelActiveRoleHouseStageMain'],
  PanelRoleHouseStageSelect2: ['PanelActiveRoleHouseStageMain2'],
  PanelRoleHouseStageSelect3: ['PanelActiveRoleHouseStageClass'],
  PanelDouFuLevel: ['PanelActiveAnYingDaiRong'],
  PanelDouFuLevelPZ: ['PanelActiveStavesPZ'],
  PanelPetChipGetDNDH: ['PanelActivePetDNDH'],
  PanelPetChipGetPYQ: ['PanelActivePetPYQ'],
  PanelPhone: ['PanelActiveStavesYGZ', 'PanelActivePetTWD', 'PanelActiveJgz'],
  PanelCardMain: [
    'PanelActiveCardFighting',
    'PanelActiveCardFighting2',
    'PanelActiveCardFighting3',
    'PanelActiveCardDeal',
  ],
  PanelCardStageSeal: ['PanelActiveCardFighting4'],
  PanelCardStageWinter: ['PanelActiveCardFighting5'],
  PanelCardStageNewYear: ['PanelActiveCardFighting6', 'PanelActiveCardFighting7'],
  PanelFashionShowMain: ['PanelActiveFashionShow', 'PanelActiveFashionShow2', 'PanelActiveLtWj'],
  PanelFashionShow4Main: ['PanelActiveMuXianZi'],
  PanelSkatingStage: ['PanelActiveFashionSkating'],
  PanelSkatingPreview: ['PanelActiveFashionSkating2ndPhase', 'PanelActiveFashionSkating3rdPhase'],
  PanelSummerParkour: ['PanelActivePuWanJunSuBai'],
  PanelTalk: ['PanelActiveCandyBox'],
  PanelAnniversarReview: ['PanelActiveAnniversar'],
  PanelNingHengQuest: ['PanelActiveNingHeng'],
  // The deer's feature is closed, and a dialog says so.
  PanelDialog: ['PanelActivePet'],
  PanelUnlockJiaoWei: ['PanelActiveRescueRole'],
  PanelUnlockRuanXiao: ['PanelActiveRoleRuanXiao'],
  PanelUnlockTanZhenZhen: ['PanelActiveRoleTanZhenZhen'],
  PanelUnlockWYMX: ['PanelActivePetBear'],
};
const ways = Object.entries(features).flatMap(([feature, cards]) =>
  cards.map((card) => [card, feature as PanelName] as const),
);

test('every card is pressed here', () => {
  expect(ways.map(([card]) => card).toSorted()).toEqual(Object.keys(posters).toSorted());
});

let game: Game;
async function startInHub() {
  game = await enterHub();
  // Without a card, the hub of the card game leads no further.
  game.registry.mgrCard.addCardNum(1);
}
beforeAll(startInHub, 300_000);

function leaveAll() {
  game.playtest.closeAllBut('PanelMain');
  game.run(5);
}
/** A level of a story starts with its talk, or directly in the makeup room. */
const isThere = (feature: PanelName) =>
  game.playtest.isOpen(feature) || (feature === 'PanelTalk' && game.playtest.isOpen('PanelRoom'));

test.each(ways)('%s leads to %s', async (card, feature) => {
  // The pages of sealed characters can only be left by their own buttons, so each starts a new game.
  if (feature.startsWith('PanelUnlock')) await startInHub();
  const { playtest } = game;
  leaveAll();
  // Some of them lead back to the hub behind the curtain, or end with an offer.
  leaveAll();
  expect(playtest.isOpen(feature)).toBe(false);
  game.openSample(card);
  const button = game.find(`${card}/cc_buttonToGo`) ? `${card}/cc_buttonToGo` : `${card}/cc_buttonGo`;
  press(game, button);
  game.until(() => isThere(feature), 20);
  // The curtain must open before the next one comes.
  game.run(5);
});

test('the chips of the event are given once', async () => {
  await startInHub();
  game.inside.models.mQuest.accept('7047');
  game.openSample('PanelActiveNingHeng');
  game.run(1);
  game.tapAtOnce('PanelActiveNingHeng/cc_buttonReceive', 'PanelActiveNingHeng/cc_buttonReceive');
  game.run(1);
  expect(game.count('ningheng_chip')).toBe(2);
  expect(game.find('PanelActiveNingHeng/cc_buttonReceive')).toBeNull();
});

wildTaps('PanelActiveMuXianZi');

/** Visits to the games that are not part of a child's first week. Each starts on the hub. */
import type { PanelName } from '../../src/contracts/panels';
import { HOUR } from '../../src/core/tools/seconds';
import { PET_NAME, PETID_NAME_MAP, ROLEIDX_NAME_MAP, STAFFID_NAME_MAP } from '../../src/data/constants/collectIds';
import { ACCOMPANY_GAMES } from '../../src/data/constants/features';
import { CARD_ITEM } from '../../src/features/card/constants';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { STAGE_GROUP } from '../../src/tables/role-house';
import { BABY_ROOM, dress, feed, finishBaby, nameBaby } from './babyPlay';
import { jumpCakes } from './cakePlay';
import { giveCards, openPreview, PREVIEW, RESULT, STRONG, tapPack } from './cardPlay';
import type { Game } from './Game';
import { dressForWish } from './helpClient';
import { nextStage, playStage, skipStory, solve } from './houseStagePlay';
import { enterHouse, HOUSE, leaveHouse, OFFER, thing } from './houseVisits';
import { LINE, lineUp } from './linePlay';
import { MIRROR } from './mirrorPlay';
import { paintVisitor } from './nailPlay';
import { entriesOf, shownBelow } from './onScreen';
import { press, pressUntil, takeItem, tapFirst } from './presses';
import { handIn, Room } from './Room';
import { chooseCourse, doSums, sitDown, takeMark } from './school';
import { clearRewards, followFinger, isGameOver, tapFinger, waitForResult } from './services';
import { clapToTheEnd, serve } from './shopPlay';
import { CLOCK, FANS, placeOf, skate } from './skatingPlay';
import { sewDress } from './tailorPlay';
import { answer, STAGE as TRIAL } from './trialPlay';
import { followPoster } from './weekDoors';

/** Puts on a part that the player owns, and hands the look in. */
function dressAndHandIn(game: Game) {
  const room = new Room(game);
  const isSpare = ({ menu, used }: Room['list'][number]) => menu.data.owned && !used.visible;
  for (let list = 0; list < room.listCount; list++) {
    room.openList(list);
    const spare = room.lookFor(isSpare);
    if (!spare) continue;
    room.tapPart(spare.partId);
    break;
  }
  handIn(game);
}
/** Dresses the doll, who then dances in the new look. */
export function freeDressing(game: Game) {
  press(game, 'PanelMain/cc_buttonFree');
  dressAndHandIn(game);
  game.waitFor('PanelRoomResult', 20);
}
/** Dresses somebody for the chains of a staff, as long as there are any. */
export function sealedStaff(game: Game) {
  if (game.count(STAFFID_NAME_MAP.YGZFZ) > 0) return;
  const { mgrCollect, mgrJumpPanel, mgrSpecialLevel } = game.registry;
  mgrCollect.setCollectStaffId(STAFFID_NAME_MAP.YGZFZ);
  mgrJumpPanel.jumpTo(JUMP_PANEL.UNLOCK_STAVES_YGZ);
  const ways = ['PanelTalk/cc_buttonStart', 'PanelUnlockStaveYGZ/cc_buttonGo'];
  pressUntil(game, () => game.panels.includes('PanelRoom'), ways);
  const room = new Room(game);
  dressForWish(game, room, mgrSpecialLevel.curLevelDb!);
  handIn(game);
  press(game, 'PanelOver/cc_buttonOk');
  game.waitFor('PanelFriends', 20);
}
/** Shows the player's own look in the magic mirror. */
export function mirrorShow(game: Game) {
  followPoster(game, JUMP_PANEL.SZZ);
  press(game, `${MIRROR}/cc_buttonJoin`);
  dressAndHandIn(game);
  press(game, 'PanelSzzShow/cc_buttonAnim2', 'PanelJoinSuc/cc_buttonOk');
}
/** Goes to the queen's class, and tries until it draws the wanted one of its two games. */
function drawCase(game: Game, wanted: PanelName, other: PanelName) {
  followPoster(game, JUMP_PANEL.CLASS_QUEEN);
  const start = 'PanelClassQueenMain/cc_buttonStart';
  pressUntil(game, () => game.playtest.canTap(start), ['PanelClassQueenMain/cc_buttonSkip']);
  pressUntil(game, () => game.panels.includes(wanted), [`${other}/cc_btnClose`, start]);
}
function hearVerdict(game: Game) {
  const result = 'PanelGameFindRoleResult';
  press(game, [`${result}/cc_buttonAdv`, `${result}/cc_buttonCost`], `${result}/cc_buttonSure`);
  clearRewards(game);
}
/** Finds three clues, and then says who it was. */
export function clues(game: Game) {
  drawCase(game, 'PanelGameFind', LINE);
  press(game, ...[0, 1, 2].map((clue) => `PanelGameFind/clue${clue}`), 'PanelGameFindRoleSelect/cc_buttonSure');
  hearVerdict(game);
}
/** Returns three children their things, and then says who has spoken. */
export function clueLine(game: Game) {
  drawCase(game, LINE, 'PanelGameFind');
  game.run(1);
  lineUp(game, [0, 1, 2]);
  press(game, 'PanelGameLineSelect/cc_buttonSure');
  hearVerdict(game);
}
function playInShop(game: Game, wanted: string) {
  game.playtest.wish(wanted);
  press(game, 'PanelMain/cc_buttonPlay', 'PanelInside/cc_buttonStart', 'PanelDialog/cc_buttonYes');
}
/** Claps the doll's hands. */
export function clapping(game: Game) {
  playInShop(game, ACCOMPANY_GAMES.PAISHOU);
  clapToTheEnd(game);
  waitForResult(game);
}
/** Chooses what the customers have ordered. */
export function orders(game: Game) {
  playInShop(game, ACCOMPANY_GAMES.CZTG);
  while (!isGameOver(game)) {
    game.run(1);
    if (game.panels.includes('PanelOrderList')) serve(game);
  }
  waitForResult(game);
}
/** Seconds for which a piece of the puzzle must be held in its place, and a little more. */
const HOLD = 4.5;
/** Solves a puzzle as the student. */
export function classPuzzle(game: Game) {
  chooseCourse(game, 'Puzzle');
  sitDown(game, 'Student');
  const stage = 'PanelClassStudentStage';
  game.waitFor(stage, 20);
  for (const number of [1, 2, 3]) {
    game.run(1);
    const photos = game.find(`${stage}/cc_nodePhotos`)!;
    const [piece, model] = ['Photo', ''].map((kind) => game.find(`${stage}/cc_sprite${kind}${number}`)!);
    const [from, to] = [piece!, model!].map(({ x, y }) => photos.localToGlobal({ x, y }));
    game.drag([from!, ...new Array(Math.ceil(HOLD / (game.frameMs / 1000))).fill(to!)]);
  }
  takeMark(game, 'PanelClassStudenStageResult');
}
/** Draws any lines between things, as the student. */
export function classMatching(game: Game) {
  chooseCourse(game, 'Matching');
  sitDown(game, 'Student');
  const stage = 'PanelClassStudentMatchingStage';
  game.waitFor(stage, 20);
  for (const number of [1, 2, 3]) {
    const [left, right] = ['Left', 'Right'].map((side) => game.lookAt(`${stage}/cc_sprite${side}${number}`));
    game.swipe(left!, right!);
  }
  press(game, `${stage}/cc_buttonFinished`);
  takeMark(game, 'PanelClassStudenMatchingStageResult');
}
/** Fights with a boss of the card game. */
export function cardBoss(game: Game) {
  giveCards(game, STRONG);
  openPreview(game, { specialStageId: 1 });
  press(game, `${PREVIEW}/cc_buttonFight`, `${RESULT}/cc_buttonReward`);
  clearRewards(game);
}
/** Opens the hub of the card game for a player whose cards win any of the first fights. */
function goToCards(game: Game) {
  giveCards(game, STRONG);
  game.goTo(JUMP_PANEL.CARD_FIGHTING, 'PanelCardMain');
}
/** Looks at everything that was won, until a condition is true. */
function lookAtCards(game: Game, isSo: () => boolean, ...ways: readonly string[]) {
  const cards = ['PanelCardGetTransition/cc_boxTearCard', 'PanelCardGetResult/cc_buttonGetCard'];
  pressUntil(game, isSo, [...cards, 'PanelItemGet/cc_buttonOk', 'PanelItemGet/cc_buttonClose', ...ways]);
}
const isOnTop = (game: Game, panel: PanelName) => game.panels.at(-1) === panel;
/** Wins a pack on the long path. */
export function cardPath(game: Game) {
  const { mgrCard } = game.registry;
  for (const stage of [1, 2, 3]) mgrCard.markCardStagePass(stage);
  goToCards(game);
  press(
    game,
    'PanelCardMain/cc_buttonCardStage',
    'PanelCardStage/cc_buttonChallengeRight',
    `${PREVIEW}/cc_buttonFight`,
  );
  game.waitFor(RESULT, 60);
  lookAtCards(game, () => isOnTop(game, 'PanelCardStage'), `${RESULT}/cc_buttonReward`);
}
/** Beats a rival in the arena. */
export function cardArena(game: Game) {
  giveCards(game, [1, 2, 3]);
  game.registry.mgrCard.randomEnemyDatas();
  goToCards(game);
  press(game, 'PanelCardMain/cc_buttonCardPvp', 'PanelCardPvp/cc_buttonEnemy1', `${PREVIEW}/cc_buttonFight`);
  game.waitFor(RESULT, 60);
  lookAtCards(game, () => isOnTop(game, 'PanelCardPvp'), `${RESULT}/cc_buttonReward`);
}
/** Buys a pack of cards. */
export function cardPack(game: Game) {
  game.setCount(CURRENCY.diamond, 100);
  goToCards(game);
  press(game, 'PanelCardMain/cc_buttonCardDraw');
  game.waitFor('PanelCardDraw');
  game.run(1);
  tapPack(game);
  const canLeave = () => game.playtest.canTap('PanelCardDraw/cc_buttonClose');
  lookAtCards(game, canLeave, 'PanelCardDraw/cc_boxTearCard');
}
/** For an ad, or for diamonds on a day without videos. */
const waysToUnlock = (panel: PanelName) => [`${panel}/cc_buttonAdvUnlock`, `${panel}/cc_buttonBuyUnlock`];
/** Wins a card on the path of the new year. */
export function newYearCard(game: Game) {
  const result = 'PanelCardFightingResultNewYear';
  for (const stage of [1, 2]) game.registry.mgrCard.markCardNewYearStagePass(stage);
  goToCards(game);
  press(game, 'PanelCardMain/cc_buttonToHotStage', 'PanelCardStageNewYear/cc_buttonChallengeLeft');
  press(game, `${PREVIEW}/cc_buttonFight`, waysToUnlock(result));
  lookAtCards(game, () => !game.panels.includes(result), `${result}/cc_buttonOk`);
}
/** Breaks the last chain of a sealed card. */
export function sealedCard(game: Game) {
  const { mgrCard, db } = game.registry;
  for (const { rewardCardId, unsealNeedCount } of Object.values(db.get_card_stage_seal_db_map())) {
    while (mgrCard.getCardUnsealCount(rewardCardId) < unsealNeedCount - 1) mgrCard.addCardUnsealCount(rewardCardId);
  }
  goToCards(game);
  press(game, 'PanelCardMain/cc_buttonCardStage', 'PanelCardStage/cc_buttonSeal', 'PanelCardStageSeal/cc_buttonBoos1');
  press(game, `${PREVIEW}/cc_buttonFight`, waysToUnlock('PanelCardGetUnseal'));
  lookAtCards(game, () => !game.panels.includes(RESULT), `${RESULT}/cc_buttonOk`);
}
/** Chooses a festival card for lanterns. */
export function festivalCard(game: Game) {
  const choice = 'PanelCardFestivalReward';
  game.give(CARD_ITEM.festivalItem, 10);
  goToCards(game);
  press(game, 'PanelCardMain/cc_buttonCardDraw', 'PanelCardDraw/cc_buttonReceiveFestivalReward');
  game.waitFor(choice);
  game.run(1);
  const [card] = entriesOf(game, `${choice}/cc_listCard`);
  game.tap(shownBelow(card!).find(({ name }) => name === 'cc_boxGet')!);
  game.waitFor('PanelCardGetResult');
  lookAtCards(game, () => isOnTop(game, choice));
}
/** Goes to the cakes that fill a staff. The first visit begins with a story. */
function goToStaffCakes(game: Game) {
  game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.DOU_FU_GAME_PZ);
  game.until(() => game.playtest.isOpen('vCinemaDialog') || game.panels.includes('PanelDouFuLevelPZ'), 20);
  game.run(1);
  game.playtest.close('vCinemaDialog');
}
/** Jumps over cakes for the energy of a staff, until one of them pushes the doll over. */
export function endlessCakes(game: Game) {
  goToStaffCakes(game);
  press(game, 'PanelDouFuLevelPZ/cc_buttonStart');
  // Somebody offers to run along in the middle.
  jumpCakes(game, 'PanelDouFuGamePZ', 'PanelDouFuPartnerConfirm');
  pressUntil(game, () => game.panels.includes('PanelDouFuOverPeiZheng'), ['PanelDouFuPartnerConfirm/cc_buttonFree']);
}
/** Jumps over cakes until the energy of the staff brings its first chip. */
export function staffChip(game: Game) {
  const board = 'PanelStavesPeiZheng';
  goToStaffCakes(game);
  const { PeiZhengEnergy } = game.registry;
  PeiZhengEnergy.curPeiZhengEnergy = Math.max(PeiZhengEnergy.curPeiZhengEnergy, 95);
  press(game, 'PanelDouFuLevelPZ/cc_buttonStart');
  jumpCakes(game, 'PanelDouFuGamePZ', board);
  press(game, `${board}/cc_buttonPlay`);
  tapFinger(game);
}
/** Collects fans on the ice. */
export function iceFans(game: Game) {
  press(
    game,
    'PanelMain/cc_buttonFashionSkating',
    'PanelSkatingPreview/cc_buttonStage3rdPhase',
    'PanelSkatingSuit/cc_buttonSure',
  );
  game.waitFor(FANS, 30);
  game.until(() => placeOf(game, FANS) > 0, 20);
  skate(game, FANS);
}
/** Skates against the clock, and looks at the fastest. */
export function iceStage(game: Game) {
  press(game, 'PanelMain/cc_buttonFashionSkating', 'PanelSkatingPreview/cc_buttonStage1stPhase');
  game.waitFor('PanelSkatingStage', 20);
  game.until(() => game.targets.some(({ path }) => path.endsWith('cc_spriteGo')));
  tapFirst(game, 'cc_spriteGo');
  press(game, 'PanelSkatingSuit/cc_buttonSure');
  game.waitFor(CLOCK, 30);
  game.until(() => placeOf(game, CLOCK) > 0, 20);
  skate(game, CLOCK);
  press(game, 'PanelHonorRank/cc_buttonSure');
}
/** Makes a dress for the player's own doll. */
export function ownDress(game: Game) {
  game.registry.mgrDIY.setCinemaFinished();
  press(game, 'PanelMain/cc_buttonMakeClothes');
  // A dress that was started before still hangs on the stand.
  pressUntil(game, () => game.panels.includes('PanelDIYOperationMain'), ['PanelMakingClothes/cc_buttonFreeCreation']);
  game.run(1);
  sewDress(game);
  const buttons = [
    // Some dolls give a garment after several designs.
    'PanelDIYPartUnlockDesc/cc_buttonOk',
    'PanelPetChipGetPYQ/cc_buttonClose',
    'PanelCollectOverRole/cc_buttonClose',
    'PanelDIYPartGet/cc_buttonReceive',
    // It replaces a dress of the same cut.
    'PanelDialog/cc_buttonYes',
    'PanelDIYResultShow/cc_buttonSave',
  ];
  pressUntil(game, () => game.panels.includes('PanelDIYWardrobe'), buttons);
}
/** Does the nails that a visitor has wished for. */
export function visitorsNails(game: Game) {
  const visit = 'PanelManicurePreview';
  followPoster(game, JUMP_PANEL.MANICURE_PREVIEW);
  press(game, `${visit}/cc_buttonStart`);
  paintVisitor(game);
  press(game, 'PanelManicure/cc_buttonOk', 'PanelManicureResult/cc_buttonSure');
  press(game, [`${visit}/cc_buttonOk`, `${visit}/cc_buttonGiveUp`]);
}
/** Gives the new magic doll a name, a meal and clothes. */
export function dollCare(game: Game) {
  const { mgrMakeBaby } = game.registry;
  const isNew = mgrMakeBaby.getBabyDatas().length === 0;
  if (isNew) finishBaby(game);
  followPoster(game, JUMP_PANEL.MAKE_BABY);
  if (isNew) nameBaby(game);
  feed(game);
  dress(game);
  press(game, `${BABY_ROOM}/cc_buttonBook`, 'PanelMakeBabyBook/cc_buttonClose');
}
/** Draws a title, and earns the next one with the right part. */
export function partTrial(game: Game) {
  game.registry.mgrSelectPartGame.enter(() => {});
  const buttons = ['Start', 'Select'].map((button) => `PanelSelectPartGamePreview/cc_button${button}`);
  pressUntil(game, () => game.panels.includes(TRIAL), buttons);
  answer(game);
  pressUntil(game, () => game.find(`${TRIAL}/cc_buttonContinue`) !== null, [`${TRIAL}/cc_buttonGiveUp`]);
}
/** Takes the first present of the sign-in. */
export function signIn(game: Game) {
  game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.SIGN);
  press(game, 'PanelSign/cc_buttonGet');
  clearRewards(game);
}
/** Does sums as the student, right or wrong. */
export function sums(game: Game) {
  press(game, 'PanelMain/cc_buttonClassRoom');
  game.waitToTap('PanelClassRoom/cc_buttonStart');
  game.run(1);
  // They are not on the timetable.
  const room = game.view<{
    onClickCourse(course: string): void;
  }>('PanelClassRoom');
  room.onClickCourse('math');
  sitDown(game, 'Student');
  doSums(game);
  takeMark(game, 'PanelClassStudenMathStageResult');
}
/** Exchanges two cards for a better one. */
export function cardTrade(game: Game) {
  const { mgrCard, mgrAlert } = game.registry;
  const given = 11;
  const targetCardId = 20;
  for (let copy = 0; copy < 4; copy++) mgrCard.addCardNum(given);
  if (!mgrCard.getCardDealEnemyData()) mgrCard.randomDealEnemyData();
  const table = 'PanelCardDealOperation';
  mgrAlert.openPanelLoading(table, { targetCardId });
  const waitForTurn = () => {
    game.run(4);
    game.waitToTap(`${table}/cc_buttonMySure`);
  };
  for (const _ of [1, 2]) {
    waitForTurn();
    game.tap(entriesOf(game, `${table}/cc_listCard`)[0]!.getChildByName('cc_boxMyCard1')!);
  }
  waitForTurn();
  press(game, `${table}/cc_buttonMySure`, 'PanelCardDealResult/cc_buttonSure');
}
/** Walks through the year, and chooses a character at its end. */
export function anniversaryWalk(game: Game) {
  game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.TMKC);
  press(game, 'PanelTwoYearAnniversary/cc_buttonReviewGo');
  const choice = 'PanelAnniversarReviewRole1';
  pressUntil(game, () => game.panels.includes(choice), ['PanelAnniversarReview1/cc_buttonGo']);
  game.run(1);
  tapFirst(game, 'cc_buttonItem');
  press(game, `${choice}/cc_buttonSure`, 'PanelAnniversarReview1/cc_buttonRview');
  clearRewards(game);
}
/** Takes a gift that makes up for a lost record. */
export function compensation(game: Game) {
  game.registry.mgrAlert.openPanelLoading('PanelCompensateKS');
  press(game, 'PanelCompensateKS/cc_buttonReward2', 'PanelDialog/cc_buttonYes');
}
/** Visits the best player, and catches a gift with quick fingers. */
export function ranks(game: Game) {
  game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.RANK);
  press(game, 'PanelRank/cc_buttonHuDong');
  game.waitFor('PanelRankHuDong', 20);
  game.run(61);
  press(game, 'PanelRankHuDong/cc_buttonGift', 'PanelDialogEgg/cc_buttonYes');
  game.run(1);
  for (let taps = 0; taps < 10; taps++) game.tap('PanelEgg/cc_buttonGet');
  clearRewards(game);
}
/** Solves the puzzle of a thing in a house, and finds a better one there. Who has that already only looks at it. */
export function houseTreasure(game: Game) {
  const OLD = 'lianhuatai';
  const BETTER = 'bc_02';
  enterHouse(game, 1);
  if (game.count('spgSpe5') === 0) {
    // The sign has the name of the thing on which it hangs.
    press(game, `${HOUSE}/${OLD}/${OLD}`, `${OFFER}/cc_buttonStart`);
    playStage(game, '201');
    // On a day without videos, the better thing is a present.
    pressUntil(game, () => game.panels.includes('PanelItemGet'), ['PanelRoleHousePartUpgrade/cc_buttonUpgradeAd']);
    takeItem(game);
    game.waitFor(HOUSE, 30);
    game.run(5);
  }
  game.until(() => thing(game, BETTER) !== null);
  leaveHouse(game);
}
/** Solves the first case of the detectives that is left. */
export function detectives(game: Game) {
  const stageId = nextStage(game, STAGE_GROUP.role);
  if (!stageId) return;
  const RESULT2 = 'PanelRoleHouseStageResult2';
  const LIST = 'PanelRoleHouseStageSelect2';
  // A quest may have led her there.
  if (!game.panels.includes(LIST)) game.goTo(JUMP_PANEL.ROLE_HOUSE_STAGE2_DIRECT, LIST);
  if (!game.registry.mgrRoleHouseStage.isCinemaFinished()) skipStory(game);
  game.run(3);
  // Later cases are further along in the list.
  game.openPanel('PanelRoleHouseStagePreviewWithRole', { stageId });
  press(game, 'PanelRoleHouseStagePreviewWithRole/cc_buttonStart');
  // Most cases begin with a story.
  game.until(() => game.panels.includes('PanelRoleHouseStage') || game.playtest.isOpen('vCinemaDialog'), 30);
  if (game.playtest.isOpen('vCinemaDialog')) skipStory(game);
  playStage(game, stageId);
  pressUntil(game, () => !game.panels.includes(RESULT2), [`${RESULT2}/cc_buttonOk`]);
}
/** Finds a stage that is hidden in a lesson, and wins its title. */
export function hiddenLesson(game: Game) {
  const LIST = 'PanelRoleHouseStageSelect3';
  const PREVIEW = 'PanelRoleHouseStageClassPreview';
  const STAGE = 'PanelRoleHouseStage';
  game.goTo(JUMP_PANEL.ROLE_HOUSE_STAGE3, LIST);
  game.run(2);
  game.tap(entriesOf(game, `${LIST}/cc_listStage`)[0]!);
  press(game, `${PREVIEW}/cc_buttonStart`, `${STAGE}/parcel`);
  press(game, `${STAGE}/thankYouCard/thankYouCard`, 'PanelRoleHouseStageClassColorEgg/cc_buttonStart');
  press(game, `${PREVIEW}/cc_buttonStart`);
  game.until(() => game.registry.HouseCenter.instance?.houseId === 'Stage_71', 20);
  game.run(1);
  solve(game, '71');
  press(game, 'PanelRoleHouseStageResult3/cc_buttonOk');
  // The lesson itself is still to be solved.
  game.until(() => game.registry.HouseCenter.instance?.houseId === 'Stage_61', 20);
  playStage(game, '61');
  press(game, 'PanelRoleHouseStageResult3/cc_buttonOk');
}
/** Turns two materials into a toy. */
export function merging(game: Game) {
  const PANEL = 'PanelRoleHouseMerge';
  for (const id of ['1', '4']) game.registry.mgrRoleHouse.unlockMergeMaterial(id);
  game.openPanel(PANEL);
  game.run(1);
  for (const index of [0, 1]) {
    game.tap(entriesOf(game, `${PANEL}/cc_listMaterial`)[index]!);
    game.run(2);
  }
  press(game, `${PANEL}/cc_buttonMerge`);
  game.run(1);
  const finish = `${PANEL}/cc_buttonFinishAd`;
  // On a day without videos she waits until the toy is ready.
  if (game.find(finish)) press(game, finish);
  else game.layAside(HOUR);
  press(game, `${PANEL}/cc_buttonSure`);
  takeItem(game);
}
/** Another character comes to live with the player. */
export function newCharacter(game: Game) {
  const { mgrCollect, mgrGame } = game.registry;
  mgrGame.contractUnlock(ROLEIDX_NAME_MAP.RQ);
  mgrCollect.setCollectRoleIdx(ROLEIDX_NAME_MAP.RQ);
  press(game, 'PanelMain/cc_buttonSwitchRole', 'PanelContract/cc_buttonOk', 'PanelDialog/cc_buttonYes');
  followFinger(game);
}
/** Calls a pet from its page, or sends it home if it is there. */
function visitPet(game: Game, petId: number) {
  const page = 'PanelCollectPetDetail';
  press(game, 'PanelMain/cc_buttonSuit', 'PanelCollectMain/cc_buttonPet', `PanelCollectPetEmaki/cc_buttonPet${petId}`);
  press(game, [`${page}/cc_buttonCall`, `${page}/cc_buttonCallBack`]);
  game.until(() => game.panels.includes('PanelMain') && !game.panels.includes(page), 60);
}
/** The deer comes in a ceremony, the others in a film. */
export function deer(game: Game) {
  game.registry.mgrPet.setPetAdUnlocked(PET_NAME.BXCL);
  visitPet(game, PETID_NAME_MAP.BWCL);
}
export function fox(game: Game) {
  game.registry.mgrPet.setPetAdUnlocked(PET_NAME.DNDH);
  visitPet(game, PETID_NAME_MAP.DNDH);
}
export function foxLeaves(game: Game) {
  game.registry.mgrPet.setPetAdUnlocked(PET_NAME.DNDH);
  game.registry.mgrPet.call(undefined, PET_NAME.DNDH);
  visitPet(game, PETID_NAME_MAP.DNDH);
}
/** Taps where the fingers of a film point, until it has led on. */
function watchFilm(game: Game, hasLedOn: () => boolean) {
  game.until(() => {
    const finger = game.find('finger');
    if (finger) game.tapAt(finger.x, finger.y);
    return hasLedOn();
  }, 90);
}
/** Calls a staff from its page, and takes it home. */
export function calledStaff(game: Game) {
  const page = 'PanelCollectStaffDetail';
  game.give(STAFFID_NAME_MAP.KCFZ, 1);
  press(game, 'PanelMain/cc_buttonSuit', 'PanelCollectMain/cc_buttonStaff');
  game.waitFor(page, 20);
  game.run(2);
  // The second one in the row. The first has no film.
  game.tapAt(207, 930);
  press(game, `${page}/cc_buttonCall`);
  watchFilm(game, () => game.panels.includes('PanelMain') && !game.panels.includes(page));
}
/** Sees again how a character was locked up. */
export function theatre(game: Game) {
  game.openPanel('PanelTheater');
  press(game, 'PanelTheater/cc_buttonSaveKecen');
  watchFilm(game, () => game.playtest.canTap('PanelTheater/cc_buttonClose'));
}

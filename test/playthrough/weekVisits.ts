/**
 * The games that a child finds in the first week. Each visit starts at the hub's own door and ends with its reward.
 * `turn` counts the earlier visits, where she wants something else each time.
 */
import type { PanelAnsweringGameStageSelect } from '../../src/features/arcade/pictures/PanelAnsweringGameStageSelect';
import { JUMP_PANEL } from '../../src/tables/codes';
import { STAGE_GROUP } from '../../src/tables/role-house';
import { comeHome } from './atHome';
import { BABY_ROOM, makeBaby, nameBaby } from './babyPlay';
import { enterBoxes, openBox } from './boxPlay';
import { jumpCakes } from './cakePlay';
import { enterCards, fight } from './cardPlay';
import { drawLine } from './dancePlay';
import { fillBall, openFateTest } from './fateBall';
import { dressClient, giveAway, makeCard, makeDumpling } from './festivalPlay';
import type { Game } from './Game';
import { HOLE } from './guideSigns';
import { nextStage, playStage } from './houseStagePlay';
import { enterHouse, invite, leaveHouse } from './houseVisits';
import { ENTRY, live, scratch } from './lifePlay';
import { doNails, SHOP } from './nailPlay';
import { solvePicture } from './picturePlay';
import { press, pressUntil } from './presses';
import { chooseCourse, chooseSong, sitDown } from './school';
import { clearRewards } from './services';
import { choosePrincess, makeShoe } from './slipperPlay';
import { chooseSign, goToStart, START, watchShow } from './starPlay';
import { START as SUMMER, walk as walkThroughSummer } from './summerPlay';
import { followPoster } from './weekDoors';

/** Marks the homework of a classmate. */
export function lesson(game: Game) {
  chooseCourse(game, 'Puzzle');
  sitDown(game, 'Teacher');
  press(game, ...['Ok1', 'No2', 'Ok3', 'Sure'].map((button) => `PanelClassTeacherStage/cc_button${button}`));
  game.waitFor('PanelItemGet');
}
export function singing(game: Game) {
  chooseCourse(game, 'Music');
  chooseSong(game);
  const buttons = ['Start', 'StartAd', 'ScoreSure', 'Good'].map((name) => `PanelCourseMusic/cc_button${name}`);
  // A player who lacks no chip of the singer is back at school at once.
  const isOver = () => game.panels.includes('PanelCollectOverRole') || !game.panels.includes('PanelCourseMusic');
  pressUntil(game, isOver, [...buttons, 'PanelCourseMusicSuperSing/cc_buttonCancel']);
}
export function canteen(game: Game) {
  chooseCourse(game, 'Canteen');
  press(game, 'PanelCanteen/cc_buttonStart', 'PanelCanteenManagerSelect/cc_buttonYes');
  pressUntil(
    game,
    () => game.panels.includes('PanelCanteenReward'),
    [
      'PanelAdvDialog/cc_buttonNo',
      'PanelAdvDialog/cc_buttonClose',
      'PanelCanteenResult/cc_buttonEat',
      'PanelCanteenResult/cc_buttonHelp',
      'PanelCanteenResult/cc_buttonAdvise',
      'PanelCanteen/cc_buttonFinishSelect',
      ...[1, 2, 3, 4, 5].map((kind) => `PanelCanteen/cc_nodeFood${kind}`),
    ],
    200,
  );
}
/** Today another house than yesterday. */
export function house(game: Game, turn = 0) {
  const HOUSES = 7;
  enterHouse(game, 1 + (turn % HOUSES));
  invite(game, 3);
  leaveHouse(game);
}
/** Solves the first puzzle that is left. */
export function puzzle(game: Game) {
  const stageId = nextStage(game, STAGE_GROUP.plain);
  if (!stageId) return;
  followPoster(game, JUMP_PANEL.ROLE_HOUSE_STAGE);
  game.waitFor('PanelRoleHouseStageSelect', 20);
  game.run(3);
  const entries = game.find('PanelRoleHouseStageSelect/cc_nodeContent')!.children.filter(({ width }) => width === 160);
  const entry = entries[Number(stageId) - 1]!;
  const { width, height } = game.stage;
  while (!game.placeOf(entry)) {
    game.swipe({ x: width / 2, y: height * 0.7 }, { x: width / 2, y: height * 0.4 });
    game.run(1);
  }
  game.tap(entry);
  press(game, 'PanelRoleHouseStagePreview/cc_buttonStart');
  playStage(game, stageId);
}
/** A new player's first pack of cards is free, and is used for the fight. Later she goes on along the path. */
export function cards(game: Game, turn = 0) {
  if (turn > 0) {
    enterCards(game);
    press(game, 'PanelCardMain/cc_buttonCardStage');
    press(
      game,
      ['Left', 'Right'].map((side) => `PanelCardStage/cc_buttonChallenge${side}`),
    );
    fight(game);
    return;
  }
  game.playtest.allowGuides();
  comeHome(game);
  press(game, 'PanelMain/cc_buttonCardFighting');
  const ways = [
    'PanelItemGet/cc_buttonOk',
    'PanelItemGet/cc_buttonClose',
    HOLE,
    'PanelCardGetResult/cc_buttonGetCard',
    'PanelCardDraw/cc_boxTearCard',
  ];
  pressUntil(game, () => game.panels.includes('PanelCardFightingResult'), ways, 300);
  press(game, 'PanelCardFightingResult/cc_buttonReward');
  game.playtest.skipTutorial();
}
/** The magic circle is drawn. If there is no ad for the summon, it costs diamonds. */
function summon(game: Game, panel: string) {
  press(game, `${panel}/cc_buttonOk`);
  pressUntil(game, () => game.playtest.canTap(`${panel}/cc_buttonDance`), ['PanelAdvCostDialog/cc_buttonCost']);
  press(game, `${panel}/cc_buttonDance`);
}
export function danceOfTwo(game: Game) {
  press(
    game,
    'PanelMain/cc_buttonDanceWithMe',
    'PanelDanceWithMe/cc_buttonCallPartner',
    'PanelDanceWithMe/cc_buttonColor3',
  );
  drawLine(game, 'PanelDanceWithMe');
  summon(game, 'PanelDanceWithMe');
  game.until(() => game.panels.includes('PanelItemGet'), 20);
}
/** One bottle after the other is her favourite, and each leads to another character. */
export function fate(game: Game, turn = 0) {
  openFateTest(game);
  const favourite = 1 + (turn % 4);
  fillBall(game, turn > 0 ? [favourite, favourite, favourite, favourite, 5, 5] : undefined);
  press(game, ['PanelRoleTest/cc_buttonAdv', 'PanelRoleTest/cc_buttonBuy']);
  game.waitFor('PanelRoleTestOver', 40);
  game.run(3);
  clearRewards(game);
}
export function stars(game: Game) {
  press(game, 'PanelMain/cc_buttonRoleTest', 'PanelRoleTestPreview/cc_nodeConstellationTest');
  chooseSign(game, 5, 7);
  goToStart(game);
  press(game, [`${START}/cc_buttonStartAd`, `${START}/cc_buttonStart`]);
  watchShow(game);
}
export function partners(game: Game) {
  followPoster(game, JUMP_PANEL.CP_TEST);
  press(game, 'PanelCpTestPreview/cc_buttonRandom', ...[0, 3, 6].map((symbol) => `PanelCpTest/cc_button${symbol}`), [
    'PanelCpTest/cc_buttonOk',
    'PanelCpTest/cc_buttonCost',
  ]);
  press(game, 'PanelCpOver/cc_buttonOk');
}
export function nails(game: Game) {
  followPoster(game, JUMP_PANEL.MANICURE_SHOP);
  const customers = [2, 1, 3].map((place) => `${SHOP}/cc_buttonStage${place}`);
  press(game, customers, `${SHOP}/cc_buttonStart`);
  doNails(game);
  press(game, `${SHOP}Result/cc_buttonSure`);
}
/** Makes a magic doll, or gives her a name when she is ready. */
export function dolls(game: Game) {
  followPoster(game, JUMP_PANEL.MAKE_BABY);
  game.waitFor(BABY_ROOM, 20);
  const making = game.registry.mgrMakeBaby.getMakingBabyData();
  if (making) {
    if (making.finishTime <= game.inside.Timer.time) nameBaby(game);
    return;
  }
  makeBaby(game);
  press(game, `${BABY_ROOM}/cc_buttonReduceTime`);
}
/** Makes a slipper for the next princess. */
export function slippers(game: Game, turn = 0) {
  // The others need an ad.
  const princesses = ['2', '1', '3', '4', '5', '6'] as const;
  const princess = princesses[turn % princesses.length]!;
  press(game, 'PanelMain/cc_buttonShoe', 'PanelShoe/cc_buttonFind');
  choosePrincess(game, princess);
  makeShoe(game, princess);
}
export function runway(game: Game) {
  press(game, 'PanelMain/cc_buttonFashionShow', 'PanelFashionShowMain/cc_buttonBegin');
  game.waitFor('PanelFashionShow', 60);
  // The show does not wait for her.
  const results = ['PanelItemGet', 'PanelCollectOverRole', 'PanelFashionShowResult'] as const;
  const isOver = () => results.some((panel) => game.panels.includes(panel));
  const items = [1, 2, 3].map((item) => `PanelFashionShow/cc_buttonItem${item}`);
  pressUntil(game, isOver, items);
}
export function ball(game: Game) {
  press(
    game,
    'PanelMain/cc_buttonHotPlay',
    'PanelHotPlay/cc_buttonFashionShow3',
    'PanelFashionShow3Main/cc_buttonBegin',
  );
  const ends = 'PanelFashionShow3End/cc_buttonSure';
  pressUntil(
    game,
    () => game.playtest.canTap(ends),
    [1, 2, 3].map((item) => `PanelFashionShow3/cc_buttonItem${item}`).concat('PanelFashionShow3/cc_buttonDanceItem2'),
    300,
  );
  press(game, ends);
}
export function quiz(game: Game) {
  press(
    game,
    'PanelMain/cc_buttonHotPlay',
    'PanelHotPlay/cc_buttonFashionShow4',
    'PanelFashionShow4Main/cc_buttonBegin',
  );
  const ends = 'PanelFashionShow3End/cc_buttonSure';
  pressUntil(game, () => game.playtest.canTap(ends), ['PanelFashionShow4/cc_buttonAnswer1'], 300);
  press(game, ends);
}
export function pets(game: Game) {
  press(game, 'PanelMain/cc_buttonSuit', 'PanelCollectMain/cc_buttonPet');
  game.run(3);
}
export function staves(game: Game) {
  press(game, 'PanelMain/cc_buttonSuit', 'PanelCollectMain/cc_buttonStaff');
  game.run(3);
}
/** Opens a box, until she has won everything. */
export function boxes(game: Game, turn = 0) {
  if (!game.registry.mgrMangHe.canGetItem) return;
  const BOXES = 6;
  enterBoxes(game);
  openBox(game, turn % BOXES);
}
export function dollsRoom(game: Game) {
  followPoster(game, JUMP_PANEL.DRESS_UP_ROOM);
  press(game, 'PanelDressUpRoomMain/cc_buttonStart');
  game.run(3);
  press(game, 'PanelDressUpRoomMain/cc_buttonSave', 'PanelDressUpRoomSaveTip/cc_buttonSure');
  game.run(5);
}
export function guessing(game: Game) {
  followPoster(game, JUMP_PANEL.DOLL_CLOTHES_CHOOSE);
  const [start, step, finish] = ['Start', 'Step', 'Finish'].map((name) => `PanelDollClothesChoose/cc_button${name}`);
  press(game, start!);
  pressUntil(game, () => game.playtest.canTap(finish!), [step!]);
  press(game, finish!);
  game.run(6);
}
export function toyTheatre(game: Game) {
  followPoster(game, JUMP_PANEL.FIND_TRUE_LOVE);
  const things = [1, 2, 3, 4].map((item) => `PanelStory/cc_buttonItem${item}`);
  pressUntil(game, () => game.panels.includes('PanelStoryEnd'), things, 500);
  press(game, 'PanelStoryEnd/cc_button1', 'PanelStory/cc_buttonBack');
}
export function lifeStory(game: Game) {
  followPoster(game, JUMP_PANEL.ZHENZHEN_LIFE);
  game.waitFor(ENTRY, 30);
  live(game, 1);
  scratch(game);
}
export function summer(game: Game) {
  press(game, 'PanelMain/cc_buttonHotPlay', 'PanelHotPlay/cc_buttonSummerParkour');
  game.waitToTap(SUMMER, 30);
  walkThroughSummer(game, true);
}
export function dumplings(game: Game) {
  followPoster(game, JUMP_PANEL.CANDY_BOX);
  dressClient(game, 'PanelMakeZongZi');
  makeDumpling(game);
  giveAway(game);
}
export function dream(game: Game) {
  press(
    game,
    'PanelMain/cc_buttonRoleTest',
    'PanelRoleTestPreview/cc_nodeDreamTest',
    ...[1, 2, 3].map((step) => `PanelDreamTest1/cc_buttonStep${step}${step}`),
  );
  game.waitFor('PanelDreamTestResult', 20);
}
/** A line on the pad calls a partner and a dance. */
export function magicBall(game: Game) {
  followPoster(game, JUMP_PANEL.DANCE_DRAW);
  press(game, 'PanelDancePreview/cc_buttonToDanceDraw', 'PanelDanceDraw/cc_buttonColor3');
  drawLine(game, 'PanelDanceDraw');
  summon(game, 'PanelDanceDraw');
  game.until(() => game.panels.includes('PanelItemGet'), 40);
}
/** Jumps through the first level whose chip she does not have. */
export function cakes(game: Game) {
  followPoster(game, JUMP_PANEL.DOU_FU_GAME);
  game.waitFor('PanelDouFuLevel', 20);
  const levels = [1, 2, 3, 4, 5, 6, 7, 8, 9].map((level) => `PanelDouFuLevel/cc_nodeLevel${level}`);
  const next = levels.find((level) => !game.find(`${level}/cc_spriteFinished`)) ?? levels[0];
  press(game, `${next}/cc_buttonClick`);
  jumpCakes(game, 'PanelDouFuGame', 'PanelDouFuOver');
}
/** Looks at all characters who could live with the player. */
export function characters(game: Game) {
  press(game, 'PanelMain/cc_buttonSwitchRole');
  game.waitFor('PanelContract', 20);
}
/** Solves the next picture, or the last one again. */
export function pictureQuiz(game: Game) {
  followPoster(game, JUMP_PANEL.ANSWERING_GAME);
  press(game, 'PanelAnsweringGamePreview/cc_buttonStart');
  const LIST = 'PanelAnsweringGameStageSelect';
  game.waitFor(LIST, 20);
  const { listStage } = game.view<PanelAnsweringGameStageSelect>(LIST);
  const stages = game.registry.db.get_answering_game_chapter_db('1')!.stageIds;
  const next = stages.indexOf(game.registry.mgrAnsweringGame.getCurStageId('1'));
  const place = next < 0 ? stages.length - 1 : next;
  listStage.centerTo(place);
  game.run(1);
  game.tap(listStage.getItem(place)!.spriteBtn);
  solvePicture(game);
}
export function greetingCard(game: Game) {
  followPoster(game, JUMP_PANEL.TIAO_WEN_DIE);
  dressClient(game, 'PanelMakeGreetingCard');
  makeCard(game, 'free');
}

/** The fairy shows a child who cannot read how each game works, on screens of three shapes. */
import { expect, test } from 'vitest';
import type { GuideEvent } from '../../src/contracts/guide';
import { ACCOMPANY_GAMES } from '../../src/data/constants/features';
import type { XY } from '../../src/platform';
import { JUMP_PANEL, type JumpId } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { SCREENS } from '../../tools/shot/screen';
import { joinStars, tapBox } from './boxPlay';
import { Game } from './Game';
import { skipFirstRun, tapSign } from './guideSigns';
import { closePrize, skipStory, solve } from './houseStagePlay';
import { paintNails, pickCard, STAGE } from './nailPlay';
import { clearRewards, startInShop } from './services';

const BENCH = 'PanelDIYOperationMain';
/** If there is no hole or bubble to tap for this many seconds, the child does what the fairy has asked for. */
const HESITATES = 5;
/** A finger needs fewer seconds for a stroke, and moves fewer pixels in a frame. */
const STROKE = 6;
const JUMP = 50;

const COMES_AGAIN: GuideEvent = 'ENTER_ANSWERING_GAME_STAGE';

/** The fingers before have taught the child to tap, so she first taps where the finger of a stroke starts. */
function tapStroke(game: Game) {
  const finger = game.find('PanelGuide/cc_moveFinger');
  if (!finger) return;
  let { x, y } = finger;
  // The finger jumps back to its start, unless it strokes back and forth.
  for (let passed = 0, isBack = false; !isBack && passed < STROKE; passed += game.frameMs / 1000) {
    game.run(0);
    isBack = Math.hypot(finger.x - x, finger.y - y) > JUMP;
    ({ x, y } = finger);
  }
  game.tapAt(x, y);
  game.run(1);
}
/** Taps what the guide shows, and acts without it if there is nothing to tap, until the guide has ended. */
function follow(game: Game, event: GuideEvent, ...acts: readonly (() => void)[]) {
  const { mgrGuide } = game.registry;
  game.until(() => mgrGuide.getCurGuideId() === event, 20);
  const left = [...acts];
  for (let idle = 0; mgrGuide.getCurGuideId() === event; idle += 0.5) {
    if (tapSign(game)) idle = 0;
    else if (idle > HESITATES) {
      tapStroke(game);
      if (mgrGuide.getCurGuideId() !== event) throw new Error(`${event} takes a tap for a stroke`);
      const act = left.shift();
      if (!act) throw new Error(`${event} waits forever; these are open: ${game.playtest.openPanels}`);
      act();
      idle = 0;
    }
    game.run(0.5);
  }
  expect([event, mgrGuide.isGuided(event)]).toEqual([event, event !== COMES_AGAIN]);
}
const stroke = (from: XY, ...points: readonly XY[]) =>
  [from, ...points].flatMap((point, index, all) => {
    const before = all[index - 1] ?? point;
    return [1, 2, 3, 4].map((part) => ({
      x: before.x + ((point.x - before.x) * part) / 4,
      y: before.y + ((point.y - before.y) * part) / 4,
    }));
  });

test.each(SCREENS)('at %i by %i every guide leads through its game', async (...screen) => {
  const game = await Game.newPlayer({ withGuides: true, screen });
  skipFirstRun(game);
  game.enterHub();
  game.frameMs = 33;
  const { registry } = game;
  const jump = (id: JumpId) => registry.mgrJumpPanel.jumpTo(id);

  jump(JUMP_PANEL.MANG_HE);
  follow(game, 'ENTER_MANGHE', () => tapBox(game, 1));
  follow(game, 'ENTER_MANGHE_OPEN', () => joinStars(game));

  game.playtest.wish(ACCOMPANY_GAMES.PAISHOU);
  jump(JUMP_PANEL.INSIDE);
  follow(game, 'ENTER_PLAY');
  startInShop(game);
  follow(game, 'ENTER_PAISHOU');
  game.playtest.wish(ACCOMPANY_GAMES.CZTG);
  jump(JUMP_PANEL.INSIDE);
  game.run(5);
  startInShop(game);
  follow(game, 'ENTER_CZTG');
  follow(game, 'ENTER_ORDER');

  jump(JUMP_PANEL.SZZ);
  follow(game, 'ENTER_SZZ');

  jump(JUMP_PANEL.DANCE_DRAW_INSIDE);
  follow(game, 'PANEL_DANCE_DRAW', () => {
    const { x, y } = registry.PanelDanceDraw.getDrawPanelCenterPos();
    game.drag(stroke({ x: x - 90, y }, { x, y: y - 90 }, { x: x + 90, y }, { x, y: y + 90 }));
  });

  game.goTo(JUMP_PANEL.MANICURE_SHOP, 'PanelManicureShop');
  game.openSample(STAGE);
  const pick = (card: number) => () => pickCard(game, card);
  follow(game, 'ENTER_MANICURE_SHOP_SELECT', pick(2), pick(0), () => paintNails(game));

  for (const event of ['ENTER_DIY', 'ENTER_DIY_CUT'] as const) {
    game.goTo(JUMP_PANEL.ROLE_TEST_PREVIEW, 'PanelRoleTestPreview');
    game.playtest.open(BENCH, {
      roleId: 3,
      styleId: 15,
      rewardsData: { minReward: 50, items: [CURRENCY.coin], amounts: [200] },
    });
    follow(game, event, () => {
      const { x, y } = registry.PanelDIYOperationMain.getOperatePos();
      const middle = { x: game.stage.width / 2, y: game.stage.height / 2 };
      game.drag(stroke({ x, y }, middle, { x: middle.x + 30, y: middle.y + 60 }));
    });
  }

  game.goTo(JUMP_PANEL.CP_TEST, 'PanelCpTestPreview');
  game.openSample('PanelCpTest');
  follow(game, 'ENTER_CP_TEST', () => game.tap('PanelCpTest/cc_button1'));

  jump(JUMP_PANEL.ROLE_HOUSE_STAGE_DIRECT);
  follow(game, 'ENTER_ROLE_HOUSE_STAGE_SELECT');
  follow(game, 'ENTER_ROLE_HOUSE_STAGE', () => solve(game, '999'));
  game.goTo(JUMP_PANEL.ROLE_HOUSE_STAGE2_DIRECT, 'PanelRoleHouseStageSelect2');
  game.run(2);
  skipStory(game);
  follow(
    game,
    'ENTER_ROLE_HOUSE_2',
    () => skipStory(game),
    () => solve(game, '31'),
  );

  closePrize(game);
  jump(JUMP_PANEL.CARD_FIGHTING);
  const nextCard = 'PanelCardGetResult/cc_buttonGetCard';
  const lookAtCard = () => {
    if (game.playtest.canTap(nextCard)) game.tap(nextCard);
    else clearRewards(game);
  };
  const tear = () => game.tap('PanelCardDraw/cc_boxTearCard');
  follow(game, 'ENTER_CARD_FIGHTING', tear, ...new Array<() => void>(12).fill(lookAtCard));

  jump(JUMP_PANEL.INSIDE);
  game.run(5);
  for (const [panel, event] of [
    ['PanelGameLine', 'ENTER_GAME_LINE'],
    ['PanelGameFind', 'ENTER_GAME_FIND'],
  ] as const) {
    game.openSample(panel);
    follow(game, event);
    game.playtest.close(panel);
  }
  registry.mgrPanel.openPanel('PanelAnsweringGameStage', { stageId: '1' });
  follow(game, 'ENTER_ANSWERING_GAME_STAGE');
  game.playtest.close('PanelAnsweringGameStage');
  game.openSample('PanelPetColorEggs');
  follow(game, 'ENTER_PET_COLOR_EGGS');
});

import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import type { PanelDIYOperationMain } from '../../src/features/craft/garments/workbench/PanelDIYOperationMain';
import type { GModel } from '../../src/render/models/GModel';
import type { PaintBrush } from '../../src/render/paint/PaintBrush';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { Game } from './Game';
import { shownBelow } from './onScreen';
import { paintDresses } from './ownDress';
import { press, pressTwice, pressUntil } from './presses';
import { enterHub } from './services';
import { BENCH, useTool as moveTool, RAINBOW, sewDress, showVerdict } from './tailorPlay';
import { wildTaps } from './wildTaps';

const NEXT = `${BENCH}/cc_buttonNext`;
const SUBMIT = `${BENCH}/cc_buttonSummit`;
const TOOL = `${BENCH}/cc_comOperation`;
/** A summer dress with a cut, a colour, a print and an ornament; and one with only a colour. */
const STYLE = { all: 15, color: RAINBOW };
const REWARD = { minReward: 50, items: [CURRENCY.coin], amounts: [200] };
const SUMMER_DRESS = '12301';
/** This character gives a garment for several designs. */
const GIVER = 16;

async function startWork(styleId: number, bFree = false) {
  const game = await enterHub();
  game.playtest.open(BENCH, { roleId: 3, styleId, rewardsData: bFree ? null : REWARD, bFree });
  game.waitFor(BENCH, 20);
  return game;
}
function goOn(game: Game) {
  press(game, NEXT);
  game.run(3);
}
function useTool(game: Game, move = moveTool) {
  game.waitToTap(TOOL);
  game.run(1);
  move(game);
  game.run(1);
}
/** Everything except the ornament. */
function cutAndPaint(game: Game, move = moveTool) {
  for (const _ of ['cut', 'colour', 'print']) {
    goOn(game);
    useTool(game, move);
  }
}
const tapCard = (game: Game, index: number) => game.tapAt(64 + 112 * index, 944);
const stepsOf = (commands: readonly (readonly unknown[])[] = []) => new Set(commands.map(([name]) => name));

test('a customer gets a dress that is cut, sprayed, printed and decorated, and it is the same after a restart', async () => {
  const game = await startWork(STYLE.all);
  cutAndPaint(game);
  goOn(game);
  tapCard(game, 1);
  game.run(2);
  game.tap(SUBMIT);
  game.run(8);

  const { mgrDIY } = game.registry;
  const commands = structuredClone(mgrDIY.getPartPaintCommands(SUMMER_DRESS, true));
  const steps = stepsOf(commands);
  expect(['CC', 'RST', 'CTP', 'SET', 'DG', 'DG2'].filter((name) => !steps.has(name))).toEqual([]);
  const colors = new Set(commands!.flatMap(([name, ...values]) => (name === 'DG' ? [values[7]] : [])));
  expect(colors).toEqual(new Set([4001, 5001]));
  expect(mgrDIY.getPartDec(SUMMER_DRESS, true)).toBe(6002);

  expect(mgrDIY.saveDiy(SUMMER_DRESS)).toBe(true);
  game.run(2);
  const nextDay = await Game.startToTitle(game, DAY);
  expect(nextDay.registry.mgrDIY.getPartPaintCommands(SUMMER_DRESS)).toEqual(commands);
});

test('the dress turns steadily under each tool, wherever the one before has turned it', async () => {
  const game = await startWork(STYLE.all);
  const { stand } = game.view<PanelDIYOperationMain>(BENCH);
  const { transform }: GModel = Reflect.get(stand!, 'model');
  cutAndPaint(game, () => {
    const turns: number[] = [];
    let last = transform.localRotationEulerY;
    const aside = Array.from({ length: 12 }, () => ({ x: 100, y: 500 }));
    game.drag([game.placeOf(game.find(TOOL)!)!, ...aside], () => {
      turns.push(Math.abs(transform.localRotationEulerY - last));
      last = transform.localRotationEulerY;
      return true;
    });
    expect(Math.max(...turns)).toBeLessThan(8);
  });
});

test('the roller is wide enough for whole pictures of every print', async () => {
  const game = await startWork(STYLE.all);
  cutAndPaint(game);
  const { painting } = game.view<PanelDIYOperationMain>(BENCH);
  const { curBrush, paintCavas }: PaintBrush = Reflect.get(painting!, 'brush');
  const share = curBrush!.width / paintCavas!.width;
  const prints = Object.values(game.registry.db.get_paint_print_db_map());
  expect(prints.filter(({ tillingOffset2: [repeats] }) => share * repeats < 1)).toEqual([]);
});

test('a half-made dress hangs on the stand on the next visit, until the player throws it away', async () => {
  const game = await startWork(STYLE.all);
  game.registry.mgrDIY.setCinemaFinished();
  const strokesOf = (player: Game) => {
    const bench = player.view<PanelDIYOperationMain>(BENCH);
    return bench.painting!.recorder.commands.filter(([name]) => name.startsWith('DG'));
  };
  goOn(game);
  useTool(game);
  goOn(game);
  useTool(game);
  const painted = structuredClone(strokesOf(game));
  game.layAside(5);

  const later = await enterHub(game, 60);
  later.goTo(JUMP_PANEL.MAKE_CLOTHES, BENCH);
  later.waitToTap(NEXT);
  expect(strokesOf(later)).toEqual(painted);
  useTool(later);
  expect(strokesOf(later).length).toBeGreaterThan(painted.length);
  goOn(later);
  useTool(later);
  press(later, `${BENCH}/cc_btnBack`, 'PanelDialog/cc_buttonYes');
  later.waitFor('PanelMakingClothes', 20);
  later.run(5);
  expect(later.panels).toEqual(['PanelMakingClothes']);
});

test("the player's own dress counts once and can still be kept if the page has closed during its result", async () => {
  const game = await enterHub();
  game.registry.mgrDIY.setCinemaFinished();
  game.registry.mgrGame.setContractRole(GIVER);
  /** How many designs are left today, and how many count towards the garment that the character gives. */
  const designs = ({ registry, inside }: Game) => {
    const { modelId } = registry.db.get_make_clothes_customer_db(GIVER)!;
    const { questId } = registry.db.get_make_clothes_model_db(modelId)!;
    return [registry.mgrDIY.getDailyCount(), inside.models.mQuest.getCurValue(questId!)];
  };
  game.playtest.open(BENCH, { roleId: GIVER, styleId: STYLE.all, rewardsData: null, bFree: true });
  game.waitFor(BENCH, 20);
  sewDress(game);
  game.waitFor('PanelDIYResultShow', 20);
  showVerdict(game);
  press(game, 'PanelDIYPartUnlockDesc/cc_buttonOk');
  game.run(1);
  expect(designs(game)).toEqual([9, 1]);

  const later = await enterHub(game, 60);
  later.goTo(JUMP_PANEL.MAKE_CLOTHES, BENCH);
  press(later, SUBMIT);
  const buttons = [
    'PanelDIYResultShow/cc_buttonSave',
    'PanelPetChipGetPYQ/cc_buttonClose',
    'PanelDIYPartUnlockDesc/cc_buttonOk',
  ];
  pressUntil(later, () => later.panels.includes('PanelDIYWardrobe'), buttons);
  expect([later.registry.mgrDIY.isDiy(SUMMER_DRESS), designs(later)]).toEqual([true, [9, 1]]);
  later.goTo(JUMP_PANEL.MAKE_CLOTHES, 'PanelMakingClothes');
  later.run(5);
  expect(later.panels).not.toContain(BENCH);
});

test.each([
  [2, false],
  [3, true],
])('with %i kept dresses, the garment for the next one would replace one of them: %s', async (count, replaces) => {
  const game = await enterHub();
  const dresses = paintDresses(game, count);
  game.playtest.open(BENCH, { roleId: 1, styleId: STYLE.all, rewardsData: null, bFree: true });
  game.waitToTap(NEXT, 20);
  const { selected } = game.view<PanelDIYOperationMain>(BENCH).models;
  expect(dresses.includes(selected!.itemId)).toBe(replaces);
});

test('a garment that is tapped while the first one still loads hangs on the stand', async () => {
  const game = await enterHub();
  game.setConnection((url) => (url.includes('sundress') ? { delay: 5 } : {}));
  game.playtest.open(BENCH, { roleId: 3, styleId: STYLE.all, rewardsData: REWARD, bFree: false });
  game.waitFor(BENCH, 20);
  tapCard(game, 1);
  game.run(2);
  const { cloth, models } = game.view<PanelDIYOperationMain>(BENCH);
  expect([models.selected?.modelId, cloth.length > 0]).toEqual(['princess_white', true]);
});

test('the colour that a customer wishes for is in view, however long the list is', async () => {
  const { db } = (await enterHub()).registry;
  const styles = Object.values(db.get_make_clothes_style_db_map()).filter(
    ({ modelId, colorId }) => !modelId && colorId,
  );
  const [last] = styles.sort((one, other) => other.colorId! - one.colorId!);
  const game = await startWork(last!.id);
  game.waitToTap(TOOL);
  const { icon } = db.get_paint_color_db(last!.colorId!)!;
  const shown = shownBelow(game.find(`${BENCH}/cc_listColors`)!).filter(({ texture }) => texture?.url === icon);
  expect(shown.some((node) => game.placeOf(node))).toBe(true);
});

test('a colour that is tapped while the spray can still loads is sprayed', async () => {
  const game = await enterHub();
  const sprayCan = game.registry.db.get_model_db('penguan')!.resPath;
  game.setConnection((url) => (url.includes(sprayCan) ? { delay: 4 } : {}));
  game.playtest.open(BENCH, { roleId: 3, styleId: STYLE.color, rewardsData: REWARD, bFree: false });
  game.waitToTap(`${BENCH}/cc_buttonHard`);
  game.run(1);
  tapCard(game, 2);
  game.run(5);
  useTool(game);
  expect(game.view<PanelDIYOperationMain>(BENCH).colors.used).toEqual([4008]);
});

test('a spray can that the player takes while its colour still loads sprays as soon as it can', async () => {
  const game = await startWork(STYLE.color);
  game.waitToTap(TOOL);
  game.run(1);
  const { paint } = game.registry.db.get_paint_color_db(4008)!;
  game.setConnection((url) => (url.includes(paint) ? { delay: 0.5 } : {}));
  tapCard(game, 2);
  const overSkirt = Array.from({ length: 60 }, (_, i) => ({ x: 240 + 40 * (i % 3), y: 470 }));
  game.drag([game.placeOf(game.find(TOOL)!)!, ...overSkirt]);
  const { colors, painting } = game.view<PanelDIYOperationMain>(BENCH);
  expect(colors.used).toEqual([4008]);
  expect(stepsOf(painting!.recorder.commands)).toContain('DG');
});

test('steps that do not matter to a customer are done automatically', async () => {
  const game = await startWork(STYLE.color);
  // The garment is there, and the colour is the last step.
  game.waitToTap(`${BENCH}/cc_buttonHard`);
  game.run(1);
  expect(game.playtest.canTap(NEXT)).toBe(false);
  game.tap(`${BENCH}/cc_buttonHard`);
  pressTwice(game, SUBMIT);
  game.run(8);
  expect(game.registry.mgrDIY.isDiy(SUMMER_DRESS, true)).toBe(true);
});

test('a dress that was coloured again and again is soon painted again', async () => {
  const game = await startWork(STYLE.color);
  const bench = game.view<PanelDIYOperationMain>(BENCH);
  const steps: (number | undefined)[] = [];
  for (const card of [1, 2, 3, 2]) {
    game.waitToTap(`${BENCH}/cc_buttonHard`);
    game.run(1);
    tapCard(game, card);
    useTool(game);
    game.tap(`${BENCH}/cc_buttonHard`);
    game.run(1);
    steps.push(bench.painting?.recorder.commands.length);
  }
  expect(new Set(steps).size).toBe(1);
});

test.each([0.15, 0.3, 0.5])('a second tap on "next" after %f s does not hand in the dress', async (pause) => {
  const game = await startWork(STYLE.all);
  cutAndPaint(game);
  game.waitToTap(NEXT);
  const { x, y } = game.placeOf(game.find(NEXT)!)!;
  game.tap(NEXT);
  for (let tap = 0; tap < 3; tap++) {
    game.run(pause);
    game.tapAt(x, y);
  }
  game.waitToTap(SUBMIT);
  expect(game.panels.at(-1)).toBe(BENCH);
});

test('a player who is asked whether to leave can also stay', async () => {
  const game = await startWork(STYLE.color);
  press(game, `${BENCH}/cc_btnBack`, 'PanelDialog/cc_buttonNo');
  game.run(3);
  expect(game.panels).toEqual(['PanelMain', BENCH]);
  press(game, `${BENCH}/cc_btnBack`, 'PanelDialog/cc_buttonYes');
  game.waitFor('PanelMakingClothes', 20);
  expect(game.panels).toEqual(['PanelMakingClothes']);
});

test('a locked colour is unlocked by one ad, and then chosen', async () => {
  const game = await startWork(STYLE.all, true);
  goOn(game);
  goOn(game);
  game.waitToTap(`${BENCH}/cc_buttonHard`);
  game.run(1);
  const list = game.find(`${BENCH}/cc_listColors`)!;
  const { x, y } = game.placeOf(list)!;
  for (let swipe = 0; swipe < 12; swipe++) game.swipe({ x: x + 200, y }, { x: x - 200, y });
  game.run(1);
  const locked = [4021, 4022, 4023, 4024];
  const { mgrDIY } = game.registry;
  for (let card = 4; card >= 1; card--) {
    tapCard(game, card);
    game.run(5);
    if (game.playtest.isOpen('PanelDIYPartFree')) game.tap('PanelDIYPartFree/cc_buttonOk');
    game.run(1);
  }
  expect(locked.filter((id) => mgrDIY.isPartUnlocked(id)).length).toBeGreaterThanOrEqual(3);
});

test('files that load late from the step before do not stop a player who continues early', async () => {
  const game = await startWork(STYLE.all);
  game.setConnection((url) => (url.includes('paint/cut') ? { delay: 8 } : {}));
  goOn(game);
  goOn(game);
  useTool(game);
  game.run(8);
  useTool(game);
  // The colours can still be tapped while they slide out.
  game.tap(NEXT);
  game.run(0.03);
  game.tapAt(176, 1000);
  game.run(3);
  useTool(game);
  goOn(game);
  game.tap(SUBMIT);
  game.run(8);

  const commands = game.registry.mgrDIY.getPartPaintCommands(SUMMER_DRESS, true) ?? [];
  expect(stepsOf(commands)).not.toContain('RST');
  const strokes = new Set(
    commands.flatMap(([name, ...values]) => (name === 'DG' ? [`${values[4]} ${values[7]}`] : [])),
  );
  // The spray's brush for the colour, the roller's for the print.
  expect(strokes).toEqual(new Set(['1 4001', '5 5001']));
});

wildTaps(BENCH);
wildTaps('PanelDIYPartAdv');

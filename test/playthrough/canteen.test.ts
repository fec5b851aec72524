/** Duty in the canteen: the choice of a student, three plates, the reward, and the way to the staff's chips. */
import { expect, test, vi } from 'vitest';
import type { CanteenRoleItem } from '../../src/features/classroom/canteen/CanteenRoleItem';
import type { PanelCanteenResult } from '../../src/features/classroom/canteen/PanelCanteenResult';
import type { PanelCanteenReward } from '../../src/features/classroom/canteen/PanelCanteenReward';
import { handInTestChannel } from '../../src/sdk/testing';
import { endVideos, holdAds } from './channel';
import type { Game } from './Game';
import { wordsOn } from './onScreen';
import { hesitate, press, pressUntil } from './presses';
import { enterHub } from './services';
import { wildTaps } from './wildTaps';

/** Fills the plate of the student at the counter, who then says how she likes it. */
function fillPlate(game: Game) {
  const canFinish = () => game.playtest.canTap('PanelCanteen/cc_buttonFinishSelect');
  // A student who has not been won yet comes for an ad. Dishes count as soon as she has said what she would like.
  pressUntil(game, canFinish, ['PanelAdvDialog/cc_buttonYes', 'PanelCanteen/cc_nodeFood1'], 40);
  for (let kind = 2; kind <= 5; kind++) game.tap(`PanelCanteen/cc_nodeFood${kind}`);
  game.tap('PanelCanteen/cc_buttonFinishSelect');
  game.waitFor('PanelCanteenResult');
}
/** Starts a duty in the open canteen. */
function beginDuty(game: Game) {
  press(game, 'PanelCanteen/cc_buttonStart', 'PanelCanteenManagerSelect/cc_buttonYes');
}
/** Serves the student, whatever she says. */
function serve(game: Game) {
  fillPlate(game);
  press(
    game,
    ['buttonEat', 'buttonAdvise', 'buttonHelp'].map((answer) => `PanelCanteenResult/cc_${answer}`),
  );
}

test('from the timetable through a whole duty, which costs a course and leads to chips', async () => {
  const game = await enterHub();
  const { mgrClassRoom } = game.registry;
  game.tap('PanelMain/cc_buttonClassRoom');
  press(game, 'PanelClassRoom/cc_buttonStart', 'PanelClassRoomCourseSelect/cc_buttonCanteen');
  game.waitFor('PanelCanteen', 20);
  beginDuty(game);
  for (let guest = 0; guest < 3; guest++) {
    serve(game);
    if (guest < 2) game.run(8);
  }
  // The player starts to leave, and hesitates until the duty is over.
  game.run(1);
  game.tap('PanelCanteen/cc_buttonClose');
  game.run(12);
  game.tap('PanelDialog/cc_buttonNo');
  game.waitFor('PanelCanteenReward', 20);
  expect(mgrClassRoom.getDailyCourseCount()).toBe(0);
  game.run(2);
  game.tap('PanelCanteenReward/cc_buttonSure');
  game.waitFor('PanelStavesKeCen');
  expect((await enterHub(game, 60)).registry.mgrClassRoom.getDailyCourseCount()).toBe(0);
});

/** The first dish on the counter that moves. */
function movingDish(game: Game) {
  const dishes = Array.from({ length: 10 }, (_, index) => game.find(`PanelCanteen/cc_nodeFood${index + 1}`));
  const sizes = () => dishes.map((dish) => dish?.children[0]?.scaleX);
  const before = sizes();
  game.run(0.1);
  return dishes.find((_, index) => sizes()[index] !== before[index]);
}
test('who cannot read serves the dishes that move, and all classmates like them', async () => {
  const game = await enterHub();
  game.openSample('PanelCanteen');
  beginDuty(game);
  for (let guest = 0; guest < 3; guest++) {
    pressUntil(game, () => !!movingDish(game), ['PanelAdvDialog/cc_buttonYes'], 40);
    game.run(0.5);
    game.tap(movingDish(game)!);
    press(game, 'PanelCanteen/cc_buttonFinishSelect');
    press(game, ['PanelCanteenResult/cc_buttonEat', 'PanelCanteenResult/cc_buttonAdvise']);
    game.run(8);
  }
  game.waitFor('PanelCanteenReward', 20);
  expect(game.view<PanelCanteenReward>('PanelCanteenReward').context.correctCount).toBe(3);
});

test('an ad for other food that ends after the duty counts for the next one', async () => {
  const channel = handInTestChannel();
  const game = await enterHub();
  // Only students come who have already been won.
  vi.spyOn(game.registry.mgrAdv, 'checkActive').mockImplementation((point) => point !== 'unlock_canteen_role');
  const asked = () =>
    channel.asked('/c/openAdv').filter(({ userData }) => /canteen_(change|add)_food/.test(`${userData}`));
  const wantOtherFood = () => {
    const draw = vi.spyOn(Math, 'random').mockReturnValue(0.7);
    fillPlate(game);
    draw.mockRestore();
    press(game, ['PanelCanteenResult/cc_buttonChangeFood', 'PanelCanteenResult/cc_buttonAddFood']);
    game.run(1);
  };
  channel.answer('/c/openAdv', () => null);
  game.openSample('PanelCanteen');
  beginDuty(game);
  wantOtherFood();
  expect(asked()).toHaveLength(1);
  game.tap('PanelCanteenResult/cc_buttonEat');
  game.run(3);
  game.playtest.close('PanelCanteen');
  channel.endAd(asked()[0]);
  game.openSample('PanelCanteen');
  beginDuty(game);
  wantOtherFood();
  expect([asked().length, game.playtest.isOpen('PanelCanteenResult')]).toEqual([1, false]);
});

test('what the student on duty says about other food is in front of the progress, up to which it reaches', async () => {
  const game = await enterHub();
  endVideos(game);
  game.openSample('PanelCanteen');
  beginDuty(game);
  const draw = vi.spyOn(Math, 'random').mockReturnValue(0.7);
  fillPlate(game);
  draw.mockRestore();
  press(game, 'PanelCanteenResult/cc_buttonChangeFood');
  game.run(3);
  const texts = wordsOn(game.find('PanelCanteen')!);
  expect(texts.filter((text) => text === '值日进度' || text === '为你准备了新菜品')).toEqual([
    '值日进度',
    '为你准备了新菜品',
  ]);
});

interface Counter {
  readonly dishes: { readonly curFoodType: number | null };
  readonly managerItem: CanteenRoleItem;
  readonly selected: { readonly item: CanteenRoleItem };
}
test.each([
  { eater: 'the classmate', isWished: true, faces: ['happy', 'haochi'] },
  { eater: 'the classmate', isWished: false, faces: ['shengqi', 'nanchi'] },
  { eater: 'the student on duty', isWished: true, faces: ['happy', 'haochi'] },
  { eater: 'the student on duty', isWished: false, faces: ['shengqi', 'nanchi'] },
])('faces show what good and bad food is: $eater eats it (the wish: $isWished)', async ({ eater, isWished, faces }) => {
  const game = await enterHub();
  endVideos(game);
  game.openSample('PanelCanteen');
  beginDuty(game);
  const counter = game.view<Counter>('PanelCanteen');
  game.until(() => counter.dishes.curFoodType !== null, 20);
  // The first five dishes are of five kinds.
  const wish = counter.dishes.curFoodType!;
  press(game, `PanelCanteen/cc_nodeFood${isWished ? wish : (wish % 5) + 1}`);
  const draw = vi.spyOn(Math, 'random').mockReturnValue(0.3);
  press(game, 'PanelCanteen/cc_buttonFinishSelect');
  game.waitFor('PanelCanteenResult');
  draw.mockRestore();
  const { guest } = game.view<{ guest: CanteenRoleItem }>('PanelCanteenResult');
  const before = guest.getCurAnimName();

  const isGuest = eater === 'the classmate';
  const who = isGuest ? counter.selected.item : counter.managerItem;
  press(game, `PanelCanteenResult/cc_${isGuest ? 'buttonAdvise' : 'buttonHelp'}`);
  game.run(3);
  expect([before, who.getCurAnimName()]).toEqual(faces);
});

/** Enters the canteen, where a classmate comes first who needs an ad. Returns her id. */
function enterWithGuest(game: Game) {
  const { mgrCanteen, db } = game.registry;
  const ids = Object.keys(db.get_canteen_role_db_map());
  const [first, second] = ids.filter((id) => mgrCanteen.isRoleUnlock(id));
  const locked = ids.find((id) => !mgrCanteen.isRoleUnlock(id))!;
  // The last one in the line is served first.
  mgrCanteen.randomRoles = () => [first!, second!, locked];
  game.openSample('PanelCanteen');
  game.run(1);
  return locked;
}

test('a classmate who comes for an ad waits while the player is asked whether she wants to leave', async () => {
  const game = await enterHub();
  enterWithGuest(game);
  game.tap('PanelCanteen/cc_buttonClose');
  game.waitFor('PanelDialog');
  // She has not begun yet, so there is no reward to lose.
  expect(game.textOf('PanelDialog/cc_descLabel')).not.toContain('奖励');
  game.run(1);
  game.tap('PanelDialog/cc_buttonNo');
  beginDuty(game);
  hesitate(game, 'PanelCanteen', 'PanelAdvDialog');
});

test('a classmate whose ad has ended late asks for no second one', async () => {
  const game = await enterHub();
  game.registry.mgrCanteen.unlockRole(enterWithGuest(game));
  beginDuty(game);
  game.run(8);
  expect(game.panels.at(-1)).toBe('PanelCanteen');
  game.tap('PanelCanteen/cc_nodeFood1');
  game.waitToTap('PanelCanteen/cc_buttonFinishSelect');
});

test.each([true, false])(
  'a classmate whose ad ends on her way to the counter is served there once (watched: %s)',
  async (isWatched) => {
    const game = await enterHub();
    const guest = enterWithGuest(game);
    const { line } = game.view<{ line: { item: CanteenRoleItem }[] }>('PanelCanteen');
    const her = line.find(({ item }) => item.getRoleId() === guest)!.item;
    const acts = vi.spyOn(her, 'playAnim');
    const ads = holdAds(game);
    game.run(3);
    game.tap(her.bg);
    beginDuty(game);
    const start = her.x;
    game.until(() => her.x !== start);
    ads.end(isWatched);
    ads.letGo();
    fillPlate(game);
    const { context } = game.view<PanelCanteenResult>('PanelCanteenResult');
    const greetings = acts.mock.calls.filter(([anim]) => anim === 'skill');
    expect([context.roleId, greetings.length]).toEqual([guest, 1]);
  },
);

test('a classmate whose first ad fails while the player is asked about her waits for the answer', async () => {
  const game = await enterHub();
  const guest = enterWithGuest(game);
  const { line } = game.view<{ line: { item: CanteenRoleItem }[] }>('PanelCanteen');
  const her = line.find(({ item }) => item.getRoleId() === guest)!.item;
  const ads = holdAds(game);
  game.run(3);
  game.tap(her.bg);
  beginDuty(game);
  game.waitFor('PanelAdvDialog', 20);
  ads.end(false);
  ads.letGo();
  game.run(5);
  expect([game.panels.at(-1), her.isDisposed]).toEqual(['PanelAdvDialog', false]);
  game.tap('PanelAdvDialog/cc_buttonYes');
  fillPlate(game);
  expect(game.view<PanelCanteenResult>('PanelCanteenResult').context.roleId).toBe(guest);
});

wildTaps('PanelCanteen');
wildTaps('PanelCanteenResult');

/** How the doll walks into her room, out of it and on the runway, and how a customer leaves the tailor's shop. */
import { expect, test } from 'vitest';
import { MODEL_ANIM } from '../../src/data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID } from '../../src/data/constants/resourceIds';
import { dollsIn, dressHer } from './herClothes';
import { findOpen } from './onScreen';
import { enterHub } from './services';

/** Metres by which a hand may move within a frame. The fastest gestures stay below. */
const SWIFT = 0.15;
/** Degrees by which somebody may turn within a frame. */
const WHIRL = 20;

test.each([
  ['PanelDressUpRoomMain', 'cc_buttonStart'],
  ['PanelMakingClothes', 'cc_buttonRefuse'],
] as const)(
  '%s: whoever is sent out in the middle of a gesture lowers her hands while she starts to walk',
  async (panel, button) => {
    const game = await enterHub();
    game.openSample(panel);
    game.waitToTap(`${panel}/${button}`);
    const { x, y } = game.lookAt(`${panel}/${button}`);
    const [doll] = dollsIn(findOpen(game, panel)!.resNode);
    const { baseBody } = doll!;
    baseBody.playAnim(MODEL_ANIM.MAIN_HUDONG3);
    game.run(1);

    const hand = baseBody.findChild('Bip001 R Hand')!.transform;
    let { position } = hand;
    let farthest = 0;
    game.inside.timer.frameLoop(1, {}, () => {
      farthest = Math.max(farthest, hand.position.distance(position));
      ({ position } = hand);
    });
    game.tapAt(x, y);
    game.run(0.5);
    expect(baseBody.playing).toBe(ANIMATION_DB_ID.guke_zouchuqu);
    expect(farthest).toBeLessThan(SWIFT);
  },
);

test('the doll comes into her room with what she holds in her hand', async () => {
  const game = await enterHub();
  dressHer(game);
  const panel = 'PanelDressUpRoomMain';
  game.openSample(panel);
  const findDoll = () => dollsIn(findOpen(game, panel)!.resNode).find(({ activeInHierarchy }) => activeInHierarchy);
  game.until(() => !!findDoll());
  game.run(1);
  const doll = findDoll()!;
  expect(doll.baseBody.playing).toBe(ANIMATION_DB_ID.guke_zoujinlai02);
  expect(doll.getShouChi()!.views[0]!.model!.enable).toBe(true);
});

test('in front of the judges both characters turn around like people, and not in one frame', async () => {
  const game = await enterHub();
  const panel = 'PanelFashionShow';
  game.openSample(panel);
  const dolls = dollsIn(findOpen(game, panel)!.resNode);
  const anglesNow = () => dolls.map(({ transform }) => transform.localRotationEulerY);
  let angles = anglesNow();
  const turns: number[] = [];
  game.inside.timer.frameLoop(1, {}, () => {
    const before = angles;
    angles = anglesNow();
    turns.push(...angles.map((angle, i) => Math.abs(angle - before[i]!) % 360));
  });
  game.until(() => game.panels.at(-1) !== panel, 90);
  expect(turns.filter((turn) => turn > 1).length).toBeGreaterThan(0);
  expect(turns.filter((turn) => Math.min(turn, 360 - turn) > WHIRL)).toEqual([]);
});

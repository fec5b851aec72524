/** The films as they were built, over the hub, with dressed figures in them. */
import { expect, test } from 'vitest';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { FILM_CUES as CONTRACTS } from '../../src/features/collect/contracts/filmCues';
import { FILM_CUES as STAVES } from '../../src/features/collect/staves/filmCues';
import type { Sprite3D } from '../../src/platform';
import type { TestFilm } from '../../src/scripts/timeline/testing';
import { FAILED_LOAD } from '../../tools/ErrorLog';
import type { Game } from './Game';
import { canTapHub } from './onHub';
import { enterHub } from './services';

const FILM_CUES = { ...CONTRACTS, ...STAVES };
/** How many metres anything may move from one display frame to the next while a film waits. */
const SMOOTH = 0.005;

async function openCinema() {
  const game = await enterHub();
  const { TestFilm } = game.inside;
  return { game, play: (name: keyof typeof FILM_CUES) => new TestFilm(FILM_CUES[name]) };
}
const cameraOf = (film: TestFilm) => film.director.getAllCamera().filter(({ active }) => active);
const shownMagic = (film: TestFilm) =>
  film.director
    .findChildPath('magic')!
    .children.flatMap(({ name, active }) => (active ? name.replace(/\d+$/, '') : []));

/** The longest distance that each of the nodes moves in one display frame. */
function longestSteps(game: Game, nodes: readonly Sprite3D[], seconds: number): number[] {
  const longest = nodes.map(() => 0);
  for (let frame = 0; frame < seconds * 60; frame++) {
    const before = nodes.map(({ transform }) => transform.position);
    game.run(0);
    for (const [index, { transform }] of nodes.entries()) {
      const { x, y, z } = transform.position.sub(before[index]!);
      longest[index] = Math.max(longest[index]!, Math.hypot(x, y, z));
    }
  }
  return longest;
}

test.each(['da_djqy', 'tzzqiyue'] as const)('%s waits for each tap without a jerk, and ends', async (name) => {
  const { game, play } = await openCinema();
  const film = play(name);
  game.until(() => film.frame > 10);
  expect(canTapHub(game)).toBe(false);
  // A tap that comes too early does nothing.
  game.tapAt(288, 512);

  for (const { window, jump } of film.cues.stops.filter(({ finger }) => finger)) {
    game.until(() => film.isWaitingForTap, 20);
    const [camera, ...others] = cameraOf(film);
    const hands = film.cues.figures.map(
      ({ path }) =>
        film.director.findChildPath(
          `${path}/Bip001/Bip001 Spine/Bip001 Spine1/Bip001 L Clavicle/Bip001 L UpperArm/Bip001 L Forearm/Bip001 L Hand`,
        )!,
    );
    game.run(0.1);
    const steps = longestSteps(game, [camera!, ...hands], 5);
    expect(Math.max(...steps)).toBeLessThan(SMOOTH);
    expect(steps[0]).toBeGreaterThan(0);
    expect(others).toEqual([]);
    expect(film.frame).toBeLessThan(window[1]);
    expect(shownMagic(film)).toContain('invite');

    game.tapAt(288, 512);
    expect(film.frame).toBeGreaterThanOrEqual(jump);
    expect(cameraOf(film)).not.toContain(camera);
    expect(shownMagic(film)).toContain('burst');
    expect(shownMagic(film)).not.toContain('invite');
  }
  game.until(() => film.destroyed, 20);
  expect(film.ends).toBe(1);
  expect(game.inside.loader.getRes(`res/film/${name}/scene.lh`)).toBeNull();
  expect(canTapHub(game)).toBe(true);
});

test("the player's own doll gets the staff, with a slow connection, and again", async () => {
  const { game, play } = await openCinema();
  game.setConnection(() => ({ delay: 0.3 }));
  for (let showing = 0; showing < 2; showing++) {
    const film = play('shouchi_zyq');
    const { director } = film;
    game.run(0.1);
    expect(canTapHub(game)).toBe(false);
    game.until(() => film.frame > 30);
    expect(director.findChildPath('ty_shenti00/ty_shenti')).not.toBeNull();
    expect(director.findChild('shut_L')?.transform.localScale.y).toBe(1);
    expect(director.findChild('e_hand_fx')?.parent?.name).toMatch(/Hand$/);
    expect(director.findChild('staff')?.active).toBe(false);

    game.until(() => film.frame > 440, 20);
    game.run(0.8);
    expect(film.frame).toBeLessThan(445);
    expect(director.findChild('staff')?.activeInHierarchy).toBe(true);
    expect(director.findChild('staff')?.transform.position.y).toBeGreaterThan(1.5);
    game.until(() => film.destroyed);
    expect(film.ends).toBe(1);
  }
});

test.each(['da_djqy.json', 'scene.lh', 'lanterns_wall.webp'])('without %s the film ends at once', async (lost) => {
  const { game, play } = await openCinema();
  game.errors.allow(FAILED_LOAD, /it lacks/);
  game.errors.expect(/资源加载异常/);
  game.setConnection((url) => (url.endsWith(lost) ? { failure: 404 } : {}));
  const film = play('da_djqy');
  game.until(() => film.destroyed, 30);
  game.run(1);
  expect(film.ends).toBe(1);
  expect(game.panels).toEqual(['PanelMain']);
  expect(canTapHub(game)).toBe(true);
});

test('without a body for its figure the film ends at once', async () => {
  const { game, play } = await openCinema();
  const { db } = game.inside;
  game.errors.allow(FAILED_LOAD);
  game.errors.expect(/RoleAvatar.*资源加载错误/);
  Object.assign(db.get_model_db(db.MODEL_DB_ID.body)!, { resPath: 'res/lost.lh' });
  game.setConnection((url) => (url.endsWith('lost.lh') ? { failure: 404 } : {}));
  const film = play('da_djqy');
  game.until(() => film.destroyed, 30);
  expect(film.ends).toBe(1);
  expect(film.figures).toEqual([]);
});

test('a character wears nothing of the one under contract, and disappears with a film that is interrupted', async () => {
  const { game, play } = await openCinema();
  const { mgrPart } = game.inside;
  const film = play('da_djqy');
  game.until(() => film.frame > 10);
  const [her] = film.figures;
  expect(her!.getWearParts()[PART_TYPE.wings]).not.toBe(mgrPart.defaultParts[PART_TYPE.wings]);
  film.destroy();
  expect(her!.destroyed).toBe(true);
  game.run(1);
  expect(canTapHub(game)).toBe(true);
});

test('without the clip of the body the film continues', async () => {
  const { game, play } = await openCinema();
  game.errors.allow(FAILED_LOAD);
  game.errors.expect(/未加载AnimationClip/);
  game.setConnection((url) => (url.includes('shouchi_zyq_body') ? { failure: 404 } : {}));
  const film = play('shouchi_zyq');
  game.until(() => film.destroyed, 40);
  expect(film.frame).toBeGreaterThan(446);
});

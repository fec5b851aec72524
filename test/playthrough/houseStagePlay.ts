/** How a child plays the puzzle stages. */
import type { HouseStageId } from '../../src/contracts/rows';
import type { RoleHouseChapterRow } from '../../src/tables/role-house';
import type { Game } from './Game';

/** Frames until a carried thing has caught up with the finger. */
const CARRYING = 50;

/** The place of a thing in the scene, where the hints point at it. */
function placeOf(game: Game, name: string | undefined, offset = '0_0') {
  const node = game.registry.HouseCenter.instance?.findChildByName(name ?? '');
  if (!node) throw new Error(`There is no "${name}" in the scene`);
  const [x = 0, y = 0] = offset.split('_').map(Number);
  const foot = node.localToGlobal({ x: node.pivotX, y: node.pivotY });
  return { x: foot.x + x, y: foot.y + y };
}

/** The first stage of these chapters that the player has not solved. */
export function nextStage({ registry }: Game, group: RoleHouseChapterRow['gid']): HouseStageId | undefined {
  const chapters = Object.values(registry.db.get_role_house_chapter_db_map()).filter(({ gid }) => gid === group);
  const stages = chapters.sort((one, other) => one.order - other.order).flatMap(({ stageIds }) => stageIds);
  return stages.find((id) => !registry.mgrRoleHouseStage.isStageFinished(id));
}

/** Does by hand what the stage's hints show, or the first of it, and returns how many steps that took. */
export function solve(game: Game, stageId: string, most = Number.POSITIVE_INFINITY): number {
  const stage = game.registry.db.get_role_house_stage_db(stageId)!;
  let step = 1;
  for (; step <= most && stage[`tipType${step}`]; step++) {
    const [from, fromOffset, to, toOffset] = stage[`tipNodes${step}`]!;
    const start = placeOf(game, from, fromOffset);
    if (stage[`tipType${step}`] === 'click') game.tapAt(start.x, start.y);
    else {
      const goal = placeOf(game, to, toOffset);
      game.drag([start, ...Array.from({ length: CARRYING }, () => goal)]);
    }
    game.run(1.2);
  }
  return step - 1;
}

/** Plays the stage that is opening, and waits until its screen has closed. */
export function playStage(game: Game, stageId: string) {
  game.waitFor('PanelRoleHouseStage', 20);
  game.run(1);
  solve(game, stageId);
  game.until(() => !game.panels.includes('PanelRoleHouseStage'));
  game.run(1);
}

/** Skips the story that is playing or about to start. */
export function skipStory(game: Game) {
  game.until(() => game.find('vCinemaDialog/cc_buttonSkip') !== null, 20);
  game.run(0.5);
  game.tap('vCinemaDialog/cc_buttonSkip');
  game.until(() => !game.playtest.isOpen('vCinemaDialog'), 20);
}

/** Closes the screen with the prizes, which opens by itself after a result. */
export function closePrize(game: Game) {
  game.run(1);
  game.playtest.close('PanelItemGet');
  game.run(0.5);
}

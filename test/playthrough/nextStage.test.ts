/** After some days most stages are solved. A child who comes back sees the next one at once, and need not scroll. */
import { expect, test } from 'vitest';
import type { PanelName } from '../../src/contracts/panels';
import { STAGE_GROUP } from '../../src/tables/role-house';
import type { Game, Target } from './Game';
import { enterHub } from './services';

interface StageList {
  readonly list: PanelName;
  /** What a tap on the last stage opens. */
  readonly opens: PanelName;
  readonly stages: (game: Game) => readonly (string | number)[];
  readonly solve: (game: Game, stage: string | number) => void;
}

/** Add a line for a new list of stages that is longer than the screen. */
const LISTS: readonly StageList[] = [
  {
    list: 'PanelSkatingStage',
    opens: 'PanelSkatingSuit',
    stages: ({ registry }) => Object.values(registry.db.get_skating_stage_db_map()).map(({ id }) => id),
    solve: ({ registry }, stage) => registry.mgrSkating.setStageData(Number(stage), 30),
  },
  {
    list: 'PanelAnsweringGameStageSelect',
    opens: 'PanelAnsweringGameStagePreview',
    stages: ({ registry }) => registry.db.get_answering_game_chapter_db('1')!.stageIds,
    solve: ({ registry }, stage) => registry.mgrAnsweringGame.finishStage('1', `${stage}`),
  },
  {
    list: 'PanelRoleHouseStageSelect2',
    opens: 'PanelRoleHouseStagePreviewWithRole',
    // The last chapter appears when all others are solved.
    stages: ({ registry }) =>
      Object.values(registry.db.get_role_house_chapter_db_map()).flatMap(({ gid, checkFunc, stageIds }) =>
        gid === STAGE_GROUP.role && !checkFunc ? stageIds : [],
      ),
    solve: ({ registry }, stage) => registry.mgrRoleHouseStage.finishStage(`${stage}`),
  },
];

test.each(LISTS)('$list opens at the next stage', async ({ list, opens, stages, solve }) => {
  const game = await enterHub();
  game.registry.mgrRoleHouseStage.setCinemaFinished();
  const ids = stages(game);
  for (const stage of ids.slice(0, -1)) solve(game, stage);
  game.openPanel(list);
  game.run(1);
  const isEntry = ({ node, path }: Target) => /scroll|list/i.test(path.slice(list.length)) && node.hasListener('click');
  const [last] = game.targets
    .filter(isEntry)
    .sort((one, other) => other.place.y - one.place.y || other.place.x - one.place.x);
  game.tapAt(last!.place.x, last!.place.y);
  game.waitFor(opens, 20);
  const { context } = game.view<{ readonly context: { readonly stageId: string | number } }>(opens);
  expect(context.stageId).toBe(ids.at(-1));
});

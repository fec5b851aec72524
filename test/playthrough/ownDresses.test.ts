/** The player changes between dresses that she has painted herself. */
import { expect, test } from 'vitest';
import type { PartId } from '../../src/contracts/rows';
import { ROOM_TYPE } from '../../src/contracts/shared';
import { DAY } from '../../src/core/tools/seconds';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import type { PanelDIYWardrobe } from '../../src/features/craft/tailor/wardrobe/PanelDIYWardrobe';
import { FAILED_LOAD } from '../../tools/ErrorLog';
import { Game } from './Game';
import { dollsIn } from './herClothes';
import { findOpen } from './onScreen';
import { paintDresses } from './ownDress';
import { Room } from './Room';
import { enterHub } from './services';

/** How many times she changes, and how much the textures may differ then, in megabytes. */
const CHANGES = 12;
const MARGIN = 10;

/** Which dress the doll on a screen wears, and whose paint it shows. */
function lookOf(game: Game, panel: string) {
  const doll = dollsIn(findOpen(game, panel)!.resNode).find((each) => each.getPartByType(PART_TYPE.dress))!;
  const { partId, views } = doll.getPartByType(PART_TYPE.dress)!;
  const cloth = views.flatMap(({ model }) => model?.sharedMaterials ?? []);
  const paints = cloth.map((each) => ('paintLayer1Texture' in each ? each.paintLayer1Texture : null));
  const shown = paints.find((paint) => paint && !paint.destroyed);
  const painted = Object.entries(game.registry.mgrDIY.cacheMaterials);
  const owner = painted.find(([, { paintLayer1Texture, destroyed }]) => !destroyed && paintLayer1Texture === shown);
  return { worn: partId, paint: shown && owner?.[0] };
}

/** Opens the screens on which she changes, and returns how. */
const SCREENS: Record<string, (game: Game, dresses: readonly PartId[]) => (partId: PartId) => void> = {
  PanelMain: (game) => (partId) => game.registry.mgrPart.setWearPart(partId),
  PanelDIYWardrobe: (game, dresses) => {
    game.registry.mgrAlert.openGameLoading('PanelDIYWardrobe');
    game.waitFor('PanelDIYWardrobe', 20);
    game.run(3);
    const { scrollView } = game.view<PanelDIYWardrobe>('PanelDIYWardrobe');
    return (partId) => game.tap(scrollView.getItem(dresses.indexOf(partId))!.resNode);
  },
  PanelRoom: (game) => {
    game.registry.mgrPart.openPanelRoom(ROOM_TYPE.free);
    const room = new Room(game);
    room.openList(PART_TYPE.dress);
    return (partId) => room.tapPart(room.scrollTo((entry) => entry.partId === partId).partId);
  },
};

test.each(Object.keys(SCREENS))(
  'on %s each dress shows its own paint, and those taken off take no memory',
  async (panel) => {
    const game = await enterHub();
    const dresses = paintDresses(game, 2);
    const putOn = SCREENS[panel]!(game, dresses);
    const weights: number[] = [];
    for (let change = 1; change <= CHANGES; change++) {
      const partId = dresses[change % 2]!;
      putOn(partId);
      game.run(3);
      expect(lookOf(game, panel)).toEqual({ worn: partId, paint: partId });
      weights.push(game.playtest.textureMegabytes);
    }
    expect(weights.at(-1)! - weights[1]!).toBeLessThan(MARGIN);
  },
);

test('a colour that does not arrive appears on the dress as soon as it does', async () => {
  const evening = await enterHub();
  const [dress] = paintDresses(evening);
  const game = await Game.startToTitle(evening, DAY, {
    connection: (url) => (/res\/paint\/(?!paint_brush)/.test(url) ? { failure: 0 } : {}),
  });
  game.errors.allow(FAILED_LOAD);
  game.errors.allow(/PaintRecorder.restore DG Error: no picture/);
  game.tap('PanelSplash/cc_bg');
  game.waitFor('PanelMain', 90);
  expect(lookOf(game, 'PanelMain')).toEqual({ worn: dress, paint: undefined });
  game.setConnection(() => ({}));
  game.run(60);
  expect(lookOf(game, 'PanelMain')).toEqual({ worn: dress, paint: dress });
});

test('dresses that cannot be photographed, because a file does not arrive, have their plain icons in lists', async () => {
  const evening = await enterHub();
  const dresses = paintDresses(evening, 2);
  const { db, mgrDIY } = evening.registry;
  const lost = db.get_model_db(mgrDIY.getPartModelId(dresses[1]!)!)!.resPath;
  evening.errors.allow(FAILED_LOAD);
  const game = await enterHub(evening, 60, { connection: (url) => (url.includes(lost) ? { failure: 404 } : {}) });
  game.run(5);
  SCREENS.PanelDIYWardrobe!(game, dresses);
  const { scrollView } = game.view<PanelDIYWardrobe>('PanelDIYWardrobe');
  const shown = dresses.map((_, index) => scrollView.getItem(index)!.icon.children[0]!.texture?.url);
  expect(shown).toEqual(dresses.map((partId) => db.get_item_db(partId)!.icon));
});

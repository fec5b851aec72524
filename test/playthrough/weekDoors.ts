/** How a child finds a game that has no button on the hub: through its poster, or a garment that is won there. */
import type { PanelSuitDetail } from '../../src/avatar/suits/detail/PanelSuitDetail';
import type { PanelSuitType } from '../../src/avatar/suits/list/PanelSuitType';
import type { HotActivityItem } from '../../src/features/events/hot/HotActivityItem';
import type { PanelHotActivity } from '../../src/features/events/hot/PanelHotActivity';
import type { JumpId } from '../../src/tables/codes';
import type { Game } from './Game';
import { press, tapEntry } from './presses';
import { declineLottery } from './services';

interface Album extends Pick<PanelSuitType, 'scrollView'> {
  readonly suitIds: readonly string[];
}

/** Scrolls through the activities to the one that leads there, and follows it. */
export function followPoster(game: Game, jump: JumpId) {
  press(game, 'PanelMain/cc_buttonHotActivity');
  game.waitFor('PanelHotActivity');
  const { db } = game.registry;
  const { scrollView } = game.view<PanelHotActivity>('PanelHotActivity');
  const rows = db.get_hot_activity_db_map();
  const place = db.cop.hot_activity_list_v2.flatMap((id) => rows[id] ?? []).findIndex(({ jumpId }) => jumpId === jump);
  if (place < 0) throw new Error(`No poster leads to the jump ${jump}`);
  scrollView.centerTo(place);
  game.run(1);
  game.tap((scrollView.getItem(place) as HotActivityItem).buttonGo.node);
}

/**
 * Looks in the album for a garment that only this source gives, and goes there. If several suits have one, `turn`
 * chooses the suit.
 */
export function followGarment(game: Game, source: number, turn = 0) {
  const { db, mgrSuit, PartGetter } = game.registry;
  const comesFromThere = (id: string) => game.count(id) === 0 && PartGetter.getPartJumpType(id) === source;
  const suits = mgrSuit.getAllSuits().filter((id) => db.get_suit_db(id)!.parts.some(comesFromThere));
  const suitId = suits[turn % suits.length];
  if (!suitId) throw new Error(`No garment leads to the source ${source}`);

  press(game, 'PanelMain/cc_buttonSuit', 'PanelCollectMain/cc_buttonSuit');
  game.waitFor('PanelSuitType', 20);
  const album = game.view<Album>('PanelSuitType');
  tapEntry(game, album.scrollView, album.suitIds.indexOf(suitId));
  game.waitFor('PanelSuitDetail', 20);
  declineLottery(game);
  const { reuseScrollParts } = game.view<PanelSuitDetail>('PanelSuitDetail');
  tapEntry(game, reuseScrollParts, db.get_suit_db(suitId)!.parts.findIndex(comesFromThere));
  press(game, 'PanelSuitDetail/cc_buttonGo');
}

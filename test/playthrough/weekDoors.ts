/** How a child finds a game that has no button on the hub: through a quest, a poster, a garment or a character. */
import { DEFAULT_PART_SOURCES } from '../../src/avatar/sources/contractSources';
import type { PanelSuitDetail } from '../../src/avatar/suits/detail/PanelSuitDetail';
import type { PanelSuitType } from '../../src/avatar/suits/list/PanelSuitType';
import type { ContractIdx, PartId, SuitId } from '../../src/contracts/rows';
import type { HotActivityItem } from '../../src/features/events/hot/HotActivityItem';
import type { PanelHotActivity } from '../../src/features/events/hot/PanelHotActivity';
import type { JumpId } from '../../src/tables/codes';
import type { Game } from './Game';
import { press, tapEntry } from './presses';
import { declineLottery } from './services';

interface Album extends Pick<PanelSuitType, 'scrollView'> {
  readonly suitIds: readonly string[];
}

const placeOfPoster = ({ registry: { db } }: Game, jump: JumpId) =>
  db.cop.hot_activity_list_v2.findIndex((id) => id && db.get_hot_activity_db_map()[id]?.jumpId === jump);

/** Scrolls through the activities to the one that leads there, and follows it. */
export function followPoster(game: Game, jump: JumpId) {
  press(game, 'PanelMain/cc_buttonHotActivity');
  game.waitFor('PanelHotActivity');
  const { scrollView } = game.view<PanelHotActivity>('PanelHotActivity');
  const place = placeOfPoster(game, jump);
  scrollView.centerTo(place);
  game.run(1);
  game.tap((scrollView.getItem(place) as HotActivityItem).buttonGo.node);
}

/** Tells whether the player lacks a garment that only this source gives. */
const isMissingFrom = (game: Game, source: number) => (id: PartId) =>
  game.count(id) === 0 && game.registry.PartGetter.getPartJumpType(id) === source;
function suitsWithPartsFrom(game: Game, source: number): readonly SuitId[] {
  const { db, mgrSuit } = game.registry;
  return mgrSuit.getAllSuits().filter((id) => db.get_suit_db(id)!.parts.some(isMissingFrom(game, source)));
}

/**
 * Looks in the album for a garment that only this source gives, and goes there. If several suits have one, `turn`
 * chooses the suit.
 */
export function followGarment(game: Game, source: number, turn = 0) {
  const { db } = game.registry;
  const suits = suitsWithPartsFrom(game, source);
  const suitId = suits[turn % suits.length];
  if (!suitId) throw new Error(`No garment leads to the source ${source}`);

  press(game, 'PanelMain/cc_buttonSuit', 'PanelCollectMain/cc_buttonSuit');
  game.waitFor('PanelSuitType', 20);
  const album = game.view<Album>('PanelSuitType');
  tapEntry(game, album.scrollView, album.suitIds.indexOf(suitId));
  game.waitFor('PanelSuitDetail', 20);
  declineLottery(game);
  const { reuseScrollParts } = game.view<PanelSuitDetail>('PanelSuitDetail');
  tapEntry(game, reuseScrollParts, db.get_suit_db(suitId)!.parts.findIndex(isMissingFrom(game, source)));
  press(game, 'PanelSuitDetail/cc_buttonGo');
}

const clothesOf = (roleIdx: ContractIdx) => DEFAULT_PART_SOURCES.find((source) => source.roleIdx === roleIdx)!.code;
/** Finds the clothes of a character in the album, and goes through her page to the game that gives her pieces. */
function followCharacter(game: Game, roleIdx: ContractIdx) {
  followGarment(game, clothesOf(roleIdx));
  press(game, 'PanelDialog/cc_buttonYes', 'PanelCollectRoleDetail/cc_buttonEntry', 'PanelCollectRoleGet/cc_buttonGo');
}

/** What leads to a game, though not always: quests end, and garments and characters are won. */
interface Ways {
  /** The names of the main quests. */
  readonly quests?: readonly string[];
  readonly poster?: JumpId;
  /** The source of the garments that are won there. */
  readonly garments?: number;
  readonly character?: ContractIdx;
}
/** Goes to a game by the first of these ways that is open today. */
export function findGame(game: Game, { quests = [], poster, garments, character }: Ways) {
  const isOpen = (source: number | undefined) => source !== undefined && suitsWithPartsFrom(game, source).length > 0;
  if (quests.includes(game.playtest.textOf('PanelMain/cc_mainQuestTitle'))) {
    press(game, 'PanelMain/cc_buttonMainQuest');
  } else if (poster && placeOfPoster(game, poster) >= 0) followPoster(game, poster);
  else if (garments && isOpen(garments)) followGarment(game, garments);
  else if (character && !game.registry.mgrGame.isContractUnlock(character) && isOpen(clothesOf(character))) {
    followCharacter(game, character);
  } else throw new Error('No quest, poster, garment or character leads there any more');
}

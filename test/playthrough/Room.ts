/** The makeup room, used by a child. */
import type { PartId, PartType } from '../../src/contracts/rows';
import type { RoomPartItem } from '../../src/room/menu/RoomPartItem';
import type { PanelRoom } from '../../src/room/PanelRoom';
import type { Game } from './Game';
import { press, tapEntry } from './presses';
import { declineLottery } from './services';

/** A list shows at least this many parts on each side of its middle. */
const SEEN_AT_ONCE = 3;

/** Finishes the outfit in the room, and confirms this. */
export const handIn = (game: Game) => press(game, 'PanelRoom/cc_btnOk', 'PanelDialog/cc_buttonYes');

export class Room {
  private readonly panel: PanelRoom;

  /** Waits until the room is open. */
  constructor(private readonly game: Game) {
    game.until(() => game.panels.includes('PanelRoom'), 20);
    game.run(2);
    declineLottery(game);
    this.panel = game.view<PanelRoom>('PanelRoom');
  }

  /** The types of the visible tabs, in ascending order. */
  get tabs(): PartType[] {
    const types: PartType[] = [];
    this.panel.scrollMenu.foreachItems((item) => {
      if (item?.enable) types.push(item.partType);
    });
    return types.sort((one, other) => one - other);
  }
  get listCount(): number {
    return this.panel.scrollMenu.getItemCount();
  }
  /** Opens a list by the place of its tab. As long as the tabs are in the order of their types, that is the type. */
  openList(index: number) {
    tapEntry(this.game, this.panel.scrollMenu, index);
  }
  private get entries(): RoomPartItem[] {
    const entries: RoomPartItem[] = [];
    this.panel.scrollPart.foreachItems((item) => {
      if (item?.enable) entries.push(item);
    });
    return entries;
  }
  /** The entries of the list that can be tapped. */
  get list(): RoomPartItem[] {
    return this.entries.filter(({ node }) => this.game.placeOf(node));
  }
  /** Scrolls the list until it shows such a part, if there is one. */
  lookFor(isWanted: (entry: RoomPartItem) => boolean): RoomPartItem | undefined {
    const { scrollPart } = this.panel;
    for (let index = 0; index < scrollPart.getItemCount(); index += SEEN_AT_ONCE) {
      if (index > 0) scrollPart.centerTo(index);
      this.game.run(0.1);
      const entry = this.list.find(isWanted);
      if (entry) return entry;
    }
    return undefined;
  }
  /** The player's favourite among the parts of the list that may be worn. They come first. */
  favourite(worthOf: (entry: RoomPartItem) => number): PartId | undefined {
    const worths = new Map<PartId, number>();
    this.lookFor((entry) => {
      const { owned, bTryStage } = entry.menu.data;
      if (owned || bTryStage) worths.set(entry.partId, worthOf(entry));
      return !owned && !bTryStage;
    });
    const [best] = [...worths].sort(([, one], [, other]) => other - one);
    return best?.[0];
  }
  scrollTo(isWanted: (entry: RoomPartItem) => boolean): RoomPartItem {
    const entry = this.lookFor(isWanted);
    if (!entry) throw new Error('There is no such part in the list');
    return entry;
  }
  /** The parts that the list marks as worn. */
  get worn(): PartId[] {
    return this.entries.filter(({ used }) => used.visible).map(({ partId }) => partId);
  }
  /** Taps a part, and waits until the doll has shown whether she likes it. */
  tapPart(partId: PartId) {
    const item = this.list.find((one) => one.partId === partId);
    if (!item) throw new Error(`${partId} is not visible`);
    this.game.tap(item.node);
    this.game.run(1);
  }

  /** The stars on the score bar, from 1 to 4. */
  get stars() {
    return Number(/\d/.exec(this.panel.barScore.skin)?.[0]);
  }
}

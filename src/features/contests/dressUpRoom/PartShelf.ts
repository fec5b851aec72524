import { sort_db_by_order } from '../../../core/tools/lists';
import { Mathf } from '../../../core/tools/Mathf';
import { db } from '../../../data/tables/db';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { DRESS_UP_ROOM_PART_TYPE, type DressUpRoomPartRow, type RoomPartTypeId } from '../../../tables/dress-up-room';
import type { ReuseScrollList } from '../../../ui/components/ReuseScrollList';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { DressUpRoomPartItem, type PartOffer } from './DressUpRoomPartItem';
import { DressUpRoomPartTypeItem } from './DressUpRoomPartTypeItem';
import { mgrDressUpRoom } from './mgrDressUpRoom';

export const TRIAL_AD = 'try_dress_up_room_part';
/** How many percent of the locked parts an ad can lend. */
const LENT = 70;

interface Options {
  readonly listType: ReuseScrollList<DressUpRoomPartTypeItem>;
  readonly listPart: ReuseScrollList<DressUpRoomPartItem>;
  /** Whether the ad that lends parts may be offered. */
  readonly hasAd: boolean;
  isUsed(partId: string): boolean;
  /** Runs when a part is tapped. `isLent` says whether its ad mark is visible. */
  onPart(part: Readonly<DressUpRoomPartRow>, isLent: boolean): void;
  onType(): void;
}

/** The parts of one type, and the ids of those that an ad can lend. */
interface Shelf {
  readonly parts: readonly Readonly<DressUpRoomPartRow>[];
  readonly lent: ReadonlySet<string>;
}

/** The two lists of the editor: the types, and the parts of one type. */
export class PartShelf {
  selectedType: RoomPartTypeId | null = null;
  /** The parts that ads have lent while the room is furnished this time. */
  private tryParts = new Set<string>();
  /** For each type, what is drawn once per visit: the order of its parts, and which ones an ad can lend. */
  private readonly shelves = new Map<RoomPartTypeId, Shelf>();
  private readonly types = Object.values(db.get_dress_up_room_part_type_db_map()).sort(sort_db_by_order);

  constructor(private readonly options: Options) {
    const { listType, listPart } = options;
    listType.onItemCreate = () =>
      fadeInEntry(new DressUpRoomPartTypeItem({ fOnClickType: (type) => this.selectType(type) }));
    listType.onItemChange = (item, index) => {
      const row = this.types[index]!;
      item.refreshItem(row, row.id === this.selectedType);
    };
    listPart.onItemCreate = () => fadeInEntry(new DressUpRoomPartItem({ fOnClickPart: options.onPart }));
    listPart.onItemChange = (item, index) => {
      const part = this.shelf?.parts[index];
      if (part) item.refreshItem(part, this.offerOf(part.id));
    };
  }

  /** Starts to furnish with the parts that were already lent for it, and shows the furniture. */
  open(lent: readonly string[]) {
    this.tryParts = new Set(lent);
    this.selectedType = null;
    this.selectType(DRESS_UP_ROOM_PART_TYPE.FURNITURE);
  }
  private selectType(type: RoomPartTypeId) {
    if (type === this.selectedType) return;
    this.selectedType = type;
    const { listType, listPart, hasAd, onType } = this.options;
    listType.updateList(this.types.length);
    onType();
    if (!this.shelf) this.shelves.set(type, this.fillShelf(type));
    if (hasAd) mgrAdv.statisVideoShow(TRIAL_AD);
    listPart.updateList(this.shelf?.parts.length, 0);
  }
  private get shelf() {
    return this.selectedType === null ? undefined : this.shelves.get(this.selectedType);
  }
  private fillShelf(type: RoomPartTypeId): Shelf {
    const parts = Object.values(db.get_dress_up_room_part_db_map()).filter((row) => row.type === type);
    const lent = parts.filter(({ id }) => !this.isFree(id) && Mathf.randomEnable(LENT));
    Mathf.shuffle(parts);
    return { parts, lent: new Set(lent.map(({ id }) => id)) };
  }
  private offerOf(partId: string): PartOffer {
    if (this.options.isUsed(partId)) return 'used';
    if (this.isFree(partId)) return 'free';
    // On a day without ads, the player can buy every part.
    return this.shelf?.lent.has(partId) && mgrAdv.getActive(TRIAL_AD) ? 'forAd' : 'forSale';
  }
  /** Whether the player owns the part, or it was lent this time. */
  isFree(partId: string) {
    return mgrDressUpRoom.isPartUnlocked(partId) || this.tryParts.has(partId);
  }

  get lent(): string[] {
    return [...this.tryParts];
  }
  lend(partId: string) {
    this.tryParts.add(partId);
    this.refresh();
  }
  /** Draws the parts again, without scrolling. */
  refresh() {
    this.options.listPart.updateItems();
  }
}

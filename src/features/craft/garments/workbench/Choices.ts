import type { AdPoints } from '../../../../contracts/ads';
import { randomOne } from '../../../../core/tools/picks';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import type { ReuseScrollList } from '../../../../ui/components/ReuseScrollList';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import { mgrDIY } from '../mgrDIY';
import type { CustomDIYPart } from './CustomDIYPart';

interface Thing {
  readonly id: number;
  readonly icon: string;
  readonly bNew?: boolean;
}

/** What one step has to offer, and what the player has taken of it. */
export class Choices<Row extends Thing> {
  rows: readonly Readonly<Row>[] = [];
  selected: Readonly<Row> | null = null;
  /** All that was put on the garment, with repeats. */
  used: number[] = [];
  /** This one may be used here, though it is locked. */
  private freeId: number | null = null;
  private list: ReuseScrollList<CustomDIYPart<Row>> | null = null;
  /** The step is over, so what is missing now was missed. */
  isOut = false;

  constructor(
    readonly table: () => Readonly<Record<string, Readonly<Row>>>,
    /** The word under which an ad names the thing. */
    readonly word: keyof AdPoints['unlock_diy_part'],
  ) {}

  /** Lists what is unlocked, and of the rest what `isOffered` allows. New things come first. */
  open(isOffered: (row: Readonly<Row>) => boolean) {
    const all = Object.values(this.table());
    const rows = all.filter((row) => mgrDIY.isPartUnlocked(row.id) || isOffered(row));
    this.rows = [...rows.filter(({ bNew }) => bNew), ...rows.filter(({ bNew }) => !bNew)];
    this.freeId = randomOne(all.filter(({ id }) => !mgrDIY.isPartUnlocked(id)))?.id ?? null;
  }
  /** Lists locked things only while ads can unlock them. */
  openForAds() {
    const isAdOpen = mgrAdv.checkActive('unlock_diy_part');
    this.open(() => isAdOpen);
  }
  get firstUnlocked(): Readonly<Row> | undefined {
    return this.rows.find(({ id }) => mgrDIY.isPartUnlocked(id)) ?? this.rows[0];
  }
  isFree(id: number) {
    return id === this.freeId && !mgrDIY.isPartUnlocked(id);
  }

  /** Fills the list of the step. */
  fill(list: ReuseScrollList<CustomDIYPart<Row>>, create: () => CustomDIYPart<Row>) {
    this.list = list;
    list.onItemCreate = () => fadeInEntry(create());
    list.onItemChange = (item, index) => {
      const row = this.rows[index]!;
      item.refreshItem(row, row.id === this.selected?.id, this.isFree(row.id));
    };
    list.updateList(this.rows.length, 0);
  }
  refreshList() {
    this.list?.updateItems();
  }
  /** Takes a thing. */
  select(row: Readonly<Row>) {
    this.selected = row;
    this.refreshList();
  }
}

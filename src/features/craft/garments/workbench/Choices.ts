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

/** What a step offers, and what the player has chosen. */
export class Choices<Row extends Thing> {
  rows: readonly Readonly<Row>[] = [];
  selected: Readonly<Row> | null = null;
  /** Everything that was put on the garment, with repeats. */
  used: number[] = [];
  /** The one thing that can be used here although it is locked. */
  private freeId: number | null = null;
  private list: ReuseScrollList<CustomDIYPart<Row>> | null = null;
  /** Whether the step is over. What the customer wished for in it can no longer be chosen. */
  isOut = false;

  constructor(
    readonly table: () => Readonly<Record<string, Readonly<Row>>>,
    /** What the parameters of the ad call this kind of thing. */
    readonly word: keyof AdPoints['unlock_diy_part'],
  ) {}

  /** Lists the unlocked things, and those of the others that `isOffered` accepts. New things come first. */
  open(isOffered: (row: Readonly<Row>) => boolean) {
    const all = Object.values(this.table());
    const rows = all.filter((row) => mgrDIY.isPartUnlocked(row.id) || isOffered(row));
    this.rows = [...rows.filter(({ bNew }) => bNew), ...rows.filter(({ bNew }) => !bNew)];
    this.freeId = randomOne(all.filter(({ id }) => !mgrDIY.isPartUnlocked(id)))?.id ?? null;
  }
  /** Lists locked things only while an ad can unlock them. */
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

  /** Fills the list of the step. What the customer wishes for is in view. */
  fill(list: ReuseScrollList<CustomDIYPart<Row>>, create: () => CustomDIYPart<Row>, wish?: Readonly<Row>) {
    this.list = list;
    list.onItemCreate = () => fadeInEntry(create());
    list.onItemChange = (item, index) => {
      const row = this.rows[index]!;
      item.refreshItem(row, row.id === this.selected?.id, this.isFree(row.id));
    };
    list.updateList(this.rows.length, 0);
    list.centerTo(this.rows.findIndex(({ id }) => id === wish?.id));
  }
  refreshList() {
    this.list?.updateItems();
  }
  select(row: Readonly<Row>) {
    this.selected = row;
    this.refreshList();
  }
}

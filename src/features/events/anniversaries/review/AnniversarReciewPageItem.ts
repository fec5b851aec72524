/*
 * Fills one page with history entries and passes its own context on to them, so that they can ask
 * the review manager about the player's answers. The owner supplies the entries through `fill`,
 * and the list then fetches them by index.
 */
import { ViewBase } from '../../../../ui/base/ViewBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import type { ReviewEntry, ReviewManager } from '../ReviewManager';
import { AnniversarReviewIItem } from './AnniversarReviewIItem';

const NODES = { cc_listEntries: listOf<AnniversarReviewIItem>() } as const;

/** A page of the review: up to three entries of the game's history. */
export class AnniversarReciewPageItem extends withNodes(ViewBase<typeof ReviewManager>, NODES) {
  private entries: readonly ReviewEntry[] = [];

  override onCreateComplete() {
    const { listEntries } = this;
    listEntries.onItemCreate = () => fadeInEntry(new AnniversarReviewIItem(this.context));
    // The index counts within this page. It puts even entries on the left and odd ones on the
    // right, and delays their entrance: 0.5 seconds for index 0, 1.5 for index 2.
    listEntries.onItemChange = (item, index) => item.fill(this.entries[index]!, index);
  }

  fill(entries: readonly ReviewEntry[]) {
    this.callIfLoaded(() => {
      // Must be set before the list is updated, because `onItemChange` reads the entries from
      // here.
      this.entries = entries;
      this.listEntries.updateList(entries.length, 0);
    });
  }
}

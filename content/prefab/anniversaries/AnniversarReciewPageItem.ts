/** A page of the anniversary's review: three steps on the way. */
import { box, list } from '../../kit';
import { ENTRY, PAGE } from '../../ui/anniversaries/review';

export default box(PAGE, [
  // The finger moves the whole list, not one page.
  list('listEntries', PAGE.height, { cell: ENTRY, mouseEnabled: false }),
]);

/*
 * Fills one list entry with the name and picture from a character's contract row, and marks
 * whether she is unlocked.
 */
import type { ContractIdx } from '../../../contracts/rows';
import { isCharacter } from '../../../data/tables/characters';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = { cc_textName: 'Label', cc_imageBg: 'Sprite', cc_owned: 'Sprite' } as const;

/** A character whom the fate test can find. */
export class preDestinationItem extends withNodes(ViewBase<void>, NODES) {
  refreshItem(contractIdx: ContractIdx) {
    this.callIfLoaded(() => {
      // The row must exist: for an unknown index, reading its name would throw.
      const row = db.get_role_contract_db(contractIdx)!;
      this.textName.text = row.name;
      this.imageBg.loadImage(row.contractImage);
      // Rows that isCharacter rejects never get the mark, even if their contract is unlocked.
      this.owned.visible = isCharacter(row) && mgrGame.isContractUnlock(contractIdx);
    });
  }
}

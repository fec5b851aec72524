import type { ContractIdx } from '../../../contracts/rows';
import { callCharacter, clearDialog } from '../../../hub/game/callCharacter';
import type { Sprite } from '../../../platform';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { stress } from '../../../ui/widgets/inks';
import { SimpleRichText } from '../../../ui/widgets/SimpleRichText';

/** A dialog that shows how close the player is to a character from school. At the end she is called from here. */
export abstract class ClassmatePanel<Context> extends PanelBase3D<Context> {
  protected abstract readonly role: ContractIdx;
  private isCalling = false;

  /** While a scene plays in front of the dialog, its buttons do nothing. */
  protected override get takesTaps() {
    return super.takesTaps && !this.isCalling;
  }

  /** Writes a short text in which every second piece is emphasised. */
  protected write(place: Sprite, ...pieces: readonly string[]) {
    const look = { align: 'center', strokeColor: '#ffffff', lineHeight: 6 } as const;
    place.addChild(new SimpleRichText(stress(24, ...pieces), look));
  }

  /** Clears the dialog away for a scene that plays in front of it. */
  protected makeRoom() {
    this.isCalling = true;
    clearDialog(this);
  }
  /** Starts the ceremony, which ends on the hub. */
  protected call() {
    if (!this.takesTaps) return;
    this.makeRoom();
    callCharacter(this, this.role);
  }
}

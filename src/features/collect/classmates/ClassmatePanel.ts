import type { ContractIdx } from '../../../contracts/rows';
import { PROP, tween } from '../../../core/motion/tween';
import { callCharacter } from '../../../hub/game/callCharacter';
import type { Sprite } from '../../../platform';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { stress } from '../../../ui/widgets/inks';
import { SimpleRichText } from '../../../ui/widgets/SimpleRichText';

/** Seconds of each step in which a new chip blinks. */
const BLINK = 0.2;
const BLINKS = 3;
const FADE = 0.1;

const NODES = { cc_mask: 'Sprite', cc_bg: 'Sprite', cc_buttonClose: 'UIButton' } as const;

/** A dialog that shows how near the player is to somebody from school, and from which she is called at last. */
export abstract class ClassmatePanel<Context> extends withNodes(PanelBase3D, NODES)<Context> {
  override openAndCloseAnimEnabled = true;
  protected abstract readonly role: ContractIdx;
  private isCalling = false;

  /** A scene plays, or the panel is closing: its buttons have done their work. */
  protected get isBusy() {
    return this.isCalling || this.isClosing;
  }

  protected showChips(chips: readonly Sprite[], count: number) {
    for (const [index, chip] of chips.entries()) chip.visible = index < count;
  }
  protected blink(chip: Sprite | undefined) {
    if (!chip) return;
    Object.assign(chip, PROP.ALPHA1, { visible: true });
    const once = tween<Sprite>().to(BLINK, PROP.ALPHA0).delay(BLINK).to(BLINK, PROP.ALPHA1);
    tween(chip, true).repeat(BLINKS, once).start();
  }
  /** Writes a few words, of which every other piece matters. */
  protected write(place: Sprite, ...pieces: readonly string[]) {
    const text = new SimpleRichText();
    Object.assign(text, { align: 'center', strokeColor: '#ffffff', lineHeight: 6 });
    text.text = stress(24, ...pieces);
    place.addChild(text);
  }

  /** Makes room for a scene that plays in front of the dialog. */
  protected makeRoom() {
    this.isCalling = true;
    tween(this.mask).to(FADE, PROP.ALPHA0).hide().start();
    this.bg.visible = false;
    this.buttonClose.node.visible = false;
  }
  /** The ceremony begins. It ends on the hub. */
  protected call() {
    if (this.isCalling || this.isClosing) return;
    this.makeRoom();
    callCharacter(this, this.role);
  }
  on_click_buttonClose() {
    this.close();
  }
}

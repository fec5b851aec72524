/*
 * Connects a box with five chip places to a ChipOffer, which decides the price, the buttons and
 * the payment. Clicks are passed on to the offer; when the player agrees to call the character,
 * the offer calls back into playContractAnim, which clears the dialog and starts the ceremony. A
 * subclass supplies the terms: the character, the ad, the words and the prices.
 */
import type { EffectId } from '../../contracts/rows';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../ui/base/withNodes';
import { callCharacter, clearDialog } from '../game/callCharacter';
import { ChipOffer, type ChipTerms } from './ChipOffer';

/** The glitter around the dialog. */
const FRAME: EffectId = 'eff_ui_qy_bk';

/**
 * These numbers name the nodes and, in the same order, the places that fill up as chips arrive.
 */
const CHIPS = [1, 2, 3, 4, 5] as const;
const NODES = {
  cc_nodeAll: 'Sprite',
  ...numbered('cc_spriteChip', CHIPS, 'Sprite'),
  cc_spriteChipAdd: 'Sprite',
  cc_labelSuc: 'Label',
  cc_buttonAdd: 'UIButton',
  cc_labelDiamondCount: 'Label',
  cc_buttonAddAd: 'UIButton',
  cc_buttonSure: 'UIButton',
  cc_buttonContract: 'UIButton',
} as const;

/**
 * Offers the chips of a character who belongs to one game. Games that bring chips for the collection show a
 * `ChipBoardPanel` instead.
 */
export abstract class ChipOfferPanel<Context> extends withNodes(PanelBase3D, NODES)<Context> {
  override panelStyle = PANEL_STYLE.overlay;
  /** Whether the dialog glitters. */
  protected readonly hasFrame: boolean = false;

  private offer!: ChipOffer;

  constructor(
    context: Context,
    private readonly terms: ChipTerms,
  ) {
    super(context);
  }

  override buildUi() {
    const places = CHIPS.map((chip) => this[`spriteChip${chip}`]);
    this.offer = this.own(new ChipOffer(this, places, this.terms, () => this.playContractAnim()));
    this.offer.open();
    // open() has just set the price, which is 0 before, so the label must be filled after it.
    this.labelDiamondCount.text = `${this.offer.price}`;
  }
  override onOpenComplete() {
    super.onOpenComplete();
    if (this.hasFrame) this.playEffectOn(FRAME, this.nodeAll);
  }

  on_click_buttonAdd() {
    this.offer.buy();
  }
  on_click_buttonAddAd() {
    this.offer.playAd();
  }
  on_click_buttonContract() {
    this.offer.askForContract();
  }
  /** The ceremony ends on the hub. */
  protected playContractAnim() {
    this.removeEffect(FRAME);
    clearDialog(this);
    callCharacter(this, this.terms.role);
  }

  on_click_buttonSure() {
    this.close();
  }
}

import type { AdPoint } from '../../../contracts/ads';
import type { ContractIdx, ItemId } from '../../../contracts/rows';
import { OPTION, PROP, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { models } from '../../../data/models/models';
import { callCharacter } from '../../../hub/game/callCharacter';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';

const CHIPS = 5;
const LIGHT = '132';

export interface ChipOffer {
  readonly role: ContractIdx;
  readonly chip: ItemId;
  readonly ad: AdPoint;
  /** What she says while she can be won, after a new chip, and once all have come. */
  readonly words: Readonly<Record<'stay' | 'nextTime' | 'contract', string>>;
  /** Diamonds for the next chip. */
  readonly priceOf: (chips: number) => number;
}

const NODES = {
  cc_nodeAll: 'Sprite',
  cc_spriteChip1: 'Sprite',
  cc_spriteChip2: 'Sprite',
  cc_spriteChip3: 'Sprite',
  cc_spriteChip4: 'Sprite',
  cc_spriteChip5: 'Sprite',
  cc_spriteChipAdd: 'Sprite',
  cc_labelSuc: 'Label',
  cc_buttonAdd: 'UIButton',
  cc_labelDiamondCount: 'Label',
  cc_buttonAddAd: 'UIButton',
  cc_spriteAddAd: 'Sprite',
  cc_buttonSure: 'UIButton',
  cc_buttonContract: 'UIButton',
  cc_buttonClose: 'UIButton',
} as const;

/**
 * After a won game the player may get one more chip of a character, for diamonds or an ad. Who has all five can call her.
 */
export abstract class ChipOfferPanel<Context> extends withNodes(PanelBase3D, NODES)<Context> {
  override panelStyle = PANEL_STYLE.overlay;
  override openAndCloseAnimEnabled = true;

  private diamondCount = 0;
  private readonly ad: AskedAd<AdPoint>;
  /** A chip flies to its place, or has come. There is only one for each show. */
  private hasAdded = false;
  private isCalling = false;

  constructor(
    context: Context,
    private readonly offer: ChipOffer,
  ) {
    super(context);
    this.ad = new AskedAd(offer.ad, () => this.addChip());
  }

  private get chipCount() {
    return models.mItem.getItemCount(this.offer.chip);
  }
  private get chips() {
    return [this.spriteChip1, this.spriteChip2, this.spriteChip3, this.spriteChip4, this.spriteChip5];
  }

  override buildUi() {
    const { chipCount } = this;
    this.chips.forEach((chip, index) => {
      chip.visible = index < chipCount;
    });
    this.spriteChipAdd.visible = false;
    this.diamondCount = this.offer.priceOf(chipCount);
    this.labelDiamondCount.text = `${this.diamondCount}`;
    mgrAdv.setAdFlag(this.spriteAddAd);
    if (chipCount >= CHIPS) this.showResult();
    else this.offerChip();
  }
  private offerChip() {
    const { words, ad } = this.offer;
    this.labelSuc.text = words.stay;
    const hasAd = mgrAdv.checkActive(ad);
    if (hasAd) mgrAdv.statisVideoShow(ad);
    this.showButtons({ canAdd: true, hasAd });
  }
  /** No more chips today: all that is left is to say goodbye, or to call her. */
  private showResult() {
    const { words } = this.offer;
    const canCall = this.chipCount >= CHIPS;
    this.labelSuc.text = canCall ? words.contract : words.nextTime;
    this.showButtons({ canCall, canLeave: !canCall });
  }
  private showButtons({ canAdd = false, hasAd = false, canLeave = false, canCall = false }) {
    this.buttonAdd.node.visible = canAdd;
    this.buttonAddAd.node.visible = hasAd;
    this.buttonSure.node.visible = canLeave;
    this.buttonContract.node.visible = canCall;
  }
  on_click_buttonAdd() {
    if (this.hasAdded || this.isClosing) return;
    if (models.mItem.subItem(CURRENCY.diamond, this.diamondCount)) this.addChip();
    else mgrAlert.alertNotEnough(CURRENCY.diamond);
  }
  on_click_buttonAddAd() {
    if (!this.hasAdded && !this.isClosing) this.ad.play();
  }

  /** A chip is paid. It is hers also when the panel has closed meanwhile. */
  private addChip() {
    models.mItem.addItem(this.offer.chip, 1);
    if (this.hasAdded || this.isClosing || this.isDisposed) return;
    this.hasAdded = true;
    this.showButtons({});
    const place = this.chips[Math.min(this.chipCount, CHIPS) - 1]!;
    const flying = this.spriteChipAdd;
    Object.assign(flying, PROP.SCALE_ALPHA0, { x: 0, y: -100, visible: true });
    tween(flying)
      .to(1, { scaleX: 3, scaleY: 3, alpha: 1 }, OPTION.BACK_OUT)
      .delay(0.3)
      .to(1, { x: place.x, y: place.y, scaleX: 0.9, scaleY: 0.9 })
      .hide()
      .call(() => {
        if (this.isDisposed || this.isCalling) return;
        place.visible = true;
        this.addEffect(LIGHT).play(this.node2Camera(place), 1, 0.5);
        this.showResult();
      })
      .start();
  }

  on_click_buttonContract() {
    if (this.isCalling || this.isClosing) return;
    this.buttonContract.interactable = false;
    const words =
      mgrGame.contractIndex === this.offer.role
        ? '你的契约仙子就是当前的仙子，要再缔结一次吗？'
        : '你已经和其他仙子缔结了契约，要换仙子吗？';
    const cancel = () => {
      this.buttonContract.interactable = true;
    };
    mgrAlert.alertDialog(words, '提示', () => this.playContractAnim(), cancel);
  }
  /** The ceremony ends on the hub. */
  protected playContractAnim() {
    if (this.isCalling || this.isClosing || this.isDisposed) return;
    this.isCalling = true;
    tween(this.mask).to(0.1, PROP.ALPHA0).hide().start();
    this.nodeAll.visible = false;
    this.buttonClose.node.visible = false;
    callCharacter(this, this.offer.role);
  }

  on_click_buttonSure() {
    this.close();
  }
  on_click_buttonClose() {
    this.close();
  }
  override dispose() {
    this.ad.dispose();
    super.dispose();
  }
}

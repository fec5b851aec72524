import type { AdPoint } from '../../../../contracts/ads';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { Vector3 } from '../../../../platform';
import { fieldOfViewFor } from '../../../../render/camera/fieldOfViewFor';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { mgrBannerInt } from '../../../../services/ads/mgrBannerInt';
import { CURRENCY } from '../../../../tables/items';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { mgrCollect } from '../../mgrCollect';
import { GPet } from '../GPet';
import { mgrPet, nameOfPet } from '../mgrPet';
import { callPet, sendPetAway } from '../visits';

/** What a pet costs in diamonds. */
const PRICE = 150;

const NODES = {
  cc_layoutAd: 'UIHVLayout',
  cc_buttonBuyUnlock: 'UIButton',
  cc_buttonAdvUnlock: 'UIButton',
  cc_nodeBtns: 'Sprite',
  cc_buttonShow: 'UIButton',
  cc_buttonHide: 'UIButton',
} as const;

/** How the pet is shown. */
export interface View {
  readonly fieldOfView: number;
  readonly position: Vector3;
  readonly rotation?: Vector3;
}

/**
 * The page of one pet, shown in 3D. It is unlocked for diamonds or an ad; after that, calling it and sending it home is
 * free.
 */
export abstract class PetUnlockPanel<Context> extends withNodes(PanelBase3D, NODES)<Context | undefined> {
  override panelStyle = PANEL_STYLE.fullScreen;

  protected abstract readonly petId: number;
  /** The statistics events of the buttons. */
  protected abstract report(button: 'buy' | 'ad' | 'bought' | 'watched' | 'show' | 'hide' | 'close'): void;
  protected abstract getView(): View;
  protected abstract startIdle(pet: GPet): void;
  /** Leads back to where the player came from. Returns false if that is the hub. */
  protected abstract tryGoBack(): boolean;

  /** The pet, until the hub takes it over. */
  protected pet: GPet | null = null;
  private readonly ad: AskedAd<AdPoint>;

  constructor(
    private readonly adPoint: AdPoint,
    context?: Context,
  ) {
    super(context);
    this.ad = this.own(new AskedAd(adPoint, () => !this.isUnlocked && this.unlock('watched')));
  }

  protected get isUnlocked() {
    return mgrPet.isPetAdUnlocked(nameOfPet(this.petId));
  }
  protected get isShown() {
    return mgrPet.isShow(nameOfPet(this.petId));
  }
  /** Whether the pet can be unlocked now. */
  protected get isReady() {
    return true;
  }
  /** Whether the banner is also hidden during the films. */
  protected get pausesBanner() {
    return true;
  }

  override buildUi() {
    const { fieldOfView, position, rotation } = this.getView();
    // The first child is the picture behind the pet.
    this.createScene3DBack(1, fieldOfViewFor(fieldOfView), position, rotation);
    this.pet = new GPet(nameOfPet(this.petId));
    this.pet.setParent(this.scene3DBack.root);
    this.startIdle(this.pet);
    this.refreshButtons();
  }
  protected refreshButtons() {
    const { isUnlocked, isShown, adPoint } = this;
    this.layoutAd.node.visible = !isUnlocked && this.isReady;
    this.nodeBtns.visible = isUnlocked;
    this.buttonShow.node.visible = !isShown;
    this.buttonHide.node.visible = isShown;
    if (this.layoutAd.node.visible) this.buttonAdvUnlock.node.visible = mgrAdv.offer(adPoint);
  }

  // An ad that the player asked for on an earlier visit may bring the pet while these buttons are shown.
  on_click_buttonBuyUnlock() {
    this.report('buy');
    if (this.isUnlocked || mgrAlert.pay(CURRENCY.diamond, PRICE)) this.unlock('bought');
  }
  on_click_buttonAdvUnlock() {
    this.report('ad');
    if (this.isUnlocked) this.unlock('watched');
    else this.ad.play();
  }
  private unlock(how: 'bought' | 'watched') {
    this.report(how);
    mgrPet.setPetAdUnlocked(nameOfPet(this.petId));
    whenInFront(this, () => this.call());
  }

  /** The pet arrives in its film, and the hub takes over the model from this page. */
  private call() {
    this.layoutAd.node.visible = this.nodeBtns.visible = false;
    callPet(this.petId, this.makeWay, () => {
      const { pet } = this;
      this.pet = null;
      return pet;
    });
  }
  on_click_buttonShow() {
    this.report('show');
    this.call();
  }
  on_click_buttonHide() {
    this.report('hide');
    sendPetAway(this.petId, this.makeWay);
  }
  private readonly makeWay = () => {
    this.hide();
    if (this.pausesBanner) mgrBannerInt.pauseBanner(this.panelName);
  };

  override on_click_buttonClose() {
    this.report('close');
    if (!this.tryGoBack()) mgrGame.tryEnterMain(this.leave);
  }
  protected get isCollected() {
    return mgrCollect.getCollectPetId() === this.petId;
  }
  protected goToPetPage() {
    mgrAlert.openGameLoading('PanelCollectPetDetail', undefined, this.leave);
  }
  private readonly leave = () => this.close();

  override dispose() {
    this.pet?.dispose();
    super.dispose();
  }
}

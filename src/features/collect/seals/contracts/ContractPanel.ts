import { RoleAvatar } from '../../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../../avatar/parts/mgrPart';
import { byType, partsOfSuit } from '../../../../avatar/parts/outfits';
import { mgrSuit } from '../../../../avatar/suits/mgrSuit';
import type { AdPoint } from '../../../../contracts/ads';
import type { ContractIdx, SuitId } from '../../../../contracts/rows';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { defaultPartsOf, isHuman } from '../../../../data/tables/characters';
import { db } from '../../../../data/tables/db';
import { callCharacter } from '../../../../hub/game/callCharacter';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { backToCollection } from '../../../../hub/wayBack/backToCollection';
import { Vector3 } from '../../../../platform';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import type { FieldsOf } from '../../../../ui/base/withNodes';
import { showCount } from '../../../../ui/helper/showCount';
import { ContractOffer } from '../../contracts/ContractOffer';

export const CONTRACT_PRICE = 100;

const CAMERA = { fieldOfView: 25, place: new Vector3(0.06, 1.4, 5.68), turn: new Vector3(-6, 0, 0) };

/** The nodes of a page that offers a contract for diamonds or an ad. */
export const OFFER_NODES = { cc_nodeContract: 'Box', cc_buttonBuy: 'UIButton', cc_buttonAdv: 'UIButton' } as const;
/** The nodes that show how many parts of the character's suit the player has. */
export const SUIT_NODES = {
  cc_nodeSuit: 'Box',
  cc_labelSuitProgress: 'Label',
  cc_barMaskSuit: 'UIBarMask',
  cc_buttonGet: 'UIButton',
} as const;

/** The page at the end of a long search: a character in her suit waits to be called. */
export abstract class ContractPanel extends PanelBase3D<void> {
  override panelStyle = PANEL_STYLE.fullScreen;
  protected abstract readonly role: ContractIdx;
  protected abstract readonly suit: SuitId;
  protected offer: ContractOffer | null = null;

  /** The character wears her suit. Whatever is missing, such as her eyes, is her own and not the player's. */
  private get outfit() {
    return byType([...defaultPartsOf(this.role), ...partsOfSuit(this.suit)]);
  }
  override addPreloadRes(loader: ResLoader) {
    mgrPart.addPartResList(this.outfit, loader, true);
  }

  /** Puts the character into the scene behind the page. */
  protected init3D() {
    this.createScene3DBack(1, CAMERA.fieldOfView, CAMERA.place, CAMERA.turn);
    const isPerson = isHuman(db.get_role_contract_db(this.role));
    this.scene3DBack.root.addChild(new RoleAvatar(this.outfit, null, isPerson));
  }

  protected makeOffer(
    { nodeContract, buttonBuy, buttonAdv }: FieldsOf<typeof OFFER_NODES>,
    adPoint: AdPoint,
    count?: (way: 'bought' | 'watched') => void,
  ) {
    this.offer = this.own(
      new ContractOffer({
        page: this,
        role: this.role,
        adPoint,
        diamonds: CONTRACT_PRICE,
        node: nodeContract,
        buyButton: buttonBuy,
        adButton: buttonAdv,
        begin: (way) => {
          count?.(way);
          this.call();
        },
      }),
    );
    this.offer.refresh();
  }
  /** Shows how many parts of the character's suit the player has, once the character is unlocked. */
  protected showSuit({ nodeSuit, labelSuitProgress, barMaskSuit }: FieldsOf<typeof SUIT_NODES>) {
    nodeSuit.visible = mgrGame.isContractUnlock(this.role);
    showCount(barMaskSuit, labelSuitProgress, ...mgrSuit.getSuitTypeTitle(this.suit));
  }
  protected call() {
    callCharacter(this, this.role);
  }

  on_click_buttonBuy() {
    this.offer?.buy();
  }
  on_click_buttonAdv() {
    this.offer?.watch();
  }
  /** The suit's page says where each part is won, and leads there. */
  on_click_buttonGet() {
    mgrPart.openPanelSuitDetal(this.suit, () => this.close());
  }
  override on_click_buttonClose() {
    backToCollection(this.role, () => this.close());
  }
}

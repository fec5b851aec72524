import type { CardId, ModelId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import type { ResLoader } from '../../../core/load/ResLoader';
import { tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite, Sprite3D, XY } from '../../../platform';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { growIn } from '../../../ui/effects/entrances';
import { getSelfGlobalPos } from '../../../ui/helper/places';
import { registerTouchEvent } from '../../../ui/helper/taps';
import { CurrencyBar } from '../../../ui/widgets/CurrencyBar';
import { addPackFiles, CardPack, type PackPlace } from './CardPack';

/** Statistics event: the odds were looked up. */
const ODDS = 29011;
/** The camera before which models stand behind the interface. */
export const CAMERA = { fieldOfView: 25, z: 16 };
const CURRENCY_PLACE = { x: -156, y: 22 };
const ENTRANCE = { height: 300, top: 0.3, seconds: 0.3, buttons: 1.2 };

const NODES = {
  cc_nodeLight: 'Sprite',
  cc_topNode: 'Sprite',
  cc_boxTearCard: 'Box',
  cc_nodePos1: 'Sprite',
  cc_nodePos2: 'Sprite',
  cc_buttonClose: 'UIButton',
  cc_buttonRatioTip: 'UIButton',
} as const;

/** A paid pack on its way to the middle. */
interface PaidPack {
  readonly modelId: ModelId;
  readonly cardIds: CardId[];
  readonly scene: Sprite3D;
  readonly from: PackPlace;
  readonly to: PackPlace;
  /** Runs when the player may tear the pack. */
  readonly ready?: Done;
  /** Runs when the pack is torn, before its cards appear. */
  readonly torn?: Done;
  readonly statisticsId?: number;
  /** Runs when the player has seen the cards, and the shop is open again. */
  readonly seen?: Done;
}

/** Where a finger tears the pack, for the guides. */
export const tearingPlaces = (
  panel: { readonly nodePos1: Sprite; readonly nodePos2: Sprite } | null,
): [XY, XY] | null => panel && [getSelfGlobalPos(panel.nodePos1), getSelfGlobalPos(panel.nodePos2)];

/**
 * What both shops of card packs share. A paid pack flies to the middle, where the player tears it open. Until then
 * nothing can be bought, and the screen cannot be left.
 */
export abstract class PackShop extends withNodes(PanelBase3D<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /** True from the choice of a pack until its last card has been seen. */
  protected isOpening = false;
  /** Tears the pack in the middle; null unless it waits for the finger. */
  private tear: Done | null = null;

  override addPreloadRes(loader: ResLoader) {
    addPackFiles(loader);
  }

  protected openShop(backIndex: number) {
    this.createScene3DBack(backIndex, CAMERA.fieldOfView);
    this.camera.transform.localPositionZ = CAMERA.z;
    this.createScene3DEffect(1);
    const currencyBar = this.own(new CurrencyBar());
    currencyBar.setParent(this.topNode);
    currencyBar.setPosition(CURRENCY_PLACE.x, CURRENCY_PLACE.y);
    registerTouchEvent(this.boxTearCard, null, null, () => this.tear?.());
    this.playEntrance();
  }
  private playEntrance() {
    const { height, top, seconds, buttons } = ENTRANCE;
    const { topNode } = this;
    const { y } = topNode;
    topNode.y = y - height;
    tween(topNode).delay(top).to(seconds, { y }).start();
    for (const { node } of [this.buttonClose, this.buttonRatioTip]) {
      growIn(node, { delay: buttons, seconds });
    }
  }

  // Opening a pack.

  protected openPack(paid: PaidPack) {
    this.begin();
    const pack = this.own(new CardPack(paid.modelId, paid.scene));
    pack.fill(paid.cardIds);
    pack.stand(paid.from);
    pack.flyTo(paid.to, () => {
      this.boxTearCard.visible = true;
      this.tear = () => this.tearPack(pack, paid);
      paid.ready?.();
      if (!mgrGuide.isGuiding) mgrGuide.dispatchGuide('ENTER_CARD_OPEN');
    });
  }
  private tearPack(pack: CardPack, { cardIds, torn, statisticsId, seen }: PaidPack) {
    this.tear = null;
    pack.tear(() => {
      torn?.();
      this.showCards(cardIds, seen, statisticsId);
    });
  }
  /** Hides everything but the stage. */
  protected begin() {
    mgrVideoRecorder.startRecordGameVideo();
    this.isOpening = true;
    this.showStage(true);
  }
  protected showCards(cardIds: CardId[], seen?: Done, statisticsId?: number) {
    const finish = () => {
      if (this.isDisposed) return;
      this.showStage(false);
      this.isOpening = false;
      seen?.();
    };
    mgrAlert.openPanelLoading('PanelCardGetResult', { cardIds, statisticsId, fOnClose: finish });
  }
  private showStage(isShown: boolean) {
    this.showGoods(!isShown);
    for (const node of [this.buttonClose.node, this.buttonRatioTip.node, this.topNode]) node.visible = !isShown;
    this.nodeLight.visible = isShown;
    this.boxTearCard.visible = false;
  }
  /** Shows or hides everything that is for sale. */
  protected abstract showGoods(isShown: boolean): void;

  on_click_buttonRatioTip() {
    GameStatistics.statisCommonEvent(ODDS);
    mgrAlert.openPanelLoading('PanelDialogCardRatioTip');
  }

  override dispose() {
    mgrVideoRecorder.stopRecordGameVideo();
    super.dispose();
  }
}

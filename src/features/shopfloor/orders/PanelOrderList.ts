import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { Mathf } from '../../../core/tools/Mathf';
import { Sprite, type XY } from '../../../platform';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { PanelBase } from '../../../ui/base/PanelBase';
import { ReuseScrollList } from '../../../ui/components/ReuseScrollList';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { addClickEvent } from '../../../ui/helper/taps';
import { mgrInside } from '../inside/mgrInside';
import { OrderItem } from './OrderItem';
import { OrderPartItem } from './OrderPartItem';

const LIST = { width: 472, height: 540, row: 116 };
/** The button's place on the edge of the letter, below the bar with coins and diamonds. */
const CLOSE = { x: 246, y: -322, size: 80, picture: 'res/ui/btns/btn_close.png' };
/** The scale of the list. On narrow screens it is larger, like the letter. */
const SCALE = { usual: 0.8, narrow: 0.95 };
/** How many frames pass between two rows. */
const ROW_PAUSE = 3;

/** The orders in the letter. The context is the letter's middle, as a point of the stage. */
export class PanelOrderList extends PanelBase<XY> {
  override resourceName = 'PanelOrderList';
  override panelName = 'PanelOrderList';
  override panelStyle = PANEL_STYLE.overlay;

  private readonly container = new Sprite();

  protected override makeNodes() {
    const root = this.makeRoot();
    root.mouseEnabled = true;
    root.addChild(this.container);
    return root;
  }
  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D(OrderItem.RESOURCE, OrderPartItem.RESOURCE);
    loader.addImage(CLOSE.picture);
  }

  override buildUi() {
    const { x, y } = this.resNode.globalToLocal({ x: this.context.x, y: this.context.y });
    const { uiMinRate, canvasMinRate } = registry.UIRoot.instance;
    const narrowness = Mathf.inverseLerp(uiMinRate, canvasMinRate, _G.canvasWidth / _G.canvasHeight);
    const scale = Mathf.lerp(SCALE.usual, SCALE.narrow, narrowness);
    Object.assign(this.container, { x, y, scaleX: scale, scaleY: scale });
    this.addList();
    this.addCloseButton();
    this.registerMsg({ ORDRE_OPENED: () => this.close() });
  }
  private addList() {
    const { width, height, row } = LIST;
    const window = this.container.addChild(new Sprite());
    Object.assign(window, { x: -width / 2, y: -height / 2, width, height });
    window.addChild(Object.assign(new Sprite(), { width, height }));
    const list = window.addComponent(ReuseScrollList<OrderItem>);
    Object.assign(list, { itemWidth: width, itemHeight: row, itemCreateDeltaFrame: ROW_PAUSE });
    list.onItemCreate = () => fadeInEntry(new OrderItem());
    list.onItemChange = (item, index) => {
      item.setData(mgrInside.curOrders[index]!);
      if (index === 0) item.callIfLoaded(() => mgrGuide.registerGuideNode('PanelOutside.orderItem', item.node, true));
    };
    list.updateList(mgrInside.curOrders.length);
  }
  private addCloseButton() {
    const { x, y, size, picture } = CLOSE;
    const button = this.container.addChild(new Sprite());
    button.loadImage(picture);
    Object.assign(button, {
      name: 'buttonClose',
      x,
      y,
      width: size,
      height: size,
      pivotX: size / 2,
      pivotY: size / 2,
      mouseEnabled: true,
    });
    addClickEvent(button, () => this.closeWith(() => _G.sendMsg('UI_CLOSE_ORDRE_LIST')));
  }
}

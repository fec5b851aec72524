import type { AdPoint } from '../../../contracts/ads';
import type { Messages } from '../../../contracts/messages';
import type { Done } from '../../../contracts/shared';
import { Logger } from '../../../core/Logger';
import { MsgHandler } from '../../../core/MsgHandler';
import { findChild } from '../../../core/tools/nodes';
import { type Label, Script, type Sprite } from '../../../platform';
import { addClickEvent } from '../../../ui/helper/taps';
import { mgrAdv } from '../mgrAdv';
import { NativeAdFace } from './NativeAdFace';

/** Calls back when its node is destroyed. */
class EndWatch extends Script {
  ended: Done = () => {};

  protected override onDestroy() {
    this.ended();
  }
}

/**
 * A native ad inside a panel. The view contains the kit's `nativeAd('advNode')`, and `buildUi` creates
 * `new WidgetNativeAdv('emb_shop', this.advNode)`. It is hidden until the ad has arrived, and ends with its node.
 */
export class WidgetNativeAdv {
  private readonly messages = new MsgHandler();
  private readonly face: NativeAdFace;
  private isDisposed = false;

  /** `loaded` runs once, when the first ad appears. The panel can then make room for it. */
  constructor(
    private readonly point: AdPoint,
    private readonly node: Sprite,
    private loaded?: Done,
  ) {
    Logger.log('打开嵌入广告……');
    const label = (name: string) => findChild(node, name) as Label;
    this.face = new NativeAdFace('WidgetNativeAdv', {
      icon: findChild(node, 'icon')!,
      title: label('title'),
      desc: label('desc'),
      labelAdSource: label('labelAdSource'),
      textBtn: label('btnText'),
    });
    node.visible = false;
    node.addComponent(EndWatch).ended = () => this.dispose();
    addClickEvent(node, () => this.face.click());
    const btnClose = findChild(node, 'btnClose');
    if (btnClose) addClickEvent(btnClose, () => this.dispose());

    this.messages.registerMsg({
      NATIVE_ADV_LOADED: (ad) => {
        if (ad.userData.advName === point) this.loadFromData(ad);
      },
    });
    mgrAdv.dispatchAdv(point);
  }

  private loadFromData(ad: Messages['NATIVE_ADV_LOADED']) {
    Logger.log('WidgetNativeAdv.loadFromData');
    this.face.fillIcon(ad);
    this.node.visible = this.face.isFilled;
    if (!this.face.isFilled) return;
    const { loaded } = this;
    this.loaded = undefined;
    loaded?.();
  }

  /** Closes the ad. A second call does nothing. */
  dispose() {
    if (this.isDisposed) return;
    this.isDisposed = true;
    this.messages.stopProcMsg();
    this.node.visible = false;
    mgrAdv.closeAdv(this.point);
  }
}

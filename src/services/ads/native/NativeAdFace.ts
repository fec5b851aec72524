import type { AdResult, Messages } from '../../../contracts/messages';
import { Logger } from '../../../core/Logger';
import type { Label, Sprite } from '../../../platform';
import { loadFitted } from '../../../ui/helper/loadFitted';
import { mgrAdv } from '../mgrAdv';

interface Nodes {
  readonly icon: Sprite;
  readonly title: Label;
  readonly desc: Label;
  readonly labelAdSource: Label;
  /** The text on the action button, if the ad may choose it. */
  readonly textBtn?: Label;
}

/** Shows the picture and the texts of a native ad in the nodes of a view, and reports taps on it. */
export class NativeAdFace {
  /** The request that brought the ad; null while none is shown. */
  private userData: AdResult | null = null;

  /** `viewName` is the view's name in the log. */
  constructor(
    private readonly viewName: string,
    private readonly nodes: Nodes,
  ) {}

  get isFilled() {
    return this.userData !== null;
  }

  /** An ad without data empties the view. */
  fillIcon({ nativeData, userData }: Messages['NATIVE_ADV_LOADED']) {
    if (!nativeData) {
      Logger.log(`${this.viewName} nativeData is nil`);
      this.fillEmpty();
      return;
    }
    const { icon, title, desc, labelAdSource, textBtn } = this.nodes;
    // The picture of the last ad must not stay beside the new texts.
    icon.texture = null;
    icon.visible = !!nativeData.url;
    if (nativeData.url) loadFitted(icon, nativeData.url);
    title.text = nativeData.title ?? '';
    desc.text = nativeData.desc ?? '';
    labelAdSource.text = nativeData.adSource ?? '';
    if (textBtn) textBtn.text = nativeData.targetTitle ?? '';
    this.userData = userData;
    Logger.log(`${this.viewName} fill native icon`);
  }
  fillEmpty() {
    const { icon, title, desc, textBtn } = this.nodes;
    icon.visible = false;
    for (const label of [title, desc, textBtn]) if (label) label.text = '';
    this.userData = null;
    Logger.log(`${this.viewName} fill native empty`);
  }

  /** A tap on an empty view does not count. */
  click() {
    if (this.userData) mgrAdv.onNativeAdvClick(this.userData.advName, this.userData);
  }
}

/** The ads of the demo channel. They count as watched as soon as they are requested. */
import { CVAdvItem } from '../ads/CVAdvItem';
import type { AdvRequest, StagePlace } from '../bus/commands';
import type { NationData } from '../screen/SimulatedAds';
import type { CVModuleVuzirUrur } from './CVModuleVuzirUrur';

/** The game draws this ad in its own views. */
const NATIVE_AD = { title: '原生标题', desc: '原生内容', url: 'res/games/unicorn.png', targetTitle: '跳转说明' };

/** The SDK draws this ad if a request has the tag "sdkApply". */
const SAMPLE_AD: NationData = {
  title: '云朵甜品',
  desc: '做蛋糕，开小店，快来试试吧！',
  icon: 'res/games/cake.png',
  url: 'res/_cvsdk_ui/sample_ad.png',
  targetTitle: '点击查看',
};
/**
 * A request's advId is text, so these are texts too. They matter only for requests tagged
 * "sdkApply"; the other ways of opening an ad go by advType.
 */
const INTERSTITIAL_ID = '1';
const BANNER_ID = '2';

/** The names of the two sources of ads in the statistics. */
const NATIVE_SOURCE = { name: 'VUZirUrurNative', id: 'vuzirurur_nativeId' };
const ORDINARY_SOURCE = { name: 'VUZirUrur', id: 'vuzirurur_advId' };

const SINGLE_GRID = { width: 80, height: 120 };
/**
 * A type that is not listed here, including the empty one, gets SINGLE_GRID.
 */
const GRID_SIZES: Readonly<Record<string, typeof SINGLE_GRID>> = {
  table: { width: 3000, height: 240 },
  list: { width: 80, height: 240 },
  list_roll: { width: 80, height: 240 },
};

const ORIGIN: StagePlace = { x: 0, y: 0 };
const UPPER_LEFT = { x: 0, y: 1 };

export function answerAds(demo: CVModuleVuzirUrur) {
  // All four ad handlers share this one object, because closing a banner has to clear the flag
  // that opening it has set.
  const ads = new DemoAds(demo);
  demo.answer('/c/openAdv', (request) => ads.open(new CVAdvItem(request)));
  demo.answer('/c/clickNativeAdv', (request) => ads.clickNative(new CVAdvItem(request)));
  demo.answer('/c/closeAdv', (request) => ads.close(new CVAdvItem(request)));
  demo.answer('/c/closeNativeAdv', (request) => ads.closeNative(new CVAdvItem(request)));

  demo.answer('/c/openGridAd', ({ userData, type = '', style = ORIGIN }) => {
    const isGood = demo._confirm('模拟打开格子广告');
    demo.reply('/c/openGridAdResult', isGood, { userData, type });
    // The size is spread last, so it replaces a width or height in the style. For example, type
    // "table" at { x: 10, y: 20 } is marked at that point with 3000 by 240.
    if (isGood) ads.mark(type, { ...style, ...(GRID_SIZES[type] ?? SINGLE_GRID) });
  });
  demo.answer('/c/closeGridAd', ({ userData, type = '' }) => {
    const isGood = demo._confirm('模拟关闭格子广告');
    demo.reply('/c/closeGridAdResult', isGood, { userData, type });
    if (isGood) ads.unmark(type);
  });
}

/** Every answer about an ad contains these fields, which identify it. */
function echoOf({ advId, userData }: CVAdvItem): AdvRequest {
  // The userData goes back unchanged, so the game can match an answer to its request.
  return { advId, userData };
}

class DemoAds {
  /**
   * Only a successful native banner sets this. Banners drawn by the SDK or opened as ordinary ads
   * leave it alone.
   */
  private bannerIsShowing = false;

  constructor(private readonly demo: CVModuleVuzirUrur) {}

  /**
   * Each request counts once in the total and once for the native source, before the way of
   * showing it is chosen. If the ordinary way is chosen, openOrdinary adds a second branch request
   * for its own source. When the debug mode lets every step pass, an untagged request always takes
   * the native way.
   */
  open(item: CVAdvItem) {
    this.demo.statistics?.reportAdv(item, 'totalAdvRequest');
    this.demo.statistics?.reportAdvBranchRequest(item, NATIVE_SOURCE.name, NATIVE_SOURCE.id);
    if (item.tag === 'sdkApply') this.drawBySdk(item);
    else if (this.demo._confirm('模拟广告', ' 确定（原生） 取消（普通）')) this.openNative(item);
    else this.openOrdinary(item);
  }

  clickNative(item: CVAdvItem) {
    // The item is built anew from the click request, so the source and title have to be filled in
    // again before the click is reported.
    item.statisChannelName = NATIVE_SOURCE.name;
    item.statisSdkAdvId = NATIVE_SOURCE.id;
    item.statisNativeAdTitle = NATIVE_AD.title;
    const isGood = this.demo._confirm('模拟原生广告点击');
    this.demo.reply('/c/clickNativeAdvResult', isGood, echoOf(item));
    if (isGood) this.demo.statistics?.reportAdv(item, 'clicked');
  }

  close(item: CVAdvItem) {
    // The flag falls before the decision, so even a refused close lets the next native banner
    // open.
    if (item.advType === 'banner') this.bannerIsShowing = false;
    const isGood = this.demo._confirm('模拟关闭广告');
    this.demo.reply('/c/closeAdvResult', isGood, echoOf(item));
    // The fallback "icon" must match the one in openNative, or the mark would be looked up under
    // another name.
    if (isGood && item.advType === 'icon') this.unmark(item.advData.type ?? 'icon');
  }

  closeNative(item: CVAdvItem) {
    if (item.advType === 'banner') this.bannerIsShowing = false;
    this.demo.reply('/c/closeNativeAdvResult', this.demo._confirm('模拟关闭原生广告'), echoOf(item));
  }

  /** Marks the place that a real channel would fill with an icon or a grid of this type. */
  mark(type: string, place: StagePlace) {
    // The prefix keeps these marks apart from those of other features, such as the "R" marks of
    // recommendations. An icon and a grid of the same type share one mark.
    this.demo.sdk.moduleCheckerManager.rects?.showReferenceRect(`G${type}`, place, UPPER_LEFT);
  }

  unmark(type: string) {
    this.demo.sdk.moduleCheckerManager.rects?.hideReferenceRect(`G${type}`);
  }

  private drawBySdk(item: CVAdvItem) {
    const { ads } = this.demo.sdk.moduleCheckerManager;
    if (item.advId === INTERSTITIAL_ID) ads.showNationInter({ nationData: SAMPLE_AD });
    if (item.advId === BANNER_ID) ads.showNationBanner({ nationData: SAMPLE_AD });
    this.demo.reply('/c/openAdvResult', true, echoOf(item));
  }

  /** For a native ad, texts and pictures follow in a second answer, and the game shows them. */
  private openNative(item: CVAdvItem) {
    const isBanner = item.advType === 'banner';
    // The decision comes first, so the tester is asked even if a banner is already showing. A
    // second native banner then fails regardless of the choice: both answers have code 0 and the
    // statistics get "failed".
    const isGood = this.demo._confirm('模拟广告') && !(isBanner && this.bannerIsShowing);
    this.demo.reply('/c/openAdvResult', isGood, echoOf(item));
    if (isGood && isBanner) this.bannerIsShowing = true;
    if (isGood && item.advType === 'icon') {
      // An icon ends here with one answer and a mark. It gets no native data and no success
      // report.
      this.mark(item.advData.type ?? 'icon', item.advData.style ?? ORIGIN);
      return;
    }
    this.demo.reply('/c/openNativeAdvResult', isGood, { ...echoOf(item), tag: item.tag, nativeData: NATIVE_AD });
    if (isGood) {
      item.statisNativeAdTitle = NATIVE_AD.title;
      this.demo.statistics?.reportAdv(item, 'success');
    } else {
      this.demo.statistics?.reportAdv(item, 'failed', '模拟失败');
    }
  }

  /** An ordinary ad would be shown by the channel itself. */
  private openOrdinary(item: CVAdvItem) {
    this.demo.statistics?.reportAdvBranchRequest(item, ORDINARY_SOURCE.name, ORDINARY_SOURCE.id);
    const isGood = this.demo._confirm('模拟广告');
    this.demo.reply('/c/openAdvResult', isGood, echoOf(item));
    if (!isGood) {
      this.demo.statistics?.reportAdv(item, 'failed', '模拟失败');
      return;
    }
    this.demo.statistics?.reportAdv(item, 'success');
    // A click is possible only after the ad has succeeded. Refusing it sends nothing more, as the
    // ad itself is already answered and reported.
    if (!this.demo._confirm('是否点击？', ' 确定（点击） 取消（不点）')) return;
    this.demo.reply('/c/clickAdvResult', true, echoOf(item));
    this.demo.statistics?.reportAdv(item, 'clicked');
  }
}

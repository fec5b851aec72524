/** Ads of the demo channel. They have been watched as soon as they are asked for. */
import { CVAdvItem } from '../ads/CVAdvItem';
import type { AdvRequest, StagePlace } from '../bus/commands';
import type { CVModuleVuzirUrur } from './CVModuleVuzirUrur';

const NATIVE_AD = {
  title: '原生标题',
  desc: '原生内容',
  url: 'res/games/unicorn.png',
  targetTitle: '跳转说明',
};

/** Of a grid of ads, by its type; any other is a single one. */
const GRID_SIZES: Readonly<Record<string, readonly [width: number, height: number]>> = {
  table: [3000, 240],
  list: [80, 240],
  list_roll: [80, 240],
};
const SINGLE_GRID = [80, 120] as const;

export function answerAds(demo: CVModuleVuzirUrur) {
  const { statisManager: statistics, moduleCheckerManager: checker } = demo.sdk;
  let bannerIsShowing = false;
  /** Marks the place that a real channel would fill. */
  const mark = (type: string, { x, y }: StagePlace, width: number, height: number) =>
    checker.showReferenceRect(`G${type}`, x, y, width, height, 0, 1);

  /** Brings its own texts and pictures, which the game shows. */
  const openNative = (item: CVAdvItem, { advId, userData = '', tag, style, type = 'icon' }: AdvRequest) => {
    item.setSource('VUZirUrurNative', 'vuzirurur_nativeId');
    statistics.reportAdv(item, 'branchAdvRequest');
    const isBanner = item.advType === 'banner';
    const isGood = demo._confirm('模拟广告') && !(isBanner && bannerIsShowing);
    demo.reply('/c/openAdvResult', isGood, { advId, userData });
    if (isGood && isBanner) bannerIsShowing = true;
    if (isGood && item.advType === 'icon') {
      mark(type, style ?? { x: 0, y: 0 }, style?.width ?? 0, style?.height ?? 0);
      return;
    }
    demo.reply('/c/openNativeAdvResult', isGood, { advId, userData, tag, nativeData: NATIVE_AD });
    item.statisNativeAdTitle = NATIVE_AD.title;
    statistics.reportAdv(item, isGood ? 'success' : 'failed', isGood ? '' : '模拟失败');
  };

  /** Is shown by the channel itself. */
  const openOrdinary = (item: CVAdvItem, { advId, userData = '' }: AdvRequest) => {
    item.setSource('VUZirUrur', 'vuzirurur_advId');
    statistics.reportAdv(item, 'branchAdvRequest');
    const isGood = demo._confirm('模拟广告');
    demo.reply('/c/openAdvResult', isGood, { advId, userData });
    if (!isGood) {
      statistics.reportAdv(item, 'failed', '模拟失败');
      return;
    }
    statistics.reportAdv(item, 'success');
    if (!demo._confirm('是否点击？', ' 确定（点击） 取消（不点）')) return;
    demo.reply('/c/clickAdvResult', true, { advId, userData });
    statistics.reportAdv(item, 'clicked');
  };

  demo.answer('/c/openAdv', (request) => {
    const item = new CVAdvItem(request);
    statistics.reportAdv(item, 'totalAdvRequest');
    const isNative = demo._confirm('模拟广告', ' 确定（原生） 取消（普通）');
    if (isNative) openNative(item, request);
    else openOrdinary(item, request);
  });

  demo.answer('/c/clickNativeAdv', (request) => {
    const item = new CVAdvItem(request);
    item.setSource('VUZirUrurNative', 'vuzirurur_nativeId', NATIVE_AD.title);
    const isGood = demo._confirm('模拟原生广告点击');
    demo.reply('/c/clickNativeAdvResult', isGood, { advId: item.advId, userData: item.userData });
    if (isGood) statistics.reportAdv(item, 'clicked');
  });

  const close = (step: string, reply: string, request: AdvRequest) => {
    const { advId, userData = '', type = 'icon' } = request;
    const { advType } = new CVAdvItem(request);
    if (advType === 'banner') bannerIsShowing = false;
    const isGood = demo._confirm(step);
    demo.reply(reply, isGood, { advId, userData });
    if (isGood && advType === 'icon') checker.hideReferenceRect(`G${type}`);
  };
  demo.answer('/c/closeAdv', (request) => close('模拟关闭广告', '/c/closeAdvResult', request));
  demo.answer('/c/closeNativeAdv', (request) => close('模拟关闭原生广告', '/c/closeNativeAdvResult', request));

  demo.answer('/c/openGridAd', ({ userData, type = '', style = { x: 0, y: 0 } }) => {
    const isGood = demo._confirm('模拟打开格子广告');
    demo.reply('/c/openGridAdResult', isGood, { userData, type });
    if (isGood) mark(type, style, ...(GRID_SIZES[type] ?? SINGLE_GRID));
  });
  demo.answer('/c/closeGridAd', ({ userData, type = '' }) => {
    const isGood = demo._confirm('模拟关闭格子广告');
    demo.reply('/c/closeGridAdResult', isGood, { userData, type });
    if (isGood) checker.hideReferenceRect(`G${type}`);
  });
}

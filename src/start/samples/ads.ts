/*
 * Gives the ad panels the texts, prices and callbacks that they are opened with. The question
 * panels share one `ad`, which says that an ad is there. The banner has no context, because it is
 * opened through `mgrAdv`.
 */
import type { AdOfQuestion } from '../../contracts/panels';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { GIFT_PICTURE, nothing, type Samples } from '../Sample';

/** These samples never request the ads of the questions. */
const ad: AdOfQuestion = { isThere: true, closeWhenPaid: nothing };
const userData = { advName: 'more_award', params: undefined } as const;

/**
 * `satisfies` checks the entries against `Samples` but keeps the object's own, narrower type, so
 * its exact keys stay known.
 */
export default {
  PanelAdvAndOtherDialog: {
    context: {
      ad,
      desc: '要看一段视频，还是用一张券呢？',
      advText: '看视频',
      otherText: '用 券',
      fOnClickAdv: nothing,
      fOnClickOther: nothing,
    },
  },
  PanelAdvCostDialog: {
    context: { ad, desc: '这条裙子还锁着呢，要现在打开它吗？', cost: 150, fOnClickAdv: nothing, fOnClickCost: nothing },
  },
  PanelAdvDialog: {
    context: { ad, desc: '抽奖次数剩余：1次\n确定要离开吗？', confirmText: '继续抽奖', cancelText: '离 开' },
  },
  PanelAdvDialog1: {
    context: { ad, desc: '看一段视频，就能打开这个礼物哦！', confirmText: '打 开', url: GIFT_PICTURE },
  },
  PanelNativeAdv: {
    context: {
      nativeData: {
        title: '小小甜品店',
        desc: '一起来做蛋糕吧！',
        url: GIFT_PICTURE,
        targetTitle: '去看看',
        adSource: '广告联盟',
      },
      userData,
    },
  },
  PanelNativeBanner: { open: () => mgrAdv.dispatchAdv('banner_dialog', null, true) },
} satisfies Samples;

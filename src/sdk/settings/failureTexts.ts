/**
 * These texts tell a player why an ad has failed. They are found by channel, by a field of its error and by that
 * field's value.
 */
const NO_AD = '暂时无法播放广告，请稍等一会儿再试吧！';
const SLOW_NETWORK = '您的网络好像不够流畅，请更换到良好的网络环境再播放广告。';

/** The keys are rules for `ads/errorRules.ts`. */
interface FailureTexts {
  readonly [rule: string]: string | FailureTexts;
}

export const failureTexts: FailureTexts = {
  oppoqg: {
    '(this.code==1001 || this.code == 1004)&&suCode': {
      '11003': NO_AD,
      '10001||10101||10403||10406': SLOW_NETWORK,
      '11002': '这个广告只能在OPPO手机上播放，请确认您的机型。',
      '10405': '您的操作系统版本太低，不能播放广告。',
    },
  },
  vivo: {
    'code||errCode': {
      '30010': '广告播放失败了，可能是由于您经常关闭广告造成的，稍等一会儿再试吧。',
      '-100||101||500': SLOW_NETWORK,
      '-3||108||30005': NO_AD,
      '30007': NO_AD,
    },
  },
  'headline||weixin||qq': { 'code||errCode': { '1004': '暂时没有适合您观看的广告，请稍等一会儿再试吧！' } },
  baidu: {
    'code||errCode': {
      '3010003': SLOW_NETWORK,
      '3010005||3010006': '正在为您播放广告，请稍等一会儿，不要重复点击。',
    },
  },
  '*': '广告播放失败了，重新试试看吧！',
};

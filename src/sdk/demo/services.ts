/** Payment, gift codes and recordings of the demo channel. */
import { CVConfig } from '../settings/CVConfig';
import type { CVModuleVuzirUrur } from './CVModuleVuzirUrur';

/** Unlike in all other answers, the code of a failed payment is text. */
const NOT_PAID = '0';

const GIFT = [{ goodsid: 2, count: 100 }];

/** The codes with which the recorder confirms each action. */
const RECORDER_CODES: Readonly<Record<string, number>> = { start: 1, pause: 2, resume: 3, stop: 4 };

export function answerServices(demo: CVModuleVuzirUrur) {
  const { channelInfo } = demo.sdk;

  demo.answer('/c/openPay', ({ payId, userData = '' }) => {
    const payPoint = channelInfo.facts.payInfo[payId];
    if (!payPoint) {
      demo.reply('/c/payResult', false, { code: NOT_PAID, msg: '计费点未找到', payId, userData });
      return;
    }
    demo.statistics?.reportPay('requestPay');
    const isGood = demo._confirm('模拟支付');
    demo.statistics?.reportPay(isGood ? 'success' : 'failed', '模拟', Number(payPoint.price));
    demo.reply('/c/payResult', isGood, { code: isGood ? 1 : NOT_PAID, payId, userData });
  });

  // If the build names a gift-code server, `CVModuleCdk` asks that.
  if (!CVConfig.getConfig().s_sdk_cdk_url) {
    demo.answer('/c/useCdkey', () => {
      if (demo._confirm('模拟使用cdk')) demo.sdk.response('/c/useCdkey', { code: 1, data: GIFT, message: '模拟成功' });
      else demo.sdk.response('/c/useCdkey', { code: 0, message: '模拟失败' });
    });
  }

  demo.answer('/c/recorderGameVideo', ({ action, type }) => {
    const isGood = demo._confirm('模拟录屏行为');
    const code = isGood ? (RECORDER_CODES[action] ?? 0) : 0;
    demo.reply('/c/recorderGameVideoResult', isGood, { code, action, type });
  });
}

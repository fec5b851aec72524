import { mgrSdk } from '../../../services/channel/mgrSdk';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { mailLine } from './mailLine';

/** On these channels, the rules must not name any other way to contact the maker. */
const CHANNELS_WITHOUT_CONTACT: readonly string[] = [
  'kuaishou',
  'douyin',
  'douyin_lite',
  'live_stream',
  'toutiao',
  'news_article_lite',
  'xigua',
  'ppx',
];

const LAST_RULES = [
  '4、由于国家政策、渠道规定等意外原因导致活动提前终止而造成的玩家损失，游戏官方不予负责。',
  '5、本次抽奖与积分兑换活动的最终解释权归游戏官方所有。',
];

const NODES = { cc_labelRuleContent: 'Label', cc_buttonOk: 'UIButton' } as const;

/** The rules of the prize wheel. The view has the first three; this adds the end of the third one and the rest. */
export class PanelActiveRule extends withNodes(PanelBase<void>, NODES) {
  override buildUi() {
    const hasContact = !CHANNELS_WITHOUT_CONTACT.includes(mgrSdk.h5_channel);
    const ending = hasContact ? `，若超过14日未收到邮寄奖励，请联系官方号。${mailLine()}` : '。';
    this.labelRuleContent.text = [this.labelRuleContent.text + ending, ...LAST_RULES].join('\n\n');
  }
  on_click_buttonOk() {
    this.close();
  }
}

/** The rules of the prize wheel. Code completes the third one and adds two more. */
import { button, dialog, label, rabbit } from '../../kit';

const RULES = [
  '1、转盘积分兑换实物奖励的每日上限为1次。',
  '2、活动结束前，每日积分不会清零。次日可以继续累积和兑换。',
  '3、转盘和积分兑换的实物奖励将在7个工作日内发放',
];

export default dialog({
  title: '活动规则',
  width: 520,
  close: 'buttonClose',
  body: [
    label(RULES.join('\n\n'), 'body', 442, {
      name: 'labelRuleContent',
      wordWrap: true,
      height: 530,
      fontSize: 21,
      color: '#b45d53',
      align: 'left',
      valign: 'top',
    }),
  ],
  buttons: [button('知道了', { name: 'buttonOk' })],
  over: [rabbit],
});

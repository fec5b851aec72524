/*
 * Shows a fixed greeting, wrapped and aligned to the left, above a single button.
 */
import { button, dialog, label, rabbit } from '../../kit';

const notice = '亲爱的小仙子：\n欢迎来到仙子小屋！新裙子和妆容已经准备好了，快去装扮吧。每天回来看看，都有小惊喜哦！';

export default dialog({
  title: '公 告',
  body: [label(notice, 'body', 390, { wordWrap: true, align: 'left', height: 230 })],
  buttons: [button('知道了', { name: 'btnOk', width: 200 })],
  over: [rabbit],
});

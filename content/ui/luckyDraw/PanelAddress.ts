/** The form for the address to which a prize is sent. */
import { button, dialog, field, icon, image, label, row } from '../../kit';

const line = (name: string, caption: string, input: string, prompt: string) =>
  row({ name, gap: 8 }, [
    label(caption, 'name', 116, { height: 40, fontSize: 23, align: 'right' }),
    field(input, prompt, 336),
  ]);

export default dialog({
  title: '请大人来填地址',
  width: 520,
  close: 'buttonClose',
  body: [
    line('inputNode1', '姓名：', 'inputName', '请输入姓名'),
    line('inputNode2', '联系方式：', 'inputPhoneNumber', '请输入联系方式'),
    line('inputNode3', '详细地址：', 'inputAddress', '请输入详细地址'),
    row({ gap: 8 }, [
      image(icon('gift'), { width: 84, height: 84 }),
      label('请核对收货地址，奖品将在7个工作日内寄出', 'note', 364, {
        name: 'labelNotice',
        wordWrap: true,
        height: 114,
        fontSize: 19,
      }),
    ]),
  ],
  buttons: [button('确定', { name: 'buttonYes', textName: 'yesLabel' })],
});

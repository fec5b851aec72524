/** A class stage is solved. */
import { box, button, dialog, label, rays, sprite } from '../../kit';

export default dialog({
  title: '解谜成功！',
  tone: 'lilac',
  isParty: true,
  body: [
    label('快领取奖励吧', 'body', 400, { name: 'labelTips', height: 40 }),
    box({ name: 'nodeReward', width: 400, height: 270 }, [
      rays({ name: 'spriteLight', x: 200, y: 130, width: 280, height: 280 }),
      sprite(190, 190, { name: 'imageReward', x: 105, y: 30 }),
      label('*1', 'title', 200, { name: 'labelCount', x: 100, y: 216, height: 50, fontSize: 38 }),
    ]),
  ],
  buttons: [button('领 取', { name: 'buttonOk', size: 'large' })],
});

/** Three stages are solved, and the reward is a chip of the pet. */
import { button, dialog, image, kit, label, rays, sprite, stack } from '../../kit';

export default dialog({
  title: '探险成功！',
  isParty: true,
  body: [
    stack({ width: 400, height: 290 }, [
      rays({ width: 420, height: 420 }),
      image(kit('doily'), { width: 290, height: 290 }),
      sprite(180, 180, { name: 'imageReward' }),
    ]),
    label('你找到了一块宠物碎片！', 'body', 400, { height: 40 }),
  ],
  buttons: [
    button('放弃', { name: 'buttonOk', tone: 'lilac' }),
    button('免费领取', { name: 'buttonAdv', sign: 'video' }),
    button('领取奖励', { name: 'buttonReceive', size: 'large' }),
  ],
});

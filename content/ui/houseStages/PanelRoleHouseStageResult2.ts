/** A case is solved: the detective is happy, and the chapter's reward comes closer. */
import { box, button, dialog, group, icon, image, label, panel, progress, rays, row, sprite } from '../../kit';
import { sign } from './window';

/** The place of the detective and the reward. Code moves the detective aside. */
const reward = box({ name: 'nodeReward', width: 190, height: 250, x: 226, y: 20 }, [
  rays({ name: 'spriteLight', x: 95, y: 92, width: 230, height: 230 }),
  sprite(118, 118, { name: 'spriteReward', x: 36, y: 33 }),
  progress(180, 'gold', {
    name: 'barMaskReward',
    countName: 'labelRewardProgress',
    x: 5,
    y: 196,
    height: 34,
  }),
]);

export default dialog({
  width: 520,
  title: '恭喜你解开了谜案！',
  isParty: true,
  body: [
    panel('well', { width: 420, height: 300 }, [
      image(sign('case'), { x: 8, y: 6, width: 56, height: 56 }),
      group({ name: 'nodeSpine', x: 210, y: 284, scale: 1.35 }),
      reward,
    ]),
    row({ name: 'nodeMore', gap: 6 }, [
      label('额外奖励', 'name', 110, { height: 40, fontSize: 24 }),
      image(icon('coin'), { width: 44, height: 44 }),
      label('0', 'name', 110, { name: 'moreCount', height: 40, align: 'left' }),
    ]),
  ],
  buttons: [button('好 的', { name: 'buttonOk' }), button('额外领取', { name: 'buttonAdv', sign: 'video' })],
});

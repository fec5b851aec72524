import { button, image, kit, label, middle, middleRow, paper, pictureBox, rays, ribbon } from '../../kit';

/** It covers the result, over which it opens. */
const WIDTH = 500;
const HEIGHT = 560;

export default paper({ width: WIDTH, height: HEIGHT, isParty: true }, [
  ribbon('特别奖励', { y: -26, width: 300 }),
  rays({ x: WIDTH / 2, y: 278, width: 340, height: 340 }),
  label('女神送来了惊喜礼物！', 'body', 400, { x: 50, y: 76 }),
  image(kit('doily'), { x: WIDTH / 2, y: 278, width: 290, height: 290, ...middle }),
  pictureBox(190, 190, { name: 'spritePartReward', x: WIDTH / 2, y: 278, ...middle }),
  middleRow({ name: 'layoutPartReward', gap: 18, x: WIDTH / 2, y: 444 }, [
    button('放 弃', { name: 'buttonGiveUp', tone: 'lilac', width: 180 }),
    button('免费领取', { name: 'buttonPartRewardAd', sign: 'video', width: 224 }),
  ]),
]);

import { button, label, middle, middleRow, paper, pictureBox, rays, ribbon } from '../../kit';

const [WIDTH, HEIGHT] = [480, 480];

export default paper({ width: WIDTH, height: HEIGHT }, [
  ribbon('特别奖励', { x: (WIDTH - 300) / 2, y: -26, width: 300 }),
  label('女神送来了惊喜礼物！', 'body', 400, { x: 40, y: 70 }),
  rays({ x: WIDTH / 2, y: 230, width: 320, height: 320, ...middle }),
  pictureBox(180, 180, { name: 'spritePartReward', x: WIDTH / 2, y: 230, ...middle }),
  middleRow({ name: 'layoutPartReward', gap: 18, x: WIDTH / 2, y: 364 }, [
    button('放 弃', { name: 'buttonGiveUp', tone: 'lilac', width: 180 }),
    button('免费领取', { name: 'buttonPartRewardAd', tone: 'gold', sign: 'video', width: 224 }),
  ]),
]);

/** The picture is solved: its badge and the end of the story, then a gift for an ad, then the button that continues. */
import { button, group, hidden, label, middle, middleRow, paper, rays, ribbon, sprite } from '../../kit';
import { hearts } from './hearts';

const WIDTH = 500;
/**
 * The rows and the rays take this as their x, so they stay centred if the width changes; the lines
 * and the badge have fixed places and do not follow.
 */
const MIDDLE = WIDTH / 2;

/**
 * The lines start at 296, 338 and 380, and the last ends at 418, just above the reward at 438. A
 * fourth would end at 460 and run into it.
 */
const line = (number: number) =>
  label('', 'name', 440, {
    name: `labelContent${number}`,
    x: 30,
    y: 296 + (number - 1) * 42,
    height: 38,
    fontSize: 25,
  });

/**
 * nodeReward and nodeResult use the same space at the bottom, which is why the second starts
 * hidden. Code must hide the first when it shows the second.
 */
export default paper({ width: WIDTH, height: 620, isParty: true }, [
  rays({ x: MIDDLE, y: 180, width: 360, height: 360 }),
  ribbon('考验成功', { name: 'spriteTitle', width: 340, y: 12, ...middle }),
  sprite(200, 200, { name: 'spriteIcon', x: 150, y: 76 }),
  line(1),
  line(2),
  line(3),
  group({ name: 'nodeReward' }, [
    middleRow({ gap: 8, x: MIDDLE, y: 438 }, [label('通关奖励：', 'name', 140, { height: 48 }), hearts('+20')]),
    middleRow({ gap: 24, x: MIDDLE, y: 516 }, [
      button('放 弃', { name: 'buttonGiveUp', tone: 'lilac' }),
      button('领取', { name: 'buttonGet', sign: 'video' }),
    ]),
  ]),
  hidden(
    group({ name: 'nodeResult' }, [
      middleRow({ gap: 24, x: MIDDLE, y: 486 }, [
        button('返 回', { name: 'buttonBack', tone: 'lilac' }),
        button('下一关', { name: 'buttonNext', width: 220 }),
      ]),
      group({ name: 'nodePrice', x: 308, y: 560 }, [hearts('-10', 38)]),
    ]),
  ),
]);

/** How to start the game from the channel's side bar, in three steps, and the reward for it. */
import { box, button, icon, image, label, panel, paper, ribbon, type ViewNode } from '../../kit';

const WIDTH = 520;
const ROW = 444;

/** One of the three steps: its number, what to do, and a picture of it below. */
const step = (number: number, words: ViewNode, y: number, height: number, picture: readonly ViewNode[]): ViewNode =>
  panel('card', { width: ROW, height, centerX: 0, y }, [
    image(icon('star'), { x: 8, y: 6, width: 52, height: 52 }),
    label(`${number}`, 'count', 40, { x: 14, y: 18, height: 32 }),
    words,
    ...picture,
  ]);
const words = (text: string, name?: string) =>
  label(text, 'name', 356, { name, x: 70, y: 14, height: 38, fontSize: 24, align: 'left' });

/** A line of the side bar. The names of the other games are only examples. */
const game = (picture: string, text: ViewNode, y: number, isOwn = false): ViewNode =>
  panel(isOwn ? 'card_pink' : 'row', { width: 330, height: 66, x: 57, y }, [
    image(`res/ui/side_bar/${picture}.png`, { x: 12, y: 5 }),
    text,
  ]);
const title = (text: string, name?: string) =>
  label(text, 'body', 236, { name, x: 80, y: 15, height: 36, fontSize: 22, align: 'left' });

export default paper({ width: WIDTH, height: 690, close: 'buttonClose' }, [
  ribbon('侧边栏进入领奖励', { top: -26 }),
  step(1, words('点击侧边栏图标'), 68, 66, []),
  step(2, words('点击', 'labelName1'), 146, 286, [
    game('garden', title('精灵花园'), 58),
    game('own', title('', 'labelName2'), 130, true),
    game('bakery', title('云朵烘焙屋'), 202),
  ]),
  step(3, words('领取奖励'), 444, 104, [
    box({ width: 190, height: 80, x: 240, y: 12 }, [
      image(icon('coin'), { width: 76, height: 76 }),
      label('*2888', 'name', 112, { name: 'labelRewardCount', x: 78, y: 18, height: 44, fontSize: 30, align: 'left' }),
    ]),
  ]),
  button('进入侧边栏', { name: 'buttonToGo', textName: 'labelToGoState', x: WIDTH / 2, y: 612, width: 260 }),
]);

/** The lucky cat's shop: the cat in its window, its jar of savings, the counter with its level, and the shelves. */
import {
  asBar,
  box,
  button,
  change,
  group,
  hidden,
  image,
  label,
  mask,
  middle,
  palette,
  pressable,
  progress,
  root,
  roundButton,
  shelves,
  type ViewNode,
} from '../../kit';

const picture = (name: string) => `res/ui/cat/${name}.png`;
const WIDTH = 548;
const HEIGHT = 932;
const COUNTER_Y = 292;
const SHELVES = { x: 25, y: 388 };
/** The second shelf shows the wall behind its goods. */
const RECESSES_Y = SHELVES.y + 276;

/** The jar fills from the bottom. Coins leave it at its top left corner. */
const jar = pressable(
  box({ name: 'buttonCoin', width: 128, height: 152, x: 460, y: COUNTER_Y - 68 }, [
    image(picture('jar')),
    asBar(image(picture('jar_coins'), { name: 'coinBar' }), 'vertical'),
    image(picture('jar_glass')),
    label('0', 'onNight', 124, { name: 'coinCount', x: 2, y: 92, fontSize: 26 }),
  ]),
);

const hint: ViewNode = group({ x: 12, y: 122 }, [
  image(picture('bubble')),
  change(
    label('购买物品\n可累计\n升级进度', 'note', 96, { x: 8, y: 5, height: 74, color: palette.ink, wordWrap: true }),
    { leading: 2 },
  ),
]);

const counter: ViewNode = group({ x: -12, y: COUNTER_Y }, [
  image(picture('counter')),
  label('', 'onNight', 340, { name: 'desc', x: 26, y: 25, height: 30, fontSize: 22, align: 'left' }),
  progress(330, 'gold', { name: 'barMaskExp', countName: 'barValue', x: 26, y: 56 }),
  button('等级1', { name: 'buttonLvup', textName: 'catLevel', cost: 'star', width: 178, x: 462, y: 54 }),
]);

export default root([
  mask(),
  box({ name: 'bg', width: WIDTH, height: HEIGHT, ...middle, centerX: 0, centerY: 8 }, [
    image(picture('wall'), { y: COUNTER_Y + 20, height: HEIGHT - COUNTER_Y - 20 }),
    image(picture('recesses'), { x: SHELVES.x, y: RECESSES_Y }),
    image(picture('house')),
    box({ name: 'spriteCat', width: 250, height: 240, x: 262, y: COUNTER_Y + 4, anchorX: 0.5, anchorY: 1 }),
    hint,
    jar,
    shelves('scrollView1', SHELVES),
    hidden(label('暂无更多商品！', 'name', 400, { name: 'labelNoneGood', x: 74, y: SHELVES.y + 110 })),
    counter,
    roundButton('close', { name: 'buttonClose', x: WIDTH - 24, y: 56 }),
  ]),
]);

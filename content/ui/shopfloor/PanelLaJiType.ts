/** The four kinds of waste, each with its bin and some examples. */
import { box, button, dialog, image, label, panel, row, tones } from '../../kit';
import { thingPicture, things } from '../../waste/things';

const KINDS = [
  { name: '有害垃圾', hint: '会伤害身体和环境', frame: 'card_pink', tone: tones.rose },
  { name: '其他垃圾', hint: '不能再用的东西', frame: 'card', tone: tones.lilac },
  { name: '可回收垃圾', hint: '可以变成新东西', frame: 'card_sky', tone: tones.sky },
  { name: '厨余垃圾', hint: '吃剩的和会烂掉的', frame: 'card_mint', tone: tones.mint },
] as const;
const EXAMPLES = 4;

const kind = ({ name, hint, frame, tone }: (typeof KINDS)[number], index: number) =>
  panel(frame, { width: 470, height: 138 }, [
    image(`res/ui/pnl_outside/kind_${index}.png`, { x: 30, y: 12 }),
    label(name, 'buttonSmall', 128, { x: 126, y: 8, height: 34, fontSize: 23, strokeColor: tone.line }),
    label(hint, 'note', 196, { x: 262, y: 10, height: 30 }),
    row(
      { x: 132, y: 46, gap: 4 },
      things[index]!.slice(0, EXAMPLES).map((thing) => image(thingPicture(thing), { width: 78, height: 78 })),
    ),
  ]);

export default dialog({
  title: '垃圾分类小知识',
  width: 540,
  // The empty box leaves more room above the button.
  body: [...KINDS.map(kind), box({ width: 10, height: 2 })],
  buttons: [button('我知道了', { name: 'buttonYes', size: 'large', width: 250 })],
});

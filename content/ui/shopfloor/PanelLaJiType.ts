/** The four kinds of waste, each with its bin and some examples. */
import { LAJI_KINDS } from '../../../src/tables/accompany';
import { box, button, dialog, image, label, panel, row, tones } from '../../kit';
import { thingPicture, things } from '../../waste/things';

/** By kind, like the things. */
const LOOKS = [
  { hint: '别摸，请大人来扔', frame: 'card_pink', tone: tones.rose },
  { hint: '不能再用的东西', frame: 'card', tone: tones.lilac },
  { hint: '可以变成新东西', frame: 'card_sky', tone: tones.sky },
  { hint: '吃剩的和会烂掉的', frame: 'card_mint', tone: tones.mint },
] as const;
const EXAMPLES = 4;

const kind = ({ hint, frame, tone }: (typeof LOOKS)[number], index: number) =>
  panel(frame, { width: 470, height: 138 }, [
    image(`res/ui/pnl_outside/kind_${index}.png`, { x: 30, y: 12 }),
    label(LAJI_KINDS[index]!, 'buttonSmall', 128, { x: 126, y: 8, height: 34, fontSize: 23, strokeColor: tone.line }),
    label(hint, 'note', 196, { x: 262, y: 10, height: 30 }),
    row(
      { x: 132, y: 46, gap: 4 },
      things[LAJI_KINDS[index]!]
        .slice(0, EXAMPLES)
        .map((thing) => image(thingPicture(thing), { width: 78, height: 78 })),
    ),
  ]);

export default dialog({
  title: '垃圾分类小知识',
  width: 540,
  // The empty box leaves more room above the button.
  body: [...LOOKS.map(kind), box({ width: 10, height: 2 })],
  buttons: [button('我知道了', { name: 'buttonYes', size: 'large', width: 250 })],
});

/** What all runway shows have on the screen: things to pick, and the score of each side. */
import {
  asBar,
  box,
  called,
  digits,
  hidden,
  image,
  label,
  panel,
  pressable,
  sprite,
  tones,
  type ViewNode,
} from '../../kit';

const FOLDER = 'res/ui/pnl_fashion_show';
const GAUGE = 259;

/** A thing to pick, one of three. */
export const choice = (number: number, x: number, name = 'buttonItem', more: readonly ViewNode[] = []): ViewNode =>
  pressable(
    panel('card_pink', { name: `${name}${number}`, width: 154, height: 164, x, y: 126 }, [
      called('spriteActive', hidden(panel('card_gold', { width: 154, height: 164 }))),
      called('spritePart', sprite(132, 132, { x: 11, y: 14 })),
      ...more,
    ]),
  );

const WIDE = 96;
/** A narrow box has room for three smaller digits. */
const digitSize = (width: number) => (width < WIDE ? 26 : 34);

/** A mark with a number that climbs along the gauge. */
const climber = (who: 'My' | 'Enemy', width: number) =>
  box({ name: `sprite${who}ScoreTip`, width, height: 40, y: 106 }, [
    image(`${FOLDER}/factor.png`, { width, height: 40 }),
    label('*1', 'buttonSmall', width - 4, {
      name: `label${who}RightNum`,
      x: 2,
      y: 2,
      fontSize: 24,
      strokeColor: tones.gold.line,
    }),
  ]);

/** The score of one side, as a number and as a gauge. A narrow one leaves room for dolls that stand near the edge. */
export const score = (
  who: 'My' | 'Enemy',
  words: string,
  color: 'pink' | 'sky',
  { caption = '颜值', climbs = true, width = WIDE } = {},
) =>
  panel(`card_${color}`, { name: `box${who}Score`, width, height: 408, x: who === 'My' ? 0 : -width, y: -290 }, [
    label(words, 'note', width - 6, { x: 3, y: 8, height: 26, fontSize: 19 }),
    label(caption, 'name', width - 6, { x: 3, y: 32, height: 30, fontSize: 23 }),
    digits('0', 'score', width - 4, { name: `label${who}Score`, x: 2, y: 62, fontSize: digitSize(width) }),
    image(`${FOLDER}/gauge_back.png`, { x: width / 2 - 15, y: 122, width: 30, height: GAUGE + 8 }),
    asBar(
      image(`${FOLDER}/gauge_${color}.png`, {
        name: `barMask${who}Score`,
        x: width / 2 - 11,
        y: 126,
        width: 22,
        height: GAUGE,
      }),
      'vertical',
    ),
    climbs && climber(who, Math.min(74, width)),
  ]);

/** The screens with three opponents side by side. */
import {
  backButton,
  backdrop,
  box,
  button,
  called,
  digits,
  group,
  icon,
  image,
  kit,
  label,
  middle,
  middleRow,
  ofCard,
  palette,
  panel,
  pressable,
  progress,
  ribbon,
  root,
  sprite,
  textWidth,
  type ViewNode,
} from '../../kit';

/** The opponents stand on the pedestals of the picture behind them. */
const FEET = { y: 52, apart: 190 };
/**
 * The opponents are 190 apart, so this width leaves 16 between neighbours.
 */
const FIGURE = { width: 174, height: 249 };

/** An opponent from her head to her button. */
const WHOLE = { x: -FEET.apart / 2, y: FEET.y - FIGURE.height, width: FEET.apart, height: FIGURE.height + 280 };

/**
 * The label is as wide as its words plus 8 to spare, so the row can set two parts side by side as
 * one sentence. The 24 given to textWidth has to stay equal to the font size, or words are cut off
 * or drift apart.
 */
const part = (words: string, ink: string = palette.ink) =>
  label(words, 'name', textWidth(words, 24) + 8, { fontSize: 24, height: 40, color: ink });

/**
 * `place` runs from 1 on the left to 3 on the right and is also the number of stars. With a count,
 * the reward's picture shrinks from 64 x 70 to 54 x 54 to make room for the number under it.
 */
const boss = (place: number, hasCount: boolean): ViewNode => {
  // Gives -190, 0 and 190 for the three places.
  const x = (place - 2) * FEET.apart;
  // A point, because its position is changed when it slides in.
  return group({ name: `nodeBoss${place}`, x }, [
    called('spriteIcon', sprite(FIGURE.width, FIGURE.height, { x: -FIGURE.width / 2, y: FEET.y - FIGURE.height + 8 })),
    middleRow(
      { gap: -4, y: FEET.y + 12 },
      Array.from({ length: place }, () => image(kit('star_on'), { width: 36, height: 36 })),
    ),
    panel('pill', { x: -90, y: FEET.y + 50, width: 180, height: 42 }),
    called('labelPower', label('', 'count', 168, { x: -84, y: FEET.y + 54, height: 32, fontSize: 19 })),
    panel('card_gold', { x: -56, y: FEET.y + 100, width: 112, height: 104 }),
    label('奖励：', 'note', 100, { x: -50, y: FEET.y + 104, height: 24 }),
    called(
      'spriteReward',
      hasCount ? sprite(54, 54, { x: -27, y: FEET.y + 128 }) : sprite(64, 70, { x: -32, y: FEET.y + 128 }),
    ),
    hasCount &&
      called('labelRewardCount', label('', 'count', 100, { x: -50, y: FEET.y + 178, height: 22, fontSize: 19 })),
    ofCard(WHOLE, button('挑 战', { name: `buttonBoos${place}`, y: FEET.y + 250, width: 164 })),
  ]);
};

/**
 * What sets one of these screens apart from another. Leaving out `trade` means a screen without
 * chips, tickets or reward counts.
 */
interface Page {
  readonly title: string;
  /**
   * Picks the picture behind the opponents: 'seal' gives place_seal.jpg. Its pedestals have to fit
   * FEET, which is the same for all places.
   */
  readonly place: string;
  /** The reward for a win: the text before it, and the reward. */
  readonly promise: readonly [words: string, reward: string];
  /** The items of the tickets, and of the chips that buy a card. */
  readonly trade?: { readonly chip: string; readonly ticket: string };
}
/**
 * `trade` decides several things together: the chips at the top, the count on each reward, the row
 * of tries at the bottom and the height of the power plate. With tries the plate moves up from
 * -112 to -148, so it ends at -148 + 62 = -86, 8 above their row at -78. `chips` and `tries` are
 * constants declared further down. That works because this function is first called by other
 * modules, after this one has loaded; a call from the top level above them would throw.
 */
export const bossPanel = ({ title, place, promise, trade }: Page) =>
  root([
    backdrop(`res/ui/card_way/place_${place}.jpg`),
    group({ centerX: 0, top: 0 }, [
      ribbon(title, { tone: 'lilac', name: 'spriteTitle', y: 20, width: 300 }),
      panel('pill', { name: 'boxWinReward', width: 440, height: 48, x: -220, y: 106 }, [
        middleRow({ name: 'layoutRewardDesc', gap: -10, x: 220, y: 4 }, [
          part(promise[0]),
          part(promise[1], palette.berry),
        ]),
      ]),
      trade && chips(trade.chip),
    ]),
    group(
      { centerX: 0, centerY: 0 },
      [1, 2, 3].map((each) => boss(each, trade !== undefined)),
    ),
    group({ centerX: 0, bottom: 0 }, [
      panel('pill', { name: 'spriteMyPower', width: 300, height: 62, x: -150, y: trade ? -148 : -112 }, [
        image(icon('battle'), { x: 6, y: -2, width: 64, height: 64 }),
        label('我的战斗力', 'name', 126, { x: 72, y: 12, height: 36, fontSize: 21 }),
        digits('0', 'score', 104, { name: 'labelMyPower', x: 190, y: -3, height: 54, fontSize: 42 }),
      ]),
      trade && tries(trade.ticket),
    ]),
    backButton({ y: 58, slider: 'nodeLeftTop' }),
  ]);

/** The chips that the player has, and the card that they buy. */
const chips = (item: string) =>
  box({ width: 470, height: 112, x: -235, y: 164 }, [
    panel('row', { y: 16, width: 470, height: 80 }),
    image(`res/icon/${item}.png`, { x: 14, y: 20, width: 72, height: 72 }),
    progress(246, 'pink', {
      name: 'barMaskChipCount',
      countName: 'labelChipCountProgress',
      x: 92,
      y: 38,
      height: 36,
    }),
    box({ name: 'nodeReward', width: 104, height: 112, x: 402, y: 56, ...middle }, [
      pressable(
        panel('card_gold', { name: 'buttonReward', width: 104, height: 112, x: 52, y: 56 }, [
          sprite(82, 90, { name: 'spriteReward', x: 11, y: 10 }),
        ]),
      ),
    ]),
  ]);

/** How many more times the player may play today. */
const tries = (ticket: string) =>
  box({ width: 340, height: 64, x: -170, y: -78 }, [
    image(`res/icon/${ticket}.png`, { x: 12, width: 60, height: 60 }),
    label('', 'onNight', 200, { name: 'labelRemainCount', x: 74, y: 12, height: 38, fontSize: 22 }),
    pressable(
      box({ name: 'buttonAdd', width: 64, height: 64, x: 306, y: 32 }, [
        image(kit('add'), { x: 9, y: 9, width: 46, height: 46 }),
      ]),
    ),
  ]);

/** The summer run: the menu around the runner, the counters of the run, and the heart that fills at the end. */
import {
  asBar,
  atEdge,
  backButton,
  box,
  button,
  countDown,
  group,
  hidden,
  icon,
  image,
  label,
  largestScreen,
  middle,
  panel,
  ribbon,
  root,
  type ViewNode,
} from '../../kit';
import { headOf } from '../../models/wardrobe/characters';

/**
 * For example, 'charm' gives res/ui/summer/charm.png.
 */
const picture = (name: string) => `res/ui/summer/${name}.png`;

/**
 * Both cards for raising a value have this size. The name passed in is built into six node names,
 * so 'Charm' gives spriteCharm, labelCharmLv and so on, and renaming it breaks the lookups in
 * code. The label for the highest level starts hidden and shares its place with the price button,
 * so code has to show one or the other.
 */
const UPGRADE = { width: 178, height: 196 };
/** A value that can be raised between two runs: its level, its effect, and the price of the next level. */
const upgrade = (name: 'Charm' | 'Energy', sign: string, cost: string, y: number): ViewNode =>
  group({ left: 8, centerY: y }, [
    panel(name === 'Charm' ? 'card_pink' : 'card_sky', { name: `sprite${name}`, ...UPGRADE }, [
      image(picture(sign), { x: UPGRADE.width / 2, y: 4, width: 64, height: 64, ...middle }),
      label('', 'name', UPGRADE.width - 16, { name: `label${name}Lv`, x: 8, y: 38, height: 32, fontSize: 22 }),
      label('', 'note', UPGRADE.width - 16, { name: `label${name}Addition`, x: 8, y: 72, fontSize: 20 }),
      button('100', {
        name: `button${name}LvUp`,
        tone: 'mint',
        cost,
        textName: `label${name}LvUpCost`,
        width: 150,
        x: UPGRADE.width / 2,
        y: 146,
      }),
      hidden(
        label('已达最大等级', 'note', UPGRADE.width - 16, {
          name: `label${name}Max`,
          x: 8,
          y: 132,
          height: 30,
          fontSize: 20,
        }),
      ),
    ]),
  ]);

/**
 * The step from one chip to the next. A well is 68 high, which leaves a gap of 6.
 */
const CHIP = 74;
/**
 * The wells are placed in the panel but the chips in a box that starts at 88, so the chips leave
 * out that offset. For index 2 the well spans 236 to 304, and the chip's middle is at 88 + 34 +
 * 148 = 270, the middle of the well. The last well ends at 452 of 466. Changing the number of
 * chips means changing both lists and both heights.
 */
const chips = panel('card_gold', { name: 'spriteProgress', width: 104, height: 5 * CHIP + 96 }, [
  image(headOf(34), { x: 52, y: 40, width: 84, height: 84, ...middle }),
  ...[0, 1, 2, 3, 4].map((index) => panel('well', { x: 18, y: 88 + index * CHIP, width: 68, height: 68 })),
  box(
    { name: 'boxProgress', width: 104, height: 5 * CHIP, y: 88 },
    [0, 1, 2, 3, 4].map((index) =>
      image('res/icon/pwjsb_chip.png', { x: 52, y: 34 + index * CHIP, width: 66, height: 66, ...middle }),
    ),
  ),
]);

/** Counts something during the run. */
const counter = (name: string, countName: string, sign: string, y: number, more: readonly ViewNode[] = []): ViewNode =>
  atEdge(name, { left: 0, top: y }, [
    panel('pill', { x: 14, width: 150, height: 52 }),
    image(sign, { x: 40, y: 26, width: 56, height: 56, ...middle }),
    label('0', 'count', 90, { name: countName, x: 70, y: 8, height: 36 }),
    ...more,
  ]);

/** Small enough to fit between the runner and the edge. */
const GAUGE = 170;
/**
 * Used twice, for the empty heart and for the bar that fills over it. Both must have the same
 * picture, size and place, or the filling would not match the shape behind it.
 */
const heart = (name: string) => image(picture('charm'), { name, width: GAUGE, height: GAUGE });

/**
 * The menu, the run and its end are all in this one tree, and only the nodes of the end start
 * hidden; the rest is for code to switch. The pictures for winning and losing share one place, so
 * only one may be shown. The chips are 104 wide and start 112 from the right edge, which leaves
 * the same margin of 8 that the upgrade cards have on the left.
 */
export default root([
  box({ name: 'boxBackPanel', ...largestScreen }),
  atEdge('boxTop', { right: 318, top: 14 }),
  backButton({ y: 48 }),

  upgrade('Charm', 'charm', 'coin', -250),
  upgrade('Energy', 'energy', 'diamond', -20),
  group({ right: 112, centerY: -260 }, [chips]),
  group({ centerX: 0, bottom: 150 }, [
    panel('dialog', { name: 'imageStage', width: 320, height: 190, ...middle }, [
      ribbon('', { textName: 'labelStage', width: 250, y: -30 }),
      button('开始挑战', { name: 'buttonStart', size: 'large', width: 250, x: 160, y: 114 }),
    ]),
  ]),

  atEdge('spriteTitle', { centerX: 0, top: 20 }, [ribbon('', { textName: 'labelTitle', tone: 'gold', width: 330 })]),
  counter('spriteCoin', 'labelCoinNum', icon('coin'), 110),
  counter('spriteCharmNum', 'labelCharmNum', picture('charm'), 176, [
    label('', 'title', 120, { name: 'labelCharmNumAdd', x: 160, y: 2, height: 46 }),
  ]),
  countDown(-80),

  group({ centerX: 0, top: 130 }, [
    hidden(
      group({ name: 'nodeCharmProgress', x: 110, y: 200 }, [
        heart('spriteCharmProgressBg'),
        asBar(heart('barMaskCharm')),
        label('0%', 'title', GAUGE, { name: 'labelCharmProgress', y: 58, height: 56 }),
      ]),
    ),
  ]),
  group({ centerX: 0, bottom: 0 }, [
    hidden(image(picture('won'), { name: 'imageSuc', y: -215, ...middle })),
    hidden(image(picture('lost'), { name: 'imageFail', y: -215, ...middle })),
    hidden(button('好的', { name: 'buttonSure', size: 'large', width: 240, y: -96 })),
  ]),
]);

/**
 * The screen with the list of all characters: the chosen one on a podium, the buttons for her, and the list at the
 * bottom.
 */
import {
  backButton,
  backdrop,
  box,
  button,
  group,
  holding,
  icon,
  image,
  kit,
  label,
  middle,
  middleRow,
  pressable,
  progress,
  ribbon,
  root,
  screen,
  scroll,
  sheet,
  sprite,
  type ViewNode,
  wholeScreen,
} from '../../kit';

const LIST = 186;
/** The middle of the buttons, from the bottom edge of the screen. */
const BUTTONS = 258;
const FIGURE = { width: 406, height: 580 };
/** The character's feet, from the middle of the screen. */
const FEET = 190;

/** The round button of a power. */
const power = (name: string, picture: string, words: string, x: number): ViewNode =>
  pressable(
    box({ name, width: 96, height: 96, x }, [
      image(kit('hero'), { width: 92, height: 92, x: 2 }),
      image(icon(picture), { width: 58, height: 58, x: 19, y: 10 }),
      label(words, 'caption', 110, { x: -7, y: 68, height: 30 }),
    ]),
    1.12,
  );

/** The button that leads to the chips of a character or a pet, with how many there already are. */
export const chipEntry: readonly ViewNode[] = [
  box({ name: 'spriteProgress', width: 240, height: 42, x: -262, y: -21 }, [
    progress(240, 'pink', { name: 'barMask', countName: 'labelProgress', height: 42 }),
  ]),
  holding(button('去收集', { name: 'buttonEntry', textName: 'labelEntry', size: 'large', width: 250, x: 137 }), [
    sprite(100, 100, { name: 'imageEntryIcon', x: -26, y: -12 }),
  ]),
];

/** The buttons that are different on each screen, besides the one that leaves it. */
interface Ways {
  readonly buttons?: readonly ViewNode[];
  readonly corner?: readonly ViewNode[];
}
export const roleList = ({ buttons = [], corner = [] }: Ways): ViewNode =>
  root([
    backdrop('res/ui/bg/suit_bg.jpg', { name: 'bg' }),
    box({ name: 'anchorCenter', ...wholeScreen }, [
      group({ centerX: 0, centerY: FEET }, [
        image('res/ui/pnl_contract/podium.png', { ...middle, y: 10 }),
        sprite(FIGURE.width, FIGURE.height, { name: 'imageRole', x: -FIGURE.width / 2, y: -FIGURE.height }),
      ]),
      ribbon('', { textName: 'labelRoleName', width: 330, top: 22 }),
      group({ centerX: 0, bottom: BUTTONS }, [
        group({ name: 'boxButtons' }, [
          button('缔结契约', { name: 'buttonOk', size: 'large', width: 250 }),
          power('buttonPowerWaterContract', 'water', '水契约', -200),
          power('buttonPowerFireContract', 'hot', '火契约', 200),
          ...chipEntry,
          ...buttons,
        ]),
        middleRow({ name: 'layoutButtonOneAd', gap: 24, y: -35 }, [
          button('150', { name: 'buttonBuyUnlock', cost: 'diamond', width: 190 }),
          button('免费解锁', { name: 'buttonAdvUnlock', sign: 'video', width: 220 }),
        ]),
      ]),
      sheet(LIST + 18),
      scroll('contractNode', screen.width, LIST, box({ name: 'scrollContent', width: screen.width, height: LIST }), {
        vertical: false,
        left: 0,
        right: 0,
        bottom: 2,
      }),
    ]),
    backButton({ y: 58, slider: 'topLeftNode' }),
    ...corner,
  ]);

/** The staves, each in the doll's hand: the row of all staves below her, and the button that leads to the shown one. */
import {
  backButton,
  backdrop,
  box,
  button,
  group,
  image,
  label,
  panel,
  pressable,
  progress,
  ribbon,
  root,
  scroll,
  sheet,
} from '../../kit';

/**
 * The list is 166 high and begins 6 above the bottom edge, so it ends at 172 and just fits in
 * these 178. The buttons are placed from this height too, and move with it.
 */
const SHELF = 178;
/**
 * The card reaches from x -230 to 150, which leaves room for the entry button at 210. It covers
 * the place of the call button, so the two are not meant to be seen together.
 */
const COLLECTED = { width: 380, height: 74 };
const ENTRY = 96;

/**
 * `anchorCenter` and `scrollContent` start without children, and the staff's name and the entry
 * icon start blank. They are filled by name, so the names must stay.
 */
export default root([
  backdrop('res/ui/pnl_collect_staff/hall.jpg', { name: 'bg' }),
  group({ name: 'anchorCenter', centerX: 0, centerY: 0 }),
  sheet(SHELF),
  scroll('scrollView', 560, 166, box({ name: 'scrollContent', width: 560, height: 166 }), {
    vertical: false,
    left: 0,
    right: 0,
    bottom: 6,
  }),
  group({ name: 'boxButtons', centerX: 0, bottom: SHELF + 54 }, [
    button('召唤', { name: 'buttonCall', size: 'large', width: 250 }),
    panel('card', { name: 'spriteProgress', ...COLLECTED, x: -COLLECTED.width / 2 - 40, y: -COLLECTED.height / 2 }, [
      label('收集进度：', 'name', 120, { x: 16, y: 18, height: 34 }),
      progress(220, 'pink', { name: 'barMask', countName: 'labelProgress', x: 134, y: 18, height: 34 }),
    ]),
    pressable(
      panel('card_pink', { name: 'buttonEntry', width: ENTRY, height: ENTRY, x: COLLECTED.width / 2 + 20 }, [
        image('', { name: 'imageEntryIcon', width: ENTRY - 18, height: ENTRY - 18, x: 9, y: 5 }),
        box({ width: ENTRY, height: 30, y: ENTRY - 16 }, [
          panel('pill', { width: ENTRY, height: 32 }),
          label('获取', 'name', ENTRY, { height: 30, fontSize: 20 }),
        ]),
      ]),
    ),
  ]),
  ribbon('', { textName: 'labelStaffName', width: 390, centerX: 22, top: 14 }),
  backButton({ y: 52, slider: 'topLeftNode' }),
]);

/**
 * The blind boxes: the two suits whose parts they contain, and below them the shelf, which code puts behind the
 * buttons.
 */
import {
  asWideAsText,
  backButton,
  backdrop,
  box,
  button,
  feature,
  group,
  hidden,
  image,
  kit,
  label,
  middleRow,
  palette,
  panel,
  pressable,
  ribbon,
  root,
  sprite,
  wholeScreen,
} from '../../kit';

const CARD = { width: 216, height: 262 };

/** A suit on display. The whole card leads to its page. */
const suit = (side: 'left' | 'right', name: string, frame: 'card_pink' | 'card_mint', x: number) =>
  pressable(
    panel(frame, { name, ...CARD, x, y: 244 }, [
      sprite(140, 200, { name: `${side}Sprite`, x: 38, y: 10 }),
      label('', 'name', CARD.width - 20, { name: `${side}SuitName`, x: 10, y: 214, height: 36 }),
      image(kit('round_info'), { x: CARD.width - 44, y: -8, width: 52, height: 52 }),
    ]),
    1.05,
  );

export default root([
  backdrop('res/ui/pnl_manghe/bg.jpg'),
  box({ name: 'boxesNode', ...wholeScreen }),
  group({ centerX: 0, top: 0 }, [
    ribbon('盲 盒', { y: 26, width: 300 }),
    suit('left', 'buttonLeftSee', 'card_pink', -128),
    suit('right', 'buttonRightSee', 'card_mint', 128),
  ]),
  group({ name: 'labelReward' }, [
    panel('pill', { x: -196, y: -4, width: 392, height: 54 }),
    middleRow({ gap: 6 }, [
      asWideAsText(label('点击盒子抽取 今日剩余', 'name', 264, { height: 44 })),
      asWideAsText(
        label('0', 'name', 40, { name: 'labelRewardCount', fontSize: 32, height: 44, color: palette.berry }),
      ),
      asWideAsText(label('/1次', 'name', 60, { name: 'labelRewardMax', height: 44 })),
    ]),
  ]),
  button('概率公示', { name: 'buttonRatioTips', tone: 'lilac', size: 'small', width: 130 }),
  backButton({ x: 43, y: 52 }),
  group({ right: 0, centerY: 0 }, [hidden(feature('clock', '怀表', { name: 'buttonColorEggClock', x: -50 }))]),
]);

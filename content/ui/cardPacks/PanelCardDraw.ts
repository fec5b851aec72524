/**
 * The packs on their stage. Code puts the 3D packs behind the list, and the one that is torn open in front of it. The
 * curtain at the top and the step at the bottom hide what scrolls away.
 */
import {
  backButton,
  box,
  button,
  group,
  hidden,
  holding,
  image,
  label,
  list,
  progress,
  redDot,
  root,
  roundButton,
  screen,
  sizeOf,
} from '../../kit';
import packItem from '../../prefab/cardPacks/CardDrawItem';
import { packStage, tearing, valance } from './packs';

const TOP = 96;
const FOOT = 104;

export default root([
  packStage,
  list('listCard', screen.height - TOP - FOOT, {
    cell: sizeOf(packItem),
    columns: 2,
    centerX: 0,
    top: TOP,
    bottom: FOOT,
  }),
  valance,
  group({ centerX: 0, bottom: 0 }, [
    box({ name: 'boxFestivalReward', width: screen.width, height: FOOT, x: -screen.width / 2, y: -FOOT }, [
      image('res/ui/pnl_card_draw/foot.png', { centerX: 0, y: -8 }),
      image('res/icon/festival_drop_item.png', { x: 96, y: 14, width: 78, height: 78 }),
      label('集齐孔明灯，换节日卡', 'onNight', 220, { x: 172, y: 18, fontSize: 20, align: 'left' }),
      progress(200, 'gold', { name: 'barMaskItemCount', countName: 'labelItemCountProgress', x: 174, y: 52 }),
      hidden(
        holding(button('领 取', { name: 'buttonReceiveFestivalReward', x: 474, y: 52, width: 160 }), [redDot(150, 8)]),
      ),
      hidden(button('详 情', { name: 'buttonFestivalRewardDetail', tone: 'lilac', x: 474, y: 52, width: 160 })),
    ]),
  ]),
  tearing(150, -150),
  backButton({ x: 46, y: 58 }),
  group({ right: 0, top: 0 }, [roundButton('info', { name: 'buttonRatioTip', x: -46, y: 58 })]),
]);

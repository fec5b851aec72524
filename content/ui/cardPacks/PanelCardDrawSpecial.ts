/**
 * The special draw: one pack for diamonds, one card for an ad, and two cards that enough draws buy. Code shows the 3D
 * pack on the left, 465 pixels below the middle of the screen.
 */
import { backButton, button, group, image, label, panel, progress, root, roundButton, sizeOf, sprite } from '../../kit';
import cardItem from '../../prefab/cardPacks/CardSpecialItem';
import { packStage, tearing, valance } from './packs';

/**
 * The order of the children is the order of drawing. The layer for tearing comes after the packs
 * and their buttons and covers them, while the back and info buttons follow it and stay on top.
 * The two reward nodes are empty points with 40 between their cards: the left one starts a card's
 * width plus 20 before the middle, the right one 20 after it. Being inside nodeReward, they are at
 * -402 + 104 = -298 from the middle of the screen. The 30 on the buy button is just its first
 * text, which code can change through labelPrice.
 */
export default root([
  packStage,
  valance,
  group({ centerX: 0, centerY: 0 }, [
    group({ name: 'nodeReward', y: -402 }, [
      panel('veil', { x: -270, width: 540, height: 454 }),
      label('抽10次，\n再领TR', 'onNight', 150, {
        x: -232,
        y: 20,
        height: 70,
        wordWrap: true,
        fontSize: 25,
        align: 'left',
      }),
      progress(320, 'gold', { name: 'barMask', countName: 'labelProgress', x: -76, y: 40 }),
      group({ name: 'nodeRewardCard1', x: -sizeOf(cardItem).width - 20, y: 104 }),
      group({ name: 'nodeRewardCard2', x: 20, y: 104 }),
    ]),
    group({ name: 'nodeButtons', y: 66 }, [
      button('普通抽卡', { name: 'buttonCardDraw', tone: 'lilac', size: 'small', width: 180, x: -96, y: 20 }),
      button('特别抽卡', { name: 'buttonCardDrawSpecial', size: 'small', width: 180, x: 96, y: 20 }),
    ]),
    group({ name: 'boxCardDraw', x: -128, y: 440 }, [
      sprite(220, 40, { name: 'spriteRange', x: -110, y: -62 }),
      button('30', { name: 'buttonBuyCard', cost: 'diamond', textName: 'labelPrice', width: 190, y: 20 }),
    ]),
    group({ name: 'boxCardDrawAd', x: 140, y: 440 }, [
      image('res/icon/pack/5.png', { width: 240, height: 240, x: -120, y: -304 }),
      sprite(220, 40, { name: 'spriteRangeAd', x: -110, y: -62 }),
      button('免费', { name: 'buttonBuyCardAd', sign: 'video', width: 190, y: 20 }),
    ]),
  ]),
  tearing(180, -120),
  backButton({ x: 46, y: 58 }),
  group({ right: 0, top: 0 }, [roundButton('info', { name: 'buttonRatioTip', x: -46, y: 58 })]),
]);

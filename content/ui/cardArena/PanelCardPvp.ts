/** The arena: the reward for wins at the top, five opponents in the middle, the player's power at the bottom. */
import {
  asWideAsText,
  backButton,
  backdrop,
  box,
  button,
  called,
  digits,
  feature,
  group,
  hidden,
  image,
  label,
  middle,
  middleRow,
  palette,
  panel,
  pressable,
  priced,
  progress,
  ribbon,
  root,
  row,
  sprite,
  type ViewNode,
} from '../../kit';

/**
 * The cards of a row are 186 apart, which leaves 8 between them. The rows are 292 apart and leave
 * 30, enough for the tag that stands 14 above a card.
 */
const CARD = { width: 178, height: 262 };
/**
 * The side of the square face. The mark of a beaten opponent is derived from it too.
 */
const HEAD = 124;

/**
 * A caption and its value, centred together on the card. The value gets what the caption leaves,
 * less 16 for the edges: 178 - 72 - 16 = 90 for the power, 108 for the reward.
 */
const fact = (name: string, caption: string, captionWidth: number, value: ViewNode, y: number) =>
  called(
    name,
    middleRow({ x: CARD.width / 2, y, gap: 0 }, [
      label(caption, 'note', captionWidth),
      asWideAsText(value, CARD.width - captionWidth - 16),
    ]),
  );

/** The card of an opponent, with her face instead of a picture. */
function rival(place: number, x: number, y: number, frame: 'card_pink' | 'card_sky' | 'card_gold' | 'card_mint') {
  // Centres the face: (178 - 124) / 2 = 27 on each side.
  const left = (CARD.width - HEAD) / 2;
  // The whole card is one button, and its x and y are its middle. The parts have the same names in
  // all five cards, so a search for one must begin at its buttonEnemy node. Order matters: the
  // pill comes before the reward, which is written on it, and the mark of defeat comes after the
  // face that it covers. That mark is 4 larger than the face on every side and stays hidden until
  // code shows it.
  return pressable(
    panel(frame, { name: `buttonEnemy${place}`, ...CARD, x, y }, [
      called('spriteEnemyHeadIcon', sprite(HEAD, HEAD, { x: left, y: 26 })),
      called('labelEnemyName', label('', 'name', CARD.width - 20, { x: 10, y: 151, fontSize: 24 })),
      fact('layoutEnemyPower', '战斗力：', 72, called('labelEnemyPower', label('', 'count', 80, { height: 26 })), 186),
      panel('pill', { x: 8, y: 213, width: CARD.width - 16, height: 36 }),
      fact('layoutRewardDesc', '奖励：', 54, called('labelRewardDesc', label('', 'count', 110, { fontSize: 18 })), 217),
      called('spriteDifficultyTag', sprite(84, 44, { x: (CARD.width - 84) / 2, y: -14 })),
      called(
        'nodeDefeated',
        hidden(
          box({ width: HEAD + 8, height: HEAD + 8, x: left - 4, y: 22 }, [
            called('spriteDefeatedMask', image('res/ui/pnl_card_pvp/beaten.png')),
          ]),
        ),
      ),
    ]),
  );
}

/**
 * The two texts stand in a row and are as wide as their words, so the second follows the first
 * whatever the count is. The name labelRewardDesc also occurs in each opponent's card; look for
 * this one from boxPvpWinReward. The reward button is placed by its middle, so 46, 46 puts it
 * exactly into its box of 92.
 */
const reward = panel('card', { name: 'boxPvpWinReward', width: 520, height: 104, x: -260, y: 92 }, [
  called(
    'layoutPvpRewardDesc',
    row({ x: 24, y: 16, gap: 2, live: true }, [
      asWideAsText(label('', 'count', 220, { name: 'labelPvpWinCount', height: 32 }), 250),
      asWideAsText(label('', 'count', 120, { name: 'labelRewardDesc', height: 32, color: palette.berry }), 150),
    ]),
  ),
  progress(370, 'gold', { name: 'barMaskPvpWinCount', countName: 'labelPvpWinCountProgress', x: 22, y: 56 }),
  box({ name: 'nodePvpReward', width: 92, height: 92, ...middle, x: 456, y: 48 }, [
    pressable(
      panel('card_gold', { name: 'buttonPvpReward', width: 92, height: 92, x: 46, y: 46 }, [
        sprite(72, 72, { name: 'spritePvpReward', x: 10, y: 10 }),
      ]),
    ),
  ]),
]);

/**
 * The reward hangs on the top edge, the power and the buttons on the bottom one, and the opponents
 * keep to the middle. Three cards reach from -186 - 89 = -275 to 275; the two below are centred
 * under them, with 192 - 178 = 14 between. Both buttons of the last row ask for new opponents, one
 * for a price of 20 and one for a video.
 */
export default root([
  backdrop('res/ui/bg/card_arena.jpg'),
  group({ centerX: 0, top: 0 }, [reward]),
  ribbon('竞技场', { name: 'spriteTitle', width: 250, top: 4 }),
  group({ centerX: 0, centerY: -22 }, [
    rival(1, -186, -146, 'card_pink'),
    rival(2, 0, -146, 'card_sky'),
    rival(3, 186, -146, 'card_mint'),
    rival(4, -96, 146, 'card_gold'),
    rival(5, 96, 146, 'card_pink'),
  ]),
  group({ centerX: 0, bottom: 0 }, [
    panel('pill', { name: 'spriteMyPower', width: 300, height: 64, x: -150, y: -196 }, [
      label('我的战斗力', 'name', 140, { x: 18, y: 12, height: 40, fontSize: 23 }),
      digits('', 'score', 120, { name: 'labelMyPower', x: 164, y: 7, fontSize: 36, height: 40 }),
    ]),
    middleRow({ name: 'layoutChange', y: -94, gap: 20 }, [
      priced('换一批', 20, { name: 'buttonChangeBuy', width: 230 }),
      button('换一批', { name: 'buttonChange', sign: 'video', width: 230 }),
    ]),
  ]),
  backButton({ y: 48 }),
  group({ right: 52, top: 46 }, [feature('rank', '排行榜', { name: 'buttonRank', size: 64 })]),
]);

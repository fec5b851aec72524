/** A fight of cards. The opponent's card and its guardian are above the middle, the player's card is below it. */
import { CARD_WAY } from '../../art/scenes/cardRing';
import {
  box,
  called,
  cardBack,
  cardFace,
  cardHeight,
  group,
  hidden,
  holding,
  image,
  label,
  mask,
  middle,
  root,
  sprite,
  type ViewNode,
} from '../../kit';
import { cardRing, fightPicture, figure } from './ring';

const WIDTH = 208;
/** Guardians are pictures of 560 x 800. */
const GUARDIAN = { width: 308, height: 440 };
const BONUS = { width: 176, height: 34 };
/** The middle of the bonuses, from that of the cards. */
const BONUS_X = 196;

type Side = 'Enemy' | 'My';

const guardian = (side: Side): ViewNode =>
  holding(figure(`sprite${side}Img`, GUARDIAN.width, GUARDIAN.height), [
    image(fightPicture('cloud'), { ...middle, x: GUARDIAN.width / 2, y: GUARDIAN.height }),
  ]);

const towards = (side: Side) => (side === 'My' ? 1 : -1);

/** The card is on top of the backs of its copies. */
function card(side: Side): ViewNode {
  const face = cardFace({ name: `box${side}Card`, width: WIDTH, ...middle, y: towards(side) * CARD_WAY });
  const place = { ...middle, x: WIDTH / 2 + 8, y: cardHeight(WIDTH) / 2, rotation: 7 };
  const pile = hidden(cardBack({ name: `sprite${side}RepeatCardBack`, width: WIDTH, ...place }));
  return { ...face, children: [pile, ...(face.children ?? [])] };
}

/** The bonuses of the card, on the side without a guardian. */
function bonuses(side: Side): ViewNode {
  const line = (name: string, y: number) =>
    label('', 'caption', BONUS.width, { name, y, height: BONUS.height, fontSize: 21 });
  const x = -towards(side) * BONUS_X - BONUS.width / 2;
  return box(
    { name: `box${side}PromotionInfo`, width: BONUS.width, height: 3 * 46, x, y: towards(side) * CARD_WAY - 64 },
    [line(`label${side}Repeat`, 0), line(`label${side}Evolution`, 46), line(`label${side}Fairy`, 92)],
  );
}

export default root([
  cardRing,
  group({ centerX: 0, centerY: 0 }, [guardian('Enemy'), guardian('My')]),
  mask('dusk'),
  group({ centerX: 0, centerY: 0 }, [
    bonuses('Enemy'),
    bonuses('My'),
    card('Enemy'),
    card('My'),
    cardFace({ name: 'boxMyRepeatCard', width: WIDTH, ...middle, y: CARD_WAY }),
    group({ name: 'spriteEnemyEffNode', y: -CARD_WAY }),
    group({ name: 'spriteMyEffNode', y: CARD_WAY }),
    box({ name: 'spriteSkillName', width: 440, height: 110, ...middle }, [
      image(fightPicture('skill')),
      called('icon', sprite(84, 84, { x: 34, y: 12 })),
      called('name', label('', 'title', 290, { x: 122, y: 22, height: 66, fontSize: 52 })),
    ]),
    image(fightPicture('round_01'), { name: 'spriteRound', ...middle }),
    box({ name: 'spriteRoundResult', width: 520, height: 150, ...middle, y: -246 }, [
      image(fightPicture('round_won'), { name: 'spriteWin' }),
      image(fightPicture('round_lost'), { name: 'spriteLose' }),
    ]),
  ]),
]);

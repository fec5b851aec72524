/**
 * The ladder: the ranks at the top, the nine matches of the series in the middle, and the button that leads to the next
 * opponent at the bottom.
 */
import {
  backButton,
  backdrop,
  box,
  button,
  feature,
  group,
  hidden,
  icon,
  image,
  label,
  middleRow,
  panel,
  plate,
  pressable,
  progress,
  ribbon,
  root,
  type ViewNode,
} from '../../kit';
import { crystals, FOLDER } from './pieces';

const BADGE = { size: 84, apart: 112 };

/** A rank. Its lit picture is on top of a pale one, and code shows it when the rank is reached. */
function badge(rank: number): ViewNode[] {
  const place = { x: (rank - 2) * BADGE.apart - BADGE.size / 2 };
  return [
    image(`${FOLDER}/rank_${rank}_off.png`, place),
    image(`${FOLDER}/rank_${rank}.png`, { name: `badge${rank}`, ...place }),
  ];
}

const fact = (words: string) => plate('pill', words, 90, 38, { style: 'count' });
const ranks = panel('card', { width: 552, height: 150, x: -276 }, [
  group({ x: 276, y: 8 }, [
    progress(4 * BADGE.apart, 'gold', { name: 'barRank', x: -2 * BADGE.apart, y: 34, height: 24 }),
    ...[0, 1, 2, 3, 4].flatMap(badge),
    label('晋级市级比赛', 'name', 240, { name: 'labelNextRank', x: -250, y: 93, height: 38 }),
    middleRow({ name: 'nodeInfo', x: 130, y: 98, gap: 10 }, [fact('9场'), fact('胜5场')]),
    label('胜场越多，排名越靠前', 'name', 400, { name: 'labelFinish', x: -200, y: 93, height: 38 }),
  ]),
]);

/** Code places the matches around this point, and hangs the lamp over the next one. */
const board = panel('dialog', { width: 500, height: 500, x: -250, y: -334 }, [
  group({ name: 'nodeCenter', x: 250, y: 334 }, [
    image(`${FOLDER}/light.png`, { name: 'curLight', anchorX: 0.5, anchorY: 0.12 }),
  ]),
]);

export default root([
  backdrop('res/ui/bg/ladder.jpg'),
  group({ centerX: 0, top: 96 }, [ranks]),
  group({ centerX: 0, centerY: 78 }, [board]),
  ribbon('搭配大赛', { width: 280, top: 8 }),
  backButton({ name: 'buttonBack', y: 48 }),
  group({ right: 0, top: 0 }, [crystals(-76, 48)]),
  group({ centerX: 0, bottom: 0 }, [
    label('今天的比赛都完成啦，明天再来吧！', 'onNight', 500, { name: 'labelRest', x: -250, y: -176, height: 40 }),
    label('参赛门票：2', 'onNight', 300, { name: 'labelTicket', x: -150, y: -240, height: 36 }),
    button('参 赛', { name: 'buttonJoin', size: 'large', width: 250, y: -156 }),
    feature('rank', '排行榜', { name: 'buttonRank', x: -190, y: -56 }),
    feature('honour', '荣耀', { name: 'buttonHonour', y: -56 }),
    feature('gift', '奖励', { name: 'buttonAward', dot: true, x: 190, y: -56 }),
    hidden(
      pressable(
        box({ name: 'buttonColorEggClock', width: 64, height: 64, x: 250, y: -160 }, [
          image(icon('clock'), { width: 64, height: 64 }),
        ]),
      ),
    ),
  ]),
]);

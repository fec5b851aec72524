/** The water trial: five drops that spell a sentence, and the quests that bring them. Code moves both halves in. */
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
  kit,
  label,
  list,
  otherGamesPlace,
  panel,
  pressable,
  progress,
  redDot,
  ribbon,
  root,
  sizeOf,
} from '../../kit';
import questItem from '../../prefab/powers/PowerTestQuestItem';
import { token } from './scene';

/**
 * The drops are 106 apart, so neighbours of this size have a gap of 2.
 */
const TOKEN = 104;
/** The drops are in a curve. */
const BOW = [26, 4, -6, 4, 26];
/**
 * The list ends at 388 and the reward row takes 392 to 456, which leaves 16 below it. A longer
 * list needs a higher board.
 */
const BOARD = { width: 540, height: 472, y: 14 };

/**
 * Index 2 is the middle drop, at x 0 and y -298; index 0 is at x -212 and y -266. Pictures and
 * node names count from one, hence index + 1. BOW must have an entry for each drop, or y becomes
 * NaN.
 */
const drop = (index: number) =>
  token(index + 1, {
    x: (index - 2) * 106,
    y: -292 + BOW[index]!,
    width: TOKEN,
    height: TOKEN,
    count: label('', 'caption', 60, { x: 50, y: 74, height: 30 }),
  });

/**
 * What has to move in with a half must be inside spriteLeft or spriteRight. The back button, the
 * past trials and the place for other games are outside nodeAll, so they stay where they are. The
 * effect groups come before the halves and thus lie behind the drops. The refresh button stays
 * hidden until code shows it.
 */
export default root([
  backdrop('res/ui/bg/trial_water_bg.jpg', { name: 'bg' }),
  group({ name: 'nodeAll', centerX: 0, centerY: 0 }, [
    group({ name: 'nodeEffect1', y: -300 }),
    group({ name: 'nodeEffect2', y: -300 }),
    group({ name: 'spriteLeft' }, [
      ribbon('水之试炼', { tone: 'lilac', width: 330, y: -478 }),
      ...[0, 1, 2, 3, 4].map(drop),
      image(kit('bar_back'), { width: 380, height: 78, x: -190, y: -212 }),
      group({ name: 'nodeLayoutTips', y: -197 }),
      button('契约升级', { name: 'buttonUpContract', size: 'large', width: 300, y: -76 }),
    ]),
    group({ name: 'spriteRight' }, [
      panel('dialog_lilac', { ...BOARD, centerX: 0 }, [
        list('scrollView', 368, { cell: sizeOf(questItem), x: 20, y: 20 }),
        box({ name: 'nodeReward', width: 500, height: 64, x: 20, y: 392 }, [
          progress(330, 'sky', {
            name: 'barMaskReward',
            countName: 'labelPogressReward',
            height: 36,
            x: 20,
            y: 16,
          }),
          pressable(
            box({ name: 'buttonReward', width: 76, height: 76, x: 420, y: 32 }, [
              image(icon('gift'), { width: 76, height: 76 }),
              redDot(66, 10),
            ]),
          ),
        ]),
        hidden(button('刷新', { name: 'buttonRefresh', tone: 'lilac', size: 'small', x: 460, y: 424 })),
      ]),
    ]),
  ]),
  backButton({ slider: 'spriteTopLeft' }),
  group({ right: 0, top: 0 }, [feature('role', '往期', { name: 'buttonPastRole', x: -56, y: 72 })]),
  otherGamesPlace({ left: 0, centerY: -208 }),
]);

/** The other games that the demo channel advertises, and the visits to them. */
import { deepCopy } from '../../core/tools/lists';
import { Mathf } from '../../core/tools/Mathf';
import { CVConfig } from '../settings/CVConfig';
import type { CVModuleVuzirUrur } from './CVModuleVuzirUrur';

const MARK_SIZE = 80;
/** The distance from the corner of a recommended game's icon to its centre, in page pixels. */
const TO_MIDDLE = 28;

/** Draws this many different indices of a list, and returns them in rising order. */
function drawPlaces(length: number, count: number): number[] {
  // A count above the length simply yields every index, since slice stops at the end of the list.
  const places = Mathf.makeRandomArray(length).slice(0, count);
  // Without the comparison, sort would order numbers as text and put 10 before 2.
  return places.sort((one, other) => one - other);
}

export function answerJumps(demo: CVModuleVuzirUrur) {
  answerJumpList(demo);
  answerVisits(demo);
  answerRecommendations(demo);
}

function answerJumpList(demo: CVModuleVuzirUrur) {
  const { channelInfo } = demo.sdk;
  demo.answer('/c/openJump', ({ type, userData, count = 0 }) => {
    if (!channelInfo.facts.isSupportJumpList) {
      demo.reply('/c/openJumpResult', false, { msg: 'isSupportJumpList false' });
      return;
    }
    // The game gets a copy, so nothing it does to the list can change bReceived or the rewards in
    // the shared record.
    const games = deepCopy(channelInfo.jumpInfo);
    // A limit of 0 or a missing one means the whole list.
    const singleLimit = CVConfig.getConfig().i_sdk_jump_single_random_length || games.length;
    // A single game comes from the front of the list only: with a limit of 3, one of the places 0
    // to 2 is drawn. Otherwise a count of 0 or less asks for all games, and 4 asks for four
    // different ones in list order.
    const places =
      type === 'single'
        ? drawPlaces(Math.min(games.length, singleLimit), 1)
        : drawPlaces(games.length, count > 0 ? count : games.length);
    const isGood = demo._confirm('模拟打开互推成功');
    // After a refusal the list is empty, though the answer still has the type and userData.
    const jumpInfo = isGood ? places.map((place) => games[place]) : [];
    demo.reply('/c/openJumpResult', isGood, { type, userData, jumpInfo });
  });
}

function answerVisits(demo: CVModuleVuzirUrur) {
  const { channelInfo } = demo.sdk;
  demo.answer('/c/jumpOtherGame', ({ gameIndex, type, userData }) => {
    // The game may name the index as text or as a number: both "01" and 1 find the first game.
    const game = channelInfo.jumpInfo.find(({ index }) => index === gameIndex || Number(index) === gameIndex);
    if (!game) {
      demo.reply('/c/jumpOtherGameResult', false, { msg: 'gameIndex错误，互推游戏未找到', userData });
      return;
    }
    const isGood = demo._confirm('模拟跳转游戏');
    demo.reply('/c/jumpOtherGameResult', isGood, { userData });
    // Only a visit of type "reward" gets a second answer, which tells whether the reward is due.
    if (!isGood || type !== 'reward') return;

    const refuse = (msg: string) => demo.reply('/c/jumpOtherGameRewardResult', false, { msg, userData, rewards: [] });
    // Only the value 0 limits the reward to one per game.
    const isEachVisitRewarded = CVConfig.getConfig().i_sdk_weixin_jump_game_reward_type !== 0;
    if (!demo._confirm('模拟跳转成功', ' 确定（发奖） 取消（不发奖）')) refuse('模拟：跳转未完成，不能发奖');
    else if (game.bReceived && !isEachVisitRewarded) refuse('已领取');
    else {
      // This is the entry of the shared record, not a copy, so later lists and visits see that the
      // reward was taken.
      game.bReceived = true;
      demo.reply('/c/jumpOtherGameRewardResult', true, { userData, rewards: game.rewards });
    }
  });
}

function answerRecommendations(demo: CVModuleVuzirUrur) {
  const { channelInfo } = demo.sdk;
  const { rects } = demo.sdk.moduleCheckerManager;
  // A set holds each name once, even if the same recommendation is opened repeatedly.
  const marks = new Set<string>();

  demo.answer('/c/openRecommendation', ({ typeId = 0, style }) => {
    if (!channelInfo.facts.isSupportRecommendationBtn) {
      demo.reply('/c/openRecommendationResult', false, { msg: '交叉推荐不支持' });
      return;
    }
    const isGood = demo._confirm('模拟开启交叉推荐');
    demo.reply('/c/openRecommendationResult', isGood);
    // Without a style there is no position to mark, but the game already has its answer.
    if (!isGood || !style) return;
    const mark = `R${typeId}`;
    marks.add(mark);
    // The style gives the upper left corner: left 10 and top 20 lead to the centre (38, 48).
    const middle = { x: style.left + TO_MIDDLE, y: style.top + TO_MIDDLE };
    rects?.showReferenceRectFromViewPoint(mark, middle, MARK_SIZE, MARK_SIZE);
  });

  demo.answer('/c/closeRecommendation', () => {
    const isGood = demo._confirm('模拟关闭交叉推荐');
    demo.reply('/c/closeRecommendationResult', isGood);
    if (!isGood) return;
    // One request hides the marks of all recommendations, because it names none in particular.
    for (const mark of marks) rects?.hideReferenceRect(mark);
  });
}

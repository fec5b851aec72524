/** The rankings of the demo channel. Nothing is saved: all players and scores are samples. */
import { Mathf } from '../../core/tools/Mathf';
import type { CVModuleVuzirUrur } from './CVModuleVuzirUrur';

const READING = '模拟获取自有排行榜';

/** Players see these two, because the released game runs in this channel. */
const FACES = [
  { nickName: '草莓小鹿', headUrl: 'res/icon_head/2.png' },
  { nickName: '云朵甜心', headUrl: 'res/icon_head/5.png' },
];

/**
 * Returns the player as JSON text, so the channel's list holds strings, not objects. Places start
 * at 1: place 2 takes `FACES[1]`. A place without a face would lack `nickName` and `headUrl`, as
 * spreading undefined adds nothing.
 */
function samplePlayer(place: number, score: number) {
  return JSON.stringify({
    ...FACES[place - 1],
    userId: `userid_${place}`,
    score,
    videoId: `video_id_${place}`,
    selfFlag: false,
  });
}

const sampleNumber = () => Mathf.random(10, 100);

export function answerRanks(demo: CVModuleVuzirUrur) {
  answerChannelRanks(demo);
  answerOwnRanks(demo);
}

function answerChannelRanks(demo: CVModuleVuzirUrur) {
  demo.answer('/c/getRankData', ({ rankType, videoTag }) => {
    if (demo._confirm('模拟获取排行榜')) {
      // The keys are the places, and the scores fall from first to second.
      const list = { 1: samplePlayer(1, 100), 2: samplePlayer(2, 95) };
      demo.reply('/c/getRankDataResult', true, { rankType, videoTag, list });
    } else {
      demo.reply('/c/getRankDataResult', false, { msg: '模拟空白', list: {} });
    }
  });
  demo.answer('/c/saveRankData', () => demo.reply('/c/saveRankDataResult', demo._confirm('模拟上传排行榜数据')));
}

/** These are the lists that the game's own server would provide. */
function answerOwnRanks(demo: CVModuleVuzirUrur) {
  demo.answer('/c/getUserNumInRank', ({ rankIds = [], userData = '' }) => {
    const isGood = demo._confirm(READING);
    // Each id gets its own number: `[7, 9]` gives an object with the keys 7 and 9. A repeated id
    // leaves one entry, with the number drawn last.
    const info = isGood ? Object.fromEntries(rankIds.map((id) => [id, sampleNumber()])) : {};
    demo.reply('/c/getUserNumInRankResult', isGood, { userData, rankIds, info });
  });

  demo.answer('/c/getUserInfoByIdInRank', ({ uid = '', rankId = '', userData = '', isLast = false }) => {
    const sent = { userData, rankId, uid, isLast };
    // Without a uid the request fails before `_confirm` runs. Both replies spread `sent`, so the
    // game gets its own fields back either way.
    if (!uid) {
      demo.reply('/c/getUserInfoByIdInRankResult', false, { msg: 'uid 为空', ...sent, userInfo: {} });
      return;
    }
    const isGood = demo._confirm(READING);
    const userInfo = isGood ? { uid, score: '100', rank: 1 } : {};
    demo.reply('/c/getUserInfoByIdInRankResult', isGood, { ...sent, userInfo });
  });

  demo.answer('/c/getUserInfoListByRankId', ({ rankId = '', rangeIds = [], userData = '', isLast = false }) => {
    const isGood = demo._confirm(READING);
    // The requested ranks become the keys: rank 3 gives the key 3 with the uid `模拟id3`. On a
    // refusal these pairs are dropped and the reply has an empty object.
    const players = rangeIds.map((rank) => [rank, { uid: `模拟id${rank}`, score: sampleNumber(), rank }]);
    const userInfoList = isGood ? Object.fromEntries(players) : {};
    demo.reply('/c/getUserInfoListByRankIdResult', isGood, { userData, rankId, rangeIds, isLast, userInfoList });
  });

  demo.answer('/c/reportUserInfoInRank', ({ rankId = '', userData = '', userInfo = {} }) => {
    const sent = { userData, rankId, userInfo };
    // Both fields must be truthy: the number 0 counts as a missing score, the text "0" does not.
    if (userInfo.uid && userInfo.score) demo.reply('/c/reportUserInfoInRankResult', demo._confirm(READING), sent);
    else demo.reply('/c/reportUserInfoInRankResult', false, { msg: 'userInfo uid 或 score 为空', ...sent });
  });

  demo.answer('/c/modifyScoreByArray', ({ info, userData = '' }) => {
    const reply = (isGood: boolean, msg: string) =>
      demo.reply('/c/modifyScoreByArrayResult', isGood, { msg, userData, info });
    // The `?.` covers a request without `info`; once `uids` is found, `info` must exist. Empty
    // arrays pass this check, because an empty array is truthy.
    if (!info?.uids || !info.scores || !info.rankid) reply(false, 'info uids 或 scores 为空 或 rankid 未配置');
    else if (demo._confirm('模拟自有排行榜')) reply(true, '上报成功');
    else reply(false, '模拟失败');
  });
}

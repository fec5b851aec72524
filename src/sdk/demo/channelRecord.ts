/** What the demo channel says about itself. */
import { Mathf } from '../../core/tools/Mathf';
import type { CVChannelInfo, JumpEntry } from '../channel/CVChannelInfo';
import { CVConfig } from '../settings/CVConfig';

const NAME = 'vuzirurur';

const PAY_POINTS = {
  1: { proName: '少量金币', price: '600', payCode: 1 },
  2: { proName: '大量金币', price: '1800', payCode: 1 },
};

/** The other games, by the names of their pictures. */
const GAMES = ['cake', 'rabbit', 'crown', 'flower', 'castle', 'cat', 'candy', 'star', 'balloon', 'unicorn'];

/** There are two sets of pictures, to find out which one players tap more often. */
function choosePictureFolder() {
  // With any other setting the second set is never used, and no random choice is made.
  const mayTakeSecond = CVConfig.getConfig().i_sdk_jump_game_resource_mode === 1;
  return mayTakeSecond && Mathf.trueOrFalse() ? 'res/games/round' : 'res/games';
}

/**
 * CVModuleVuzirUrur.init calls this before it registers the handlers. It fills in the shared
 * record instead of replacing it, so references to the record stay valid.
 */
export function describeChannel(info: CVChannelInfo) {
  const config = CVConfig.getConfig();
  info.channelName = NAME;
  // The folder is drawn once for the whole list, so pictures of the two sets are never mixed.
  const folder = choosePictureFolder();
  info.jumpInfo = GAMES.map((game, place) => gameEntry(`${folder}/${game}.png`, place));
  // Facts that are not listed keep their values. For the picture that helps to find the games, the
  // first address that is not empty wins, in the order given.
  Object.assign(info.facts, {
    appName: NAME,
    uuid: info._sdkUserId,
    copChannelId: config.s_sdk_cop_channel_id,
    appIdOrPkgName: config.s_sdk_web_app_id,
    payInfo: PAY_POINTS,
    referenceBannerHeight: 110,
    findMinigamesImageUrl:
      config.s_sdk_weixin_find_me_url ||
      config.s_sdk_baidu_find_me_url ||
      config.s_sdk_headline_toutiao_find_me_url ||
      config.s_sdk_headline_douyin_find_me_url,
    is4399Watermark: true,
    isShareEnabled: true,
    isShowUrlAdIcon: true,
    isSupportFindMinigames: true,
    isSupportFollowOfficialAccount: true,
    isSupportInstallShortcut: true,
    isSupportJumpList: true,
    isSupportRecommendationBtn: true,
    isSupportRecordShare: true,
  } satisfies Partial<CVChannelInfo['facts']>);
}

function gameEntry(picture: string, place: number): JumpEntry {
  // The index counts from one and has at least two digits: place 0 becomes "01" with the id
  // "game01_id", and place 9 becomes "10".
  const index = `${place + 1}`.padStart(2, '0');
  return { index, id: `game${index}_id`, url: picture, rewards: [[1, 10]], appName: '应用名称', bReceived: false };
}

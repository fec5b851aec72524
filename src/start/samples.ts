/** What panels show when they are opened for a picture, without the game round them. */
import type { ContextOf, PanelName } from '../contracts/panels';
import type { Done } from '../contracts/shared';
import { registry } from '../core/registry';
import { PanelOverNormal } from '../room/result/PanelOverNormal';
import { settle } from '../room/roomModes';

/**
 * Fills the callbacks that a context requires, so that a tap on a sample does nothing further.
 */
const nothing = () => {};
const gift = 'res/ui/icon/gift.png';

/**
 * The mapped type ties each entry to the context of its own panel. Its keys are optional, so a
 * panel may be left out, and a lookup can then give undefined.
 */
export const samples: { readonly [Name in PanelName]?: ContextOf<Name> } = {
  PanelAdvAndOtherDialog: {
    ...{ desc: '要看一段视频，还是用一张券呢？', advText: '看视频', otherText: '用 券' },
    ...{ fOnClickAdv: nothing, fOnClickOther: nothing },
  },
  PanelAdvCostDialog: {
    ...{ desc: '这条裙子还锁着呢，要现在打开它吗？', cost: 150 },
    ...{ fOnClickAdv: nothing, fOnClickCost: nothing },
  },
  PanelAdvDialog: { desc: '抽奖次数剩余：1次\n确定要离开吗？', confirmText: '继续抽奖', cancelText: '离 开' },
  PanelAdvDialog1: { desc: '看一段视频，就能打开这个礼物哦！', confirmText: '打 开', url: gift },
  PanelDialog: { desc: '确定要换掉现在的造型吗？', confirm: nothing, cancel: nothing, close: nothing },
  PanelGameLoading1: { panel: 'PanelNotice' },
  PanelHighScoreArtifact: { roomType: 1 },
  PanelImgDialog: { desc: '收下这份礼物，明天再来看看吧！', cancelText: '取 消', url: gift },
  PanelItemChipGet: { itemId: '26003' },
  PanelItemGet: { item: { itemId: '1000', count: 20 } },
  PanelNativeAdv: {
    nativeData: {
      title: '小小甜品店',
      desc: '一起来做蛋糕吧！',
      url: gift,
      targetTitle: '去看看',
      adSource: '广告联盟',
    },
    userData: { advName: 'more_award', params: undefined },
  },
  PanelNativeBanner: { userData: { advName: 'more_award', params: undefined } },
  PanelOver: { roomType: 1 },
  PanelOverRemedy: { roomType: 1, fOnClick: nothing },
  PanelReconnectDialog: { resUrl: gift },
  PanelRoleLvup: { itemId: '1000', count: 10 },
  PanelRoomPartBuyDialog: { partId: '12001', fOnYes: nothing, fOnCancel: nothing },
  PanelShare: { shareIdx: 5, desc: '把漂亮的造型分享给好朋友吧！' },
};

/** The first client who talks is served with what the doll wears, and content. */
function serveClient() {
  const { db, mgrLevel, mgrPart } = registry;
  // The row's index serves as the level's index: if the third row is the first with a `talkId`, 2
  // is set. If no row had one, `findIndex` would give -1.
  mgrLevel.setLastLevel(
    0,
    db.get_level_db_arr().findIndex(({ talkId }) => talkId),
  );
  // The start comes before `curLevelDb` is read below, so that the level settled is the one picked
  // here.
  mgrLevel.startLevel(mgrLevel.getLastLevel());
  // The spread hands over a new object, so adding or replacing parts in it does not change what
  // the doll wears.
  settle({ ...mgrPart.partsWear }, mgrLevel.curLevelDb, true);
}
/**
 * Returns a function and serves nobody yet: the client is served when the panel is opened, not
 * when the table below is built. Serving comes first, because the panel is opened with the state
 * that it leaves.
 */
const forClient = (open: Done) => () => {
  serveClient();
  open();
};

/** How panels open that show a level, and so need more than a context. */
export const sampleWays: { readonly [Name in PanelName]?: Done } = {
  PanelFriends: forClient(() => PanelOverNormal.openPanel(nothing, {})),
  PanelPhoto: forClient(() => registry.mgrPanel.openPanel('PanelPhoto')),
  PanelRoom: forClient(() => registry.mgrPanel.openPanel('PanelRoom', { type: 1, parts: registry.mgrPart.partsWear })),
  PanelTalk: forClient(() => registry.mgrPanel.openPanel('PanelTalk')),
};

/*
 * Holds the console buttons for the card game and the fashion show. Most of the work is left to
 * `mgrCard` and the panels; an entry only picks the call and its arguments. Entries with `stays`
 * leave the console open, so they can be tapped several times in a row, while the others close it
 * before they run.
 */
import { Logger } from '../../../core/Logger';
import { Mathf } from '../../../core/tools/Mathf';
import { mgrCard } from '../../../features/card/mgrCard';
import { mgrAlert } from '../../../hub/mgrAlert';
import { JUMP_PANEL } from '../../../tables/codes';
import { type ConsoleEntry, jump, loading } from '../ConsoleEntry';

const PACKS = [1, 2, 3];
const GROUP = 1;

/**
 * Returns the handler instead of adding cards at once, since the list below is built when the
 * module loads. Copies are added singly: 9 copies of 20 open cards make 180 calls.
 */
const addAllCards = (copies: number) => () => {
  for (const { id } of mgrCard.openCards()) for (let copy = 0; copy < copies; copy++) mgrCard.addCardNum(id);
};

export const cardEntries: readonly ConsoleEntry[] = [
  { caption: '卡牌主界面', run: jump(JUMP_PANEL.CARD_FIGHTING) },
  { caption: '抽卡界面', run: loading('PanelCardDraw') },
  { caption: '卡册界面', run: loading('PanelCardBook') },
  { caption: '关卡界面', run: loading('PanelCardStage') },
  { caption: '查看已获得卡牌', stays: true, run: () => Logger.log('查看hadCardIds', mgrCard.getAllHadCard()) },
  {
    caption: '奖励卡包',
    stays: true,
    run: loading('PanelCardGetTransition', { cardIdsArr: [[1, 2, 3, 4, 5, 6]], cardDrawIds: [1] }),
  },
  { caption: '获取所有卡牌1张', stays: true, run: addAllCards(1) },
  { caption: '获取所有卡牌9张', stays: true, run: addAllCards(9) },
  { caption: '通关所有关卡', stays: true, run: () => mgrCard.passAllStage() },
  { caption: '检查卡组收集齐', stays: true, run: () => mgrCard.checkCardGroupCollectedAll(GROUP) },
  { caption: '清除卡牌存档', stays: true, run: () => mgrCard.clearAllCardRecord() },
  {
    caption: '抽卡',
    stays: true,
    run: () => Logger.log('查看抽到的卡牌', ...PACKS.map((pack) => mgrCard.getCardDrawResultIds(pack))),
  },
  { caption: '伊珂芙碎片', run: loading('PanelClassRoleGetYiKeFu', { bReward: true }) },
  { caption: '匹配对手', run: loading('PanelCardPvpMatchEnemy') },
  { caption: '竞技场', run: loading('PanelCardPvp') },
  { caption: '翻牌', run: loading('PanelFlopCard') },
];

export const showEntries: readonly ConsoleEntry[] = [
  { caption: '走秀主界面', run: jump(JUMP_PANEL.FASHION_SHOW) },
  {
    caption: '走秀结算',
    run: () => mgrAlert.openPanelLoading('PanelFashionShowResult', { bSuccess: Mathf.trueOrFalse() }),
  },
];

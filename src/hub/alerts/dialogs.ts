/** Lines of text and dialogs. Dialogs with many parameters also accept their context as one object. */
import type { MessageName } from '../../contracts/messages';
import type { AdOfQuestion, ContextOf } from '../../contracts/panels';
import type { ItemId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { registry } from '../../core/registry';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { stage } from '../../platform';
import { ROOM_ITEM } from '../../tables/dress-up-room';
import { CURRENCY } from '../../tables/items';
import { EGGS_TYPE } from '../../tables/progress';
import { openPanelLoading } from './transitions';

/** The questions before the player leaves a game, with their places in `prompt_dialog_switch`. */
const EXIT_QUESTIONS = {
  boxes: { slot: 0, text: '确定要退出盲盒吗？' },
  shopFloor: { slot: 1, text: '确定要退出陪伴吗？' },
  cards: { slot: 2, text: '确定要退出卡牌对战吗？' },
  skating: { slot: 3, text: '确定要退出滑冰吗？' },
  slippers: { slot: 4, text: '确定要退出水晶鞋吗？' },
  danceWithMe: { slot: 5, text: '确定要退出与我共舞吗？' },
  fate: { slot: 6, text: '确定要退出祈福吗？' },
  tailor: { slot: 7, text: '确定要退出制衣吗？' },
  collection: { slot: 8, text: '确定要退出收集吗？' },
  houses: { slot: 9, text: '确定要退出娃娃屋吗？' },
  school: { slot: 10, text: '确定要退出彩妆课堂吗？' },
  characters: { slot: 11, text: '确定要退出更换角色吗？' },
} as const;

/** Shows a line of text that fades away. */
export function alertText(text: string) {
  Logger.log('alert:', text);
  _G.sendMsg('UI_SHOW_TIP', text);
}

/** Opens a dialog. With `cancel` or a text for it, there is a second button. */
export function alertDialog(
  text: string | ContextOf<'PanelDialog'>,
  title?: string,
  confirm?: Done | null,
  cancel?: Done | null,
  confirmText?: string,
  cancelText?: string,
  closeMsg?: MessageName,
) {
  const context = { title, confirm, cancel, confirmText, cancelText, closeMsg };
  openPanelLoading('PanelDialog', typeof text === 'string' ? { desc: text, ...context } : text);
}
/** @public For a question with a picture. */
export function alertImgDialog(
  text: string | ContextOf<'PanelImgDialog'>,
  title?: string,
  confirm?: Done | null,
  confirmText?: string,
  cancel?: Done | null,
  cancelText?: string,
  url?: string,
  scaleIcon?: number,
) {
  const context = { title, confirm, confirmText, cancel, cancelText, url, scaleIcon };
  openPanelLoading('PanelImgDialog', typeof text === 'string' ? { desc: text, ...context } : text);
}
/** Opens a dialog that offers an ad. */
export function alertAdvDialog(
  ad: AdOfQuestion,
  desc: string,
  title?: string,
  confirm?: Done,
  confirmText?: string,
  cancel: Done = () => {},
) {
  openPanelLoading('PanelAdvDialog', { ad, desc, title, confirm, cancel, confirmText });
}
/** Opens a dialog that offers an ad and shows a picture. */
export function alertAdvDialog2(
  ad: AdOfQuestion,
  desc: string,
  title?: string,
  confirm?: Done,
  confirmText?: string,
  url?: string,
  scaleIcon?: number,
) {
  openPanelLoading('PanelAdvDialog1', { ad, desc, title, confirm, confirmText, url, scaleIcon });
}

/** Leaves a game. If the question for it is turned on, the player is asked first. */
export function askToLeave(game: keyof typeof EXIT_QUESTIONS, leave: Done) {
  const { slot, text } = EXIT_QUESTIONS[game];
  if (db.cop.prompt_dialog_switch[slot]) askBeforeLeaving(text, leave, '坚持退出', '返回继续');
  else leave();
}
/** Asks whether the player really wants to leave. */
export function askBeforeLeaving(
  desc: string,
  confirm: Done,
  confirmText?: string,
  cancelText?: string,
  cancel: Done = () => {},
) {
  openPanelLoading('PanelDialog', { desc, confirm, confirmText, cancel, cancelText, isLoss: true });
}

/** Says that an egg was solved. For an egg of the classroom, the dialog leads to its wall. */
export function alertColorEggTip(eggType: 0 | 1 | 2) {
  const openWall = () => openPanelLoading('PanelClassColorEggs');
  const confirm = eggType === EGGS_TYPE.CLASS ? openWall : () => {};
  alertDialog({ desc: '你破解了一个彩蛋，请回彩蛋墙领取奖励吧！', confirm });
}

/**
 * Takes a price, or says what is missing. The second of two quick taps is ignored, so a player who taps many times pays
 * once.
 */
export function pay(itemId: ItemId, count: number, reason?: number): boolean {
  if (stage.isTapRepeated) return false;
  const isPaid = models.mItem.subItem(itemId, count, reason);
  if (isPaid) stage.payTap();
  else registry.mgrAlert.alertNotEnough(itemId);
  return isPaid;
}
/** Says what is missing, and opens the screen where the player can get more. */
export function alertNotEnough(itemId: ItemId, tip = true) {
  if (itemId === CURRENCY.money) return;
  if (tip) alertText(`${db.get_item_db(itemId)?.name}不足~`);
  if (itemId === CURRENCY.coin) openPanelLoading('PanelCoinGift');
  if (itemId === CURRENCY.diamond && registry.mgrAlert.isDiamondGiftEnable) openPanelLoading('PanelDiamondGift');
  if (itemId === ROOM_ITEM.coin) openPanelLoading('PanelDressUpRoomLottery');
}

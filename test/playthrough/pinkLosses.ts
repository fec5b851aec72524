/** Who cannot read taps the pink button, because it leads on everywhere. She must lose nothing by it. */
import type { Sprite } from '../../src/platform';
import type { PanelBase } from '../../src/ui/base/PanelBase';
import { shownBelow, wordsOn } from './onScreen';

/** What a question says if "yes" takes something away, or leads back. */
const LOSS = /退出|离开|放弃|丢失|清空|删除|没有啦|无法获得|不会保存|错[过失]|换掉|换成|真的要换/;
/** What a button says that agrees to that. */
const YES = /^(确定|确认|是的?|好的?)$|退出|离开|放弃|结束|清空|删除|重新|换成|坚持/;

const isPink = (button: Sprite) => shownBelow(button).some(({ texture }) => texture?.url.includes('/btn_pink_'));

/** The words on the pink buttons of a question that take something away. */
export function pinkLosses({ resNode }: PanelBase): string[] {
  const buttons = shownBelow(resNode).filter(({ name }) => /^cc_(button|btn)/.test(name));
  const isQuestion = buttons.length > 1 && wordsOn(resNode).some((words) => LOSS.test(words));
  if (!isQuestion) return [];
  const words = buttons.filter(isPink).map((button) => wordsOn(button).join('').replaceAll(' ', ''));
  return words.filter((word) => YES.test(word));
}

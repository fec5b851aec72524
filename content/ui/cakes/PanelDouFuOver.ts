/*
 * Closes a run that has a target, with one set of words and buttons for failure and another for
 * success.
 */
import { button, group, label } from '../../kit';
import { CENTER, LEFT, revive, TALK, talk, target } from './scene';

/**
 * Text in the column beside the dancer; it wraps at 236 pixels and has the height for two lines.
 */
const words = (text: string, y: number) =>
  label(text, 'body', TALK.width, { x: TALK.x, y, height: 76, fontSize: 26, wordWrap: true });

/**
 * Both outcomes use the same space, so only one of the two groups can show at a time. The target
 * is outside them and stays for both.
 */
export default talk('跳糕糕', [
  target(110),
  group({ name: 'nodeFail' }, [
    words('胜利就在前方！', 268),
    button('再来一次', { name: 'buttonAgain', tone: 'lilac', width: 214, ...LEFT }),
    revive,
  ]),
  group({ name: 'nodeSuc' }, [
    words('目标已经达成啦！', 256),
    group({ name: 'nodeInfo', x: TALK.x, y: 324 }, [
      label('', 'note', TALK.width, { name: 'labelSucInfo', height: 64, fontSize: 21, wordWrap: true }),
    ]),
    button('好 的', { name: 'buttonOk', size: 'large', width: 250, ...CENTER }),
  ]),
]);

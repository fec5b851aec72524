/**
 * Four games to choose from. A fifth, the toy theatre, is hidden: it is in the list of activities instead. The whole
 * picture is the button, and looks like those of the activities.
 */
import { adFlag, buttonFace, dialog, hidden, holding, image, pressable, type ViewNode } from '../../kit';

const play = (name: string, more: readonly ViewNode[] = []) =>
  pressable(
    holding(image(`res/ui/pnl_hot/banner${name}.png`, { name: `button${name}` }), [
      buttonFace('前 往', { size: 'small', width: 158, x: 374, y: 134 }),
      ...more,
    ]),
    1.04,
  );

export default dialog({
  title: '好玩',
  width: 552,
  close: 'buttonClose',
  body: [play('FashionShow3'), play('FashionShow'), play('SummerParkour'), play('FashionShow4')],
  over: [hidden(play('Story', [adFlag(40, { name: 'spriteAdFlagStory', x: 8, y: 8 })]))],
});

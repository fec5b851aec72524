/*
 * Builds the settings dialog from rows stacked in one body: three switches made by the same
 * helper, a field for gift codes, and a button to further settings. Code reaches the switches and
 * buttons by name. The last two labels start empty and wait for their text.
 */
import {
  asHighAsText,
  box,
  button,
  dialog,
  field,
  icon,
  image,
  label,
  onOff,
  panel,
  row,
  tappable,
  type ViewNode,
} from '../../kit';

/**
 * The extra properties come after the size and so can override it. The video line uses them to
 * name its whole row, not just the switch.
 */
const line = (words: string, picture: string, name: string, extra = {}): ViewNode =>
  panel('row', { width: 400, height: 84, ...extra }, [
    image(icon(picture), { x: 14, y: 8, width: 62, height: 62 }),
    label(words, 'name', 150, { x: 88, y: 21, align: 'left' }),
    onOff({ name, x: 280, y: 7 }),
  ]);

export default dialog({
  title: '设置',
  close: 'buttonClose',
  body: [
    line('音乐', 'music', 'btnMusic'),
    line('音效', 'follow', 'btnSound'),
    line('录像', 'camera', 'btnVideo', { name: 'videoNode' }),
    row({ name: 'inputNode' }, [
      field('input', '输入礼包码', 250),
      button('兑换', { name: 'buttonCdkey', tone: 'gold', size: 'small', width: 138 }),
    ]),
    row({ name: 'spriteadvancedNode' }, [
      button('高级设置', { name: 'buttonAdvanced', tone: 'lilac', size: 'small', width: 200 }),
    ]),
    asHighAsText(label('', 'note', 400, { name: 'kefu', wordWrap: true })),
    label('', 'note', 300, { name: 'version' }),
  ],
  // The debug button is invisible, so that players don't find it by accident.
  over: [tappable(box({ name: 'buttonDebug', x: 24, y: 30, width: 64, height: 64 }))],
});

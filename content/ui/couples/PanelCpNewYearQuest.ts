/** The quests of the new year. */
import { dialog, label, list, sizeOf } from '../../kit';
import questItem from '../../prefab/couples/CpNewYearQuestItem';

export default dialog({
  title: '新春任务',
  width: 544,
  close: 'buttonClose',
  body: [
    label('解锁新春专属动作，\n可以在自己的房间里随时展示哦！', 'body', 480, {
      wordWrap: true,
      height: 70,
      fontSize: 22,
    }),
    list('scrollView', 560, { cell: sizeOf(questItem) }),
  ],
});

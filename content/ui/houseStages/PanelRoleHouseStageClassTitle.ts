/** The titles of the class stages. */
import { hidden, label } from '../../kit';
import { titleWardrobe } from '../houseTitles/wardrobe';

export default titleWardrobe([
  hidden(label('通关彩蛋关卡就可领称号', 'name', 360, { name: 'labelTips', x: -180, y: -82, height: 40 })),
]);

/** The way through the town of the new year. */
import { wayPanel } from './frame';

export default wayPanel({
  layout: 'layoutBtns',
  tabs: [
    { name: 'buttonStage', icon: 'way_journey', words: '冒险之路' },
    { name: 'buttonNewYear', icon: 'way_new_year', words: '新年关卡', isChosen: true },
    { name: 'buttonSeal', icon: 'way_seal', words: '封印卡牌' },
  ],
});

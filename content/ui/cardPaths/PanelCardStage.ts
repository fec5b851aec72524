/** The journey of the card game, and the anniversary's way. */
import { tickets, wayPanel } from './frame';

/**
 * No tab is marked as chosen, unlike on the festival's and the new year's screens: this one serves
 * both the journey and the anniversary, so the current tab isn't fixed here.
 */
export default wayPanel({
  layout: 'layoutBtns',
  tabs: [
    { name: 'buttonStage', icon: 'way_journey', words: '冒险之路' },
    { name: 'buttonTwoYearsStage', icon: 'way_party', words: '两周年' },
    { name: 'buttonSeal', icon: 'way_seal', words: '封印卡牌' },
    { name: 'buttonSpecialStage', icon: 'way_special', words: '特殊关卡' },
    { name: 'buttonIceLotus', icon: 'way_lotus', words: '冰莲关卡' },
    { name: 'buttonFestivalStage', icon: 'way_winter', words: '冬日关卡' },
    { name: 'buttonNewYear', icon: 'way_new_year', words: '新年关卡' },
  ],
  over: [tickets],
});

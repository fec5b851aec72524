/** What each day gives for the clients, and for two games whose counts are saved with the hub's. */
import { DailyCount } from '../../data/models/DailyCount';
import { CURRENCY } from '../../tables/items';
import { SAVED } from '../saved';

DailyCount.ofItem(CURRENCY.clientTicket, 10);

// Free plays, and more for an ad.

export const dollClothesPlays = DailyCount.ofField(SAVED.DOLL_CLOTHES_CHOOSE_DATA, 'count', 2);
export const dollClothesRefills = DailyCount.ofField(SAVED.DOLL_CLOTHES_CHOOSE_DATA, 'countAd', 2);
export const zhenzhenLifePlays = DailyCount.ofField(SAVED.ZHENZHEN_LIFE_DATA, 'count', 2);
export const zhenzhenLifeRefills = DailyCount.ofField(SAVED.ZHENZHEN_LIFE_DATA, 'countAd', 1);

import type { ItemId, StatisticsId } from '../../../tables/types';

/** The statistics events of the titles that class stages give, each with two values. */
export const TITLE_EVENTS: Readonly<Record<ItemId, StatisticsId>> = {
  title_name_50: 38027,
  title_name_51: 38025,
  title_name_52: 38026,
};
export const TITLE_EVENT = { won: 0, worn: 1 };

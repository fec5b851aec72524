/** Tables that the configuration file may hold and no code reads. They are empty here. */
import { keyed, ordered } from './shapes';

export const unreadTables = {
  anniversary_db: keyed('petId'),
  card_extract_db: keyed(),
  fashion_show_new_year_stage_db: keyed(),
  lottery_db: keyed(),
  manicure_nail_decoration_db: keyed(),
  part_animation_change_db: keyed(),
  part_unit_mapping_db: keyed(),
  role_house_ltw_special_db: keyed('houseId'),
  skincare_db: ordered('idx'),
  szz_db: ordered('renqi'),
  two_anniversary_questionnaire_db: keyed(),
  two_anniversary_rank_db: keyed(),
  two_anniversary_years_db: keyed('age'),
};

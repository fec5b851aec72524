import { HOMEWORK_RATING } from '../../src/tables/classroom';
import type { TableContent } from '../../src/tables/registry';

export default [
  { score: 0, rating: HOMEWORK_RATING.fail },
  { score: 60, rating: HOMEWORK_RATING.pass },
  { score: 85, rating: HOMEWORK_RATING.praise },
] satisfies TableContent<'student_stage_score_mapping_db'>;

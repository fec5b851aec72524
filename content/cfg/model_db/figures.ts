/** Judges, partners and opponents. Each figure consists of three models. */
import { EDIT_TYPE } from '../../../src/data/constants/EDIT_TYPE';
import type { TableContent } from '../../../src/tables/registry';
import { FIGURE_MODELS, figureFile } from '../../models/figures/figure';
import { allFigures } from '../../models/figures/figures';
import { byId } from '../../pipeline/byId';

/**
 * One row for each pair of figure and model part. The id puts the part before the name, and
 * figureFile gets the same two values, so id and file stay in step.
 */
export default byId(
  Object.keys(await allFigures()).flatMap((name) =>
    FIGURE_MODELS.map((part) => ({
      id: `${part}_${name}`,
      type: 0,
      resPath: figureFile(name, part),
      editType: EDIT_TYPE.npc,
    })),
  ),
) satisfies TableContent<'model_db'>;

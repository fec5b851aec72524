/** The lids of the two bins on the left. */
import { binFigure } from '../../waste/binFigure';

export default binFigure(0);

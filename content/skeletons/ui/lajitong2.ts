/** The lids of the two bins on the right. The game shows this figure in a mirror. */
import { binFigure } from '../../waste/binFigure';

export default binFigure(2, true);

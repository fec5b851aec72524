/** The lids of the two bins on the right. The game shows this figure mirrored. */
import { binFigure } from '../../waste/binFigure';

export default binFigure(2, true);

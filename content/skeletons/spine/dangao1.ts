/*
 * Builds the chocolate cake's figure with the shared cake maker.
 */
import { cakeFigure } from '../../cakes/cakeFigure';
import { chocolateCake } from '../../cakes/looks';

export default cakeFigure(chocolateCake);

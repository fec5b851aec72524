/*
 * Builds the strawberry cake's figure with the shared cake maker.
 */
import { cakeFigure } from '../../cakes/cakeFigure';
import { strawberryCake } from '../../cakes/looks';

export default cakeFigure(strawberryCake);

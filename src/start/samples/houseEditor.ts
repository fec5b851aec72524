/*
 * Fills the command input panel with the catalogue's particle command; every parameter's start
 * becomes its value, in the same order.
 */
import { commandCatalogue } from '../../debug/houseEditor/commandCatalogue';
import { nothing, type Samples } from '../Sample';

const { name, params } = commandCatalogue.particle;

export default {
  EditorRoleHouseCmdInput: {
    context: { name, params, values: params.map(({ start }) => start), confirmed: nothing },
  },
} satisfies Samples;

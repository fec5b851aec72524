/** Constants that developers can change while the game runs. */
import { ordered } from './shapes';

/**
 * `type`: I is a whole number, S a text, B a flag, IT a list of numbers and ST a list of texts, both separated by ";".
 */
export interface ConstantRow {
  name: string;
  type: 'I' | 'S' | 'B' | 'IT' | 'ST';
  value: string;
}

export const constantTables = {
  game_cnf: ordered<ConstantRow>('name'),
  cop: ordered<ConstantRow>('name'),
};

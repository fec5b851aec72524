import { choice, garmentMarks } from './choice';

export default choice(garmentMarks, true);

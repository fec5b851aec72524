import { group, hidden } from '../../kit';
import { adButtons, questionWithPicture } from '../dialogs/question';

export default questionWithPicture([...adButtons, hidden(group({ name: 'spriteButtonAd', x: 105 }))]);

/** The pictures of all stages: "AnsweringGameStage1" is the first one. */
import { pictures } from '../../hidden/pictures';
import { filesOf, stages } from '../../hidden/stages';
import { hiddenView } from '../../hidden/view';

export default Object.fromEntries(
  stages.map(({ picture }, index) => {
    const id = `${index + 1}`;
    return [`AnsweringGameStage${id}`, hiddenView(pictures[picture], filesOf(id).stage)];
  }),
);

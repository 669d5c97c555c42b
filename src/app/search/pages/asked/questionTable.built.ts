import { askedQuestions } from './askedQuestions';
import { learnQuestions } from './learnQuestions';
import { inTable } from './tieTable';

/** Which pages people ask for with which words, learnt from the questions beside the pages. */
export default inTable(learnQuestions(askedQuestions));

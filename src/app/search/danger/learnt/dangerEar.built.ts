import dangerous from '../../data/dangerSentences.txt?raw';
import harmless from '../../data/harmlessSentences.txt?raw';
import { learnDangers } from './learnDangers';

/**
 * What tells danger from everyday talk, learnt from what people type. A danger that nobody was warned of, or a warning that
 * frightened for nothing, is a new line among the sentences.
 */
const dangers = dangerous
  .trim()
  .split('\n\n')
  .map((part) => part.split('\n'))
  .map(([title = '', ...sentences]) => ({ title: title.replace('# ', ''), sentences }));

export default await learnDangers(dangers, harmless.trim().split('\n'));

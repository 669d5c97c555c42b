import { alsoIn } from '../alsoIn';
import sinusitis from '../diseases/sinusitis';

export default alsoIn({ hint: 'ألم وضغط في الوش', hub: 'resp', category: 'nose', kicker: 'أمراض الصدر' }, sinusitis);

import { alsoIn } from '../alsoIn';
import scabies from '../diseases/scabies';

export default alsoIn({ hint: 'حكة شديدة بالليل', hub: 'skin', category: 'parasitic', kicker: 'أمراض جلدية' }, scabies);

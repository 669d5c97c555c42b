import { CrisisPage } from './CrisisPage';
import guides from './data/panicSeizure.built';

export const PanicPage = () => <CrisisPage guide={guides.panic} intimate />;

import { extraContentSearchEntries, onExtraContentChange } from '../../../owner/extra/extraContent';
import { addOwnerPagesToSearch } from './searchIndex';

/** The index is made with the build; the owner's pages join it on the phone, whenever the site has told them. */
const join = () => addOwnerPagesToSearch(extraContentSearchEntries());

join();
onExtraContentChange(join);

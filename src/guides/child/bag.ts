import { defineStore } from '../../services/stores/store';
import { listOf, textsOf } from '../../services/stores/storedJson';

const texts = (json: unknown) => textsOf(listOf(json));

/** What is packed, by its words: an item that a person adds again is still ticked. */
export const packed = defineStore<readonly string[]>({ key: 'kirot-bag', read: texts });

/** What a person added. */
export const ownItems = defineStore<readonly string[]>({ key: 'kirot-bag-extra', read: texts });

import type { DiseaseRecord } from './data/types';
import records from './diseaseRecords.built';

/** Every disease of the core catalogue in its order: the content of the pages /d/<id>. */
export const diseaseCatalogue: readonly DiseaseRecord[] = records;

export const findDisease = (id: string): DiseaseRecord | undefined => diseaseCatalogue.find((one) => one.id === id);

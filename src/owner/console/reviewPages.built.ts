import { diseaseCatalogue } from '../../catalogue/diseaseCatalogue';
import { hubFamilies } from '../../catalogue/hubFamilies';

/** Every medical page that somebody has to look through now and then. Reproductive health comes last. */
const families = [...hubFamilies].sort((one, other) => Number(one.id === 'health') - Number(other.id === 'health'));

export default [
  ...diseaseCatalogue.map(({ id, name }) => ({ route: `/d/${id}`, name })),
  ...families.flatMap(({ conditions }) => conditions.map(({ id, name }) => ({ route: `/cx/${id}`, name }))),
];

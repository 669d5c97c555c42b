import { diseaseCatalogue } from '../../catalogue/diseaseCatalogue';

export default diseaseCatalogue.length;

/** Pages that share the recording of another page. A page's key is its route with '-' for '/'. */

const recordedAsDisease = `
  achilles acl aih angioedema anklesprain aplastic athletesfoot avian bedbugs behcet boils bronchiectasis
  bronchiolitis bronchitis bursitis cad cchf cellulitis childhl cholesteatoma cirrhosis coeliac coldsores
  concussion constipation contactderm contusion cramp crohn cuts dandruff ebola epiglottitis fungalnail glueear
  golferselbow gord gout haemo hayfever headlice hearingtests heat hf hives hlgeneral hypothy impetigo ingrown
  ipf itband je kneecap labyrinthitis laryngitis lupus mcl menieres meniscus molluscum mpox mumps nasalpolyps
  neuroma nosebleed otitisexterna otitismedia otosclerosis patellar perforated plantar pneumonia psa psoriasis
  pubiclice rehab ribs ringworm rotator rsv rvf sarcoidosis scabies scd shingles shinsplints shoulderdisl
  sinusitis sleepapnea sorethroat sportfirstaid sportprevent sportrehab strain stressfx suddenhl tendonitis
  tenniselbow tinnitus tonsillitis vertigo vestneuritis warts wnv yf`;
const recordedAsLesson = 'bleeding burns choking cpr faint fracture seizure';

const words = (text: string) => text.trim().split(/\s+/);

const sharedNames: ReadonlyMap<string, string> = new Map([
  ...words(recordedAsDisease).map((id) => [`cx-${id}`, `d-${id}`] as const),
  ['cx-fracture', 'c-fracture'],
  ...words(recordedAsLesson).map((id) => [`d-${id}`, `c-${id}`] as const),
]);

/** The name of a page's recording, without its ending. */
export const narrationNameOf = (pageKey: string): string => sharedNames.get(pageKey) ?? pageKey;

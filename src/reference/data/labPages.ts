import type { GuideSource } from '../../kit/guide/guide';

/** The pages that the laboratory tests rest on. */
export const labPages = {
  heartsD: {
    org: 'WHO',
    title: 'HEARTS-D: diagnosis and management of type 2 diabetes',
    url: 'https://www.who.int/publications/i/item/who-ucn-ncd-20.1',
  },
  whoDiabetes: {
    org: 'WHO',
    title: 'Guidelines for the prevention, management and care of diabetes mellitus',
    url: 'https://applications.emro.who.int/dsaf/dsa664.pdf',
  },
  whoAnaemia: {
    org: 'WHO',
    title: 'Nutrition Landscape Information System: Anaemia',
    url: 'https://www.who.int/data/nutrition/nlis/info/anaemia',
  },
  whoPressure: {
    org: 'WHO',
    title: 'Hypertension',
    url: 'https://www.who.int/news-room/fact-sheets/detail/hypertension',
  },
  urine: { org: 'MedlinePlus', title: 'Urinalysis', url: 'https://medlineplus.gov/lab-tests/urinalysis/' },
  stoolBlood: {
    org: 'MedlinePlus',
    title: 'Fecal Occult Blood Test (FOBT)',
    url: 'https://medlineplus.gov/lab-tests/fecal-occult-blood-test-fobt/',
  },
  creatinine: {
    org: 'MedlinePlus',
    title: 'Creatinine Test',
    url: 'https://medlineplus.gov/lab-tests/creatinine-test/',
  },
  cbc: {
    org: 'MedlinePlus',
    title: 'Complete Blood Count (CBC)',
    url: 'https://medlineplus.gov/lab-tests/complete-blood-count-cbc/',
  },
  inr: {
    org: 'MedlinePlus',
    title: 'Prothrombin Time Test and INR (PT/INR)',
    url: 'https://medlineplus.gov/lab-tests/prothrombin-time-test-and-inr-ptinr/',
  },
  liver: {
    org: 'MedlinePlus',
    title: 'Liver Function Tests',
    url: 'https://medlineplus.gov/lab-tests/liver-function-tests/',
  },
  fats: {
    org: 'MedlinePlus',
    title: 'Cholesterol levels',
    url: 'https://medlineplus.gov/lab-tests/cholesterol-levels/',
  },
  tsh: {
    org: 'MedlinePlus',
    title: 'TSH (Thyroid-Stimulating Hormone) Test',
    url: 'https://medlineplus.gov/lab-tests/tsh-thyroid-stimulating-hormone-test/',
  },
  testosterone: {
    org: 'MedlinePlus',
    title: 'Testosterone Levels Test',
    url: 'https://medlineplus.gov/lab-tests/testosterone-levels-test/',
  },
  culture: {
    org: 'MedlinePlus',
    title: 'Bacteria Culture Test',
    url: 'https://medlineplus.gov/lab-tests/bacteria-culture-test/',
  },
  glucose: {
    org: 'MedlinePlus',
    title: 'Blood Glucose Test',
    url: 'https://medlineplus.gov/lab-tests/blood-glucose-test/',
  },
  iron: { org: 'MedlinePlus', title: 'Iron Tests', url: 'https://medlineplus.gov/lab-tests/iron-tests/' },
  ferritin: {
    org: 'MedlinePlus',
    title: 'Ferritin Blood Test',
    url: 'https://medlineplus.gov/lab-tests/ferritin-blood-test/',
  },
  vitaminD: { org: 'MedlinePlus', title: 'Vitamin D Test', url: 'https://medlineplus.gov/lab-tests/vitamin-d-test/' },
  vitaminB: { org: 'MedlinePlus', title: 'Vitamin B Test', url: 'https://medlineplus.gov/lab-tests/vitamin-b-test/' },
  uricAcid: { org: 'MedlinePlus', title: 'Uric Acid Test', url: 'https://medlineplus.gov/lab-tests/uric-acid-test/' },
  salts: {
    org: 'MedlinePlus',
    title: 'Electrolyte Panel',
    url: 'https://medlineplus.gov/lab-tests/electrolyte-panel/',
  },
  crp: {
    org: 'MedlinePlus',
    title: 'C-Reactive Protein (CRP) Test',
    url: 'https://medlineplus.gov/lab-tests/c-reactive-protein-crp-test/',
  },
  esr: {
    org: 'MedlinePlus',
    title: 'Erythrocyte Sedimentation Rate (ESR)',
    url: 'https://medlineplus.gov/lab-tests/erythrocyte-sedimentation-rate-esr/',
  },
  hepatitis: {
    org: 'MedlinePlus',
    title: 'Hepatitis Testing',
    url: 'https://medlineplus.gov/lab-tests/hepatitis-testing/',
  },
  cortisol: { org: 'MedlinePlus', title: 'Cortisol Test', url: 'https://medlineplus.gov/lab-tests/cortisol-test/' },
  prepare: {
    org: 'MedlinePlus',
    title: 'How to Prepare for a Lab Test',
    url: 'https://medlineplus.gov/lab-tests/how-to-prepare-for-a-lab-test/',
  },
  aso: { org: 'MedlinePlus', title: 'ASO blood test', url: 'https://medlineplus.gov/ency/article/003522.htm' },
  widal: {
    org: 'NICD',
    title: 'Typhoid: NICD recommendations for diagnosis, management and public health response',
    url: 'https://www.nicd.ac.za/',
  },
  hPylori: {
    org: 'MedlinePlus',
    title: 'Helicobacter Pylori (H. Pylori) Tests',
    url: 'https://medlineplus.gov/lab-tests/helicobacter-pylori-h-pylori-tests/',
  },
  ana: {
    org: 'MedlinePlus',
    title: 'ANA (Antinuclear Antibody) Test',
    url: 'https://medlineplus.gov/lab-tests/ana-antinuclear-antibody-test/',
  },
  rf: {
    org: 'MedlinePlus',
    title: 'Rheumatoid Factor (RF) Test',
    url: 'https://medlineplus.gov/lab-tests/rheumatoid-factor-rf-test/',
  },
  ccp: { org: 'MedlinePlus', title: 'CCP Antibody Test', url: 'https://medlineplus.gov/lab-tests/ccp-antibody-test/' },
  allergy: {
    org: 'MedlinePlus',
    title: 'Allergy Blood Test',
    url: 'https://medlineplus.gov/lab-tests/allergy-blood-test/',
  },
  immunoglobulins: {
    org: 'MedlinePlus',
    title: 'Immunoglobulins Blood Test',
    url: 'https://medlineplus.gov/lab-tests/immunoglobulins-blood-test/',
  },
  semen: { org: 'MedlinePlus', title: 'Semen Analysis', url: 'https://medlineplus.gov/lab-tests/semen-analysis/' },
  fsh: {
    org: 'MedlinePlus',
    title: 'Follicle-Stimulating Hormone (FSH) Levels Test',
    url: 'https://medlineplus.gov/lab-tests/follicle-stimulating-hormone-fsh-levels-test/',
  },
  lh: {
    org: 'MedlinePlus',
    title: 'Luteinizing Hormone (LH) Levels Test',
    url: 'https://medlineplus.gov/lab-tests/luteinizing-hormone-lh-levels-test/',
  },
  prolactin: {
    org: 'MedlinePlus',
    title: 'Prolactin Levels',
    url: 'https://medlineplus.gov/lab-tests/prolactin-levels/',
  },
  amh: {
    org: 'MedlinePlus',
    title: 'Anti-Müllerian Hormone Test',
    url: 'https://medlineplus.gov/lab-tests/anti-mullerian-hormone-test/',
  },
  estrogen: {
    org: 'MedlinePlus',
    title: 'Estrogen Levels Test',
    url: 'https://medlineplus.gov/lab-tests/estrogen-levels-test/',
  },
  psa: {
    org: 'MedlinePlus',
    title: 'Prostate-Specific Antigen (PSA) Test',
    url: 'https://medlineplus.gov/lab-tests/prostate-specific-antigen-psa-test/',
  },
  afp: {
    org: 'MedlinePlus',
    title: 'Alpha Fetoprotein (AFP) Tumor Marker Test',
    url: 'https://medlineplus.gov/lab-tests/alpha-fetoprotein-afp-tumor-marker-test/',
  },
  cea: { org: 'MedlinePlus', title: 'CEA Test', url: 'https://medlineplus.gov/lab-tests/cea-test/' },
  ca125: {
    org: 'MedlinePlus',
    title: 'CA-125 Blood Test (Ovarian Cancer)',
    url: 'https://medlineplus.gov/lab-tests/ca-125-blood-test-ovarian-cancer/',
  },
  ca199: {
    org: 'MedlinePlus',
    title: 'CA 19-9 Blood Test (Pancreatic Cancer)',
    url: 'https://medlineplus.gov/lab-tests/ca-19-9-blood-test-pancreatic-cancer/',
  },
  tumourMarkers: {
    org: 'MedlinePlus',
    title: 'Tumor Marker Tests',
    url: 'https://medlineplus.gov/lab-tests/tumor-marker-tests/',
  },
} satisfies Record<string, GuideSource>;

export type LabPage = keyof typeof labPages;

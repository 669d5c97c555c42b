/** Outside pages that more than one page about children names. */

export const latchingOn = {
  org: 'NHS Best Start in Life, Latching on',
  title: 'Breastfeeding positions',
  url: 'https://www.nhs.uk/best-start-in-life/baby/feeding-your-baby/breastfeeding/how-to-breastfeed/breastfeeding-positions/',
};

/** Closes pages that keep something on the device. */
export const readSources = <Id extends string>(...sources: Id[]) => ({
  before: 'المصدر اللي اتقرا: ',
  sources,
  after: '. بيانات الصفحة على جهازك بس. المحتوى مش مراجع من دكتور وللتوعية فقط. اسألي الدكتور أو الصيدلي عن أي دوا.',
});

export const whoFeeding = {
  org: 'WHO: تغذية الرضع',
  title: 'Infant and young child feeding',
  url: 'https://www.who.int/news-room/fact-sheets/detail/infant-and-young-child-feeding',
};

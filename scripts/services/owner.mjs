import { createHash, randomBytes } from 'node:crypto';
import { find, isText, remove } from './data.mjs';

/** What only the owner may do, with a token that a password has bought. */

const month = 30 * 86_400_000;
const quarterOfAnHour = 900_000;
const wrongPasswords = 8;

/** A picture of the web or of this site. Browsers read '//host' and '/\host' as another site. */
const isPicture = (address) => /^(?:https:\/\/[^\s/]|\/(?![/\\]))\S*$/.test(address);

/** Signs in, and knows who is. */
export function doorOf({ data }, password) {
  const digest = (text) => createHash('sha256').update(text).digest('hex');
  // Another password ends every sign-in.
  const keptAs = (token) => digest(`${digest(password)} ${token}`);
  /** When wrong passwords came, by address: a stranger does not lock the owner out. */
  const missed = new Map();

  return {
    isSignedIn: ({ token }) =>
      isText(token, 1, 200) && data.tokens.some(({ is, until }) => is === keptAs(token) && until > Date.now()),
    /** A token, or why there is none. */
    signIn(typed, address) {
      for (const [from, times] of missed) {
        const late = times.filter((at) => at > Date.now() - quarterOfAnHour);
        if (late.length > 0) missed.set(from, late);
        else missed.delete(from);
      }
      const times = missed.get(address) ?? [];
      if (times.length >= wrongPasswords) return { status: 429, ok: false, error: 'locked' };
      if (typeof typed !== 'string' || digest(typed) !== digest(password)) {
        missed.set(address, [...times, Date.now()]);
        return { status: 401, ok: false, error: 'bad_password' };
      }
      missed.delete(address);
      const token = randomBytes(32).toString('hex');
      data.tokens = data.tokens.filter(({ until }) => until > Date.now());
      data.tokens.push({ is: keptAs(token), until: Date.now() + month });
      return { ok: true, token };
    },
  };
}

const latinDigits = (text) => text.replace(/[٠-٩]/g, (digit) => digit.charCodeAt(0) - 0x660);

function ageBandOf({ age = '', birth = '' }) {
  const years = Number(latinDigits(age)) || (Date.now() - Date.parse(birth)) / 31_556_952_000;
  if (!(years > 0 && years < 130)) return 'غير معروف';
  if (years < 18) return 'أقل من ١٨';
  return years < 30 ? '١٨–٢٩' : years < 45 ? '٣٠–٤٤' : years < 60 ? '٤٥–٥٩' : '٦٠ فأكثر';
}

const most = (key) => (one, other) => other[key] - one[key];

/** How many entries fall under each name, the largest first. */
function tally(list, key, nameOf) {
  const counts = new Map();
  for (const entry of list) counts.set(nameOf(entry), (counts.get(nameOf(entry)) ?? 0) + 1);
  return Array.from(counts, ([name, c]) => ({ [key]: name, c })).sort(most('c'));
}

function dashboardOf(data) {
  const { registrations, ratings, reports, opinions, hits, noresults, searches, useful, banner, reviews, content } =
    data;
  const stars = ratings.reduce((sum, rating) => sum + rating.stars, 0);
  return {
    ok: true,
    count: registrations.length,
    rating: { count: ratings.length, avg: ratings.length && stars / ratings.length },
    ratings,
    reports,
    opinions,
    hits: [...hits].sort(most('n')),
    noresults: [...noresults].sort(most('c')),
    searchTop: [...searches].sort(most('c')),
    useful,
    banner,
    reviews,
    content,
    cityCounts: tally(registrations, 'city', ({ city }) => city.trim()),
    genderCounts: tally(registrations, 'g', ({ gender }) => (['m', 'f'].includes(gender) ? gender : 'مش مسجل')),
    ageBands: tally(registrations, 'band', ageBandOf),
  };
}

const now = () => new Date().toISOString();
const refused = (error) => ({ status: 400, ok: false, error });

function ownerActions({ data, add }) {
  const log = (action, { section, title }) => data.contentLog.unshift({ at: now(), action, section, title });
  const deletes = (list) => (request) => remove(data[list], ({ id }) => id === Number(request.id));
  const forgets = (list) => (request) => remove(data[list], ({ q }) => q === request.q);

  return {
    check: () => {},
    edit({ orig, text }) {
      if (!isText(orig, 1, 10_000) || !isText(text, 1, 10_000)) return refused('empty');
      const [o, n] = [orig.trim(), text.trim()];
      remove(data.overrides, (pair) => pair.o === o);
      if (o !== n) data.overrides.push({ o, n });
    },
    setbanner({ text }) {
      if (!isText(text, 0, 300)) return refused('bad_text');
      data.banner = text.trim();
    },
    answer({ id, answer }) {
      const opinion = find(data.opinions, id);
      if (!opinion || !isText(answer, 2, 1000)) return refused(opinion ? 'bad_text' : 'gone');
      Object.assign(opinion, { answer, answered_at: now() });
    },
    content_save({ id, section, title, body, image, src, status }) {
      const isSound = isText(section, 1, 40) && isText(title, 2, 200) && isText(body, 1, 20_000) && isText(src, 0, 500);
      if (!isSound || !['published', 'hidden'].includes(status)) return refused('bad_text');
      if (!isText(image, 0, 500) || (image && !isPicture(image))) return refused('bad_image');
      const known = find(data.content, id);
      if (!known && Number(id) !== 0) return refused('gone');
      const page = known ?? add(data.content, { slug: `page-${data.lastId + 1}` });
      Object.assign(page, { section, title, body, image, src, status, updated_at: now() });
      log(known ? 'edit' : 'add', page);
    },
    content_status({ id, status }) {
      const page = find(data.content, id);
      if (!page || !['published', 'hidden'].includes(status)) return refused('gone');
      Object.assign(page, { status, updated_at: now() });
      log(status === 'hidden' ? 'hide' : 'show', page);
    },
    content_delete({ id }) {
      const page = find(data.content, id);
      if (page) log('delete', page);
      remove(data.content, (entry) => entry === page);
    },
    content_log: () => ({ ok: true, rows: data.contentLog.slice(0, 40) }),
    setreview({ page }) {
      if (!/^\/(?:d|cx)\/[\w-]{1,80}$/.test(page)) return refused('bad_page');
      data.reviews[page] = now().slice(0, 10);
    },
    delnoresult: forgets('noresults'),
    delsearch: forgets('searches'),
    delopinion: deletes('opinions'),
    delrating: deletes('ratings'),
    delreport: deletes('reports'),
  };
}

export function ownerService(site, door) {
  const actions = ownerActions(site);
  return (request, address) => {
    const { action, password } = request;
    if (action === 'check' && password !== undefined) return door.signIn(password, address);
    // Without any token the page asks whether it needs one: no attempt, and no error in the browser's log.
    if (!door.isSignedIn(request)) return { status: request.token ? 401 : 200, ok: false, error: 'bad_password' };
    if (action === undefined) return dashboardOf(site.data);
    if (!Object.hasOwn(actions, action)) return refused('unknown_action');
    return actions[action](request) ?? { ok: true };
  };
}

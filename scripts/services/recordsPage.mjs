import { randomBytes } from 'node:crypto';
import { find, isText } from './data.mjs';

/** The site's own page for the owner: a plain list of what was sent, and the place where questions are answered. */

const escapes = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
const plain = (value) => String(value ?? '').replace(/[&<>"]/g, (sign) => escapes[sign]);

const document = (content) => `<!doctype html>
<html lang="ar" dir="rtl"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>السجلات</title>
<style>body{font:17px/1.6 system-ui;margin:1rem auto;padding:0 1rem;max-width:45rem;color-scheme:light dark}
dl{border-top:1px solid;padding-top:.5rem}dt{font-weight:bold}dd{margin:0;white-space:pre-wrap;overflow-wrap:anywhere}
input,textarea,button{font:inherit;box-sizing:border-box;min-height:44px}textarea{width:100%}</style>
<h1>السجلات</h1><p><a href="/#/owner">صفحة المالك</a></p>${content}</html>`;

const passwordForm = (message, key) => `<p>${message}</p><form method="post">${key}<label>كلمة السر
<input type="password" name="password" autocomplete="current-password" required></label> <button>دخول</button></form>`;

const answerForm = (id, token, key) => `<form method="post">${key}<input type="hidden" name="token" value="${token}">
<input type="hidden" name="id" value="${id}"><textarea name="answer" aria-label="الرد" required minlength="2" maxlength="1000"></textarea>
<button>ابعت الرد</button></form>`;

const entryOf = (entry, end = '') =>
  `<dl>${Object.entries(entry)
    .map(([name, value]) => `<dt>${plain(name)}</dt><dd>${plain(value)}</dd>`)
    .join('')}</dl>${end}`;

const listOf = (title, entries) => `<h2>${title} (${entries.length})</h2>${entries.join('')}`;

const mostForms = 1000;
/** A second tap on a slow line sends a form twice. */
const secondTap = 10_000;

/**
 * Every form opens the page once. A browser that goes back sends it again, with the password in it: that would let in
 * whoever holds the phone.
 */
function openForms() {
  /** When each was sent; 0 before. */
  const forms = new Map();
  return {
    add() {
      const key = randomBytes(16).toString('hex');
      forms.set(key, 0);
      if (forms.size > mostForms) forms.delete(forms.keys().next().value);
      return `<input type="hidden" name="form" value="${key}">`;
    },
    take(key) {
      const sent = forms.get(key);
      if (sent === 0) forms.set(key, Date.now());
      return sent === 0 || Date.now() - sent < secondTap;
    },
  };
}

export function recordsPage({ data }, door) {
  const forms = openForms();
  return (sent, address) => {
    const fields = forms.take(sent.form) ? sent : {};
    const key = forms.add();
    const signIn = fields.password === undefined ? { token: fields.token } : door.signIn(fields.password, address);
    if (!door.isSignedIn(signIn)) {
      const message = { 401: 'كلمة السر غلط.', 429: 'محاولات كتير. جرب بعد ربع ساعة.' }[signIn.status] ?? '';
      return { status: signIn.status ?? 200, page: document(passwordForm(message, key)) };
    }
    const asked = find(data.asks, fields.id);
    if (asked && isText(fields.answer, 2, 1000)) {
      Object.assign(asked, { status: 'answered', answer: fields.answer, answered_at: new Date().toISOString() });
    }
    for (const ask of data.asks) if (ask.status === 'sent') ask.status = 'read';
    const questions = data.asks.map(({ token: _, ...ask }) => entryOf(ask, answerForm(ask.id, signIn.token, key)));
    const rows = (list) => list.map((entry) => entryOf(entry));
    return {
      status: 200,
      page: document(
        listOf('ملاحظات واقتراحات', questions) +
          listOf('المسجلين', rows(data.registrations)) +
          listOf('آراء وأسئلة', rows(data.opinions)) +
          listOf('التقييمات', rows(data.ratings)) +
          listOf('بلاغات الأخطاء', rows(data.reports)),
      ),
    };
  };
}

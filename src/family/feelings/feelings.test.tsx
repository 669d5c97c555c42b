// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { expect, test, vi } from 'vitest';
import { newAdultProfile } from '../../records/adultRecord';
import { adultProfiles } from '../../records/adults';
import { forgetPerson } from '../../services/people/personStore';
import { MasculineWording, masculinePass, setGender } from '../../services/text/gender';
import { plainText, startTextPipeline } from '../../services/text/textPipeline';
import { FeelingsRecordPage } from './FeelingsRecordPage';
import { feelingsRecord, feelingsText, newestFeelings } from './feelingsRecord';

/** Words that the app would turn for a man, were they its own. */
const ownText = 'روحي مخنوقة\nوانتي مش سامعاني';

const press = (text: string) =>
  act(() =>
    Array.from(document.querySelectorAll('button'))
      .find((button) => button.textContent === text)
      ?.click(),
  );

test('the sheet for the doctor turns nothing that a person typed', async () => {
  const adult = { ...newAdultProfile('woman'), id: 'a', name: 'روحي' };
  adultProfiles.save({ v: 2, active: '', adults: [adult] });
  startTextPipeline(masculinePass);
  setGender('m');
  act(() => render(<MasculineWording />, document.createElement('div')));
  expect(plainText('روحي')).not.toBe('روحي');
  act(() => render(<FeelingsRecordPage />, document.body));
  press('سجّلي');
  expect(feelingsRecord.of('a')).toEqual([]);

  const field = document.querySelector('textarea') as HTMLTextAreaElement;
  act(() => {
    field.value = ` ${ownText}\n`;
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });
  press('شديد');
  press('خفيف');
  press('خفيف');
  press('سجّلي');
  const entries = feelingsRecord.of('a');
  expect(entries).toMatchObject([{ text: ownText, since: '', level: 0 }]);

  press('ورقة للدكتور: طباعة أو حفظ PDF');
  await vi.waitFor(() => {
    const paper = document.getElementById('rec-print');
    expect(paper?.querySelector('.dz-own')?.textContent).toBe(ownText);
    expect(paper?.querySelector('h1')?.textContent).toBe('ورقة للدكتور: روحي');
  });
  const pdf = plainText(feelingsText('روحي', entries));
  expect(pdf.startsWith('ورقة للدكتور: روحي\nاللي كتبه روحي بكلامه')).toBe(true);
  expect(pdf.endsWith(`\n${ownText}`)).toBe(true);

  act(() => void forgetPerson('a'));
  expect(feelingsRecord.load()).toEqual({});
});

test('the newest comes first, and of one day the later', () => {
  const entry = { text: '', since: '', level: 0 };
  const entries = [
    { ...entry, id: 'a1', date: '2026-12-01' },
    { ...entry, id: 'a3', date: '2026-12-02' },
    { ...entry, id: 'a2', date: '2026-12-02' },
  ];
  expect(newestFeelings(entries).map(({ id }) => id)).toEqual(['a3', 'a2', 'a1']);
});

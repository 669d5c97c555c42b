import { useEffect } from 'preact/hooks';
import { onPageName } from '../../kit/pageName';
import { pageExists } from '../../services/route';
import { parseJson, storageGet, storageRemove, storageSet } from '../../services/stores/storage';

/** The last page that was read, so that the home screen can offer to go on there. */
export interface ResumeRecord {
  path: string;
  label: string;
  ts: number;
}

const resumeKey = 'kirot-resume-v1';
const longestMs = 30 * 86_400_000;

/** '/home' offers the record: it must not offer itself. */
export const resumeExcludedRoutes: readonly string[] = ['/', '/home', '/owner', '/search', '/about', '/sources'];

export const resumeRouteLabels: Record<string, string> = {
  '/meds': 'مواعيد الدواء',
  '/today': 'اليوم',
  '/weight': 'وزنك وBMI',
  '/my-files': 'ملفاتي الصحية',
  '/child-card': 'ملف الطفل',
  '/adult-card': 'ملفي الصحي',
  '/vaccines': 'التطعيمات',
  '/prayer': 'الصلاة',
  '/calc': 'الحاسبات',
  '/calcs': 'الحاسبات',
  '/nutrition': 'التغذية',
  '/women': 'صحة المرأة',
  '/children': 'صحة الطفل',
  '/emergency': 'الطوارئ',
  '/need': 'مساعدك الشخصي',
  '/favorites': 'المفضلة',
  '/diary': 'المفكرة',
  '/sleep': 'النوم',
  '/ramadan': 'رمضان',
  '/bp': 'ضغط الدم',
  '/diabetes': 'السكري',
  '/meal-calc': 'حاسبة السعرات',
  '/cycle-calc': 'حاسبة الدورة',
  '/pregnancy-care': 'رعاية الحمل',
  '/pregnancy-tips': 'نصايح للحمل',
  '/makeup': 'مكياجي',
  '/anemia': 'الأنيميا',
  '/smoking': 'التدخين',
  '/eye': 'العين',
  '/oral': 'الفم واللثة',
  '/ear': 'الأذن والسمع',
  '/mental': 'الصحة النفسية',
  '/skin': 'الجلد والشمس',
  '/quran': 'القرآن',
  '/answers': 'الأسئلة',
  '/glossary': 'المصطلحات',
  '/first-aid': 'الإسعافات الأولية',
};

/** The record while it is worth an offer. Only routes of the app are followed. */
export function readResume(now: number = Date.now()): ResumeRecord | null {
  const stored = parseJson(storageGet(resumeKey)) as Partial<ResumeRecord> | null | undefined;
  const { path, label, ts } = stored ?? {};
  if (typeof path !== 'string' || !/^\/[^/]/.test(path) || now - (Number(ts) || 0) >= longestMs) return null;
  return { path, label: typeof label === 'string' ? label : '', ts: Number(ts) };
}

/**
 * Notes every page that is opened, once the page has told its name. An intimate page leaves no trace: the offer would open
 * it for whoever holds the phone next.
 */
export function useResumeRecorder(path: string): void {
  useEffect(() => {
    if (resumeExcludedRoutes.includes(path) || !pageExists(path)) return;
    return onPageName((page) => {
      if (page?.path !== path) return;
      if (page.intimate) {
        if (readResume()?.path === path) storageRemove(resumeKey);
        return;
      }
      const record: ResumeRecord = { path, label: resumeRouteLabels[path] ?? '', ts: Date.now() };
      storageSet(resumeKey, JSON.stringify(record));
    });
  }, [path]);
}

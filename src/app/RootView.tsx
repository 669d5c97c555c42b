import { Siren } from 'lucide-preact';
import type { ComponentChildren } from 'preact';
import { useEffect, useState } from 'preact/hooks';
import { sourcesCheckedText } from '../kit/guide/closing';
import { GuideText } from '../kit/guide/GuideText';
import { later } from '../kit/later';
import { PageLink } from '../kit/links';
import { Safe } from '../kit/Safe';
import { isOwnerDevice, onOwnerChange } from '../owner/ownerDevice';
import { pageExists, useRoutePath } from '../services/route';
import { MasculineWording } from '../services/text/gender';
import { BottomNav } from './BottomNav';
import { AppLockGate } from './gate/AppLockGate';
import { GenderGate } from './gate/GenderGate';
import { RegistrationGate } from './gate/RegistrationGate';
import { TellClosedGate } from './gate/TellClosedGate';
import { PageView } from './PageView';
import { findPage } from './routes';
import { SeasonalHeader } from './SeasonalHeader';
import { SectionMarker } from './SectionMarker';
import { StorageNotice } from './StorageNotice';
import { SeasonDecorOverlay } from './season/SeasonDecorOverlay';
import { useResumeRecorder } from './shell/resume';

/** They come when they are needed: nobody waits for them. */
const FavouriteStar = later(async () => (await import('./shell/FavouriteStar')).FavouriteStar);
const PageAudioShareButtons = later(async () => (await import('./sound/PageAudioShareButtons')).PageAudioShareButtons);
const UpdateNotice = later(async () => (await import('./shell/UpdateNotice')).UpdateNotice);
const CareDueBanner = later(async () => (await import('../records/people/CareDueBanner')).CareDueBanner);
const TeethAlertBanner = later(async () => (await import('../guides/child/TeethAlertBanner')).TeethAlertBanner);
const PregnancyVisitBanner = later(
  async () => (await import('../guides/women/PregnancyVisitBanner')).PregnancyVisitBanner,
);
const CheckinAbove = later(async () => (await import('../family/checkin/DailyCheckinCard')).CheckinAbove);
const CheckinBelow = later(async () => (await import('../family/checkin/DailyCheckinCard')).CheckinBelow);
const PrayerPromptAndAlerts = later(
  async () => (await import('../worship/prayer/PrayerPromptAndAlerts')).PrayerPromptAndAlerts,
);
const AnnouncementBanner = later(async () => (await import('../owner/AnnouncementBanner')).AnnouncementBanner);
const FooterForms = later(async () => (await import('../owner/feedback/FooterParts')).FooterForms);
const FooterRating = later(async () => (await import('../owner/feedback/FooterParts')).FooterRating);
const OwnerBar = later(async () => (await import('../owner/OwnerBar')).OwnerBar);
const InlineTextEditor = later(async () => (await import('../owner/editor/InlineTextEditor')).InlineTextEditor);
const Sound = later(async () => (await import('./sound/Sound')).Sound);

function AppFrame({ children }: { children: ComponentChildren }) {
  return (
    <div class="dz-app" lang="ar" dir="rtl">
      {children}
    </div>
  );
}

function Disclaimer() {
  return (
    <div class="dz-disclaim" dir="rtl" role="note">
      <span>
        <GuideText>معلومات صحية للتوعية، مش تشخيص وليس بديل عن الدكتور. ولو فيه خطر اتصلي بالإسعاف ١٢٣.</GuideText>
      </span>
    </div>
  );
}

/** In front of a closed gate the bottom bar is missing: help stands in its place. */
function HelpAtTheGate() {
  return (
    <nav class="dz-gatehelp" aria-label="طوارئ">
      <a href="#/emergency-numbers">
        <Siren aria-hidden="true" /> إسعاف ١٢٣ وأرقام الطوارئ
      </a>
    </nav>
  );
}

function Footer() {
  return (
    <footer class="dz-page dz-foot dz-small">
      <p>{sourcesCheckedText} للتوعية فقط، مش بديل للاستشارة الطبية.</p>
      <PageLink to="/privacy">الخصوصية وبياناتك</PageLink>
      {pageExists('/answers') && <PageLink to="/answers">أسئلة وردودها</PageLink>}
      <Safe>
        <FooterForms />
      </Safe>
      <p>
        عندك سؤال عن صحتك أو صحة حد من عيلتك؟ <PageLink to="/emergency">روحي لمسار الطوارئ</PageLink> — فيه أرقام
        الإسعاف وخطوات التصرف.
      </p>
      <Safe>
        <FooterRating />
      </Safe>
    </footer>
  );
}

/** What stands on every page, but not over an emergency page of a locked app: it could show something personal. */
function AroundThePage({ path }: { path: string }) {
  return (
    <>
      <div class="dz-float">
        <Safe>
          <FavouriteStar path={path} />
        </Safe>
        <Safe>
          <PageAudioShareButtons />
        </Safe>
      </div>
      <Safe>
        <Sound />
      </Safe>
    </>
  );
}

/** Only the owner's device loads it. */
function OwnerPlace() {
  const [isOwner, setOwner] = useState(isOwnerDevice);
  useEffect(() => onOwnerChange(() => setOwner(isOwnerDevice())), []);
  if (!isOwner) return null;
  return (
    <>
      <OwnerBar />
      <InlineTextEditor />
    </>
  );
}

/** Whoever opens these is in a hurry, and begins at once. */
const firstOfAll = ['/emergency-numbers', '/home', '/search'];

/** Nothing stands above emergency pages and the search, or wherever a page asks for it. */
function beginsAtOnce(path: string): boolean {
  const found = findPage(path);
  if (firstOfAll.includes(path)) return true;
  return 'route' in found && (found.route.stepsFirst ?? found.route.inReserve !== undefined);
}

/**
 * Above a page that is read. Whoever looks for something, or came to do something, finds it below, as where seconds count.
 * The start page has a place of its own for it.
 */
function placeOfCheckin(path: string, atOnce: boolean): 'above' | 'below' | undefined {
  if (path === '/' || path === '/today') return undefined;
  const found = findPage(path);
  return !atOnce && 'route' in found && 'isRead' in found.route && found.route.isRead ? 'above' : 'below';
}

/** The frame of every screen. What always stands is outside the gates; a closed gate shows its own screen instead. */
export function RootView() {
  const path = useRoutePath();
  useResumeRecorder(path);
  const atOnce = beginsAtOnce(path);
  const checkin = placeOfCheckin(path, atOnce);
  const due = (
    <>
      <Safe>
        <AnnouncementBanner />
      </Safe>
      <Safe>
        <CareDueBanner />
      </Safe>
      <Safe>
        <TeethAlertBanner />
      </Safe>
      <Safe>
        <PregnancyVisitBanner />
      </Safe>
    </>
  );
  return (
    <AppFrame>
      <Safe>
        <SectionMarker />
      </Safe>
      <Safe>
        <UpdateNotice />
      </Safe>
      <Safe>
        <SeasonalHeader />
      </Safe>
      <Safe>
        <StorageNotice />
      </Safe>
      <AppLockGate>
        {(locked) => (
          <>
            {!locked && (
              <Safe>
                <OwnerPlace />
              </Safe>
            )}
            <RegistrationGate>
              <GenderGate>
                <Safe>
                  <MasculineWording />
                </Safe>
                <div class="dz-page">
                  <div class="dz-room" aria-hidden="true" />
                  {!locked && <AroundThePage path={path} />}
                  {!locked && !atOnce && due}
                  {!locked && checkin === 'above' && (
                    <Safe>
                      <CheckinAbove />
                    </Safe>
                  )}
                  <TellClosedGate locked={locked}>
                    <PageView />
                  </TellClosedGate>
                  {!locked && atOnce && due}
                  {!locked && checkin === 'below' && (
                    <Safe>
                      <CheckinBelow />
                    </Safe>
                  )}
                  {!locked && (
                    <Safe>
                      <PrayerPromptAndAlerts />
                    </Safe>
                  )}
                </div>
                <Safe>
                  <SeasonDecorOverlay />
                </Safe>
                <Safe>
                  <BottomNav />
                </Safe>
                <Safe>
                  <Disclaimer />
                </Safe>
              </GenderGate>
            </RegistrationGate>
          </>
        )}
      </AppLockGate>
      <Safe>
        <Footer />
      </Safe>
      <HelpAtTheGate />
    </AppFrame>
  );
}

import { PageTitle } from '../../kit/PageTitle';
import { PersonalNotebookDisclaimer } from '../../kit/personal';
import { LargeTextSwitch } from '../../records/people/LargeTextSwitch';
import { AppVersionLine } from './AppVersionLine';
import { BackupSection } from './BackupSection';
import { DamagedRecordsNotice } from './DamagedRecordsNotice';
import { GenderChoiceSection } from './GenderChoiceSection';
import { LockSection } from './LockSection';
import { WipeSection } from './WipeSection';

export function SafetyBackupPage() {
  return (
    <>
      <PageTitle>الأمان والنسخة الاحتياطية</PageTitle>
      <nav class="dz-strip" aria-label="في الصفحة دي">
        <a class="dz-chip" href="#/safety?at=lock">
          القفل
        </a>
        <a class="dz-chip" href="#/safety?at=backup">
          النسخة
        </a>
        <a class="dz-chip" href="#/safety?at=wipe">
          مسح بياناتي
        </a>
      </nav>
      <DamagedRecordsNotice />
      <GenderChoiceSection />
      <LargeTextSwitch />
      <LockSection />
      <BackupSection />
      <WipeSection />
      <AppVersionLine />
      <PersonalNotebookDisclaimer />
    </>
  );
}

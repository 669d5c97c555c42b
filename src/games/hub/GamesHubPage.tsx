import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { PageTitle } from '../../kit/PageTitle';
import { companionGamesUrl } from '../../lib/settings';
import { copyText } from '../../services/phone/files';
import { storageGet, storageSet } from '../../services/stores/storage';
import { gameCodeKey, gameCodeLength, normalizeGameCode } from './gameCode';
import look from './hub.css?inline';
import { OfflineGamesList } from './OfflineGamesList';

/** Room codes are typed again on another phone: their digits stay Latin. */
const Code = ({ children }: { children: string }) => <code class="dz-code">{children}</code>;

function JoinBox({ onJoin }: { onJoin: (code: string) => void }) {
  const [saved, setSaved] = useState(() => storageGet(gameCodeKey));
  const [text, setText] = useState(saved);
  const [message, setMessage] = useState<ComponentChildren>('');

  const join = () => {
    const code = normalizeGameCode(text);
    if (code.length !== gameCodeLength) {
      setMessage('الكود ٦ حروف أو أرقام. اتأكدي منه مع اللي بعتهولك.');
      return;
    }
    setText(code);
    storageSet(gameCodeKey, code);
    setSaved(code);
    onJoin(code);
    if (!navigator.onLine) return setMessage('الغرفة مش بتفتح من غير نت. الألعاب اللي تحت شغالة من غيره.');
    setMessage(
      <span>
        بنفتح غرفة <Code>{code}</Code>…
      </span>,
    );
  };

  const paste = async () => {
    try {
      const code = normalizeGameCode(await navigator.clipboard.readText());
      setText(code);
      const isWhole = code.length === gameCodeLength;
      setMessage(isWhole ? 'لقيتيه في الحافظة — اضغطي «ادخلي و العبي».' : 'اللي في الحافظة مش كود ٦ حروف.');
    } catch {
      setMessage('مش قادر أقرا من الحافظة. اكتبي الكود بإيدك.');
    }
  };

  const copy = async () =>
    setMessage((await copyText(saved)) ? 'اتنسخ الكود.' : 'مش قادر أنسخ. حددي الكود وانسخيه بإيدك.');

  const type = (typed: string) => {
    setText(normalizeGameCode(typed));
    setMessage('');
  };

  return (
    <section class="dz-sec">
      <label class="dz-field" for="game-code">
        <span>أضيفي كود</span>
        <span class="dz-small">واحد منكم بيعمل غرفة ويبعتلك الكود — اكتبيه هنا وهتدخلي تلعبي على طول.</span>
      </label>
      <input
        id="game-code"
        class="dz-pin is-large"
        inputMode="text"
        autocapitalize="characters"
        autocomplete="off"
        spellcheck={false}
        placeholder="------"
        aria-describedby="game-code-msg"
        value={text}
        onInput={({ currentTarget }) => {
          type(currentTarget.value);
          // The field shows what counts, also when the code stays the same.
          currentTarget.value = normalizeGameCode(currentTarget.value);
        }}
        onKeyDown={({ key }) => key === 'Enter' && join()}
      />
      <div class="dz-actions">
        <button type="button" class="dz-btn" onClick={join}>
          ادخلي و العبي
        </button>
        <button type="button" class="dz-btn is-quiet" onClick={paste}>
          الصقي من الحافظة
        </button>
        {saved && (
          <button type="button" class="dz-btn is-quiet" onClick={copy}>
            <span>
              انسخي الكود <Code>{saved}</Code>
            </span>
          </button>
        )}
      </div>
      <p class="dz-status" id="game-code-msg" role="status">
        {message}
      </p>
    </section>
  );
}

/** The companion site inside the page. Another `visit` loads it anew, also at the same address. */
function CompanionFrame({ address, visit, onReload }: { address: string; visit: number; onReload: () => void }) {
  return (
    <>
      <p class="dz-wp">ألعاب العيلة والأطفال، بتفتح جوه التطبيق. لو مش ظاهرة عندك، اضغطي «افتحي في المتصفح».</p>
      <div class="dz-actions">
        <a class="file-button is-compact" href={address} target="_blank" rel="noreferrer">
          افتحي في المتصفح
        </a>
        <button type="button" class="file-button is-compact" onClick={onReload}>
          حمّلها تاني
        </button>
      </div>
      {navigator.onLine ? (
        <iframe
          key={visit}
          class="dz-frame"
          src={address}
          title="ألعاب بيلان كيروت"
          allow="microphone; fullscreen"
          referrerpolicy="no-referrer"
        />
      ) : (
        <p class="dz-callout is-note">مفيش نت دلوقتي، والألعاب دي مش بتفتح من غيره. اللي فوق شغالة.</p>
      )}
      <p class="dz-cap">الألعاب صفحة منفصلة على نفس حساب الموقع. اللعب بيشتغل على جهازك.</p>
    </>
  );
}

/** Without a companion site the games on this phone stand alone. */
export function GamesHubPage() {
  const [address, setAddress] = useState(companionGamesUrl);
  const [visit, setVisit] = useState(0);
  const reload = () => setVisit((before) => before + 1);
  const join = (code: string) => {
    setAddress(`${companionGamesUrl}?code=${encodeURIComponent(code)}`);
    reload();
  };
  return (
    <>
      <style>{look}</style>
      <PageTitle>امرح واستفد</PageTitle>
      {companionGamesUrl && <JoinBox onJoin={join} />}
      <OfflineGamesList />
      {companionGamesUrl && <CompanionFrame address={address} visit={visit} onReload={reload} />}
    </>
  );
}

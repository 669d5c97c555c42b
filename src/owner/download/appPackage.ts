import { useEffect, useState } from 'preact/hooks';
import { latestApkPath } from '../../lib/appInfo';
import { siteBase } from '../../services/site';

export const apkDownloadPath = siteBase + latestApkPath;

/**
 * Whether a package can be had. A host may answer for a missing one with its start page, and a café's network for every
 * address with its own.
 */
async function isPackageThere(): Promise<boolean> {
  try {
    const { ok, status, headers } = await fetch(apkDownloadPath, { method: 'HEAD', cache: 'no-store' });
    return ok ? !/^text\//i.test(headers.get('Content-Type') ?? '') : status !== 404 && status !== 410;
  } catch {
    // Nobody knows: the button stays.
    return true;
  }
}

/** True until something else comes in its place. */
export function usePackage(): boolean {
  const [isThere, setThere] = useState(true);
  useEffect(() => {
    isPackageThere().then(setThere);
  }, []);
  return isThere;
}

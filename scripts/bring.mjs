import { execFileSync } from 'node:child_process';

/** Installs packages that a single generator needs, so that nobody else has to. */
export function bring(...packages) {
  const args = ['install', '--no-save', '--no-audit', '--no-fund', ...packages];
  execFileSync('npm', args, { stdio: 'inherit', shell: process.platform === 'win32' });
}

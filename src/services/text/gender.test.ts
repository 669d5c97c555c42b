// @vitest-environment happy-dom
import { expect, test } from 'vitest';

test('a man never sees the feminine first, and pages for brides stay as they are written', async () => {
  localStorage.setItem('kirot-gender-v1', 'm');
  document.body.innerHTML = '<p>اسألي</p><p data-to-her>اسألي</p>';
  const { masculinePass } = await import('./gender');
  const { startTextPipeline } = await import('./textPipeline');
  startTextPipeline(masculinePass);
  expect(document.body.textContent).toBe('اسألاسألي');
});

/**
 * Acts when a moment has come. Timers stand still in a phone that sleeps, so the clock is asked, not counted. Gives what
 * calls it off.
 */
export function atMoment(moment: number, act: () => void): () => void {
  const look = () => {
    if (Date.now() < moment) return;
    callOff();
    act();
  };
  const timer = setInterval(look, 1000);
  document.addEventListener('visibilitychange', look);
  const callOff = () => {
    clearInterval(timer);
    document.removeEventListener('visibilitychange', look);
  };
  return callOff;
}

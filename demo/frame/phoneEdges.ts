/** The phone's clock lies over the page. `mix-blend-mode` keeps it readable on any colour. */
const STATUS_BAR = `
  position: fixed; inset: 0 0 auto; height: 44px; padding: 0 28px; z-index: 99999; pointer-events: none;
  display: flex; align-items: center; font: 600 15px system-ui, sans-serif; color: white; mix-blend-mode: difference;
`;

/** The app reads the screen's insets from a hidden element's padding. These rules set an iPhone's insets. */
const INSETS = `
  @media (orientation: portrait) {
    div[style*="safe-area-inset-top"] { padding: 44px 0 34px !important }
  }
  @media (orientation: landscape) {
    div[style*="safe-area-inset-top"] { padding: 0 44px 21px !important }
    #status-bar { display: none !important }
  }
`;

/** Adds an iPhone's clock to the page, and keeps the top and the bottom of the screen free. */
export function poseEdges(): void {
  const isPhone = Math.min(innerWidth, innerHeight) < 600;
  if (new URLSearchParams(location.search).get('platform') !== 'ios' || !isPhone) return;

  const rules = document.createElement('style');
  rules.textContent = INSETS;
  document.head.append(rules);

  const clock = document.createElement('div');
  clock.id = 'status-bar';
  clock.style.cssText = STATUS_BAR;
  clock.textContent = '9:41';
  addEventListener('DOMContentLoaded', () => document.body.append(clock));
}

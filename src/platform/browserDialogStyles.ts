/**
 * Styles for the dialogs and banners of browserDialog, which puts this text into the page once;
 * class names and data-leaving must match there. Colours use light-dark, so they follow the
 * colorScheme set on each box. While a dialog arrives it takes no presses for at least 90 percent
 * of 0.2 s, so the second half of a double press cannot choose a button. The data-leaving rule
 * must beat the arrival animations, hence !important, and must end, because fade waits for it
 * before removing the box; both keeps the box transparent until then. With reduced motion a dialog
 * fades in without sliding.
 */
export const browserDialogStyles = `
.asking, .banner[popover] {
  --paper: light-dark(#ffffff, #1f1b2b);
  --ink: light-dark(#1a1626, #f5f3fa);
  --faint: light-dark(#6b6579, #aba5bb);
  --line: light-dark(#e6e3ec, #39334a);
  --accent: #f0b026;
  box-sizing: border-box;
  border: 0;
  padding: 0;
  color: var(--ink);
  background: var(--paper);
  font: 15px/1.4 Urbanist-Medium, system-ui, sans-serif;
  box-shadow: 0 12px 40px #0006;
}
.asking {
  width: min(100% - 48px, 340px);
  max-height: calc(100% - 48px);
  border-radius: 20px;
  animation: arrive 0.2s ease-out;
}
.asking.bottom {
  width: min(100%, 440px);
  max-width: none;
  margin-bottom: 0;
  border-radius: 24px 24px 0 0;
}
.asking::backdrop { background: #0009; animation: appear 0.2s; }
.asking form { display: flex; flex-direction: column; gap: 10px; padding: 24px; }
.asking img { width: 44px; height: 44px; border-radius: 12px; object-fit: cover; }
.asking .preview { align-self: center; width: auto; height: auto; max-height: 36vh; border-radius: 24px; }
.asking h2 { margin: 0; font: 19px/1.3 Urbanist-Bold, system-ui, sans-serif; }
.asking p { margin: 0; white-space: pre-line; overflow-wrap: anywhere; }
.asking .text, .asking small { color: var(--faint); }
.asking .headline { font: 30px/1.3 Urbanist-ExtraBold, system-ui, sans-serif; }
.asking footer { display: flex; flex-direction: column; gap: 8px; margin-top: 8px; }
.asking label { display: grid; gap: 4px; color: var(--faint); font-size: 13px; }
.asking input, .asking footer button {
  box-sizing: border-box;
  min-height: 48px;
  padding: 8px 16px;
  border: 1px solid var(--line);
  border-radius: 14px;
  color: var(--ink);
  background: transparent;
  font: inherit;
  font-size: 16px;
}
.asking footer button { font-family: Urbanist-Bold, system-ui, sans-serif; cursor: pointer; }
.asking footer button small { display: block; font: 13px/1.4 Urbanist-Medium, system-ui, sans-serif; }
.asking footer button:active { transform: scale(0.98); }
.asking footer .main { border-color: var(--accent); color: #1a1626; background: var(--accent); }
.asking footer .danger { color: light-dark(#c62828, #ff8a80); }
.asking :focus-visible, .banner :focus-visible { outline: 3px solid var(--accent); outline-offset: 2px; }
.banner[popover] {
  inset: 12px auto auto 50%;
  translate: -50% 0;
  width: min(100% - 24px, 416px);
  border-radius: 18px;
  animation: drop 0.25s ease-out;
}
.banner button { border: 0; color: inherit; background: transparent; font: inherit; cursor: pointer; }
.banner .open { display: grid; width: 100%; padding: 14px 48px 14px 16px; text-align: start; }
.banner .open:has(img) { grid-template-columns: 44px 1fr; column-gap: 12px; }
.banner .open img { grid-row: span 2; width: 44px; height: 44px; border-radius: 10px; object-fit: cover; }
.banner .open p { margin: 2px 0 0; color: var(--faint); }
.banner .close { position: absolute; inset: 4px 4px auto auto; width: 40px; height: 40px; font-size: 22px; }
[data-leaving], [data-leaving]::backdrop { animation: appear 0.25s reverse both !important; }
@keyframes arrive { from { opacity: 0; translate: 0 16px; pointer-events: none; } 90% { pointer-events: none; } }
@keyframes appear { from { opacity: 0; } }
@keyframes drop { from { opacity: 0; translate: -50% -100%; } }
@media (prefers-reduced-motion) { .asking { animation-name: appear; } }
`;

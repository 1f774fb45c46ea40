/** Screen readers say what is added here, one thing after the other. */
const region = document.createElement('div');
region.setAttribute('role', 'log');
region.style.cssText =
  'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
document.body.append(region);

const SAID_AFTER = 3000;

export function announce(text: string): void {
  const line = document.createElement('p');
  line.textContent = text;
  region.append(line);
  setTimeout(() => line.remove(), SAID_AFTER);
}

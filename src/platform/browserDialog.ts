/**
 * The few dialogs that a phone draws by itself and a browser does not: alert, account chooser,
 * checkout, share sheet, notification. Plain elements in the browser's top layer, so they lie above
 * every screen and need nothing of the app.
 */
import { backKey } from './backKey';
import { browserDialogStyles } from './browserDialogStyles';

export interface DialogButton<Choice extends string> {
  choice: Choice;
  label: string;
  detail?: string;
  tone?: 'main' | 'danger';
}

export interface DialogField {
  name: string;
  label: string;
  type: 'text' | 'email';
}

export interface Dialog<Choice extends string> {
  /** The buttons are called `testID.choice`, the fields `testID.name`. */
  testID: string;
  place: 'middle' | 'bottom';
  title: string;
  text?: string;
  /** One line in large type, such as an amount. */
  headline?: string;
  picture?: string;
  /** A picture to be looked at, in place of the small one. */
  preview?: string;
  fields?: DialogField[];
  buttons: DialogButton<Choice>[];
  /** What Escape and the back key choose. Without it they do nothing. */
  escape?: Choice;
  /** After this time the dialog closes as if by Escape. */
  seconds?: number;
}

export interface Banner {
  testID: string;
  title: string;
  text: string;
  picture?: string;
  onPress: () => void;
}

type Child = Node | string | undefined;

function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: Partial<HTMLElementTagNameMap[Tag]>,
  ...children: Child[]
): HTMLElementTagNameMap[Tag] {
  const made = Object.assign(document.createElement(tag), properties);
  made.append(...children.filter((child) => child !== undefined));
  return made;
}

function named<Made extends HTMLElement>(testID: string, made: Made): Made {
  made.dataset.testid = testID;
  return made;
}

const picture = (address: string | undefined, className = '') =>
  address ? element('img', { src: address, alt: '', className }) : undefined;

const paragraph = (className: string, text: string | undefined) =>
  text ? element('p', { className }, text) : undefined;

/** The page says by its own colour scheme whether the app is dark; until it does, the system says. */
function place(box: HTMLElement) {
  if (!document.getElementById('browserDialog')) {
    document.head.append(
      element('style', { id: 'browserDialog', textContent: browserDialogStyles }),
    );
  }
  box.style.colorScheme = document.documentElement.style.colorScheme || 'light dark';
  document.body.append(box);
}

/** Counts in the browser's own time: a test that stops the page's clock must not stop this one. */
function after(box: HTMLElement, seconds: number, work: () => void) {
  box.animate([], seconds * 1000).finished.then(work, () => undefined);
}

/**
 * While it fades nothing in it can be found or pressed any more, but it still catches presses: the
 * second half of a double press must not hit the screen below.
 */
async function fade(box: HTMLElement): Promise<void> {
  box.getAnimations().forEach((animation) => animation.cancel());
  box.dataset.leaving = '';
  for (const part of [box, ...box.querySelectorAll<HTMLElement>('*')]) delete part.dataset.testid;
  for (const part of box.querySelectorAll<HTMLElement>(':scope > *')) {
    part.inert = true;
    part.ariaHidden = 'true';
  }
  await Promise.allSettled(box.getAnimations().map((animation) => animation.finished));
  // Closing gives the focus back to where it was.
  if (box instanceof HTMLDialogElement) box.close();
  box.remove();
}

function drawButton<Choice extends string>(testID: string, button: DialogButton<Choice>) {
  const { choice, label, detail, tone } = button;
  return named(
    `${testID}.${choice}`,
    element(
      'button',
      { value: choice, className: tone ?? '', formNoValidate: tone !== 'main' },
      label,
      detail ? element('small', {}, detail) : undefined,
    ),
  );
}

const drawField = (testID: string, { name, label, type }: DialogField) =>
  element(
    'label',
    {},
    label,
    named(`${testID}.${name}`, element('input', { name, type, required: true })),
  );

function drawDialog<Choice extends string>(dialog: Dialog<Choice>) {
  const { testID, place: side, title, text, headline, fields = [], buttons } = dialog;
  const form = element(
    'form',
    {},
    picture(dialog.picture),
    picture(dialog.preview, 'preview'),
    element('h2', {}, title),
    paragraph('text', text),
    paragraph('headline', headline),
    ...fields.map((field) => drawField(testID, field)),
    element('footer', {}, ...buttons.map((button) => drawButton(testID, button))),
  );
  const box = element('dialog', { className: `asking ${side}`, ariaLabel: title }, form);
  box.setAttribute('closedby', 'none');
  return { box: named(testID, box), form };
}

/** Shows one dialog and resolves with the one choice made in it. */
export function ask<Choice extends string>(
  dialog: Dialog<Choice>,
): Promise<{ choice: Choice; values: Record<string, string> }> {
  const { escape, seconds } = dialog;
  const { box, form } = drawDialog(dialog);
  place(box);
  box.showModal();

  return new Promise((resolve) => {
    let isOpen = true;
    const finish = (choice: Choice) => {
      if (!isOpen) return;
      isOpen = false;
      stopBackKey();
      const values = Object.fromEntries(new FormData(form)) as Record<string, string>;
      // Until the dialog is gone, nothing that the app shows next could take the focus.
      void fade(box).then(() => resolve({ choice, values }));
    };
    const leave = () => {
      if (escape !== undefined) finish(escape);
    };
    const stopBackKey = backKey.on(() => {
      leave();
      return true;
    });
    box.onkeydown = ({ key }) => {
      if (key === 'Escape') leave();
    };
    form.onsubmit = (event) => {
      event.preventDefault();
      finish((event.submitter as HTMLButtonElement).value as Choice);
    };
    if (seconds) after(box, seconds, leave);
  });
}

/** Shows a line at the top of the page for a while. It never takes the focus. */
export function showBanner({ testID, title, text, picture: address, onPress }: Banner): void {
  const open = element(
    'button',
    { className: 'open' },
    picture(address),
    element('strong', {}, title),
    paragraph('text', text),
  );
  const close = element('button', { className: 'close', ariaLabel: 'Close' }, '×');
  const box = element(
    'div',
    { className: 'banner', role: 'alert', popover: 'manual' },
    open,
    close,
  );
  const finish = () => {
    open.onclick = close.onclick = null;
    void fade(box);
  };
  open.onclick = () => {
    finish();
    onPress();
  };
  close.onclick = finish;
  place(named(testID, box));
  named(`${testID}.open`, open);
  named(`${testID}.close`, close);
  box.showPopover();
  after(box, 7, finish);
}

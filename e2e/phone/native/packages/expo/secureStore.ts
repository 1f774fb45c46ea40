import { complain, host, isIOS, soon } from '../../host';
import { keep } from '../../keep';

interface Secret {
  value: string;
  keychainAccessible?: number;
}

/** When a value can be read; the order is the package's own. */
const moments = ['AFTER_FIRST_UNLOCK', 'AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY', 'ALWAYS'];
moments.push('WHEN_PASSCODE_SET_THIS_DEVICE_ONLY', 'ALWAYS_THIS_DEVICE_ONLY');
moments.push('WHEN_UNLOCKED', 'WHEN_UNLOCKED_THIS_DEVICE_ONLY');

const secrets = keep<Record<string, Secret | undefined>>('keychain', {});

/** A locked iPhone hands out only what was stored for that. */
const needsPlayer = ({ keychainAccessible = moments.indexOf('WHEN_UNLOCKED') }: Secret) =>
  isIOS && moments[keychainAccessible].startsWith('WHEN');

export const secureStore = {
  ...Object.fromEntries(moments.map((name, value) => [name, value])),
  async getValueWithKeyAsync(key: string) {
    const secret = await soon(secrets.read()[key]);
    if (secret && host.settings.isLocked && needsPlayer(secret))
      throw new Error('User interaction is not allowed.');
    return secret?.value ?? null;
  },
  setValueWithKeyAsync(value: string, key: string, options: Omit<Secret, 'value'>) {
    // A value that is there stays as accessible as it was.
    const secret = { ...options, ...secrets.read()[key], value };
    if (needsPlayer(secret)) complain(`A message behind the lock cannot read ${key}`);
    secrets.change({ [key]: secret });
    return soon(undefined);
  },
  deleteValueWithKeyAsync(key: string) {
    secrets.change({ [key]: undefined });
    return soon(undefined);
  },
};

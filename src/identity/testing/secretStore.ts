/** What the phone's secure store holds. */
export const secrets = new Map<string, string>();

export const phone = { isFull: false };

/** In place of the phone's own, which no test has. */
export const credentialStore = {
  read: async (name: string) => secrets.get(name) ?? null,
  async write(name: string, secret: string) {
    if (phone.isFull) throw new Error('full');
    secrets.set(name, secret);
  },
  remove: async (name: string) => void secrets.delete(name),
};

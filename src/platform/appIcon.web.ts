export const appIcon = {
  supported: false as boolean,
  async set(_name: 'AppIcon' | 'AppIconPro'): Promise<void> {},
};

export type GoogleUser = { email: string; name: string };

/**
 * Reads who a Google id token speaks of. The signature is not checked, since nothing here can reach
 * Google: callers may trust the result only while the service serves this machine alone.
 */
export const readGoogleToken = (token: string): GoogleUser | undefined => {
  try {
    const [, payload = ''] = token.split('.');
    const { email, name } = JSON.parse(Buffer.from(payload, 'base64url').toString('utf8'));
    if (typeof email !== 'string' || !/^[^\s@]+@[^\s@]+$/.test(email)) return undefined;
    const isNamed = typeof name === 'string' && name.trim() !== '';
    return { email: email.toLowerCase(), name: isNamed ? name.trim() : email.split('@')[0] };
  } catch {
    return undefined;
  }
};

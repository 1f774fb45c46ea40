/**
 * A phone, an emulator and a browser reach this service under different names, and its port may
 * change between two starts. So no record holds a host: it holds `here('/media/…')`, and the name
 * under which the caller reached the service is put in when the reply leaves.
 */
const mark = 'service:/';

export const here = (path: `/${string}`) => `${mark}${path.slice(1)}`;

/** A picture of the content folders, named as the app names it: `vornelle/avatars/…`. */
export const picture = (path: string) => here(`/media/${path}`);

export const withAddresses = (json: string, origin: string) =>
  json.replaceAll(`"${mark}`, `"${origin}/`);

/** For values that are enciphered before the reply leaves, and for payloads of sockets. */
export const addressed = <T>(value: T, origin: string): T => {
  const json = JSON.stringify(value);
  return json?.includes(`"${mark}`) ? JSON.parse(withAddresses(json, origin)) : value;
};

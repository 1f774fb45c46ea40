/** The browser keeps what it has read. */
export function fetchPicture(address: string): void {
  new Image().src = address;
}

/** The browser keeps what it has read. */
export const canFetchPicture = (address: string): Promise<boolean> =>
  new Promise((resolve) => {
    const picture = new Image();
    picture.onload = () => resolve(true);
    picture.onerror = () => resolve(false);
    picture.src = address;
  });

export function fetchPicture(address: string): void {
  void canFetchPicture(address);
}

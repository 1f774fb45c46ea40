/** A browser keeps by itself what it has fetched. */
export const downloadedFile = async (address: string): Promise<string> => address;

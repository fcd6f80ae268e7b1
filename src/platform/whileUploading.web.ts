/** A page in a browser goes on by itself, as long as its window is open. */
export const whileUploading = <Result>(upload: () => Promise<Result>): Promise<Result> => upload();

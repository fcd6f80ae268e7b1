/** No page can open the settings of its browser. */
export const visitAppSettings = async (): Promise<boolean> => false;

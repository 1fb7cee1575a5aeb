export const checkAndroidStoragePermission = async (): Promise<boolean> => true;

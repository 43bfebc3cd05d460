// The browser takes the newest scripts each time that the page loads.

export const isUpdateAvailable = async (): Promise<boolean> => false;

export async function installUpdate(): Promise<void> {
  location.reload();
}

import { phonePart } from './phonePart';

export async function openAppSettingsPage() {
  phonePart('links').openOutside(`app-settings:${phonePart('host').build.get().appName}`);
}

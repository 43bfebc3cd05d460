import { openUrlInDefaultBrowser } from '~/shared/browser/open-url';
import { ExternalUrls } from '~/utils/external-urls';

export const onPressKivLink = () => void openUrlInDefaultBrowser(ExternalUrls.KivWebsite);

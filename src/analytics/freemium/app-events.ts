import type { Properties } from '../properties';

export interface FreemiumEvent {
  event_name: string;
  readonly [property: string]: unknown;
}

export const appBackgroundedEvent: FreemiumEvent = { event_name: 'App_Backgrounded' };
export const appLoginEvent: FreemiumEvent = { event_name: 'User_Log_In_Completed' };
export const appLogoutEvent: FreemiumEvent = { event_name: 'User_Log_Out_Completed' };

export const createScreenViewedEvent = (name: string, extra?: Properties): FreemiumEvent => ({
  event_name: `${name}_Screen_Viewed`,
  name,
  ...extra,
});

interface ScreenNavigation {
  name: string;
  origin?: string;
  props?: Properties;
}

export const createScreenNavigationEvent = ({ name, origin, props }: ScreenNavigation): FreemiumEvent => ({
  event_name: 'Screen_Navigated',
  name,
  ...(origin && origin !== name ? { origin } : {}),
  ...props,
});

export const createTabNavigationTappedEvent = (tap_location: string): FreemiumEvent => ({
  event_name: 'Tab_Navigation_Tapped',
  tap_location,
});

export const createForceUpdateEvent = (update_type: string): FreemiumEvent => ({
  event_name: 'Force_Update_Modal_Tapped',
  tap_location: 'cta',
  update_type,
});

export const createDeepLinkOpenedEvent = (kind: string, path: string): FreemiumEvent => ({
  event_name: `Deep_Link_${kind}_Opened`,
  path,
});

export const createLoginScreenTappedEvent = (button_location: string): FreemiumEvent => ({
  event_name: 'Login_Screen_Button_Tapped',
  button_location,
});

export const createEmailLoginScreenTappedEvent = (button_location: string): FreemiumEvent => ({
  event_name: 'Email_Login_Screen_Button_Tapped',
  button_location,
});

interface SsoLoginError {
  errorCode?: string;
  errorMessage?: string;
  provider: string;
}

export const createSsoLoginErrorEvent = ({
  errorCode,
  errorMessage,
  provider,
}: SsoLoginError): FreemiumEvent => ({
  event_name: 'SSO_Login_Error_Received',
  error_code: errorCode,
  error_message: errorMessage,
  provider,
});

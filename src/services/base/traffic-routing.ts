import { settings } from '~/platform/settings';

/**
 * Converts an address of the monolith or the services gateway to the unified host. Returns other addresses
 * unchanged.
 */
export function replaceUrl(address: string): string {
  const rules = [
    { from: `${settings.monolithHost}/`, to: `${settings.unifiedHost}/nutrition-monolith-service/` },
    { from: `${settings.gatewayHost}/`, to: `${settings.unifiedHost}/` },
  ];
  const rule = rules.find(({ from }) => address.startsWith(from) && address.length > from.length);
  return rule ? rule.to + address.slice(rule.from.length) : address;
}

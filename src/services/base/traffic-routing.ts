import { settings } from '~/platform/settings';

/** Moves an address of the monolith or of the services gateway to the unified host; leaves all others as they are. */
export function replaceUrl(address: string): string {
  const rules = [
    { from: `${settings.monolithHost}/`, to: `${settings.unifiedHost}/nutrition-monolith-service/` },
    { from: `${settings.gatewayHost}/`, to: `${settings.unifiedHost}/` },
  ];
  const rule = rules.find(({ from }) => address.startsWith(from) && address.length > from.length);
  return rule ? rule.to + address.slice(rule.from.length) : address;
}

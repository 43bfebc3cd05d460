const HOUR_MS = 3600 * 1000;

/** Hours between the order and each step. */
const STEPS = { prepared: 20, dispatched: 44, delivered: 92 };

/**
 * Returns when the kit was prepared, dispatched and delivered. Steps to come are `undefined`. Once the member
 * has scanned the box, all steps are done.
 */
export function kitDeliveryOf(orderedAt: string, isScanned: boolean, now: Date) {
  const timeOf = (hours: number) => {
    const time = new Date(Date.parse(orderedAt) + hours * HOUR_MS);
    return time <= now ? time.toISOString() : isScanned ? orderedAt : undefined;
  };
  return {
    preparedAt: timeOf(STEPS.prepared),
    dispatchedAt: timeOf(STEPS.dispatched),
    deliveredAt: timeOf(STEPS.delivered),
  };
}

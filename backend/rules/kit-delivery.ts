const HOUR_MS = 3600 * 1000;

/** Hours after the order. */
const STEPS = { prepared: 20, dispatched: 44, delivered: 92 };

/** When each step on the way to the member was done, as far as it is. A scanned box has arrived. */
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

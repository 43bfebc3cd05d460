import { useEffect } from 'react';

import { kameleeonClient } from '~/platform/feature-flags';
import { useAppSelector } from '~/store/store';

import { kameleoonCustomIndexes } from './custom-data';

async function addAudiences(username: string) {
  const index = kameleoonCustomIndexes.big_query_audiences;
  const audiences = await kameleeonClient.getWarehouseAudiences(username, `WK_${username}`);
  if (audiences.length > 0) kameleeonClient.addCustomData(username, index, ...audiences);
}

/** Lets experiments target Classic members by their audiences in the data warehouse. */
export function KameleoonBQAudienceData() {
  const isInitialised = useAppSelector((state) => state.app.kameleoonInitialised);
  const username = useAppSelector((state) => state.auth.user?.username);

  useEffect(() => {
    if (isInitialised && username) addAudiences(username).catch(() => undefined);
  }, [isInitialised, username]);

  return null;
}

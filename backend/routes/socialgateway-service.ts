import { mayMeetOthers } from '../kept/memberships.ts';
import { refuse } from '../refusals.ts';
import { createService } from '../request.ts';
import { clubRoutes } from './community/clubs.ts';
import { notificationRoutes } from './community/notifications.ts';
import { participantRoutes } from './community/participants.ts';
import { postRoutes } from './community/posts.ts';

/** Clubs in which paying members post, comment and react. */
export const socialGatewayService = createService()
  .use(async (c, next) => {
    if (!mayMeetOthers(c.var)) refuse(403, 'Clubs are for paying members only.');
    await next();
  })
  .route('/', clubRoutes)
  .route('/', postRoutes)
  .route('/', notificationRoutes)
  .route('/', participantRoutes);

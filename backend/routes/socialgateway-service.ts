import { createService } from '../request.ts';
import { clubRoutes } from './community/clubs.ts';
import { notificationRoutes } from './community/notifications.ts';
import { participantRoutes } from './community/participants.ts';
import { postRoutes } from './community/posts.ts';

/** Clubs in which members post, comment and react. */
export const socialGatewayService = createService()
  .route('/', clubRoutes)
  .route('/', postRoutes)
  .route('/', notificationRoutes)
  .route('/', participantRoutes);

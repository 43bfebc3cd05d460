import { act, screen } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { socialGatewayEndpoints, useGetPostQuery } from '~/services/social-gateway/endpoints';

import { LoadedScreen } from './LoadedScreen';

const question = { postId: 'sample-post-3', sort: 'EARLIEST_PUBLISHED_FIRST' } as const;
const { getPost } = socialGatewayEndpoints.endpoints;

const Post = () => (
  <LoadedScreen query={useGetPostQuery(question)} notFound="Deleted">
    {() => 'A post'}
  </LoadedScreen>
);

test('a post stays visible if reloading it fails, and disappears if it was deleted', async () => {
  const { store, control } = await startBackend('rosa');
  await openScreen({ store, name: 'Community.ViewPost', screen: Post });
  await screen.findByText('A post');
  const readAnew = () => act(() => store.dispatch(getPost.initiate(question, { forceRefetch: true })));
  await control({ fault: '500', path: '/posts/', times: 1 });
  await readAnew();
  screen.getByText('A post');
  await control({ fault: '404', path: '/posts/' });
  await readAnew();
  await screen.findByText('Deleted');
});

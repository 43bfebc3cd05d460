import { startTestBackend } from '../test-backend.ts';

test('the advice for today is based on yesterday’s meals in the member’s time zone', async () => {
  const { call } = await startTestBackend();
  const outlookAt = async (time: string) => {
    await call(null, 'POST', '/dev', { time });
    return (await call('fiona', 'GET', '/gateway/explanation-service/public/improve-my-day')).body.content;
  };
  expect(await outlookAt('2027-05-12T03:00:00Z')).toBeNull();

  // Eaten at noon on 12 May in Tokyo.
  const dishes = [
    { id: 'a', serves: 1, serves_eaten: 1, servings: [{ food: { id: 'kale' }, quantity: 100, unit: 'g' }] },
  ];
  const meal = {
    id: 'lunch',
    meal_type: 'Lunch',
    start_at: '2027-05-12T03:00:00Z',
    start_at_tz: 'Asia/Tokyo',
    dishes,
  };
  await call('fiona', 'POST', '/monolith/api/kiv_app/v3/meals/', meal);
  expect(await outlookAt('2027-05-12T14:00:00Z')).toBeNull();
  expect(await outlookAt('2027-05-12T16:00:00Z')).toMatch('Yesterday you ate one plant: kale.');
  expect(await outlookAt('2027-05-13T16:00:00Z')).toBeNull();
});

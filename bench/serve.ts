import type { AddressInfo } from 'node:net';

import { serve } from '@hono/node-server';
import { Hono } from 'hono';

import { createBackend } from '../backend/app.ts';
import { createWebApp } from '../backend/web-app.ts';

const listen = (fetch: (request: Request) => Response | Promise<Response>) =>
  new Promise<string>((resolve) => {
    serve({ fetch, hostname: '127.0.0.1', port: 0 }, ({ port }: AddressInfo) =>
      resolve(`http://localhost:${port}`),
    );
  });

export const serveEmptyApp = (folder: string) => listen(new Hono().route('/', createWebApp(folder)).fetch);

export const serveApp = async (folder: string) =>
  listen((await createBackend({ webApp: folder, log: () => undefined })).fetch);

import { startBackend } from './startBackend';

const { PORT = '4000', HOST, APP_DIR } = process.env;

startBackend({ port: Number(PORT), host: HOST, appFolder: APP_DIR }).then(
  ({ url, documentsUrl, stop }) => {
    console.log(`Tolvenrik: ${url}\nControl room: ${url}/dev`);
    process.send?.({ url, documentsUrl }); // to a program that started this one
    for (const signal of ['SIGTERM', 'SIGINT']) {
      process.once(signal, () => void stop().then(() => process.exit(0)));
    }
  },
  (error: NodeJS.ErrnoException & { port?: number }) => {
    if (error.code !== 'EADDRINUSE') throw error;
    console.error(`Port ${error.port} is taken. Choose another one, for example PORT=${Number(PORT) + 10}.`);
    process.exit(1);
  },
);

import { parseArgs } from "node:util";
import { startService } from "./startService";

const { values } = parseArgs({
  options: {
    port: { type: "string", default: "0" },
    web: { type: "string" },
    orders: { type: "string", default: "0" },
    "watch-parent": { type: "boolean", default: false },
  },
});

async function main(): Promise<void> {
  const service = await startService({
    port: Number(values.port),
    web: values.web,
    orders: Number(values.orders),
    control: true,
  });
  const { url, code, people } = service;
  console.log(JSON.stringify({ url, code, people }));

  async function end(): Promise<void> {
    await service.stop();
    process.exit(0);
  }
  process.once("SIGTERM", end);
  process.once("SIGINT", end);

  if (values["watch-parent"]) {
    // Whoever started the service may end without a word; its end of the pipe closes then, and the parent changes.
    process.stdin.on("end", end).on("close", end).on("error", end).resume();
    const parent = process.ppid;
    setInterval(() => process.ppid !== parent && void end(), 1000).unref();
  }
}

main().catch((error: unknown) => {
  console.error(`The sample service can't start: ${error instanceof Error ? error.message : String(error)}`);
  process.exit(1);
});

import { numericalBuildNumber } from "#/config/appVersion";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { getLastOfflineMigration, setLastOfflineMigration } from "#/data/storage/appValues";

interface Migration {
  /** The first build that expects the new form. */
  build: number;
  migrate: () => Promise<void>;
}

/** In ascending order of their builds. */
const migrations: Migration[] = [];

/** Brings what earlier versions stored for offline work into the form that this one reads. */
export async function migrateOfflineData(): Promise<void> {
  const last = await getLastOfflineMigration();
  for (const { build, migrate } of migrations.filter((migration) => migration.build > last)) {
    // One that fails must not keep the next ones, or the app, from going on.
    await migrate().catch((error) => void logErrorAndGetMessage(error, `migrateOfflineData:${build}:err`));
  }
  if (numericalBuildNumber > last) await setLastOfflineMigration();
}

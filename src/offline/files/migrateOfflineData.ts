import { numericalBuildNumber } from "#/config/appVersion";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { getLastOfflineMigration, setLastOfflineMigration } from "#/data/storage/appValues";
import { getAuthUser } from "#/data/storage/sessionValues";

interface Migration {
  /** The first build that expects the new form. */
  build: number;
  migrate: () => Promise<void>;
}

/** In the order in which they run: the second one looks for the files where the first has put them. */
const migrations: Migration[] = [
  {
    build: 1001,
    async migrate() {
      const { persistor } = await import("#/data/store/store");
      await persistor.restored;
      if (persistor.getPersonId() !== null)
        await (await import("#/offline/files/earlierFolders")).takeOverSharedFolder();
    },
  },
  {
    build: 187,
    async migrate() {
      await (await import("#/offline/files/migrateRowAttachments")).migrateRowAttachments();
    },
  },
];

/** Brings what earlier versions stored for offline work into the form that this one reads. */
export async function migrateOfflineData(): Promise<void> {
  const last = await getLastOfflineMigration();
  // A device without a person has no such files, and its first screen must not wait for this code.
  const due = (await getAuthUser()) ? migrations.filter(({ build }) => build > last) : [];
  for (const { build, migrate } of due) {
    // One that fails must not keep the next ones, or the app, from going on.
    await migrate().catch((error) => void logErrorAndGetMessage(error, `migrateOfflineData:${build}:err`));
  }
  if (numericalBuildNumber > last) await setLastOfflineMigration();
}

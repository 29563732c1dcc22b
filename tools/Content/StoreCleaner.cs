using System;
using System.IO;
using System.Linq;
using WrenfoldTools.Content.Packing;

namespace WrenfoldTools.Content;

/// <summary>Deletes the stored results that no build has used for a month, with the assets that only they refer to.</summary>
/// <remarks>If another checkout still needs a deleted file, its build notices that the file is missing, and makes it again.</remarks>
internal static class StoreCleaner
{
    // The folders of the store.
    public const string Jobs = "jobs";
    public const string Blobs = "blobs";
    public const string Blocks = "blocks";

    /// <summary>The file whose time is that of the last cleaning.</summary>
    private const string CleanedMark = "cleaned";

    private const int DaysBetweenCleanings = 7;
    private const int DaysKept = 30;

    /// <summary>Files of this age or younger may belong to a build that is still running.</summary>
    private const int DaysOfRunningBuilds = 1;

    /// <summary>Renews the time of a file of stored results, though not at every build.</summary>
    public static void MarkAsUsed(string jobFile)
    {
        if (AgeOf(jobFile).TotalDays > 1)
            File.SetLastWriteTimeUtc(jobFile, DateTime.UtcNow);
    }

    public static void CleanIfDue(string store)
    {
        var mark = Path.Combine(store, CleanedMark);
        if (File.Exists(mark) && AgeOf(mark).TotalDays < DaysBetweenCleanings)
            return;
        AtomicFile.Write(mark, "");
        foreach (var file in FilesIn(store, Jobs).Where(static file => AgeOf(file).TotalDays > DaysKept))
            File.Delete(file);

        // Another build may rename its temporary files at any time.
        var jobs = FilesIn(store, Jobs).Where(static file => !file.EndsWith(AtomicFile.TemporaryEnding, StringComparison.Ordinal));
        var used = jobs.SelectMany(ResultStore.DigestsIn).ToHashSet(StringComparer.Ordinal);
        foreach (var file in FilesIn(store, Blobs).Concat(FilesIn(store, Blocks)))
        {
            // The name of a blob is its digest. That of a block also contains the asset's type and the version of the compressor.
            var nameParts = Path.GetFileName(file).Split('-');
            var isOutdated = nameParts is [_, _, var version] && version != $"{AssetCompressor.Version}";
            if ((isOutdated || !used.Contains(nameParts[0])) && AgeOf(file).TotalDays > DaysOfRunningBuilds)
                File.Delete(file);
        }
    }

    private static string[] FilesIn(string store, string folder)
    {
        var path = Path.Combine(store, folder);
        return Directory.Exists(path) ? Directory.GetFiles(path, "*", SearchOption.AllDirectories) : [];
    }

    private static TimeSpan AgeOf(string file) => DateTime.UtcNow - File.GetLastWriteTimeUtc(file);
}

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;

namespace WrenfoldTools.Content;

/// <summary>Stores the results of jobs for later builds, and for other checkouts that share the folder.</summary>
/// <remarks>
/// A job can have several results for different sources, so that switching between branches does not rebuild them.
/// Every blob is checked by its digest when it is read, and a damaged one is rebuilt.
/// </remarks>
/// <param name="folder">The folder with the results.</param>
/// <param name="checksAtOnce">
/// Whether to read all assets of a result before it is accepted. Otherwise a damaged one throws <see cref="DamagedStoreException"/> when it is needed.
/// </param>
internal sealed class ResultStore(string folder, bool checksAtOnce)
{
    private const int MaxResultsPerJob = 8;

    // The words with which the lines of a stored result begin. Changing them would make existing stores unreadable.
    private const string DependencyTag = "saw";
    private const string AssetTag = "piece";
    private const string SourceTag = "source";
    private const string PlaceholderTag = "placeholder";

    /// <summary>The stored result of a job whose dependencies have not changed since; null if there is none.</summary>
    public ContentResult? Find(string job, ContentView view)
    {
        var file = JobFile(job);
        if (!File.Exists(file))
            return null;
        try
        {
            foreach (var entry in ReadEntries(file))
            {
                if (!entry.TrueForAll(line => line[0] != DependencyTag || view.DigestOf(line[2]) == line[1]))
                    continue;
                var result = Load(entry);
                StoreCleaner.MarkAsUsed(file);
                return result;
            }
        }
        catch (Exception exception) when (exception is IOException or IndexOutOfRangeException or ArgumentException)
        {
            // The job runs again, which replaces the damaged result.
        }

        return null;
    }

    public void Save(string job, ContentResult result)
    {
        var entry = new List<string[]>();
        foreach (var (dependency, digest) in result.Dependencies)
            entry.Add([DependencyTag, digest, dependency]);
        foreach (var asset in result.Assets)
            entry.Add([AssetTag, SaveBlob(asset.Bytes, asset.Digest), asset.Type, asset.Path]);
        foreach (var source in result.Sources)
            entry.Add([source.IsPlaceholder ? PlaceholderTag : SourceTag, SaveBlob(source.Bytes, Digests.Of(source.Bytes)), source.File]);

        var file = JobFile(job);
        var text = new StringBuilder();
        foreach (var saved in ReadOlderEntries(file).Prepend(entry).Take(MaxResultsPerJob))
        {
            foreach (var line in saved)
                text.AppendJoin('\t', line).Append('\n');
            text.Append("end\n");
        }

        AtomicFile.Write(file, text.ToString());
    }

    /// <summary>The digests of all assets and sources in a file of stored results.</summary>
    internal static IEnumerable<string> DigestsIn(string jobFile) =>
        ReadEntries(jobFile).SelectMany(static entry => entry).Where(static line => line.Length > 1 && line[0] != DependencyTag).Select(static line => line[1]);

    private static List<List<string[]>> ReadOlderEntries(string file)
    {
        try
        {
            return File.Exists(file) ? ReadEntries(file) : [];
        }
        catch (IOException)
        {
            // The older results only save time, so the new one replaces them.
            return [];
        }
    }

    /// <summary>Reads the results of a job, each as a list of lines that are split at their tabs.</summary>
    private static List<List<string[]>> ReadEntries(string file)
    {
        var entries = new List<List<string[]>>();
        var entry = new List<string[]>();
        foreach (var line in File.ReadLines(file))
        {
            if (line == "end")
            {
                entries.Add(entry);
                entry = [];
            }
            else
            {
                entry.Add(line.Split('\t'));
            }
        }

        return entries;
    }

    private ContentResult Load(List<string[]> entry)
    {
        var result = new ContentResult();
        foreach (var line in entry)
        {
            if (line[0] == AssetTag)
                result.Assets.Add(LoadAsset(line[3], line[2], line[1]));
            else if (line[0] is SourceTag or PlaceholderTag)
                result.Sources.Add(new GeneratedSource(line[2], LoadBlob(line[1]), IsPlaceholder: line[0] == PlaceholderTag));
        }

        return result;
    }

    private BuiltAsset LoadAsset(string path, string type, string digest) =>
        checksAtOnce ? new BuiltAsset(path, type, LoadBlob(digest)) : new BuiltAsset(path, type, digest, () => LoadBlob(digest));

    private string SaveBlob(byte[] bytes, string digest)
    {
        var file = BlobFile(digest);
        if (!File.Exists(file) || new FileInfo(file).Length != bytes.Length)
            AtomicFile.Write(file, bytes);
        return digest;
    }

    private byte[] LoadBlob(string digest)
    {
        var file = BlobFile(digest);
        if (!File.Exists(file))
            throw new DamagedStoreException();
        var bytes = File.ReadAllBytes(file);
        if (Digests.Of(bytes) == digest)
            return bytes;
        File.Delete(file);
        throw new DamagedStoreException();
    }

    private string JobFile(string job) => Path.Combine(folder, StoreCleaner.Jobs, Digests.Of(job));

    private string BlobFile(string digest) => Path.Combine(folder, StoreCleaner.Blobs, digest[..2], digest);
}

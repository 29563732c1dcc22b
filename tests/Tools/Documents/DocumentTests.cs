/*
 * Reads each Markdown document of the project, takes the texts in backquotes outside code blocks,
 * and checks them in two ways. A text with a slash is looked up as a path, from the document's
 * folder upwards and from a few fixed folders. A text that looks like code must occur as a file
 * name or a word in the project's sources. Both tests use Entries, the list of files and folders
 * that is collected once when the class is first used.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using Tests.Support;
using Xunit;

namespace Tests.Documents;

/// <summary>Checks that the paths and names in backquotes in the project's documents still exist.</summary>
public sealed partial class DocumentTests
{
    /// <summary>
    /// Must stay above Entries: static fields are initialised in the order of the text, and
    /// FindEntries reads this one. The names are compared with whole relative paths, so a "build"
    /// folder deeper in the project is not skipped.
    /// </summary>
    private static readonly string[] UntrackedFolders = [".git", "build"];
    /// <summary>
    /// Files that hold no readable names. NamesInDocumentsExist does not search their contents, but
    /// their file names still count.
    /// </summary>
    private static readonly string[] FilesWithoutNames = [".png", ".jpg", ".ttf", ".otf", ".ttc", ".wav", ".ogg", ".svg"];

    /// <summary>Every file and folder of the project, relative to its top, with and without its extensions.</summary>
    private static readonly HashSet<string> Entries = FindEntries();

    [Fact]
    public void PathsInDocumentsExist() => Assert.Empty(
        from document in Documents()
        from reference in References(document)
        where reference.Contains('/') && IsMissing(reference, Path.GetDirectoryName(document)!)
        select $"{document}: {reference}");

    [Fact]
    public void NamesInDocumentsExist()
    {
        var names = Entries.Select(Path.GetFileName).ToHashSet();
        foreach (var file in Entries.Where(IsSource))
            names.UnionWith(Word().Matches(File.ReadAllText(ProjectFolder.PathOf(file))).Select(static word => word.Value));
        // A name that is not known as a whole is checked word by word: `Foo.Bar(int)` passes if
        // Foo, Bar and int each occur somewhere. Each unknown word gives one entry in the list of
        // faults.
        Assert.Empty(
            from document in Documents()
            from reference in References(document)
            where CodeName().IsMatch(reference) && !names.Contains(reference)
            from word in Word().Matches(reference)
            where !names.Contains(word.Value)
            select $"{document}: {reference}");
    }

    private static HashSet<string> FindEntries()
    {
        var entries = new HashSet<string>();
        // The empty path is the project's top. Folders found on the way are added to the queue, so
        // no recursion is needed.
        var unread = new Queue<string>([""]);
        while (unread.TryDequeue(out var folder))
        {
            foreach (var path in Directory.EnumerateFileSystemEntries(ProjectFolder.PathOf(folder)))
            {
                var entry = Path.Combine(folder, Path.GetFileName(path));
                if (UntrackedFolders.Contains(entry))
                    continue;
                entries.Add(entry);
                // Removes all extensions at once: "Wood.template.json" is also entered as "Wood",
                // so documents may leave them out.
                entries.Add(Extensions().Replace(entry, ""));
                if (Directory.Exists(path))
                    unread.Enqueue(entry);
            }
        }

        return entries;
    }

    private static IEnumerable<string> Documents() => Entries.Where(static entry => entry.EndsWith(".md", StringComparison.Ordinal));

    /// <summary>
    /// File.Exists drops the folders and the entries without extensions, which often name no real
    /// file.
    /// </summary>
    private static bool IsSource(string entry) =>
        !FilesWithoutNames.Contains(Path.GetExtension(entry)) && !entry.EndsWith(".md", StringComparison.Ordinal) && File.Exists(ProjectFolder.PathOf(entry));

    private static IEnumerable<string> References(string document)
    {
        // Code blocks go first, since their backquotes would otherwise pair up with those of the
        // text around them.
        var text = CodeBlock().Replace(File.ReadAllText(ProjectFolder.PathOf(document)), "");
        return Reference().Matches(text).Select(static reference => reference.Groups[1].Value);
    }

    /// <summary>Whether a path begins in a folder where readers would look for it, but leads nowhere from there.</summary>
    private static bool IsMissing(string reference, string documentFolder)
    {
        // For example, "../src/Films/" becomes "src/Films". The leading dots are dropped and not
        // followed, because the start folders include the parents of the document's folder anyway.
        var path = LeadingDots().Replace(reference, "").TrimEnd('/');
        var firstFolder = path.Split('/')[0];
        if (firstFolder == "" || UntrackedFolders.Contains(firstFolder))
            return false;
        // Only folders that contain the path's first folder count as starts. The path is missing
        // if there is such a start but none from which the whole path exists.
        var starts = StartFolders(documentFolder).Where(folder => Directory.Exists(ProjectFolder.PathOf(Path.Combine(folder, firstFolder)))).ToArray();
        // Texts with a slash that begin in no folder are names of other things, such as scene objects.
        return starts.Length > 0 && !starts.Any(folder => Exists(Path.Combine(folder, path)));
    }

    /// <summary>
    /// For a document in "docs/guide" this gives "docs/guide" and "docs", then the top and the
    /// fixed folders. The loop must stop at the empty path, for which GetDirectoryName returns
    /// null.
    /// </summary>
    private static IEnumerable<string> StartFolders(string documentFolder)
    {
        for (var folder = documentFolder; folder != ""; folder = Path.GetDirectoryName(folder)!)
            yield return folder;
        yield return "";
        yield return "content";
        yield return "content/assets";
        yield return "src";
    }

    /// <summary>Whether a path exists in which "*", "…" and placeholders such as NAME stand for anything.</summary>
    private static bool Exists(string path)
    {
        if (Entries.Contains(path))
            return true;
        // Escape has turned "*" into "\*", which is what is replaced here. A star stays within one
        // folder, while "…" and placeholders may span several: "src/NAME.cs" matches
        // "src/Films/FilmWriter.cs".
        var pattern = Regex.Escape(path).Replace(@"\*", "[^/]*").Replace("…", ".*");
        pattern = Placeholder().Replace(pattern, ".+");
        // An unchanged pattern has no wildcards, and the exact lookup above has already failed, so
        // the slow search is skipped.
        return pattern != Regex.Escape(path) && Entries.Any(entry => Regex.IsMatch(entry, $"^{pattern}$"));
    }

    /// <summary>
    /// The lazy match ends at the next fence at the start of a line, so the text between two blocks
    /// is kept.
    /// </summary>
    [GeneratedRegex("^```.*?^```", RegexOptions.Multiline | RegexOptions.Singleline)]
    private static partial Regex CodeBlock();

    [GeneratedRegex(@"`([^`\s]+)`")]
    private static partial Regex Reference();

    /// <summary>
    /// Leaves out texts that are not names in code, such as options that begin with a dash or paths
    /// with a slash.
    /// </summary>
    [GeneratedRegex(@"^[A-Za-z_][\w.<>,()]*$")]
    private static partial Regex CodeName();

    [GeneratedRegex(@"[A-Za-z_]\w*")]
    private static partial Regex Word();

    [GeneratedRegex(@"^(\.\.?/)+")]
    private static partial Regex LeadingDots();

    [GeneratedRegex(@"(\.\w+)+$")]
    private static partial Regex Extensions();

    /// <summary>
    /// The letters around it are checked so that a word which merely contains a placeholder, such
    /// as "LAYERS", stays as it is.
    /// </summary>
    [GeneratedRegex("(?<![A-Za-z])(AREA|GROUP|LAYER|NAME|PATH)(?![A-Za-z])")]
    private static partial Regex Placeholder();
}

/*
 * Checks on the real file system that FileHelper deletes and copies whole folders, in a temporary
 * folder for each test. The tests cover symbolic links, a copy placed inside its own source, and
 * read-only files.
 */
using System.IO;
using System.Linq;
using Tests.Support;
using Tools.CommonUniversal;
using Xunit;

namespace Tests.General;

public sealed class FileHelperTests : FlowTestBase
{
    private readonly string _folder;

    public FileHelperTests() => _folder = Own(new TemporaryFolder()).Path;

    [Fact]
    public void DirectoryDeleteKeepsWhatLiesBehindALink()
    {
        var kept = Directory.CreateDirectory(Path.Combine(_folder, "kept")).FullName;
        File.WriteAllText(Path.Combine(kept, "file"), "");
        // CreateDirectory returns the deepest folder, so Parent leads back from "deep" to "gone".
        var gone = Directory.CreateDirectory(Path.Combine(_folder, "gone", "deep")).Parent!.FullName;
        // One link lies within the deleted folder and the other is deleted directly, because
        // either could lead the deletion into "kept".
        Directory.CreateSymbolicLink(Path.Combine(gone, "link"), kept);
        Directory.CreateSymbolicLink(Path.Combine(_folder, "link"), kept);
        FileHelper.DirectoryDelete(gone);
        FileHelper.DirectoryDelete(Path.Combine(_folder, "link"));
        Assert.Equal([kept], Directory.GetFileSystemEntries(_folder));
        Assert.Single(Directory.GetFiles(kept));
    }

    [Fact]
    public void DirectoryCopyCopiesAllFoldersButOnlyMatchingFiles()
    {
        var source = Directory.CreateDirectory(Path.Combine(_folder, "source", "empty")).Parent!.FullName;
        File.WriteAllText(Path.Combine(source, "a.txt"), "a");
        File.WriteAllText(Path.Combine(source, "b.png"), "b");
        // The target lies inside the source, so the copy must not take in itself; otherwise "copy"
        // would appear among the entries below.
        var copy = Path.Combine(source, "copy");
        FileHelper.DirectoryCopy(source, copy, copySubDirs: true, "*.txt");
        // "empty" is copied although no file in it matches, and b.png is left out.
        Assert.Equal(["a.txt", "empty"], Directory.GetFileSystemEntries(copy).Select(Path.GetFileName).Order());
    }

    [Fact]
    public void DirectoryCopyCanMakeReadOnlyFilesWritable()
    {
        var source = Directory.CreateDirectory(Path.Combine(_folder, "source")).FullName;
        File.WriteAllText(Path.Combine(source, "a.txt"), "a");
        // Copying a file carries this attribute over, so without removeReadOnly the copy could not
        // be overwritten either.
        File.SetAttributes(Path.Combine(source, "a.txt"), FileAttributes.ReadOnly);
        var copy = Path.Combine(_folder, "copy");
        FileHelper.DirectoryCopy(source, copy, copySubDirs: true, removeReadOnly: true);
        Assert.False(File.GetAttributes(Path.Combine(copy, "a.txt")).HasFlag(FileAttributes.ReadOnly));
    }
}

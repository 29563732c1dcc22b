/*
 * Runs discard_future_builds in bash on a made-up build folder and compares which entries are
 * left.
 */
using System;
using System.Diagnostics;
using System.IO;
using System.Linq;
using Tests.Support;
using Xunit;

namespace Tests.Shell;

public sealed class BuildScriptTests
{
    [Theory]
    [InlineData(1, true)]
    [InlineData(-1, false)]
    public void BuildFromTheFutureIsDiscarded(int daysAgo, bool isKept)
    {
        // The script gets this folder as "top", so it works on the copy and not on the real build.
        using var project = new TemporaryFolder();
        var build = Directory.CreateDirectory(Path.Combine(project.Path, "build"));
        foreach (var folder in new[] { "bin", "obj", "ready", "content" })
            build.CreateSubdirectory(folder);
        var stamp = Path.Combine(build.FullName, "publish-src-Game.csproj");
        File.WriteAllText(stamp, "");
        // A negative number of days ago lies ahead: -1 stamps the file with tomorrow.
        File.SetLastWriteTimeUtc(stamp, DateTime.UtcNow.AddDays(-daysAgo));

        var script = $". '{ProjectFolder.PathOf("tools/Shell/machine.sh")}'; top='{project.Path}'; discard_future_builds";
        using (var shell = Process.Start("bash", ["-c", script]))
            shell.WaitForExit();

        // With a stamp from the future, only "content" stays; the stamp itself goes too, along
        // with bin, obj and ready.
        string[] expected = isKept ? ["bin", "content", "obj", "publish-src-Game.csproj", "ready"] : ["content"];
        // The file system promises no order, so the names are sorted first.
        Assert.Equal(expected, Array.ConvertAll(build.GetFileSystemInfos(), static entry => entry.Name).Order());
    }
}

/*
 * Checks that GitHelpers finds the branch name from the current directory, in a main repository
 * and in a linked worktree. The current directory belongs to the whole process, so Dispose has to
 * restore it.
 */
using System.IO;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class GitHelpersTests : FlowTestBase
{
    private readonly TemporaryFolder _folder = new();
    private readonly string _before = Directory.GetCurrentDirectory();

    public override void Dispose()
    {
        // This comes before the deletion, because Windows does not delete the current directory of
        // a process.
        Directory.SetCurrentDirectory(_before);
        _folder.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// Only the last part of "feature/songs" is returned. A bare hash names no branch, hence null.
    /// </summary>
    [Theory]
    [InlineData("ref: refs/heads/feature/songs\n", "songs")]
    [InlineData("0123456789abcdef\n", null)]
    public void GitHelpersFindTheBranchAlsoFromALinkedWorkTree(string head, string? branch)
    {
        var repository = Directory.CreateDirectory(Path.Combine(_folder.Path, "main", ".git")).FullName;
        File.WriteAllText(Path.Combine(repository, "HEAD"), head);
        // Begins two folders below the one with ".git", so the search must climb.
        Directory.SetCurrentDirectory(Directory.CreateDirectory(Path.Combine(_folder.Path, "main", "a", "b")).FullName);
        Assert.Equal(branch, GitHelpers.GetBranchName());

        // The file ".git" of a linked worktree names the folder that holds its HEAD. A relative path begins at the folder of the file.
        Directory.SetCurrentDirectory(Directory.CreateDirectory(Path.Combine(_folder.Path, "linked", "c")).FullName);
        File.WriteAllText(Path.Combine(_folder.Path, "linked", ".git"), "GitDir: ../main/.git\n");
        Assert.Equal(branch, GitHelpers.GetBranchName());
    }
}

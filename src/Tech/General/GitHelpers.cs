using System;
using System.IO;
using System.Linq;

namespace Tech.General;

/// <summary>Reads the current branch from the repository's files. Not used at present.</summary>
public static class GitHelpers
{
    private const string RepositoryName = ".git";

    /// <summary>Returns the part of the branch name after the last "/", or null. The search starts above the current folder.</summary>
    public static string? GetBranchName()
    {
        for (var folder = Directory.GetParent(Directory.GetCurrentDirectory()); folder != null; folder = folder.Parent)
        {
            var repository = Path.Combine(folder.FullName, RepositoryName);
            if (Directory.Exists(repository))
                return ReadBranch(repository);
            if (File.Exists(repository))
                return ReadLinkedBranch(folder.FullName, repository);
        }

        return null;
    }

    /// <summary>Reads the branch of a linked worktree, whose ".git" file names the folder that holds its HEAD.</summary>
    private static string? ReadLinkedBranch(string folder, string file)
    {
        var target = File.ReadLines(file)
            .Select(static line => line.Split(':', 2))
            .FirstOrDefault(static parts => parts.Length == 2 && parts[0].Equals("gitdir", StringComparison.OrdinalIgnoreCase));
        return target == null ? null : ReadBranch(Path.GetFullPath(target[1].Trim(), folder));
    }

    private static string? ReadBranch(string repository)
    {
        var head = Path.Combine(repository, "HEAD");
        if (!File.Exists(head))
            return null;
        var text = File.ReadAllText(head);
        return text.Contains('/') ? StringUtility.LastBitAfterCharacter(text, '/').Trim() : null;
    }
}

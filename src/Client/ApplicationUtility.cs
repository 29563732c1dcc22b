using Client.Account;
using Tech.General;

namespace Client;

/// <summary>Facts about the running build that take a moment to find out.</summary>
public static class ApplicationUtility
{
    /// <summary>The source branch of the build. A stored "branch_override" wins.</summary>
    public static string? GetSafeBranchName()
    {
        var manifest = WrenfoldApp.BuildManifest;
        if (manifest == null)
            return "";
        var chosen = DevicePrefs.GetString("branch_override", null);
        if (!string.IsNullOrEmpty(chosen))
            return chosen;
        if (!WrenfoldApp.Platform.ForceCheckBranchName || !string.IsNullOrEmpty(manifest.Branch))
            return manifest.Branch;
        return manifest.Branch = GitHelpers.GetBranchName()!;
    }
}

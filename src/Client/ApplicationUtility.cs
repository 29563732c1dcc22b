using Client.Account;
using Tech.General;

namespace Client;

/// <summary>Looks up information about the running build. Not used at present.</summary>
public static class ApplicationUtility
{
    /// <summary>Returns the source branch of the build, or the branch name that was stored on this device to replace it.</summary>
    /// <remarks>
    /// If the build manifest names no branch, and the platform requires one, the branch is read from Git and stored in the manifest. Without a manifest, the
    /// result is always empty.
    /// </remarks>
    public static string? GetSafeBranchName()
    {
        var manifest = WrenfoldApp.BuildManifest;
        if (manifest == null)
            return "";
        var storedName = DevicePrefs.GetString(DevicePrefKeys.BranchOverride, null);
        if (!string.IsNullOrEmpty(storedName))
            return storedName;
        if (WrenfoldApp.Platform.ForceCheckBranchName && string.IsNullOrEmpty(manifest.Branch))
            manifest.Branch = GitHelpers.GetBranchName();
        return manifest.Branch;
    }
}

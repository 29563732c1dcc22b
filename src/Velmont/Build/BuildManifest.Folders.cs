using System.IO;
using Tools.CommonUniversal;

namespace Velmont.Wrenfold.Shared.Build;

// The name and folders of a build's output. None of this is used at present: only the loader of Android expansion files calls GetOutputName,
// and nothing uses that loader.
public sealed partial class BuildManifest
{
    public const string RootBuildDir = ToolsConstants.RootBuildDir;

    public static string? Combine(string? path1, string? path2)
    {
        if (path1 == null || path2 == null)
            return path1 ?? path2;
        path1 = path1.Trim().TrimEnd(Path.DirectorySeparatorChar);
        if (path1.EndsWith(':'))
            path1 += Path.DirectorySeparatorChar;
        return Path.Combine(path1, path2.Trim().TrimStart(Path.DirectorySeparatorChar));
    }

    public string GetOutputName() => DevBuild
        ? $"{ProductShortName}_{BuildName}_{SourceVersion}"
        : $"{ProductShortName}_{BuildName}_{Configuration}_{SourceVersion}";

    public string GetOutputRootFolder() => $"{RootBuildDir}{Product}/{Platform}/{(DevBuild ? "DevBuilds" : Configuration)}/";

    /// <summary>Not used at present.</summary>
    public string GetOutputFolder() => Combine(GetOutputRootFolder(), GetOutputName()) + "/";

    /// <summary>Not used at present.</summary>
    public string GetAssetBundlesFolder() =>
        $"{GetOutputRootFolder()}/AssetBundles/{(string.IsNullOrEmpty(Branch) ? "DevBuilds/" : "")}AssetBundles_{BuildID}/{Platform}/";

    /// <summary>Not used at present.</summary>
    public string GetAssetHashesMainFolder() => $"{RootBuildDir}{Product}/{Platform}/AssetHashes/";
}

using GameEngine;
using Tech.Engine.Java;

namespace AssetBundles;

/// <summary>What bundles need to know of the machine.</summary>
public static class Utility
{
    /// <summary>The folder of this machine's bundles, here and on the server.</summary>
    public static string GetPlatformName() => JavaMachine.Current != null ? "Android" : Application.Platform == "MacOS" ? "Mac" : Application.Platform;
}

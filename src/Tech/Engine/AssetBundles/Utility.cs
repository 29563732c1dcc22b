using GameEngine;
using Tech.Engine.Java;

namespace AssetBundles;

/// <summary>Platform details for bundle loading.</summary>
public static class Utility
{
    /// <summary>Returns the name of this platform's bundle folder, both locally and on the server.</summary>
    public static string GetPlatformName()
    {
        if (JavaMachine.Current != null)
            return "Android";
        return Application.Platform == "MacOS" ? "Mac" : Application.Platform;
    }
}

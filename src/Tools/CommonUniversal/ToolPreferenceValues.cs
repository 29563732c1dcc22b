/*
 * Gives fixed keys in Preferences a typed property each, so that callers need not know the key
 * names or defaults. Nothing is cached here: getters read the dictionary in Preferences, so
 * Preferences.Load must run before the first use. Renaming a key makes values stored under the old
 * name unreachable.
 */
using System.Diagnostics.CodeAnalysis;
using Tech.General;

namespace Tools.CommonUniversal;

/// <summary>The tools' settings as properties. Each one is saved immediately when it is set. Not used at present.</summary>
public static class ToolPreferenceValues
{
    public static string LocalFileServerFolder
    {
        get => Preferences.GetString("local_file_server_folder");
        set => Preferences.SetString("local_file_server_folder", value);
    }

    [AllowNull]
    public static string IosProjectBuilderLocation
    {
        // The default path applies only while the key is missing. Setting null stores "", which
        // the getter then returns instead of the default.
        get => Preferences.GetString("ios_project_builder_location", @"..\Additional\iOS Project Builder");
        set => Preferences.SetString("ios_project_builder_location", value ?? "");
    }

    public static string DunmarrowWorkspacesLocation
    {
        get => GetRequired("dm_workspaces_location", "Please Set DunmarrowWorkspacesLocation to a valid value");
        set => Preferences.SetString("dm_workspaces_location", value);
    }

    public static string EngineBuildFolder
    {
        get => GetRequired("engine_build_folder", "Please set EngineBuildFolder to a valid value");
        set => Preferences.SetString("engine_build_folder", value);
    }

    public static bool QrCodeUsesExternalIp
    {
        get => Preferences.GetBool("qr_code_uses_external_ip");
        set => Preferences.SetBool("qr_code_uses_external_ip", value);
    }

    /// <summary>
    /// Treats a missing key and a stored "" alike: it logs the error but doesn't throw, so callers
    /// must be ready to receive "".
    /// </summary>
    private static string GetRequired(string key, string error)
    {
        var value = Preferences.GetString(key);
        if (value == "")
            Log.Error(error);
        return value;
    }
}

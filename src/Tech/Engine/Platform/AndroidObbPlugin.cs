using System.IO;
using Tech.Engine.Java;

namespace Client.AndroidObbLoader;

/// <summary>Locates an Android build's expansion file, and restarts the program with it. Not used at present.</summary>
public static class AndroidObbPlugin
{
    private const string EnvironmentMediaMounted = "mounted";
    private const string AndroidOsEnvironment = "android.os.Environment";
    private const string AndroidOsBuild = "android.os.Build";
    private const string JavaPropertyVersionCode = "versionCode";
    private const string JavaMethodGetExternalStorageState = "getExternalStorageState";
    private const string JavaMethodGetStorageDirectory = "getExternalStorageDirectory";
    private const string JavaMethodGetPath = "getPath";
    private const string JavaMethodGetPackageName = "getPackageName";
    private const string JavaMethodGetPackageManager = "getPackageManager";
    private const string JavaMethodGetPackageInfo = "getPackageInfo";
    private const string JavaClassDummyActivity = "com.velmonteducation.resetapplicationpath.DummyActivity";
    private const string JavaMethodLaunch = "Launch";
    private const string ObbPath = "Android/obb";

    public static string ObbPackage { get; private set; } = "";

    /// <summary>The expansion file's version; 0 until the package has been queried.</summary>
    public static int ObbVersion { get; private set; }

    public static bool RunningOnAndroid()
    {
        using var build = JavaMachine.Current?.Class(AndroidOsBuild);
        return build != null;
    }

    public static void PopulateOBBData()
    {
        if (ObbVersion != 0)
            return;
        using var activity = JavaMachine.CurrentActivity();
        ObbPackage = activity.Call<string>(JavaMethodGetPackageName);
        using var packages = activity.Call<IJavaObject>(JavaMethodGetPackageManager);
        using var info = packages.Call<IJavaObject>(JavaMethodGetPackageInfo, ObbPackage, 0);
        ObbVersion = info.Get<int>(JavaPropertyVersionCode);
    }

    /// <summary>Returns the folder of the expansion files, or null if no storage is mounted.</summary>
    public static string? GetExpansionFilePath()
    {
        PopulateOBBData();
        using var environment = JavaMachine.FindClass(AndroidOsEnvironment);
        if (environment.Call<string>(JavaMethodGetExternalStorageState) != EnvironmentMediaMounted)
            return null;
        using var storage = environment.Call<IJavaObject>(JavaMethodGetStorageDirectory);
        return $"{storage.Call<string>(JavaMethodGetPath)}/{ObbPath}/{ObbPackage}";
    }

    /// <summary>Returns the path of the main expansion file, or null if the file does not exist.</summary>
    public static string? GetMainOBBPath(string? expansionFilePath) => ExistingOrNull(MainFile(expansionFilePath));

    /// <summary>Returns the path of the patch file, or null if the file does not exist. Not used at present.</summary>
    public static string? GetPatchOBBPath(string? expansionFilePath) => ExistingOrNull(FileOf("patch", expansionFilePath));

    /// <summary>Restarts the program through another activity of its package, so that the new expansion file is opened.</summary>
    public static void LaunchDummyActivity()
    {
        using var activity = JavaMachine.CurrentActivity();
        using var launcher = JavaMachine.FindClass(JavaClassDummyActivity);
        launcher.Call(JavaMethodLaunch, activity);
    }

    /// <summary>Returns the expected path of the main expansion file.</summary>
    internal static string? MainFile(string? folder) => FileOf("main", folder);

    private static string? FileOf(string kind, string? folder)
    {
        if (folder == null)
            return null;
        PopulateOBBData();
        return $"{folder}/{kind}.{ObbVersion}.{ObbPackage}.obb";
    }

    private static string? ExistingOrNull(string? file) => File.Exists(file) ? file : null;
}

using System.IO;
using Tech.General;

namespace Tools.CommonUniversal;

/// <summary>The build machine's folders, the addresses of published build manifests, and the names of the editions' programs. Not used at present.</summary>
public static class ToolsConstants
{
    public const string TfsRootPath = "$/Dunmarrow";
    public const string RootBuildDir = "c:/Builds/Wrenfold/";
    public const string TempFolder = RootBuildDir + "Temp/";
    public const string RootBuildLogsPath = TempFolder + "WrenfoldBuildLogs/";
    public const string xCodeProjectBuilderFolder = RootBuildDir + "iOS/";
    public const string IOSBuildManifestsKey = "iOS/BuildManifests/";
    public const string AndroidBuildManifestsKey = "Android/BuildManifests/";

    /// <summary>The address of the published build manifests, with a "/" at its end; "" if the deployment settings have none.</summary>
    public static string BaseManifestUrl =>
        DeploymentSettings.Current.BuildManifests is { } folder ? folder.AbsoluteUri.TrimEnd('/') + "/" : "";

    public static string IOSBuildManifestsUrl => BaseManifestUrl + IOSBuildManifestsKey;

    public static string AndroidBuildManifestsUrl => BaseManifestUrl + AndroidBuildManifestsKey;

    public static string BuildManifestsUrl => IOSBuildManifestsUrl;

    public static class WrenfoldTeacherPlatform
    {
        public const string WindowsExecutable = "Wrenfold-Classroom.exe";
        public const string MacExecutable = "Wrenfold-Classroom.app";

        public static string WindowsProcessName => Path.GetFileNameWithoutExtension(WindowsExecutable);
    }

    public static class WrenfoldWorld
    {
        public const string WindowsExecutable = "WrenfoldWorld.exe";
        public const string MacExecutable = "WrenfoldWorld.app";

        public static string WindowsProcessName => Path.GetFileNameWithoutExtension(WindowsExecutable);
    }
}

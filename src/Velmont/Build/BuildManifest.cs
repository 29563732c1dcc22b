using System;
using System.Collections.Generic;
using System.IO;

namespace Velmont.Wrenfold.Shared.Build;

/// <summary>Describes this build: its edition, platform, version, backend and content location.</summary>
/// <remarks>
/// The program itself does not read <see cref="Server"/>, <see cref="BatchingEnabled"/>, <see cref="ForceBundleUpdate"/>, <see cref="Incremental"/>,
/// <see cref="EngineVersion"/>, <see cref="WorkspaceFolder"/>, <see cref="BuildNumber"/> and the settings of the expansion files. They are for build tools.
/// </remarks>
public sealed partial class BuildManifest
{
    /// <summary>The version of the records that are written. Older records can be read.</summary>
    public const int BuildInfoSerializeVersion = 24;

    /// <summary>The first version of the records that names the source commit instead of a revision number.</summary>
    private const int FirstVersionWithCommit = 19;

    private const int MaxBuildNameLength = 35;

    private bool _forceBundleUpdate;

    public BuildManifest()
    {
        Branch = "";
        CommitID = "";
        VersionNumber = "";
        AssetBundleServer = "";
        ServerAddress = "";
        BuildNumber = "";
        SerializedVersion = BuildInfoSerializeVersion;
        BuildID = DateTime.UtcNow.ToFileTimeUtc();
    }

    /// <summary>Reads a manifest from the text form of <see cref="ToBase64String"/>. Texts that an old record lacks are null. Not used at present.</summary>
    public BuildManifest(string base64String) => Read(Convert.FromBase64String(base64String));

    public Product Product { get; set; }

    public BuildPlatform Platform { get; set; }

    public BuildConfiguration Configuration { get; set; }

    /// <summary>The source control branch.</summary>
    public string? Branch { get; set; }

    /// <summary>Whether an Android build is for the store, not for the website.</summary>
    public bool PlayStoreBuild { get; set; }

    /// <summary>The source revision, in records that do not name the commit.</summary>
    public int Changeset { get; set; }

    /// <summary>The source commit.</summary>
    public string? CommitID { get; set; }

    public string? VersionNumber { get; set; }

    public bool DevBuild { get; set; }

    public string? EngineVersion { get; set; }

    /// <summary>The address from which bundles are downloaded; "" if all are local.</summary>
    public string? AssetBundleServer { get; set; }

    public string? WorkspaceFolder { get; set; }

    public bool Incremental { get; set; }

    /// <summary>The name of the build, of which the first 35 characters are kept.</summary>
    public string BuildName
    {
        get;
        set => field = value.Length > MaxBuildNameLength ? value[..MaxBuildNameLength] : value;
    } = "";

    /// <summary>The domain of the backend; "" if there is none.</summary>
    public string? ServerAddress { get; set; }

    public string? InitialServerRegion { get; set; }

    public Server Server { get; set; }

    public bool BatchingEnabled { get; set; }

    public bool FMODLiveUpdateEnabled { get; set; }

    /// <summary>Whether the build goes to a store.</summary>
    public bool DoSubmissionBuild { get; set; }

    public bool UseAssetBundles { get; set; }

    public List<AssetBundleVersion> AssetBundleVersions { get; set; } = [];

    /// <summary>Maps assets to their bundles where these differ from the default for their names.</summary>
    public Dictionary<string, string> CustomAssetBundleAssets { get; set; } = NewAssignments();

    /// <summary>Identifies the build: its time as a Windows file time.</summary>
    public long BuildID { get; set; }

    public string? BuildNumber { get; set; }

    public int AndroidExpansionFilesVersion { get; set; }

    public bool UseAndroidExpansionFile { get; set; }

    /// <summary>Whether the bundles must be updated; always true without a server.</summary>
    public bool ForceBundleUpdate
    {
        get => _forceBundleUpdate || AssetBundleServer == "";
        set => _forceBundleUpdate = value;
    }

    /// <summary>The version of the record that was read or written last.</summary>
    public int SerializedVersion
    {
        get;
        set => field = value >= 0 ? value : throw new InvalidDataException($"Invalid serialized version: {value}");
    }

    /// <summary>A short form of the source revision.</summary>
    public string SourceVersion
    {
        get
        {
            if (SerializedVersion < FirstVersionWithCommit)
                return Changeset.ToString();
            return string.IsNullOrEmpty(CommitID) ? "0" : CommitID[..Math.Min(8, CommitID.Length)];
        }
    }

    public string ProductShortName => Product == Product.WrenfoldTeacherPlatform ? "Classroom" : "World";

    /// <summary>The identifier of the product's mobile builds. Not used at present.</summary>
    public string BundleIdentifier => "com.velmonteducation.wrenfold." + ProductShortName.ToLowerInvariant();

    public bool AssetBundlesAreLocal => AssetBundleServer == "" || !UseAssetBundles;

    /// <summary>The local time of the build.</summary>
    public DateTime Time
    {
        get => DateTime.FromFileTime(BuildID);
        set => BuildID = value.ToFileTime();
    }

    /// <summary>Reads a manifest from a file. Not used at present.</summary>
    /// <exception cref="FileNotFoundException">There is no such file.</exception>
    public static BuildManifest FromFile(string buildInfoFilename)
    {
        if (!File.Exists(buildInfoFilename))
            throw new FileNotFoundException("Couldn't find build info file: " + buildInfoFilename);
        var manifest = new BuildManifest();
        manifest.Read(File.ReadAllBytes(buildInfoFilename));
        return manifest;
    }

    /// <summary>Writes all values as text. Not used at present.</summary>
    public string ToBase64String() => Convert.ToBase64String(Write());

    public override string ToString() =>
        $"{Product} {Platform} {Configuration} {SourceVersion}, {VersionNumber}, {Branch}, Server location: {ServerAddress}"
        + $"{(DoSubmissionBuild ? " Submission Build," : "")} {Time:G} Name: {BuildName}";

    /// <summary>Describes the build in several lines. Not used at present.</summary>
    public string ToStringVerbose()
    {
        var text = $"{this}\nBundle Server: {AssetBundleServer}\nDevBuild: {DevBuild}\nSerialized Version: {SerializedVersion}\n"
            + $"Workspace Folder: {WorkspaceFolder}\n";
        return Platform == BuildPlatform.Android ? $"{text}Play Store Build: {PlayStoreBuild}\n" : text;
    }

    /// <summary>Returns the hash of <see cref="BuildID"/>. Manifests are nevertheless compared by reference.</summary>
    public override int GetHashCode() => BuildID.GetHashCode();

    private static Dictionary<string, string> NewAssignments() => new(StringComparer.OrdinalIgnoreCase);
}

/*
 * Converts a manifest to and from a binary record that holds bare values without names or offsets,
 * so Read must consume them in exactly the order in which Write emits them. Write produces only
 * the newest layout, while Read also accepts older ones, using the leading version number to
 * decide which values are present and how wide they are. The private helpers share one reader or
 * writer and continue from its current position. A new value therefore needs a higher
 * BuildInfoSerializeVersion, a write at the end and a matching version test in ReadNewerValues.
 */
using System;
using System.IO;

namespace Velmont.Wrenfold.Shared.Build;

public sealed partial class BuildManifest
{
    /// <summary>Reads all values from a binary record. For a record newer than this program supports, only the version is read.</summary>
    /// <exception cref="InvalidDataException">The record does not begin with a version.</exception>
    /// <exception cref="EndOfStreamException">The record is truncated.</exception>
    public void Read(byte[] data)
    {
        using var reader = new BinaryReader(new MemoryStream(data));
        var version = reader.ReadInt32();
        // The setter rejects a negative number with InvalidDataException. The stored version also
        // makes SourceVersion choose between Changeset and CommitID later.
        SerializedVersion = version;
        if (version > BuildInfoSerializeVersion)
            return;

        // Records before version 10 contain no product, and always describe the Teacher Platform.
        Product = Product.WrenfoldTeacherPlatform;
        Platform = (BuildPlatform)reader.ReadInt32();
        Configuration = (BuildConfiguration)reader.ReadInt32();
        // The same position holds a string from version 19 on and a 32-bit number before, so the
        // wrong branch would misread everything after it.
        if (version >= FirstVersionWithCommit)
            CommitID = reader.ReadString();
        else
            Changeset = reader.ReadInt32();
        DevBuild = reader.ReadBoolean();
        BuildID = reader.ReadInt64();
        if (version >= 2)
            Branch = reader.ReadString();
        if (version >= 3)
        {
            Server = (Server)reader.ReadInt32();
            BatchingEnabled = reader.ReadBoolean();
        }

        if (version >= 4)
            UseAssetBundles = reader.ReadBoolean();
        // Must run exactly here, since the dropped values lie between UseAssetBundles and the
        // bundle list.
        SkipObsolete(reader, version);
        if (version >= 7)
            ReadBundles(reader, version);
        if (version >= 8)
            ReadAssignments(reader);
        if (version >= 9)
            FMODLiveUpdateEnabled = reader.ReadBoolean();
        if (version >= 10)
        {
            Product = (Product)reader.ReadInt32();
            VersionNumber = reader.ReadString();
        }

        ReadNewerValues(reader, version);
    }

    /// <exception cref="ArgumentNullException">The engine's version, the build number, a server or the region is null.</exception>
    public byte[] Write()
    {
        // Set before SourceVersion is used below: that property returns Changeset for versions
        // under 19, but a version 24 record needs the commit in that place.
        SerializedVersion = BuildInfoSerializeVersion;
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(SerializedVersion);
        writer.Write((int)Platform);
        writer.Write((int)Configuration);
        // Stores at most the first 8 characters of CommitID, or "0" without a commit, so reading
        // the record back gives this short form.
        writer.Write(SourceVersion);
        writer.Write(DevBuild);
        writer.Write(BuildID);
        // BinaryWriter throws on a null string, so values that may be null get a substitute here.
        writer.Write(Branch ?? "");
        writer.Write((int)Server);
        writer.Write(BatchingEnabled);
        writer.Write(UseAssetBundles);
        WriteBundles(writer);
        writer.Write(FMODLiveUpdateEnabled);
        writer.Write((int)Product);
        writer.Write(VersionNumber ?? "0");
        // Stores the property's combined result, not just its backing field.
        writer.Write(ForceBundleUpdate);
        writer.Write(DoSubmissionBuild);
        writer.Write(WorkspaceFolder ?? "");
        writer.Write(EngineVersion!);
        writer.Write(BuildName);
        writer.Write(BuildNumber!);
        writer.Write(UseAndroidExpansionFile);
        writer.Write(AndroidExpansionFilesVersion);
        writer.Write(AssetBundleServer!);
        writer.Write(ServerAddress!);
        writer.Write(InitialServerRegion!);
        writer.Write(PlayStoreBuild);
        return stream.ToArray();
    }

    /// <summary>
    /// Each list is preceded by its count, which is how ReadBundles and ReadAssignments know where
    /// it ends.
    /// </summary>
    private void WriteBundles(BinaryWriter writer)
    {
        writer.Write(AssetBundleVersions.Count);
        foreach (var bundle in AssetBundleVersions)
        {
            writer.Write(bundle.Bundle ?? "");
            writer.Write(bundle.Version);
            writer.Write(bundle.Checksum ?? "");
            writer.Write(bundle.Size);
        }

        writer.Write(CustomAssetBundleAssets.Count);
        foreach (var (asset, bundle) in CustomAssetBundleAssets)
        {
            writer.Write(asset);
            writer.Write(bundle);
        }
    }

    /// <summary>
    /// Reads and discards values that the manifest no longer keeps, only to advance the reader. A
    /// version 5 record loses 5 bytes here, a Boolean and an integer; a version 15 record loses 1,
    /// and a version 16 record none.
    /// </summary>
    private static void SkipObsolete(BinaryReader reader, int version)
    {
        if (version is >= 4 and <= 15)
            reader.ReadBoolean();
        if (version == 5)
            reader.ReadInt32();
    }

    /// <summary>Reads the values that records have had since version 12 or later.</summary>
    private void ReadNewerValues(BinaryReader reader, int version)
    {
        if (version >= 12)
            _forceBundleUpdate = reader.ReadBoolean();
        if (version >= 13)
            DoSubmissionBuild = reader.ReadBoolean();
        // Platform has already been read, so records before version 17 get a folder such as
        // "c:/DunmarrowWorkspaces/Android/".
        WorkspaceFolder = version >= 17 ? reader.ReadString() : $"c:/DunmarrowWorkspaces/{Platform}/";
        if (version >= 18)
            EngineVersion = reader.ReadString();
        if (version >= 20)
            BuildName = reader.ReadString();
        if (version >= 21)
            BuildNumber = reader.ReadString();
        if (version >= 22)
        {
            UseAndroidExpansionFile = reader.ReadBoolean();
            AndroidExpansionFilesVersion = reader.ReadInt32();
        }

        if (version >= 23)
        {
            AssetBundleServer = reader.ReadString();
            ServerAddress = reader.ReadString();
            InitialServerRegion = reader.ReadString();
        }

        if (version >= 24)
            PlayStoreBuild = reader.ReadBoolean();
    }

    private void ReadBundles(BinaryReader reader, int version)
    {
        var count = reader.ReadInt32();
        ArgumentOutOfRangeException.ThrowIfNegative(count);
        AssetBundleVersions = [];
        for (var i = 0; i < count; i++)
        {
            // Initialisers run in written order, so reordering these members would change the
            // order of the reads. Version 7 entries have a 32-bit version and no size, which
            // becomes 0; from version 11 on, both are 64-bit.
            AssetBundleVersions.Add(new AssetBundleVersion
            {
                Bundle = reader.ReadString(),
                Version = version >= 11 ? reader.ReadInt64() : reader.ReadInt32(),
                Checksum = reader.ReadString(),
                Size = version >= 8 ? reader.ReadInt64() : 0,
            });
        }
    }

    private void ReadAssignments(BinaryReader reader)
    {
        CustomAssetBundleAssets = NewAssignments();
        // Arguments are evaluated left to right, so the asset is read before its bundle. Keys
        // ignore case, and Add throws on a repeated asset.
        for (var assignmentsLeft = reader.ReadInt32(); assignmentsLeft > 0; assignmentsLeft--)
            CustomAssetBundleAssets.Add(reader.ReadString(), reader.ReadString());
    }
}

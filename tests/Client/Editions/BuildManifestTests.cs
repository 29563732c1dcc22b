/*
 * Checks the binary format of BuildManifest in both directions and across its versions 0 to 24.
 * One fixed record is read, compared field by field and written back, while OldRecord builds a
 * record of any version from a table of fields and version ranges. Versions feeds each version
 * number to the tests that read complete records and to those that cut them short. The remaining
 * tests cover newer versions, negative numbers and the rule for local asset bundles.
 */
using System;
using System.IO;
using System.Linq;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.Editions;

public sealed class BuildManifestTests : FlowTestBase
{
    private const string Record =
        "1800000003000000000000000130000000fefd7da4da01000000000000010100000005736f6e677307000000000000000261622c010000000000000100000004"
        + "4472756d05736f6e6773000000000003322e31000000016505436c61737302313200000000000363646e000000";

    [Fact]
    public void BuildManifestIsReadAndWrittenBackByteForByte()
    {
        var bytes = Convert.FromHexString(Record);
        Assert.Equal(109, bytes.Length);
        var manifest = new BuildManifest();
        manifest.Read(bytes);

        Assert.Equal("Classroom", manifest.ProductShortName);
        Assert.Equal(BuildPlatform.Windows, manifest.Platform);
        Assert.Equal(BuildConfiguration.Release, manifest.Configuration);
        Assert.Equal("2.1", manifest.VersionNumber);
        Assert.Equal("cdn", manifest.AssetBundleServer);
        Assert.Equal("songs", manifest.CustomAssetBundleAssets["drum"]);
        var bundle = Assert.Single(manifest.AssetBundleVersions);
        Assert.Equal("songs", bundle.Bundle);
        Assert.Equal(7, bundle.Version);
        Assert.Equal(300, bundle.Size);
        Assert.Equal(bytes, manifest.Write());
        // The Base64 text must lead back to the same bytes, so the text form may not lose or
        // reorder any field.
        Assert.Equal(bytes, new BuildManifest(manifest.ToBase64String()).Write());
    }

    [Fact]
    public void BuildManifestsOfOneBuildAreDifferentObjectsWithOneHashCode()
    {
        var manifest = new BuildManifest();
        manifest.Read(Convert.FromHexString(Record));
        var twin = new BuildManifest();
        twin.Read(Convert.FromHexString(Record));
        // Equality tells the two objects apart although their hash codes match, so a set or
        // dictionary keyed by manifests would keep both.
        Assert.NotEqual(manifest, twin);
        Assert.Equal(manifest.GetHashCode(), twin.GetHashCode());
    }

    /// <summary>Each record has exactly the fields of its version.</summary>
    [Theory]
    [MemberData(nameof(Versions))]
    public void BuildManifestReadsRecordsOfAllVersions(int version)
    {
        // Product starts with a value that old records do not contain. Reading version 9 must
        // therefore replace it with WrenfoldTeacherPlatform, which shows that Read resets the
        // fields a record lacks instead of leaving them.
        var manifest = new BuildManifest { Product = Product.WrenfoldWorld, CommitID = "0123456789" };
        manifest.Read(OldRecord(version));

        // Commit ids are cut to 8 characters, and build names to 35.
        Assert.Equal(version >= 10 ? Product.WrenfoldWorld : Product.WrenfoldTeacherPlatform, manifest.Product);
        // Up to version 18 the source version is a number, and 77 is returned as text. From
        // version 19 it is a text, of which "commit789" keeps its first 8 characters.
        Assert.Equal(version >= 19 ? "commit78" : "77", manifest.SourceVersion);
        Assert.Equal(version >= 2 ? "branch" : "", manifest.Branch);
        var bundles = manifest.AssetBundleVersions.Select(static bundle => $"{bundle.Bundle} {bundle.Version} {bundle.Size}");
        // Version 7 introduces bundles without a size, so its bundle reads as "songs 5 0". From
        // version 8 the size is stored and the result is "songs 5 300".
        Assert.Equal(version >= 7 ? ["songs 5 " + (version >= 8 ? 300 : 0)] : [], bundles);
        Assert.Equal(version >= 8 ? 1 : 0, manifest.CustomAssetBundleAssets.Count);
        Assert.Equal(version >= 17 ? "work" : "c:/DunmarrowWorkspaces/Android/", manifest.WorkspaceFolder);
        Assert.Equal(version >= 20 ? new string('n', 35) : "", manifest.BuildName);
        Assert.Equal(version >= 23 ? "cdn" : "", manifest.AssetBundleServer);
        Assert.Equal(version >= 23 ? "backend" : "", manifest.ServerAddress);
        Assert.Equal(version >= 23 ? "eu" : null, manifest.InitialServerRegion);
        Assert.Equal(version == 24, manifest.PlayStoreBuild);

        // A manifest that begins with its record has no default texts.
        var decoded = new BuildManifest(Convert.ToBase64String(OldRecord(version)));
        Assert.Equal(version >= 2 ? "branch" : null, decoded.Branch);
        Assert.Equal(version >= 23 ? "backend" : null, decoded.ServerAddress);
        Assert.Equal(manifest.SourceVersion, decoded.SourceVersion);
    }

    [Theory]
    [MemberData(nameof(Versions))]
    public void BuildManifestRefusesTruncatedRecordsOfAllVersions(int version)
    {
        var bytes = OldRecord(version);
        // Each cut from zero bytes to one byte less than the whole must fail, so no trailing field
        // is optional within its version. A field that Read skipped at the end of a record would
        // make the longest cut succeed.
        for (var length = 0; length < bytes.Length; length++)
            Assert.Throws<EndOfStreamException>(() => new BuildManifest().Read(bytes[..length]));
    }

    [Fact]
    public void BuildManifestIgnoresRecordsOfANewerVersion()
    {
        var manifest = new BuildManifest { Product = Product.WrenfoldWorld };
        // The first four bytes are the version in little-endian order, here 25, one above the
        // newest that is read. Read keeps that number but leaves the rest alone, so Product stays
        // as it was set.
        manifest.Read([25, 0, 0, 0, 1]);
        Assert.Equal(25, manifest.SerializedVersion);
        Assert.Equal(Product.WrenfoldWorld, manifest.Product);
    }

    [Fact]
    public void BuildManifestRejectsNegativeVersionsAndCounts()
    {
        // Four bytes of 255 are the integer -1.
        Assert.Throws<InvalidDataException>(static () => new BuildManifest().Read([255, 255, 255, 255]));

        // Version 7 is used because its record ends with the bundle, so the count can be found
        // from the end: 4 bytes for the count, 6 for "songs" with its length byte, 4 for the
        // version and 4 for "sum", 18 in all. Filling the count with 255 makes it -1.
        var negativeCount = OldRecord(7);
        // The record ends with the number of asset bundles, and the bundle's name, version and checksum.
        const int BundleCountFromEnd = sizeof(int) + 6 + sizeof(int) + 4;
        negativeCount.AsSpan(negativeCount.Length - BundleCountFromEnd, sizeof(int)).Fill(255);
        Assert.Throws<ArgumentOutOfRangeException>(() => new BuildManifest().Read(negativeCount));
    }

    [Theory]
    [InlineData("", true, true)]
    [InlineData(null, true, false)]
    [InlineData("cdn", true, false)]
    [InlineData("cdn", false, true)]
    public void BuildManifestUsesLocalBundlesIfTheServerIsAnEmptyTextOrBundlesAreOff(string? server, bool usesBundles, bool areLocal) =>
        Assert.Equal(areLocal, new BuildManifest { AssetBundleServer = server, UseAssetBundles = usesBundles }.AssetBundlesAreLocal);

    /// <summary>
    /// The second argument of Range is a count, so the versions run from 0 to 24. A new version
    /// needs a larger count here and new upper bounds in the table of OldRecord.
    /// </summary>
    public static TheoryData<int> Versions() => [.. Enumerable.Range(0, 25)];

    /// <summary>
    /// Builds the record by writing, in table order, the fields whose range includes the version.
    /// From and To are both inclusive. The format carries no field names, so moving a row changes
    /// the meaning of all bytes after it.
    /// </summary>
    private static byte[] OldRecord(int version)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        // A field that changed its type has two rows with adjoining ranges: the bundle's version
        // is an int in versions 7 to 10 and a long from 11. The row with 99 exists in version 5
        // alone.
        var fields = new (int From, int To, Action Write)[]
        {
            (0, 24, () => writer.Write(version)),
            (0, 24, () => writer.Write((int)BuildPlatform.Android)),
            (0, 24, () => writer.Write((int)BuildConfiguration.Debug)),
            (0, 18, () => writer.Write(77)),
            (19, 24, () => writer.Write("commit789")),
            (0, 24, () => writer.Write(true)),
            (0, 24, () => writer.Write(133_000_000_000_000_000L)),
            (2, 24, () => writer.Write("branch")),
            (3, 24, () => writer.Write((int)Server.Live)),
            (3, 24, () => writer.Write(true)),
            (4, 24, () => writer.Write(true)),
            (4, 15, () => writer.Write(true)),
            (5, 5, () => writer.Write(99)),
            (7, 24, () => writer.Write(1)),
            (7, 24, () => writer.Write("songs")),
            (7, 10, () => writer.Write(5)),
            (11, 24, () => writer.Write(5L)),
            (7, 24, () => writer.Write("sum")),
            (8, 24, () => writer.Write(300L)),
            (8, 24, () => writer.Write(1)),
            (8, 24, () => writer.Write("Drum")),
            (8, 24, () => writer.Write("songs")),
            (9, 24, () => writer.Write(true)),
            (10, 24, () => writer.Write((int)Product.WrenfoldWorld)),
            (10, 24, () => writer.Write("2.1")),
            (12, 24, () => writer.Write(false)),
            (13, 24, () => writer.Write(false)),
            (17, 24, () => writer.Write("work")),
            (18, 24, () => writer.Write("engine")),
            (20, 24, () => writer.Write(new string('n', 36))),
            (21, 24, () => writer.Write("12")),
            (22, 24, () => writer.Write(true)),
            (22, 24, () => writer.Write(3)),
            (23, 24, () => writer.Write("cdn")),
            (23, 24, () => writer.Write("backend")),
            (23, 24, () => writer.Write("eu")),
            (24, 24, () => writer.Write(true)),
        };
        foreach (var (from, to, write) in fields)
        {
            if (version >= from && version <= to)
                write();
        }

        return stream.ToArray();
    }
}

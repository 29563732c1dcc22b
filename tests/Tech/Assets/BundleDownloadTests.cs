/*
 * Runs the asset bundle downloader against a local HTTP server that fails on demand, and checks
 * the requests it sends, the errors it logs and the files it leaves. The constructor builds a
 * bundle, packs it, points AssetBundleManager at the server and publishes version 7. A test then
 * prepares files, faults or server settings and calls Download, which plays frames until the load
 * is deleted. Platform, source URL and version table are static state of AssetBundleManager, so
 * the constructor sets the platform before it uses any path.
 */
using System;
using System.IO;
using System.IO.Compression;
using System.Linq;
using Tech.Engine.AssetBundles;
using Tech.General;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.Assets;

public sealed class BundleDownloadTests : HostTestBase
{
    private const int Length = 100_000;

    private readonly BundleServer _server;
    private readonly byte[] _bundle = new byte[Length];
    private readonly byte[] _packed;

    public BundleDownloadTests()
    {
        // The fixed seed gives the same bytes in each run. Random bytes hardly shrink when packed,
        // so half of the packed file is still a long partial download.
        new Random(7).NextBytes(_bundle);
        _packed = Compress(_bundle);
        AssetBundleManager.Platform = "Linux";
        Directory.CreateDirectory(AssetBundleManager.BasePath);
        var downloadedFile = BundlePath + ".temp";
        // The temporary file's length tells the server how much has arrived. A new FileInfo is
        // made for each call because an existing one caches the length; a file that does not exist
        // yet counts as 0.
        _server = Own(new BundleServer(() => new FileInfo(downloadedFile) is { Exists: true } file ? file.Length : 0));
        AssetBundleManager.SetSourceAssetBundleURL(_server.Address);
        Publish(7);
    }

    private static string BundlePath => AssetBundleManager.GetAssetBundlePath("a");

    /// <param name="faults">The fault of each response, as in <see cref="BundleServer.Faults"/>.</param>
    /// <param name="starts">The position in the file at which each request begins.</param>
    [Theory]
    [InlineData(true, "", "0")]
    [InlineData(true, "cut", "0 half")]
    [InlineData(false, "cut", "0 0")]
    [InlineData(true, "stall", "0 half")]
    [InlineData(true, "503 cut 503", "0 0 half half")]
    [InlineData(true, "cut 416", "0 half 0")]
    [InlineData(true, "cut 404", "0 half 0")]
    [InlineData(true, "cut wrong", "0 half 0")]
    [InlineData(true, "wrong", "0 0")]
    [InlineData(true, "surplus short", "0 0 0")]
    public void BundleDownloadSucceedsDespiteFaultsOfTheServer(bool supportsRanges, string faults, string starts)
    {
        _server.SupportsRanges = supportsRanges;
        // An empty string splits into one empty fault, which the server treats as none. With "503
        // cut 503" the first GET fails at 0, the second breaks off at half, the third fails at
        // half, and the fourth finds the queue empty and completes the file: "0 0 half half".
        foreach (var fault in faults.Split(' '))
            _server.Faults.Enqueue(fault);

        var downloader = Download();

        Assert.True(downloader.DidActuallyDownload);
        Assert.Equal(_bundle, File.ReadAllBytes(BundlePath));
        // The packed temporary file must be gone, while the note of its version stays.
        Assert.Equal([BundlePath, BundlePath + ".temp.version"], Directory.GetFiles(AssetBundleManager.BasePath).Order());
        // A cut response ends after half of the packed bytes, so a resumed request asks for a
        // range from there. A start of 0 is expected without any range.
        var half = $" {_packed.Length / 2}-";
        Assert.Equal(
            ["HEAD a_7 10-20", .. starts.Split(' ').Select(start => "GET a_7" + (start == "half" ? half : ""))],
            _server.TakeRequests());
        // A stall is overcome without an error in the log; each other fault must leave at least
        // one.
        Assert.Equal(faults.Split(' ').Any(static fault => fault is not ("" or "stall")), TakeErrors().Count > 0);
    }

    [Fact]
    public void DownloadedBundleIsNotDownloadedAgain()
    {
        Download();
        _server.TakeRequests();
        // Not even a HEAD request may be sent, since the file on disk already matches the
        // published version.
        Assert.False(Download().DidActuallyDownload);
        Assert.Empty(_server.TakeRequests());
    }

    [Theory]
    [InlineData(7, "GET a_7 50-")]
    [InlineData(8, "GET a_8")]
    public void BundleDownloadContinuesAfterARestartIfTheVersionIsTheSame(int version, string request)
    {
        // Leaves 50 bytes of version 7 and the URL they came from. The URL is read before Publish
        // changes the version: if 7 is published again the download resumes at byte 50, but for 8
        // the noted URL differs and it starts from the beginning.
        File.WriteAllBytes(BundlePath + ".temp", _packed[..50]);
        File.WriteAllText(BundlePath + ".temp.version", AssetBundleManager.GetUrl("a"));
        // The bundle of an earlier version, which must be replaced.
        File.WriteAllBytes(BundlePath, _bundle[..^1]);
        Publish(version);
        Download();
        Assert.Equal(request, _server.TakeRequests()[^1]);
        Assert.Equal(_bundle, File.ReadAllBytes(BundlePath));
    }

    [Fact]
    public void CompletelyDownloadedBundleIsOnlyUnpacked()
    {
        // The temporary file already has the full published size, so after the HEAD request there
        // is nothing left to GET.
        File.WriteAllBytes(BundlePath + ".temp", _packed);
        File.WriteAllText(BundlePath + ".temp.version", AssetBundleManager.GetUrl("a"));
        Download();
        Assert.Equal(["HEAD a_7 10-20"], _server.TakeRequests());
        Assert.Equal(_bundle, File.ReadAllBytes(BundlePath));
    }

    [Fact]
    public void BundleIsDownloadedFromAServerThatIgnoresHeadRequests()
    {
        // The server holds the HEAD request open, so Advance must let its time run out before the
        // downloader goes on to the GET.
        _server.IgnoresHeadRequests = true;
        Download();
        Assert.Equal(["HEAD a_7 10-20", "GET a_7"], _server.TakeRequests());
        Assert.Equal(_bundle, File.ReadAllBytes(BundlePath));
    }

    [Fact]
    public void BundleThatCouldNotBeUnpackedIsNotDownloadedAgain()
    {
        _server.SupportsRanges = false;
        AssetBundleManager.OnLogMessage += text =>
        {
            // A folder in the bundle's place makes the unpacking fail.
            if (text.Contains("downloading from byte"))
                Directory.CreateDirectory(BundlePath);
        };
        // The first message in the log, such as the error of the failed unpacking, removes the
        // folder, so that a later attempt can unpack the same temporary file. The handler is taken
        // off after the download, because Directory.Delete would throw on the bundle file that
        // then lies there.
        Log.OnAnyMessage += RemoveObstacle;
        Download();
        Log.OnAnyMessage -= RemoveObstacle;

        Assert.Equal(["HEAD a_7 10-20", "GET a_7"], _server.TakeRequests());
        Assert.Equal(_bundle, File.ReadAllBytes(BundlePath));
        Assert.NotEmpty(TakeErrors());

        static void RemoveObstacle(string text) => Directory.Delete(BundlePath);
    }

    [Fact]
    public void BundleCanBeCheckedSeveralTimesAtOnce()
    {
        File.WriteAllBytes(BundlePath, _bundle);
        // ToArray starts all four checks before the wait begins, so they overlap on the same file.
        var checks = Enumerable.Range(0, 4).Select(static _ => AssetBundleManager.CheckFile("a")).ToArray();
        RealTimeWait.Until(() => Array.TrueForAll(checks, static check => check.IsCompleted));
        // A failed task is completed too, so success is tested first; Result would otherwise
        // throw.
        Assert.All(checks, static check => Assert.True(check.IsCompletedSuccessfully && check.Result));
    }

    /// <summary>
    /// Each of these names would lead to the bundle folder itself instead of a file in it.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData(".")]
    [InlineData("x/..")]
    public void BundleNameThatIsNoFileNameIsRefused(string name) =>
        Assert.Throws<ArgumentException>(() => AssetBundleManager.GetAssetBundlePath(name));

    [Fact]
    public void BundleHashIsWrittenLikeAGuid()
    {
        File.WriteAllText(BundlePath, "abc");
        // A Guid writes the bytes of its first three fields in reverse order and the last eight as
        // they come; the expected text follows that order, without hyphens.
        Assert.Equal("98500190d23cb04fd6963f7d28e17f72", AssetBundleManager.CalculateBundleHashOnDisk("a"));
    }

    [Fact]
    public void BundleFileWithAnotherHashDoesNotCountAsDownloaded()
    {
        File.WriteAllText(BundlePath, "abc");
        Assert.False(AssetBundleManager.IsDownloaded("a"));
    }

    [Fact]
    public void UnreadableBundleFileDoesNotCountAsDownloaded()
    {
        File.WriteAllBytes(BundlePath, _bundle);
        // FileShare.None keeps others from opening the file, and FileMode.Open leaves its content
        // alone. Once the handle is closed the same file counts again, so the failed check must
        // not be remembered.
        using (new FileStream(BundlePath, FileMode.Open, FileAccess.Write, FileShare.None))
            Assert.False(AssetBundleManager.IsDownloaded("a"));
        Assert.True(AssetBundleManager.IsDownloaded("a"));
    }

    private static byte[] Compress(byte[] bytes)
    {
        using var packed = new MemoryStream();
        // The inner block must end before ToArray, because GZipStream writes its last data only
        // when disposed. ToArray still works on the closed MemoryStream.
        using (var stream = new GZipStream(packed, CompressionLevel.Fastest))
            stream.Write(bytes);
        return packed.ToArray();
    }

    /// <summary>
    /// Offers the bundle under one version, to the program and on the server alike. DigestOf needs
    /// a file, so the unpacked bundle is written to disk briefly and deleted again, which keeps it
    /// out of the directory listing that a test compares. The checksum belongs to the unpacked
    /// bytes, the size to the packed ones. Clearing the files makes requests for an earlier version
    /// end in 404.
    /// </summary>
    private void Publish(int version)
    {
        File.WriteAllBytes(BundlePath + ".whole", _bundle);
        var digest = AssetBundleManager.DigestOf(BundlePath + ".whole");
        File.Delete(BundlePath + ".whole");
        AssetBundleManager.SetAssetBundleVersions([new AssetBundleVersion { Bundle = "a", Version = version, Size = _packed.Length, Checksum = digest }]);
        _server.Files.Clear();
        _server.Files[$"/Linux/a_{version}"] = _packed;
    }

    private AssetBundleDownloader Download()
    {
        var downloader = new AssetBundleDownloader();
        var loading = downloader.Load(AssetBundleManager.GetUrl("a"), "a", isManifestBundle: false);
        RealTimeWait.Until(() => loading.IsDeleted, Advance);
        return downloader;

        void Advance()
        {
            // The flag is reset before the jump in time, so that one stall causes only one jump.
            if (_server.IsStalling)
            {
                // A HEAD request is given up after twenty seconds. The progress of a download is checked every twenty seconds: data still arrived in the
                // first interval, but none in the second.
                _server.IsStalling = false;
                // Four frames of 5 seconds make the 20 seconds of a HEAD request; nine make 45,
                // which takes in the checks at 20 and 40 seconds.
                Frames(_server.IgnoresHeadRequests ? 4 : 9, 5);
            }

            // Short frames keep the game's clock from reaching a time limit while real network
            // traffic is under way.
            Frames(1, 0.01f);
        }
    }
}

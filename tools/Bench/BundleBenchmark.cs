/*
 * Puts a complete but still compressed download into a temporary data folder and times each frame
 * while AssetBundleDownloader finishes it. Measure sets up the host, the bundle folder and a local
 * server, and LongestFrame then calls Prepare, starts the download and steps the engine until the
 * download is deleted. AssetBundleManager is static, and its settings are what connects the server
 * address, the prepared files and the downloader, so they must all be set before Load.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.IO.Compression;
using System.Net;
using System.Threading;
using GameEngine;
using Tech.Engine.AssetBundles;
using Tech.Flow;
using Tech.Pellora.Browser;
using Velmont.Wrenfold.Shared.Build;

namespace WrenfoldTools.Bench;

/// <summary>Measures the longest frame while a downloaded bundle is decompressed and verified.</summary>
public sealed class BundleBenchmark : Benchmark
{
    private const int LengthBytes = 50 << 20;
    private const string Bundle = "bench";

    public override string Area => "framework";

    public override IEnumerable<Figure> Measure()
    {
        var folder = Directory.CreateTempSubdirectory("bench-").FullName;
        try
        {
            using var host = new EngineHost(new EngineOptions { DataFolder = folder });
            AssetBundleManager.Platform = "Linux";
            Directory.CreateDirectory(AssetBundleManager.BasePath);
            using var server = Serve(out var address);
            AssetBundleManager.SetSourceAssetBundleURL(address);
            yield return new Figure("Longest frame while a bundle of 50 MB is unpacked and checked", LongestFrame(host), 20, "ms");
        }
        finally
        {
            // The using variables of the try block are disposed before this runs, first the server
            // and then the host, so the folder outlives both.
            Directory.Delete(folder, recursive: true);
        }
    }

    private static double LongestFrame(EngineHost host)
    {
        var file = AssetBundleManager.GetAssetBundlePath(Bundle);
        Prepare(file);
        var loading = new AssetBundleDownloader().Load(AssetBundleManager.GetUrl(Bundle), Bundle, isManifestBundle: false);
        var longest = 0.0;
        RunUntil(() => loading.IsDeleted, () =>
        {
            // Earlier frames wait for the server's answer, and do not count.
            var isUnpacking = File.Exists(file);
            var frame = Stopwatches.Milliseconds(() =>
            {
                host.Step();
                Transient.StepAll();
            });
            if (isUnpacking)
                longest = Math.Max(longest, frame);
            // Outside the timed part, this gives way to work on other threads without lengthening
            // the measured frame.
            Thread.Sleep(1);
        });

        return longest;
    }

    /// <summary>Writes a complete download that is still compressed, as if the program had been closed at that moment.</summary>
    private static void Prepare(string file)
    {
        var content = new byte[LengthBytes];
        // Half of the content can be compressed.
        new Random(7).NextBytes(content.AsSpan(0, LengthBytes / 2));
        // The unpacked file exists only to be hashed. It must be gone before loading starts,
        // because LongestFrame takes its existence as the sign that unpacking has begun.
        File.WriteAllBytes(file, content);
        var digest = AssetBundleManager.CalculateBundleHashOnDisk(Bundle);
        File.Delete(file);
        // The block closes the stream before the length is read below; until then, GZipStream may
        // hold back its last bytes.
        using (var packed = new GZipStream(File.Create(file + ".temp"), CompressionLevel.Fastest))
            packed.Write(content);
        AssetBundleManager.SetAssetBundleVersions(
            [new AssetBundleVersion { Bundle = Bundle, Version = 1, Size = new FileInfo(file + ".temp").Length, Checksum = digest }]);
        File.WriteAllText(file + ".temp.version", AssetBundleManager.GetUrl(Bundle));
    }

    /// <summary>Starts a server that answers one request: whether it can resume downloads.</summary>
    private static HttpListener Serve(out string address)
    {
        address = $"http://127.0.0.1:{SystemBrowser.GetRandomUnusedPort()}/";
        var server = new HttpListener { Prefixes = { address } };
        server.Start();
        server.BeginGetContext(Answer, server);
        return server;
    }

    private static void Answer(IAsyncResult result)
    {
        var server = (HttpListener)result.AsyncState!;
        // Closing the listener also ends the pending call, and EndGetContext would then throw.
        if (!server.IsListening)
            return;
        using var response = server.EndGetContext(result).Response;
        response.StatusCode = (int)HttpStatusCode.PartialContent;
    }
}

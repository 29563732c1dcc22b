/*
 * Follows content from one whole pack to a program that downloads it in bundles. The constructor
 * writes the pack into a temporary folder, and WriteBundles divides it there. One test builds
 * repeatedly and compares versions; the other hands the build to BundledProgram, which serves the
 * files, points the asset system at them and loads assets before and after the download. The
 * temporary folder must outlive that program, which reads from it.
 */
using System;
using System.IO;
using System.Linq;
using GameEngine;
using Tech.Engine;
using Tech.Engine.AssetBundles;
using Tech.Flow;
using Tests.Support;
using WrenfoldTools.Content;
using Xunit;

namespace Tests.Assets;

/// <summary>Tests a content pack that is divided into bundles, served, downloaded and loaded.</summary>
public sealed class BundleBuildTests : IDisposable
{
    private readonly TemporaryFolder _folder = new();
    private readonly string _pack;

    public BundleBuildTests()
    {
        _pack = Path.Combine(_folder.Path, "whole.pack");
        WritePack("Hello"u8);
    }

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void BundlesChangeTheirVersionsOnlyWithTheirContent()
    {
        var versions = WriteBundles().Versions;
        // Texts/Start goes into "initial" because of the predicate in WriteBundles.
        Assert.Equal(["initial", "b", "d", "g", "Linux"], versions.Select(static version => version.Bundle));
        // A second build of the same pack must repeat each version.
        Assert.Equal(versions.Select(static version => version.Version), WriteBundles().Versions.Select(static version => version.Version));

        WritePack("Goodbye"u8);
        // Keeps the versions that the first build did not have. Only the greeting differs, so "g"
        // must be the single one, and even "Linux" keeps its version.
        var changed = WriteBundles().Versions.Where(version => versions.All(old => old.Version != version.Version));
        Assert.Equal("g", Assert.Single(changed).Bundle);
    }

    [Fact]
    public void ProgramWithBundlesLoadsTheSameAssetsAsWithOnePack()
    {
        using var program = new BundledProgram(_folder.Path, WriteBundles());
        program.DownloadAndLoad();
    }

    /// <summary>
    /// Writes to the same path each time, so the next WriteBundles divides the new content. Duck
    /// names Beak as a child, which makes bundle "d" depend on "b".
    /// </summary>
    private void WritePack(ReadOnlySpan<byte> greeting)
    {
        using var writer = new PackWriter(_pack);
        writer.Add("Texts/Start", nameof(TextAsset), "first"u8);
        writer.Add("Texts/Greeting", nameof(TextAsset), greeting);
        writer.Add("World/Duck", nameof(ObjectTemplate), """{ "name": "Duck", "children": [ { "template": "World/Beak" } ] }"""u8);
        writer.Add("World/Beak", nameof(ObjectTemplate), """{ "name": "Beak" }"""u8);
        writer.Save();
    }

    private BundleBuild WriteBundles() =>
        BundleBuild.Write(_pack, static entry => entry.Path == "Texts/Start", "Linux", Path.Combine(_folder.Path, "server"), _folder.Path);

    /// <summary>
    /// Being a host test of its own, it exists only in the test that needs a running program, and
    /// ends before the folder is deleted.
    /// </summary>
    private sealed class BundledProgram : HostTestBase
    {
        private readonly BundleServer _server;

        public BundledProgram(string folder, BundleBuild build)
        {
            _server = Own(new BundleServer(static () => 0));
            // The server answers from memory under "/Linux/", which matches the platform set
            // below.
            foreach (var file in Directory.GetFiles(Path.Combine(folder, "server", "Linux")))
                _server.Files["/Linux/" + Path.GetFileName(file)] = File.ReadAllBytes(file);
            ContentPack.Mount(Path.Combine(folder, "content.pack"));
            Asset.UseAssetBundles = true;
            AssetBundleManager.Platform = "Linux";
            AssetBundleManager.SetAssetBundleVersions([.. build.Versions]);
            AssetBundleManager.CustomAssetBundleAssets = build.Assignments;
            AssetBundleManager.SetSourceAssetBundleURL(_server.Address);
            // The directory is passed relative to the streaming folder, although it lies in the
            // temporary one.
            AssetBundleManager.SetSourceAssetBundleDirectory(Path.GetRelativePath(Application.StreamingFolder, Path.Combine(folder, "streaming/AssetBundles")));
        }

        /// <summary>
        /// The order matters: after Initialize only the initial bundle can be used, so the greeting
        /// must throw until DownloadAllBundles has ended.
        /// </summary>
        public void DownloadAndLoad()
        {
            Wait(AssetBundleManager.Initialize());
            Assert.Equal("first", Load<TextAsset>("Texts/Start.txt").Text);
            Assert.Throws<InvalidOperationException>(static () => Asset.LoadAsync<TextAsset>("Texts/Greeting.txt"));

            Wait(AssetBundleManager.DownloadAllBundles());
            // Five bundles end up loaded with three GET requests, one each for "b", "d" and "g";
            // "initial" and "Linux" cause none.
            Assert.Equal(3, _server.TakeRequests().Count(static request => request.StartsWith("GET")));
            Assert.Equal(1, AssetBundleManager.GetDownloadPercentage());
            Assert.Equal(["b", "d", "g", "initial", "Linux"], AssetBundleManager.LoadedAssetBundles.Keys.Order(StringComparer.OrdinalIgnoreCase));
            Assert.Equal("d", Assert.Single(AssetBundleManager.LoadedAssetBundles["b"].ThingsThatDependOnMe));
            // Backslashes, lower case and a missing extension must still lead to Texts/Greeting.
            Assert.Equal("Hello", Load<TextAsset>(@"texts\greeting").Text);
            Assert.Equal("Beak", Load<ObjectTemplate>("World/Duck").Instantiate().Transform.Children[0].SceneObject.Name);
            // The pack has no World/Dog, so a placeholder is expected, together with exactly one
            // logged error.
            Assert.NotNull(Load<ObjectTemplate>("World/Dog").Instantiate());
            Assert.Contains("asset is null", Assert.Single(TakeErrors()));
        }

        private T Load<T>(string path) where T : EngineObject
        {
            var loading = Asset.LoadAsync<T>(path);
            Wait(loading);
            return loading.Value;
        }

        /// <summary>
        /// Waits in real time rather than for a fixed number of frames, since a download's length
        /// in frames is not known.
        /// </summary>
        private void Wait(Transient transient) => UntilInRealTime(() => transient.IsDeleted);
    }
}

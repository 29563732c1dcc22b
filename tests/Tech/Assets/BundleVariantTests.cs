/*
 * Checks that a dependency on one variant of a bundle is redirected to the active variant. The
 * test writes a manifest and its bundles as packs into a local folder, sets the static options of
 * AssetBundleManager, and runs Initialize until it is deleted.
 */
using System;
using System.IO;
using System.Linq;
using GameEngine;
using Tech.Engine;
using Tech.Engine.AssetBundles;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.Assets;

public sealed class BundleVariantTests : HostTestBase
{
    private const string Platform = "Linux";

    [Fact]
    public void BundleDependsOnTheActiveVariantOfAnotherBundle()
    {
        var folder = Directory.CreateDirectory(Path.Combine(Application.PersistentFolder, "Local", Platform)).FullName;
        // Bundle "a" names b.english, but "chinese" is the active variant, so b.chinese must be
        // loaded in its place.
        var manifest = new BundleManifest([("a", ["b.english"]), ("b.english", []), ("b.chinese", [])]);
        using (var pack = new PackWriter(Path.Combine(folder, Platform)))
        {
            pack.Add("AssetBundleManifest", nameof(BundleManifest), manifest.Write());
            pack.Save();
        }

        foreach (var bundle in manifest.Bundles)
        {
            using var pack = new PackWriter(Path.Combine(folder, bundle));
            pack.Add(bundle, nameof(TextAsset), "text"u8);
            pack.Save();
        }

        Asset.UseAssetBundles = true;
        AssetBundleManager.Platform = Platform;
        AssetBundleManager.LoadBundlesLocally = true;
        AssetBundleManager.ActiveVariant = "chinese";
        // The manifest's own bundle is named after the platform and needs a version entry like the
        // others.
        AssetBundleManager.SetAssetBundleVersions([.. manifest.Bundles.Append(Platform).Select(static name => new AssetBundleVersion { Bundle = name })]);
        AssetBundleManager.SetSourceAssetBundleDirectory(Path.GetRelativePath(Application.StreamingFolder, Path.GetDirectoryName(folder)!));
        var loading = AssetBundleManager.Initialize();
        UntilInRealTime(() => loading.IsDeleted);

        // Ignoring case puts "Linux" after "b.chinese"; a plain ordinal order would put the
        // capital first.
        Assert.Equal(["a", "b.chinese", Platform], AssetBundleManager.LoadedAssetBundles.Keys.Order(StringComparer.OrdinalIgnoreCase));
        Assert.Equal("a", Assert.Single(AssetBundleManager.LoadedAssetBundles["b.chinese"].ThingsThatDependOnMe));
        Assert.NotNull(AssetBundleManager.GetLoadedAssetBundle("a"));
    }
}

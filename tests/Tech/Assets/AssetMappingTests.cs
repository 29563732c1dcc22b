/*
 * Checks the lookup from keys and paths to files without loading anything. Each test fills the
 * static table of Asset through Map, always for the culture en-UK, and then asks Asset for a path,
 * a key or whether a mapping exists. A key may have several files, and the requested type decides
 * between them.
 */
using System;
using System.Collections.Generic;
using Client.Assets;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;

namespace Tests.Assets;

/// <summary>Tests which file is loaded for an asset key or path.</summary>
public sealed class AssetMappingTests : FlowTestBase
{
    private const Shaders Key = Shaders.Water;

    /// <summary>
    /// A sprite accepts .png and .asset, and the file listed first wins, as the first two rows
    /// show. A texture passes over X.asset and takes X.png, while fonts and authored assets do the
    /// opposite. EngineObject takes the first file whatever its extension. A null choice means that
    /// no listed file fits and the lookup must throw.
    /// </summary>
    [Theory]
    [InlineData(typeof(Sprite), "A/X.png", "A/X.png", "A/X.asset")]
    [InlineData(typeof(Sprite), "A/X.asset", "A/X.asset", "A/X.png")]
    [InlineData(typeof(Texture), "A/X.png", "A/X.asset", "A/X.png")]
    [InlineData(typeof(Sample), "A/X.asset", "A/X.png", "A/X.asset")]
    [InlineData(typeof(Font), "A/X.asset", "A/X.png", "A/X.asset")]
    [InlineData(typeof(EngineObject), "A/X.odd", "A/X.odd", "A/X.png")]
    [InlineData(typeof(Sprite), null, "A/X.txt")]
    [InlineData(typeof(Mesh), null, "A/X.txt")]
    public void AssetKeyLeadsToTheFileOfTheRequestedType(Type type, string? chosen, params string[] paths)
    {
        Map((Key, paths));
        // The type is known only at run time. A delegate lets the exception through as it is,
        // whereas Invoke would wrap it and Assert.Throws would reject it. Finding the method by
        // name alone works only while it has no public overload.
        var choose = typeof(Asset).GetMethod(nameof(Asset.GetPathForType))!.MakeGenericMethod(type).CreateDelegate<Func<object, string>>();
        if (chosen == null)
            Assert.Throws<InvalidOperationException>(() => choose(Key));
        else
            Assert.Equal(chosen, choose(Key));
    }

    [Fact]
    public void AssetKeyLeadsIntoTheBundlesExceptForShaders()
    {
        // The dot in the folder B.1 shows that only the file's own extension is cut off.
        Map((Key, ["A/B.1/X.mat", "A/B.1/X.shader"]));
        Assert.Equal("A/B.1/X", Asset.GetMapping<Material>(Key));
        Assert.Equal("A/B.1/X.mat", Asset.GetMapping<Material>(Key, withExtension: true));
        Asset.UseAssetBundles = true;
        Assert.Equal(@"Assets\ResourcesRaw\A/B.1/X.mat", Asset.GetMapping<Material>(Key));
        Assert.Equal("A/B.1/X", Asset.GetMapping<Shader>(Key));
    }

    [Fact]
    public void AssetPathLeadsToTheFileOfTheTeachingCulture()
    {
        // Only the first path gets a localised entry: "Localised/en-UK/" is cut out of its middle.
        // The second begins with that folder and gets none, so "d.txt" leads to no key.
        Map((Key, ["A/Localised/en-UK/B/c.txt", "Localised/en-UK/d.txt"]));
        var only = Assert.Single(Asset.LocalisedAssetMappings);
        Assert.Equal("A/B/c.txt", only.Key);
        Assert.Equal("A/Localised/en-UK/B/c.txt", only.Value);
        Assert.True(Asset.LocalisedAssetMappings.ContainsKey("a/b/C.txt"));
        Assert.Equal("Client.Assets.Shaders.Water", Asset.GetAssetKey("localised/en-UK/d.txt"));
        Assert.Null(Asset.GetAssetKey("d.txt"));
    }

    [Fact]
    public void AssetFindsMappedFilesAndFolders()
    {
        // Files are found in any case but need their extension; folders must match in case.
        Map((Key, ["E/f.txt"]));
        Assert.True(Asset.MappingExists("e/F.txt"));
        Assert.False(Asset.MappingExists("E/f"));
        Assert.True(Asset.MappingFolderExists("E/"));
        Assert.False(Asset.MappingFolderExists("e/"));
    }

    private static void Map(params (object Key, string[] Paths)[] mappings)
    {
        var table = new Dictionary<object, string[]>();
        foreach (var (key, paths) in mappings)
            table.Add(key, paths);
        Asset.SetAssetMappings(table, "en-UK");
    }

    private sealed class Sample : AuthoredAsset;
}

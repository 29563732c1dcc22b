/*
 * Checks loading by asset key or path, in frames that the tests run themselves. The constructor
 * maps each shader key to a shader, a text and a picture, so that one key can be requested as
 * several types. A test then puts content into the pack or replaces the mappings, starts a load,
 * runs frames, and only afterwards reads the value or the handler's result.
 */
using System;
using System.Linq;
using Client;
using Client.Assets;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Assets;

public sealed class AssetLoadingTests : HostTestBase
{
    public AssetLoadingTests() => Asset.SetAssetMappings(
        Enum.GetValues<Shaders>().ToDictionary(
            static key => (object)key, static key => new[] { $"Shaders/{key}.shader", "Texts/Greeting.txt", "World/Duck.png" }),
        "en-UK");

    [Fact]
    public void ScopeKeepsTheAssetsLoadedForIt()
    {
        ContentPack.Put<TextAsset>("Texts/Greeting", "Hello");
        ContentPack.Put<TextAsset>("Texts/Localised/en-UK/Song", "Colours");
        // The song's file lies under en-UK, but it is requested below as "texts/song.txt", without
        // that folder and in lower case.
        Asset.SetAssetMappings(new() { [Shaders.Water] = ["Texts/Greeting.txt"], ["Song"] = ["Texts/Localised/en-UK/Song.txt"] }, "en-UK");
        var scope = new EmptyScope();
        string? received = null;
        var byKey = Asset.LoadAsync<TextAsset>(Shaders.Water, scope, text => received = text.Text);
        Asset.LoadAsync<TextAsset>("texts/song.txt", scope);
        Assert.False(byKey.Available);
        Frames(2);

        Assert.Equal("Hello", received);
        Assert.Same(byKey.Value, scope.Assets.Get<TextAsset>(Shaders.Water));
        Assert.Equal("Colours", scope.Assets.Get<TextAsset>("texts/song.txt")!.Text);
        // The song was loaded by its path, so the group of shader keys leaves it out.
        Assert.Equal([Shaders.Water], scope.Assets.GetGroup<TextAsset, Shaders>().Keys);
    }

    /// <summary>
    /// The constructor maps only shader keys, so the call itself throws, before a frame has run.
    /// </summary>
    [Fact]
    public void AssetKeyWithoutAFileCannotBeLoaded() =>
        Assert.Throws<ArgumentException>(static () => Asset.LoadAsync<TextAsset>(Localisation.EnGB));

    /// <summary>
    /// This test puts neither asset into the pack, and World/Nobody has no mapping either; both
    /// loads must still end with a usable object.
    /// </summary>
    [Fact]
    public void MissingAssetLoadsAsAPlaceholder()
    {
        var sprite = Asset.LoadAsync<Sprite>(Shaders.Water);
        var template = Asset.LoadAsync<ObjectTemplate>("World/Nobody");
        Frames(2);
        Assert.True(sprite.Value.Texture.Width > 0);
        Assert.NotNull(template.Value.Instantiate());
    }

    [Fact]
    public void DeletedAssetLoadDoesNotCallItsHandler()
    {
        // With the text present the load could succeed, so a handler that stays silent shows the
        // effect of the deletion.
        ContentPack.Put<TextAsset>("Texts/Greeting", "Hello");
        var owner = new Transient();
        var received = false;
        owner.SetDependant(Asset.LoadAsync<TextAsset>(Shaders.Water, null, _ => received = true));
        owner.Delete();
        Frames(2);
        Assert.False(received);
    }

    [Fact]
    public void ShaderManagerLoadsAllShaders()
    {
        var loading = new Coroutine(ShaderManager.Load);
        Frames(3);
        Assert.True(loading.IsDeleted);
        // Comparing names would reveal a key that received another key's shader.
        Assert.All(Enum.GetValues<Shaders>(), static key => Assert.Equal(key.ToString(), ShaderManager.Get(key).Name));
        Assert.Same(ShaderManager.Get(Shaders.VaskelShader), ShaderManager.VaskelShader);
    }

    [Fact]
    public void EngineOperationsCanBeAwaitedAsTransients()
    {
        var scene = new AsyncOperationWrapper(Scenes.LoadAsync("Nowhere"));
        var frame = YieldInstructionHelper.NewYield(new EndOfFrame());
        Assert.False(scene.IsDeleted);
        Assert.False(frame.IsDeleted);
        Frames();
        Assert.True(frame.IsDeleted);
        Frames(2);
        Assert.True(scene.IsDeleted);
    }
}

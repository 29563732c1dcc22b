/*
 * Checks how assets, shaders, scenes and the loading icon arrive over several frames. The
 * constructor sets static mappings from each shader key to files, tests put content into the pack
 * or leave it out, and Frames moves the loads forward before the results are compared. A load is a
 * transient: it is deleted once it has finished, and deleting it earlier drops its callback.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client;
using Client.Assets;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Assets;

public sealed class LoadingTests : HostTestBase
{
    /// <summary>
    /// Each shader key lists a shader, a text and an image, so the same key can be loaded as any of
    /// these types. The keys are cast to object because strings serve as keys as well.
    /// </summary>
    public LoadingTests() => Asset.SetAssetMappings(
        Enum.GetValues<Shaders>().ToDictionary(
            static key => (object)key, static key => new[] { $"Shaders/{key}.shader", "Texts/Greeting.txt", "World/Duck.png" }),
        "en-UK");

    [Fact]
    public void ScopesKeepWhatTheyLoad()
    {
        ContentPack.Put<TextAsset>("Texts/Greeting", "Hello");
        ContentPack.Put<TextAsset>("Texts/Localised/en-UK/Song", "Colours");
        // Replaces the mappings of the constructor, which leaves Localisation.EnGB without one.
        Asset.SetAssetMappings(new() { [Shaders.Water] = ["Texts/Greeting.txt"], ["Song"] = ["Texts/Localised/en-UK/Song.txt"] }, "en-UK");
        var scope = new Room();
        string? heard = null;
        var byKey = Asset.LoadAsync<TextAsset>(Shaders.Water, scope, text => heard = text.Text);
        // The path differs from the mapped file in case and lacks the culture folder, yet it must
        // lead to Texts/Localised/en-UK/Song.txt.
        var byPath = Asset.LoadAsync<TextAsset>("texts/song.txt", scope);
        // Nothing is available within the call itself, even if the pack holds the asset.
        Assert.False(byKey.Available);
        Frames(2);

        Assert.Equal("Hello", heard);
        Assert.Same(byKey.Value, scope.Assets.Get<TextAsset>(Shaders.Water));
        Assert.Equal("Colours", scope.Assets.Get<TextAsset>("texts/song.txt")!.Text);
        // The group holds only assets loaded by a key of this enumeration; the song, loaded by
        // path, is left out.
        Assert.Equal([Shaders.Water], scope.Assets.GetGroup<TextAsset, Shaders>().Keys);
        // An enumeration key without a mapping throws at once, unlike a path without a file, which
        // gets a placeholder.
        Assert.Throws<ArgumentException>(static () => Asset.LoadAsync<TextAsset>(Localisation.EnGB));
    }

    [Fact]
    public void MissingAssetsArriveAsWhatStandsInForThem()
    {
        // Nothing was put into the pack for either asset, so both must arrive as usable
        // placeholders instead of null.
        var sprite = Asset.LoadAsync<Sprite>(Shaders.Water);
        var template = Asset.LoadAsync<ObjectTemplate>("World/Nobody");
        Frames(2);
        Assert.True(sprite.Value.Texture.Width > 0);
        Assert.NotNull(template.Value.Instantiate());
    }

    [Fact]
    public void WhoEndsALoadGetsNothing()
    {
        ContentPack.Put<TextAsset>("Texts/Greeting", "Hello");
        var owner = new Transient();
        var heard = false;
        // The load depends on its owner, so deleting the owner ends the load before the frames in
        // which its callback would run.
        owner.SetDependant(Asset.LoadAsync<TextAsset>(Shaders.Water, null, _ => heard = true));
        owner.Delete();
        Frames(2);
        Assert.False(heard);
    }

    [Fact]
    public void AllShadersArriveTogether()
    {
        var loading = new Coroutine(ShaderManager.Load);
        Frames(3);
        Assert.True(loading.IsDeleted);
        Assert.All(Enum.GetValues<Shaders>(), static key => Assert.Equal(key.ToString(), ShaderManager.Get(key).Name));
        Assert.Same(ShaderManager.Get(Shaders.VaskelShader), ShaderManager.VaskelShader);
    }

    [Fact]
    public void RoutinesWaitForTheEngine()
    {
        // Both wrappers turn an engine wait into a transient whose deletion marks the end. The end
        // of the frame comes with the next frame, while the scene gets two more.
        var scene = new AsyncOperationWrapper(Scenes.LoadAsync("Nowhere"));
        var frame = YieldInstructionHelper.NewYield(new EndOfFrame());
        Assert.False(scene.IsDeleted || frame.IsDeleted);
        Frames();
        Assert.True(frame.IsDeleted);
        Frames(2);
        Assert.True(scene.IsDeleted);
    }

    [Fact]
    public void TheLoadingIconShowsWhileAnythingLoads()
    {
        // Both icons write to one list, so the order of calls across them is checked as well.
        var trace = new List<string>();
        var first = new Icon("first", trace);
        var second = new Icon("second", trace);
        var song = new Transient();
        var book = new Transient();
        LoadingIcon.Show(Transient.DeletedTransient());
        LoadingIcon.UseIcon(first);
        LoadingIcon.Show(song);
        LoadingIcon.Show(book);
        LoadingIcon.SetProgress(0.5f, true);
        song.Delete();
        LoadingIcon.UseIcon(second);
        // Using the current icon again must change nothing, so it adds no entry to the trace.
        LoadingIcon.UseIcon(second);
        LoadingIcon.SetDisplayMode(LoadingIconDisplayMode.ForceOff);
        LoadingIcon.SetDisplayMode(LoadingIconDisplayMode.Default);
        book.Delete();
        // The deleted transient leaves no entry. UseIcon(first) gives "first False" and "first 0",
        // the two Show calls a "True" each, the progress "first 0.5", and the end of the song one
        // more "True", as the book still loads. The change of icons gives "first off", "second
        // True" and "second 0.5"; the last three entries come from ForceOff, Default and the end
        // of the book.
        Assert.Equal(
            [
                "first False", "first 0", "first True", "first True", "first 0.5", "first True", "first off",
                "second True", "second 0.5", "second False", "second True", "second False",
            ],
            trace);
    }

    [Fact]
    public void IconsArePreparedFromTheirTemplates()
    {
        // The pack gets no template for this key, so the icon's object comes from a placeholder.
        var icon = new Icon("icon", []);
        _ = new Coroutine(() => LoadingIcon.PrepareIcons([icon]));
        Frames(3);
        Assert.True(icon.Object.Exists());
    }

    /// <summary>
    /// The smallest scope that can hold loaded assets; it creates no objects of its own.
    /// </summary>
    private sealed class Room() : Scope(keepScreenActive: false)
    {
        protected override void CreatePhysicals()
        {
        }
    }

    /// <summary>
    /// Writes each call with the icon's name into the shared trace, so that repeated and missing
    /// calls show up, not just the final state.
    /// </summary>
    private sealed class Icon(string name, List<string> trace) : ILoadingIcon
    {
        public SceneObject? Object { get; private set; }

        public object PrefabKey => "Icons/" + name;

        public void Initialize(SceneObject sceneObject) => Object = sceneObject;

        public void SetProgress(float progress, bool assetBundles) => trace.Add($"{name} {progress}");

        public void RefreshVisibility() => trace.Add($"{name} {LoadingIcon.CurrentlyVisible}");

        public void RefreshLocalisation()
        {
        }

        public void Disable() => trace.Add($"{name} off");

        public void Delete()
        {
        }
    }
}

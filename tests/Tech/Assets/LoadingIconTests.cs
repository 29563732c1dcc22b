using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Assets;

public sealed class LoadingIconTests : HostTestBase
{
    [Fact]
    public void LoadingIconIsVisibleWhileAnythingLoads()
    {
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
        LoadingIcon.UseIcon(second);
        LoadingIcon.SetDisplayMode(LoadingIconDisplayMode.ForceOff);
        LoadingIcon.SetDisplayMode(LoadingIconDisplayMode.Default);
        book.Delete();
        Assert.Equal(
            [
                "first False", "first 0", "first True", "first True", "first 0.5", "first True", "first off",
                "second True", "second 0.5", "second False", "second True", "second False",
            ],
            trace);
    }

    [Fact]
    public void LoadingIconIsInstantiatedFromItsTemplate()
    {
        var icon = new Icon("icon", []);
        _ = new Coroutine(() => LoadingIcon.PrepareIcons([icon]));
        Frames(3);
        Assert.True(icon.Object.Exists());
    }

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

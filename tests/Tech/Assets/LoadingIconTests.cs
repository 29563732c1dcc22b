/*
 * Checks when the static LoadingIcon shows, hides, replaces and instantiates its icon. The tests
 * register running transients with Show and end them with Delete, while a recording Icon keeps
 * what LoadingIcon last told it.
 */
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
        var icon = new Icon();
        LoadingIcon.UseIcon(icon);
        // A load that has already ended must not make the icon visible.
        LoadingIcon.Show(Transient.DeletedTransient());
        Assert.False(icon.IsVisible);

        var song = new Transient();
        var book = new Transient();
        LoadingIcon.Show(song);
        LoadingIcon.Show(book);
        // One of two loads is still running, so the icon stays until the second ends too.
        song.Delete();
        Assert.True(icon.IsVisible);
        book.Delete();
        Assert.False(icon.IsVisible);
    }

    [Fact]
    public void LoadingIconCanBeHiddenWhileSomethingLoads()
    {
        var icon = new Icon();
        LoadingIcon.UseIcon(icon);
        var song = new Transient();
        LoadingIcon.Show(song);
        // ForceOff outweighs the running load, and Default brings the icon back because that load
        // has not ended.
        LoadingIcon.SetDisplayMode(LoadingIconDisplayMode.ForceOff);
        Assert.False(icon.IsVisible);
        LoadingIcon.SetDisplayMode(LoadingIconDisplayMode.Default);
        Assert.True(icon.IsVisible);
        song.Delete();
    }

    [Fact]
    public void LoadingIconThatReplacesAnotherShowsTheSameProgress()
    {
        var first = new Icon();
        var second = new Icon();
        LoadingIcon.UseIcon(first);
        // The progress is set before the second icon is in use, so that icon can only get it from
        // UseIcon.
        LoadingIcon.SetProgress(0.5f, true);
        LoadingIcon.UseIcon(second);
        Assert.True(first.IsDisabled);
        Assert.False(second.IsDisabled);
        Assert.Equal(0.5f, second.Progress);
    }

    [Fact]
    public void LoadingIconIsInstantiatedFromItsTemplate()
    {
        // The path must equal the icon's PrefabKey, through which PrepareIcons finds the template.
        ContentPack.Put<ObjectTemplate>("Icons/Icon", """{ "children": [ { "name": "Spinner" } ] }""");
        var icon = new Icon();
        _ = new Coroutine(() => LoadingIcon.PrepareIcons([icon]));
        Frames(3);
        Assert.NotNull(icon.Object?.Find("Spinner"));
    }

    /// <summary>
    /// Keeps the last state it was told. IsVisible is copied only in RefreshVisibility, so a change
    /// that LoadingIcon fails to announce leaves the old value and fails the test.
    /// </summary>
    private sealed class Icon : ILoadingIcon
    {
        public SceneObject? Object { get; private set; }

        public bool IsVisible { get; private set; }

        public bool IsDisabled { get; private set; }

        public float Progress { get; private set; }

        public object PrefabKey => "Icons/Icon";

        /// <summary>
        /// Object stays null until PrepareIcons hands over the instantiated template.
        /// </summary>
        public void Initialize(SceneObject sceneObject) => Object = sceneObject;

        public void SetProgress(float progress, bool assetBundles) => Progress = progress;

        public void RefreshVisibility() => IsVisible = LoadingIcon.CurrentlyVisible;

        public void RefreshLocalisation()
        {
        }

        public void Disable() => IsDisabled = true;

        public void Delete()
        {
        }
    }
}

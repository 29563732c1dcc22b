/*
 * Checks that the game's loading icon is shown while it is the chosen icon and a load is running,
 * by swapping icons during one load and then deleting that load.
 */
using Client.Screens.LoadingIcons;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Xunit;

namespace Tests.Setup;

public sealed class LoadingIconGameTests : SetupTestBase
{
    [Fact]
    public void LoadingIconIsHiddenWhileAnotherOneReplacesItAndAfterTheLoad()
    {
        const float FrameSeconds = 1f / 30;
        const string IconName = "LoadingIconGame(Clone)";
        LoadingIcon.UseIcon(LoadingIcons.Instance.Game);
        var load = new Transient();
        LoadingIcon.Show(load);
        Frames(3);
        LoadingIcon.UseIcon(LoadingIcons.Instance.SimpleSpinner);
        // Sixty frames of 1/30 second give each change two seconds to finish.
        Frames(60, FrameSeconds);
        Assert.Null(SceneObject.FindActive(IconName));

        LoadingIcon.UseIcon(LoadingIcons.Instance.Game);
        Frames(60, FrameSeconds);
        Assert.NotNull(SceneObject.FindActive(IconName));
        load.Delete();
        Frames(60, FrameSeconds);
        Assert.Null(SceneObject.FindActive(IconName));
    }
}

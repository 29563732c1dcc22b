/*
 * Checks that hiding classmates turns off their renderers but leaves the students and their
 * animators running, and that deleting the hider turns the renderers on again at once.
 */
using Client.Screens.Intro;
using Client.Stories;
using GameEngine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Actors;

public sealed class ClassmateHiderTests : EndToEndTestBase
{
    [Fact]
    public void ClassmatesAreHiddenWithoutStoppingTheirAnimationsUntilTheHiderEnds()
    {
        World.EnterOpenGround();
        Students.CreateStudentNamed(ActorNames.Kim, out var kim);
        var dance = new Client.Animation("Dance2");
        kim.PlayAnimation(dance);
        var hider = Here.SetDependant(new ClassmateHider(Here));
        Wait(0.2f);
        // Attached to the student after the hider has started, so the hider must also catch
        // renderers that are added later.
        var toy = Here.NewSceneObject("Toy").Add<MeshRenderer>();
        toy.Transform.SetParent(kim.PropBone, keepWorld: false);
        Wait(0.2f);
        Assert.False(kim.MeshCombiner.FinalRenderer.Enabled);
        Assert.False(toy.Enabled);
        Assert.True(kim.IsPlayingAnimation(dance));
        Assert.True(kim.ActorController.Animator.Enabled);
        hider.Delete();
        Assert.True(kim.MeshCombiner.FinalRenderer.Enabled);
        Assert.True(toy.Enabled);
    }
}

/*
 * Reads a storybook inside the running game world instead of on its own. The child is placed at
 * the bedroom's book launcher, an activity sequence is started with that launcher, and the book is
 * quit at its title page. The state noted beforehand, which covers the camera mask and the lists
 * of students, must be back once the sequence is deleted.
 */
using System.Linq;
using Client.Activities;
using Client.Activities.Storybook;
using Client.Areas;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.Physicals;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Velmont.Curriculum.Data;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Activities;

public sealed class WorldStorybookTests : EndToEndTestBase
{
    [Fact]
    public void ABookInTheBedroomIsReadWithTwoClassmates()
    {
        World.GoTo(AreaNames.Bedroom);
        Wait(2);
        // Single throws unless the room has exactly one launcher of this type. The launcher only
        // provides the place, as the sequence below is built with its own configuration and topic.
        var launcher = Here.ActivityLauncherManager.Launchers.Single(static launcher => launcher.ActivityConfig.Type == EngineActivityType.Storybook2);
        Child.MoveToTransform(launcher.Position + new System.Numerics.Vector3(0, 0, 0.9f), Rotations.FromEuler(0, 180, 0));
        Wait(1);
        Shot("bedroom-before");
        // Copied into new lists, so that changes to the crowd during the book cannot alter the
        // expected values.
        var classmates = Students.Classmates.ToList();
        var everybody = Students.AllStudents.ToList();
        var maskBefore = GameCamera.VirtualCameraRender.LayerMask;

        var sequence = new ActivitySequence(
            ActivityConfigurations.GetInstance().Get(EngineActivityType.Storybook),
            new TopicStorybookActivityData(WrenfoldTopic.Animals1),
            activityLauncher: launcher);
        sequence.StartWhenReady();
        // Only takes screenshots on the way, and stops early once the main loop runs. The wait
        // after it decides whether the start succeeded.
        for (var i = 0; i < 4 && !sequence.IsMainLoopRunning; i++)
        {
            Wait(1.2f);
            Shot("bedroom-coming-" + i);
        }

        Until(() => sequence.HasStarted, seconds: 15);
        Assert.False(Child.Controller.AllowWalking);
        Assert.Equal(2, All("storybook_bot").Count);
        Shot("bedroom-sitting");
        for (var i = 0; i < 9; i++)
        {
            Wait(0.5f);
            Shot("bedroom-opening-" + i);
        }

        var book = (StorybookActivity)sequence.MainLoop;
        Until(() => book.TurnButton.Interactable);
        Shot("bedroom-title");
        sequence.Quit();
        for (var i = 0; i < 8 && !sequence.IsDeleted; i++)
        {
            Wait(0.5f);
            Shot("bedroom-closing-" + i);
        }

        // The sequence must be gone and the manager must have let go of its current activity.
        Until(() => sequence.IsDeleted && ActivityManager.Instance!.Current == null, seconds: 10);
        Wait(1.5f);
        Shot("bedroom-after");
        Assert.True(Child.Controller.AllowWalking);
        Assert.True(GameCanvas.CanvasCamera.Orthographic);
        Assert.Equal(maskBefore, GameCamera.VirtualCameraRender.LayerMask);
        Assert.Equal(classmates, Students.Classmates);
        Assert.Equal(everybody, Students.AllStudents);
        Assert.IsType<GameWorldRuntime>(ScreenManager.Current);
    }
}

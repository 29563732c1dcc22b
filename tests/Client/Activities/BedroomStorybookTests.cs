/*
 * Opens a storybook at the bedroom's launcher and checks its listeners, the child's seat and the
 * state of the world afterwards. The first test runs once without added classmates and once with
 * three, and compares students, camera and walking permission with what they should be after the
 * book has closed. Both tests go through OpenStorybook and Open, which place the child, start a
 * sequence and return only when it has started.
 */
using System;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Activities.Storybook;
using Client.Areas;
using Client.Entities.ActivityLauncher;
using Client.GameData.Common;
using Client.Learning;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Velmont.Curriculum.Data;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Activities;

public sealed class BedroomStorybookTests : EndToEndTestBase
{
    /// <summary>
    /// Open looks for its launcher in the current area, so the bedroom must be entered before a
    /// test body runs.
    /// </summary>
    public BedroomStorybookTests() => World.GoTo(AreaNames.Bedroom);

    [Theory]
    [InlineData("storybook_bot")]
    [InlineData("Clone", "Ann", "Ben", "Cem")]
    public void StorybookInTheBedroomHasTwoListenersAndLeavesTheWorldAsItWas(string listenerNameEnding, params string[] classmateNames)
    {
        foreach (var name in classmateNames)
            Students.CreateStudentClassmate(new ClassMatesData.ClassMateData(new Avatar { Name = name, Fullname = name }), out _);
        Wait(2);
        // ToList copies the students before the book opens. Without the copy, a student added or
        // removed by the book could also change the expected list.
        var classmates = Students.Classmates.ToList();
        var everybody = Students.AllStudents.ToList();
        var maskBefore = GameCamera.VirtualCameraRender.LayerMask;

        var sequence = OpenStorybook();
        Shot("bedroom-listeners");
        // The ending tells the two cases apart: bots listen when no classmate was added, clones
        // when there are three. Two listeners are expected in both.
        var listeners = All<NavAgent>().FindAll(agent => agent.SceneObject.Name.EndsWith(listenerNameEnding, StringComparison.Ordinal));
        Assert.Equal(2, listeners.Count);

        var book = (StorybookActivity)sequence.MainLoop;
        Until(() => !book.TitlePageIsTurning);
        Shot("bedroom-title");
        Until(() => book.TurnButton.Interactable);
        sequence.Quit();
        ShotAfter("bedroom-closing", seconds: 1);
        // The page hint must not stay while the book closes.
        Assert.False(Sees("StorybookTutorial"));
        // The sequence's deletion alone is not enough; the manager must also have let go of its
        // current activity before the world is compared.
        Until(() => sequence.IsDeleted && ActivityManager.Instance!.Current == null, seconds: 10);
        ShotAfter("bedroom-after", seconds: 1.5f);
        Assert.True(Child.Controller.AllowWalking);
        Assert.True(GameCanvas.CanvasCamera.Orthographic);
        Assert.Equal(maskBefore, GameCamera.VirtualCameraRender.LayerMask);
        Assert.Equal(classmates, Students.Classmates);
        Assert.Equal(everybody, Students.AllStudents);
        // These are the listeners found while the book was open, so each of them must be gone, not
        // merely replaced.
        Assert.DoesNotContain(listeners, static listener => listener.Exists());
    }

    [Fact]
    public void ChildDoesNotWalkWhileAStorybookIsOpen()
    {
        var book = (StorybookActivity)OpenStorybook().MainLoop;
        Until(() => !book.TitlePageIsTurning);
        // The position is read once the title page has turned, and two taps at different places
        // must then leave it unchanged within 0.01.
        var seat = Child.Position;
        Tap(new Vector2(200, 300));
        Tap(new Vector2(500, 300));
        Wait(1);
        Assert.InRange(Vector3.Distance(seat, Child.Position), 0, 0.01f);
    }

    private ActivitySequence OpenStorybook() =>
        Open(EngineActivityType.Storybook, new TopicStorybookActivityData(WrenfoldTopic.Animals1));

    private ActivitySequence Open(EngineActivityType kind, ActivityData data)
    {
        // The launcher is always the one configured for Storybook2, whatever kind is opened; the
        // kind only selects the sequence's configuration. Single throws unless exactly one such
        // launcher exists.
        var launcher = Here.ActivityLauncherManager.Launchers.Single(static launcher => launcher.ActivityConfig.Type == EngineActivityType.Storybook2);
        // The child is put 0.9 units along z from the launcher and turned half round. For a
        // launcher at z = 2 that is z = 2.9.
        Child.MoveToTransform(launcher.Position + new Vector3(0, 0, 0.9f), Rotations.FromEuler(0, 180, 0));
        var sequence = new ActivitySequence(ActivityConfigurations.GetInstance().Get(kind), data, activityLauncher: launcher);
        sequence.StartWhenReady();
        Until(() => sequence.HasStarted, seconds: 15);
        return sequence;
    }
}

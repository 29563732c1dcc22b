using System.Numerics;
using Client.Activities;
using Client.Activities.Activities2D;
using Client.Activities.DigitalActivities.MatchUp;
using Client.Learning;
using EngineClient;
using GameEngine;
using Tech.Engine;
using Xunit;

namespace Tests.Games;

public sealed class ActivityScene2DTests : PlayedGame
{
    [Fact]
    public void ActivityScene2DIsUnloadedWhenItsGameIsQuitWhileLoading()
    {
        var scenes = Scenes.Loaded.Count;
        for (var frames = 0; frames < 40; frames += 2)
        {
            var sequence = ActivityQuickStart.Play(EngineActivityType.ShadowMatch, Farm);
            Frames(frames);
            sequence.Quit();
            Until(() => sequence.IsDeleted && ActivityManager.Instance!.Current == null, seconds: 10);
            Wait(0.5f);
            Assert.Equal(scenes, Scenes.Loaded.Count);
            Assert.False(ScreenManager.Owns<ActivityScene2D>());
            Assert.False(Camera.Main!.Orthographic);
        }
    }

    [Fact]
    public void DraggedPieceKeepsItsGripAndReturnsAfterAPause()
    {
        var board = Begin<ShadowMatchUpMainLoop>(EngineActivityType.ShadowMatch, Farm).Board;
        Until(() => board.Loose != null);
        Wait(0.5f);
        var tile = board.Loose!;
        var grip = new Vector3(0.3f, 0.2f, 0);
        HoldAndMove(tile.Position + grip, -Vector3.UnitX + grip);
        Assert.Equal(0, Vector3.Distance(-Vector3.UnitX, tile.Position), 0.02f);

        Sequence.Suspend();
        InputFeed.Release();
        Wait(0.5f);
        Sequence.Resume();
        Wait(0.5f);
        Assert.Equal(tile.OriginalPosition, tile.Position);

        // The game can also be quit in the middle of a drag.
        HoldAndMove(tile.Position, Vector3.Zero);
        Quit();
    }

    private void HoldAndMove(Vector3 from, Vector3 to)
    {
        InputFeed.Move(PlaceOf(from));
        Frames();
        InputFeed.Press();
        Frames(2);
        InputFeed.Move(PlaceOf(to));
        Frames(2);
    }
}

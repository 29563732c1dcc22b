using System;
using System.Collections.Generic;
using System.Numerics;
using Client.Activities;
using Client.Learning;
using Tech.Engine;
using Tech.General;
using Tests.Support;

namespace Tests.Games;

/// <summary>Base of tests that play a 2D game of the classroom.</summary>
public abstract class PlayedGame : PlayedActivity
{
    protected static WordListActivityData Farm => Words("cat", "dog", "duck", "pig", "cow", "horse");

    /// <summary>Starts a game, and presses the button of its introduction.</summary>
    protected T Begin<T>(EngineActivityType kind, ActivityData? data = null) where T : ActivityMainLoop
    {
        Rand.Seed(7);
        var game = Play<T>(kind, data);
        ShotAfter($"{kind}-1-ready", seconds: 1);
        Tap("Modal/Button");
        return game;
    }

    protected void Tap(Physical piece) => Tap(PlaceOf(piece.Position));

    /// <summary>Drags a piece to a point near the middle of a place, and waits until it lies still.</summary>
    protected void Drag(Physical piece, Vector3 to)
    {
        Drag(PlaceOf(piece.Position), PlaceOf(to) + new Vector2(9, -7));
        Wait(0.45f);
    }

    /// <summary>Turns pages with an arrow until it disappears. The loop over the result runs once on each page.</summary>
    /// <param name="turn">Turns to the next page; null taps the arrow.</param>
    protected IEnumerable<int> Pages(string arrow, Action? turn = null)
    {
        const int MostPages = 100;
        for (var page = 1; page <= MostPages; page++)
        {
            yield return page;
            if (!Sees(arrow))
                yield break;
            if (turn == null)
                Tap(arrow);
            else
                turn();
        }

        Assert.Fail($"The pages behind {arrow} never end.");
    }

    /// <summary>Takes a screenshot that is named after the game.</summary>
    protected void GameShot(string moment) => Shot($"{Sequence.Type}-{moment}");

    /// <summary>Waits for the popup at the end of the game, checks that its button restarts the game, and quits.</summary>
    protected void PractiseAgainAndQuit()
    {
        var played = Sequence.MainLoop;
        Find("DebriefPopup");
        Wait(1);
        GameShot("9-end");
        Tap("DebriefPopup/Modal/Button");
        Until(() => Sequence.MainLoop != played && Sequence.IsMainLoopRunning);
        Find("Modal/Button");
        Assert.Empty(All("DebriefPopup"));
        Quit();
    }
}

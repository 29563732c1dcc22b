using System.Collections.Generic;
using Client.Activities;
using Client.Activities.Songs;
using Client.Activities.Songs.Shows;
using Client.Learning;
using GameEngine;
using Tests.Support;

namespace Tests.Shows;

/// <summary>Base of tests that play a song show without the world or a lesson.</summary>
public abstract class PlayedShow : PlayedSelection
{
    /// <summary>The markers that the music has passed.</summary>
    private readonly List<string> _markers = [];

    protected SongsActivity Activity { get; private set; } = null!;

    /// <summary>Starts a song and waits until its show has been placed.</summary>
    protected T PlayShow<T>(string family, string name) where T : SongsShow
    {
        Activity = Play<SongsActivity>(EngineActivityType.Songs, new SongActivityData(NameGuid.From($"Songs/{family}/{name}")));
        Until(() => Activity.ActivityBeat is LegacySongActivityBeat { Show.Curtains.IsInstatiated: true } || HasErrors);
        Assert.Empty(TakeErrors());
        var show = Assert.IsType<T>(((LegacySongActivityBeat)Activity.ActivityBeat!).Show);
        _markers.Clear();
        show.Music.OnNewTimelineMarker += _markers.Add;
        return show;
    }

    /// <summary>Waits for the selection board, taps its pictures and presses play.</summary>
    /// <param name="slots">The indices of the pictures on the board.</param>
    protected void Choose(SongsShow show, string screenshot, params int[] slots)
    {
        Until(() => show.SelectionUI!.IsInstatiated);
        WaitForBoardToAppear();
        Pick(slots);
        ShotAfter(screenshot, seconds: 0.6f);
        Tap(show.SelectionUI!.Layout.PlayButtonSceneObject);
    }

    /// <summary>Waits until the music passes a marker, and returns its name.</summary>
    protected string NextMarker()
    {
        var count = _markers.Count;
        Until(() => _markers.Count > count);
        return _markers[count];
    }

    protected void UntilMarker(string marker)
    {
        var passed = _markers.Count;
        Until(() => _markers.IndexOf(marker, passed) >= 0, what: marker);
    }
}

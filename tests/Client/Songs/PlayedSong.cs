using System;
using System.Linq;
using Client.Activities;
using Client.Activities.Songs;
using Client.Activities.Songs.Timelines;
using Client.Activities.Songs.Timelines.Stage;
using Client.Activities.Songs.Timelines.Tracks;
using Client.Learning;
using GameEngine;
using Tests.Support;

namespace Tests.Songs;

/// <summary>Base of tests that play a song without the world or a lesson.</summary>
public abstract class PlayedSong : PlayedSelection
{
    protected static SongPlayer Player => SongPlayer.Instance!;

    protected static double MusicSeconds => Player.SongEvent.TimelinePositionInMilliSeconds / 1000.0;

    /// <summary>The id of a song.</summary>
    /// <param name="song">Family and name, such as "Numbers/Plurals".</param>
    protected static Guid IdOf(string song) => NameGuid.From("Songs/" + song);

    /// <summary>The clip of a part of the score on the flow-control track.</summary>
    protected static TimelineClip FlowClip(string name) => SongActivitySceneManager.FindDirector(Player.SongScene)!.Timeline!.Tracks
        .OfType<SongFlowControlTrack>().Single().Clips.Single(clip => clip.DisplayName == name);

    protected SongsActivity Start(string song) => Play<SongsActivity>(EngineActivityType.Songs, new SongActivityData(IdOf(song)));

    /// <summary>Waits until the pictures on the board can be tapped.</summary>
    protected void UntilBoard()
    {
        Until(() => Sees("Items/ItemSlot1") || HasErrors);
        Assert.Empty(TakeErrors());
        WaitForBoardToAppear();
    }

    protected void PressPlay() => Tap("Play");

    protected void UntilMarker(string marker) => Until(() => Player.LastHitMarker == marker, what: marker);
}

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
public abstract class PlayedSong : PlayedActivity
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

    /// <summary>Waits until the board with the pictures is shown.</summary>
    protected void UntilBoard()
    {
        Until(() => Sees("Items/ItemSlot1") || HasErrors);
        Assert.Empty(TakeErrors());
        Wait(1.5f);
    }

    /// <summary>Taps pictures on the board.</summary>
    /// <param name="slots">The indices of the pictures.</param>
    protected void Pick(params int[] slots)
    {
        foreach (var slot in slots)
            Tap($"Items/ItemSlot{slot + 1}");
    }

    protected void PressPlay() => Tap("Play");

    protected void UntilMarker(string marker) => Until(() => Player.LastHitMarker == marker, what: marker);
}

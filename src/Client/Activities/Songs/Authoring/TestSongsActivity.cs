using System.Collections;
using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using FarmMusic = Client.FMOD.Generated.BankEvents.FMODBanks.OldMacdonald_Bank.bgm_OldMacdonald;

namespace Client.Activities.Songs.Authoring;

/// <summary>Plays the farm song and a timeline in a test scene, with the space key in place of the child's choice.</summary>
public sealed class TestSongsActivity : Scope
{
    private SongData? _songData;

    public TestSongsActivity(TimelineDirector director) : base(keepScreenActive: false)
    {
        Director = director;
        Instance = this;
        Deleted += static harness =>
        {
            if (Instance == harness)
                Instance = null;
        };
        Loading.Deleted += _ => NewCoroutine(Run);
    }

    /// <summary>The harness that was created last; null once it is deleted.</summary>
    public static TestSongsActivity? Instance { get; private set; }

    /// <summary>Whether the space key has been pressed.</summary>
    public bool HasInput { get; private set; }

    public TimelineDirector Director { get; }

    public bool HasMoreVerses => _songData == null || VersesBegun < _songData.NumVerses;

    internal FMODEvent Song { get; private set; } = null!;

    internal int VersesBegun { get; private set; }

    public IEnumerator Run()
    {
        Song.OnNewTimelineMarker += MarkerHit;
        Song.Play();
        Director.SceneObject.Active = true;
        Director.Play();
        yield return WaitForSelection();
    }

    public IEnumerator WaitForSelection()
    {
        while (!Keyboard.WentDown(Key.Space))
            yield return null;
        HasInput = true;
        Song.SetBool(FarmMusic.Parameters.ChosenBool, true);
    }

    /// <summary>Counts the verses as they begin. Verse n has the nth animal.</summary>
    public void MarkerHit(string marker)
    {
        if (!FMODEvent.CheckMarker(marker, FarmMusic.Markers.Marker_1__Intro))
            return;
        VersesBegun++;
        Song.SetFloat(FarmMusic.Parameters.Animal_Type, VersesBegun);
        if (!HasMoreVerses)
            Song.SetBool(FarmMusic.Parameters.IsOver, true);
    }

    protected override void CreatePhysicals()
    {
    }

    protected override IEnumerator LoadAllContent()
    {
        _songData = new SongData(
            FMOD.Banks.OldMacdonald.bgm.Songs.bgm_OldMacdonald, NumVerses: 4, [("Animal Type", ["bee", "bat", "cat", "dog", "rat", "pig"])]);
        Song = new FMODEvent(_songData.SongKey, this, fadeOutOnStop: true);
        yield return Song.Loading;
        yield return base.LoadAllContent();
    }

    /// <summary>The song that the harness plays.</summary>
    /// <param name="ParamterInfo">Each parameter with the names of its items. Not used at present: the song has its own list of animals.</param>
    public sealed record SongData(object SongKey, int NumVerses, List<(string Name, string[] Items)> ParamterInfo);
}

/*
 * Copies the state of a playing song into one struct on each tick of the scope, for
 * SongsEditorController to draw. Loading first reads the options file, which may set a time for an
 * automatic choice, and then loads the song as the base class does. The tick handler compares the
 * music's position with that time and presses the button through the selection UI.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Client.Activities.Songs.Selection;
using Client.Activities.Songs.Timelines;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client.Activities.Songs.Authoring;

/// <summary>A song player that records its state for the preview's debug panel, and can press the board's play button by itself.</summary>
public sealed class SongPlayer_DebugInformation : SongPlayer
{
    private const string EnableDebugOptionsKey = "EnableDebugOptions";
    private const string AutoSelectOptionKey = "AutoSelectOptions";
    private const string AutoSelectAtTimeKey = "AutoSelectAtTime";
    private const string True = "true";

    /// <summary>
    /// A mutable struct that is changed in place. RuntimeSongData returns a copy of it, but the
    /// copy shares the message dictionary.
    /// </summary>
    private RunTimeSongData _runtimeSongData;

    /// <summary>The time in the music from which the play button is pressed automatically; null if the options do not ask for that.</summary>
    private float? _autoSelectMs;

    public SongPlayer_DebugInformation(
        SelectionUI selectionUIMaster,
        List<FMODParameterInfo> fmodParameterInfo,
        TimelineDirector director,
        Scene songScene,
        SongVariantData variantData,
        Scope scope,
        bool runOnFinishLoad)
        : base(selectionUIMaster, fmodParameterInfo, director, songScene, variantData, scope, runOnFinishLoad)
    {
        scope.NewService().Tick += Update;
        Info = new SongInfo(variantData.Song.ToString(), ChunkName: null, variantData.NumVerses, variantData.LearningLevel);
    }

    /// <summary>Not used at present.</summary>
    public static new SongPlayer_DebugInformation? Instance => SongPlayer.Instance as SongPlayer_DebugInformation;

    public SongInfo Info { get; }

    public RunTimeSongData RuntimeSongData => _runtimeSongData;

    public void UpdateFMODParameterData()
    {
        // While no song is running, the values of the last one stay; before the first they are
        // null.
        if (IsRunningSong)
            _runtimeSongData.FMODParameterData = [.. SongVariantData.Parameters.Select(parameter => (parameter.Name, SongEvent.GetFloat(parameter.Name)))];
    }

    protected override IEnumerator LoadAllContent()
    {
        // The options are read before the base class loads, because the song can start as soon as
        // loading ends.
        var options = new SongDebugData();
        options.Load();
        _autoSelectMs = FindAutoSelectTime(options.DebugData);
        yield return base.LoadAllContent();
    }

    private static float? FindAutoSelectTime(Dictionary<string, string> options)
    {
        // Both switches and a time are needed. A missing file leaves the options empty and so
        // gives null.
        if (!IsOn(EnableDebugOptionsKey) || !IsOn(AutoSelectOptionKey) || !options.TryGetValue(AutoSelectAtTimeKey, out var text))
            return null;
        // With both switches on, "AutoSelectAtTime=12500" gives 12500, which is 12.5 seconds into
        // the music. The invariant culture makes the point the decimal separator on every machine.
        if (float.TryParse(text, CultureInfo.InvariantCulture, out var milliseconds))
            return milliseconds;
        Log.Error("Couldn't Parse: " + text);
        return null;

        // A missing option yields null, which counts as off; "TRUE" counts as on.
        bool IsOn(string option) => True.Equals(options.GetValueOrDefault(option), StringComparison.OrdinalIgnoreCase);
    }

    private void Update()
    {
        _runtimeSongData.SongTime = (float)CurrentSongTime;
        _runtimeSongData.CurrentVerse = CurrentVerse;
        _runtimeSongData.LastHitMarker = LastHitMarker;
        _runtimeSongData.HasChosenFMODParameter = HasChosen;
        _runtimeSongData.IsOverFMODParamter = IsOver;
        // The struct starts with a null dictionary, so the first tick creates it.
        _runtimeSongData.KidAnimationDebugMessages ??= [];
        // Messages are merged by kid: a newer one replaces the older, and a kid that no longer
        // reports keeps its last message.
        foreach (var (kid, message) in SongSceneManager?.KidAnimationDebugMessages ?? [])
            _runtimeSongData.KidAnimationDebugMessages[kid] = message;
        UpdateFMODParameterData();
        // Comparing with null is false, so without the option nothing is pressed. Once the time is
        // reached, this runs on every tick, not just once.
        if (SongEvent.TimelinePositionInMilliSeconds >= _autoSelectMs)
            SelectionUI.ForceSelect();
    }

    /// <summary>The description of the song that is being played.</summary>
    public readonly record struct SongInfo(string SongName, string? ChunkName, int NumVerses, int LearningLevel);

    /// <summary>The state of the song player in the current frame.</summary>
    public record struct RunTimeSongData(
        float SongTime,
        int CurrentVerse,
        string? LastHitMarker,
        bool HasChosenFMODParameter,
        bool IsOverFMODParamter,
        (string Name, float Value)[]? FMODParameterData,
        Dictionary<string, string>? KidAnimationDebugMessages);
}

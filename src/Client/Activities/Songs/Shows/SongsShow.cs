using System;
using System.Collections;
using System.Collections.Generic;
using Client.Activities.Songs.Legacy.Data;
using Client.Activities.Songs.Selection;
using Client.Activities.Songs.Shows.Documents;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;

namespace Client.Activities.Songs.Shows;

/// <summary>The base of all song shows, which owns the music, camera, curtains and band, and runs the intro, the choice, the rounds and the ending.</summary>
public abstract class SongsShow : ActivityBeat
{
    /// <summary>The marker key that matches every marker of the music.</summary>
    public const string FMODEventKeyAny = "Any";

    /// <summary>The markers that the music has passed, and that no wait has looked at yet.</summary>
    private readonly Queue<string> _passedMarkers = new();

    protected SongsShow(ActivityMainLoop activity, LegacySongSerializableChunk chunk) : base(activity)
    {
        Document = SongsDocuments.GetByName(chunk.Song);
        LegacySongSerializableChunk = chunk;
        Music = new FMODEvent(MusicAsset, activity, fadeOutOnStop: true);
        Music.OnNewTimelineMarker += _passedMarkers.Enqueue;
        if (CameraController is { } cameraController)
            Camera = new SongsCamera(activity, cameraController);
        if (EventController != null)
        {
            Animator = activity.GetParentSceneObject().Add<Animator>();
            AnimationEvent = activity.GetParentSceneObject().Add<AnimationEventTrigger>();
        }

        Curtains = new Curtains(activity);
        Band = new Band(activity);
    }

    /// <summary>The audio event key of the music. It is read before the constructor of the derived class has run.</summary>
    public abstract object MusicAsset { get; }

    /// <summary>The key of the controller with the camera shots, if any. It is read as early as <see cref="MusicAsset"/>.</summary>
    public abstract object? CameraController { get; }

    /// <summary>The key of the controller whose animation events pace the show, if any. It is read as early as <see cref="MusicAsset"/>.</summary>
    public abstract object? EventController { get; }

    public SongsCamera? Camera { get; }

    /// <summary>The animator that plays the <see cref="EventController"/>; null without one.</summary>
    public Animator? Animator { get; }

    public AnimationEventTrigger? AnimationEvent { get; }

    public FMODEvent Music { get; }

    public Curtains Curtains { get; }

    public Band Band { get; }

    public LegacySongSerializableChunk LegacySongSerializableChunk { get; }

    public SongsDocument? Document { get; }

    /// <summary>The board on which the child chooses pictures.</summary>
    public SelectionUI? SelectionUI { get; protected set; }

    /// <summary>The chosen items whose rounds have not started yet.</summary>
    public List<int> ChosenIndexList { get; } = [];

    /// <summary>The item of the round in progress.</summary>
    public int CurrentChosenIndex { get; private set; }

    /// <summary>The number of rounds that have started.</summary>
    public int RoundCount { get; private set; }

    public bool IsLastRound => ChosenIndexList.Count == 0;

    public override IEnumerator Cleanup()
    {
        SelectionUI?.Delete();
        Camera?.BackToArea();
        return base.Cleanup();
    }

    public virtual IEnumerator LoadContent()
    {
        if (Camera != null)
            yield return Camera.Load();
        while (!Music.IsLoaded)
            yield return null;
        if (EventController is not { } key)
            yield break;
        var controller = Asset.LoadAsync<AnimatorAsset>(key, Activity);
        yield return controller;
        Animator!.Controller = controller.Value;
    }

    public virtual void Instantiate()
    {
        Curtains.Instantiate();
        Band.Instantiate();
    }

    public virtual IEnumerator Run()
    {
        yield return RunIntro();
        yield return WaitForChoosing();
        while (NextRound())
        {
            yield return RunVerse();
            yield return RunBreak();
        }

        yield return RunEnding();
    }

    /// <summary>Starts the next round.</summary>
    /// <returns>Whether there is one.</returns>
    protected virtual bool NextRound() => false;

    protected virtual IEnumerator RunIntro()
    {
        Curtains.Open();
        yield break;
    }

    protected virtual IEnumerator WaitForChoosing()
    {
        yield break;
    }

    protected virtual IEnumerator RunVerse()
    {
        yield break;
    }

    protected virtual IEnumerator RunBreak()
    {
        yield break;
    }

    /// <summary>Ends the show. This default is not used at present, because both shows have endings of their own.</summary>
    protected virtual IEnumerator RunEnding()
    {
        Band.Ends();
        yield return Curtains.YieldClose();
    }

    /// <summary>Waits until the show's animator raises an animation event.</summary>
    protected virtual IEnumerator WaitForAnimationEventKey(string key)
    {
        if (AnimationEvent == null)
            throw new InvalidOperationException("AnimationEvent hasn't been initiated, you'd better next expect its event!");
        var block = NewTransient();
        AnimationEvent.AddEventTriggerListener(key, Release);
        yield return block;
        AnimationEvent.RemoveEventTriggerListener(key, Release);

        void Release(string raisedKey) => block.Delete();
    }

    protected void GotoNextRound()
    {
        CurrentChosenIndex = ChosenIndexList[0];
        ChosenIndexList.RemoveAt(0);
        RoundCount++;
    }

    protected IEnumerator WaitForFMODEventKey(object key) => WaitForFMODEventAnyKeys(key);

    /// <summary>Waits until the music reaches one of some markers.</summary>
    /// <remarks>A marker that has passed since the last wait counts too: after slow frames, the show can be late.</remarks>
    /// <param name="keys">Generated marker keys, or <see cref="FMODEventKeyAny"/>.</param>
    protected IEnumerator WaitForFMODEventAnyKeys(params object[] keys)
    {
        while (true)
        {
            while (_passedMarkers.TryDequeue(out var marker))
            {
                if (MatchesAny(marker, keys))
                    yield break;
            }

            yield return null;
        }
    }

    // A separate method, because the closure would otherwise be allocated in every frame of the wait.
    private static bool MatchesAny(string marker, object[] keys) =>
        Array.Exists(keys, key => key.ToString() == FMODEventKeyAny || FMODEvent.CheckMarker(marker, key));
}

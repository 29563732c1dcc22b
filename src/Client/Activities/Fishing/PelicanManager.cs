using System;
using System.Collections;
using System.Collections.Generic;
using Client.Activities.Fishing.Physicals;
using Client.EditorWorldData;
using Client.FMOD.Generated.BankEvents;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using PelicanMoves = Client.Animations.Activities.Fishing.Physicals.Pelican.Internals.Animation.PelicanAC.PelicanACAnimations;
using Sounds = Client.FMOD.Banks.Fishing.sfx.Activities.Fishing;

namespace Client.Activities.Fishing;

/// <summary>Manages the row of pelicans: gives each a word, and makes the others move up when the first flies away.</summary>
public sealed class PelicanManager : ActivityBeat<FishingActivity>
{
    /// <summary>The wait in milliseconds before each pelican lands.</summary>
    private const int PelicanSpawningTime = 1000;

    /// <summary>The callback for a rejected fish is called this many milliseconds before the end of the pelican's animation.</summary>
    private const int AnimationLengthSubtractor = 1000;

    private const float MoveToFrontSeconds = 0.5f;
    private const float MoveToSecondPlaceSeconds = 1.5f;

    private readonly FMODEvent _pelicanFlySound;
    private readonly Pelican?[] _pelicans;
    private int _currentPelicanIndex;
    private int _currentLearningDataIndex;
    private bool _hasAteFish;
    private Service? _tapDetection;

    public PelicanManager(FishingActivity activity) : base(activity)
    {
        _ = new Pelican(activity);
        _pelicanFlySound = new FMODEvent(Sounds.flyaway, activity, fadeOutOnStop: true, setParamFunc: sound =>
            sound.SetFloat(FMODBanks.Fishing_Bank.flyaway.Parameters.FishingGameVariations, activity.AreaDetail.FMODVariantParam));
        Effect.Initialize(activity, Assets.Common.Effects.SmokePuff);
        _pelicans = new Pelican?[Spots.Length];
    }

    /// <summary>The pelican at the front, which waits for a fish.</summary>
    public Pelican? CurrentPelican => _pelicans[_currentPelicanIndex];

    public Pelican? NextPelican => _pelicans[(_currentPelicanIndex + 1) % _pelicans.Length];

    public Pelican? PreviousPelican => _pelicans[(_currentPelicanIndex + _pelicans.Length - 1) % _pelicans.Length];

    public List<CurriculumWord> CurriculumWords { get; private set; } = [];

    /// <summary>Not used at present.</summary>
    public FishingActivity FishingActivity => Activity;

    /// <summary>Whether a pelican that is tapped says its word.</summary>
    public bool TapPlaySound
    {
        get => IsNotNullAndNotDeleted(_tapDetection);
        set
        {
            if (value == TapPlaySound)
                return;
            if (!value)
            {
                _tapDetection!.Delete();
                return;
            }

            _tapDetection = NewService();
            _tapDetection.Tick += () => TapOnPelicanDetection(static pelican => pelican.PlaySound(mandatory: true));
        }
    }

    /// <summary>The places of the row, the front one first.</summary>
    private RuntimeObject[] Spots => Activity.AreaDetail.Pelicans.Objects!;

    public void SetLearningData(List<CurriculumWord> words)
    {
        CurriculumWords = words;
        Assert.True(
            words.Count >= FishingActivitySettings.TotalPelicanForMatchingGame,
            "There aren't enough learning elements in the LearningDataCollection for each Pelican");
    }

    /// <summary>A routine that fills the row, one pelican after the other.</summary>
    /// <param name="isLastRound">Not used.</param>
    public IEnumerator SpawnPelicans(bool isFirstRound, bool isLastRound)
    {
        for (var slot = 0; slot < _pelicans.Length; slot++)
        {
            if (_pelicans[slot] != null)
                continue;
            yield return PelicanSpawningTime;
            var pelican = Activity.CloneMaster<Pelican>();
            _pelicans[slot] = pelican;
            SetPelicanPosition(pelican, isFirstRound ? slot : Spots.Length - 1);
            SetPelicanData(pelican);
            PlayFlappingSound();
            if (isFirstRound)
                NewCoroutine(pelican.MoveFromLeftToRight);
        }
    }

    public void SetPelicanPosition(Pelican pelican, int spot) => pelican.SetRuntimeObject(Spots[spot]);

    /// <summary>Gives a pelican the next word of the game.</summary>
    public void SetPelicanData(Pelican pelican)
    {
        var word = CurriculumWords[_currentLearningDataIndex];
        _currentLearningDataIndex = (_currentLearningDataIndex + 1) % CurriculumWords.Count;
        pelican.Data = new Pelican.PelicanData(Activity.ActivityData.QuestionType, Activity.AssetsOf(word), word);
    }

    public void PlayFlappingSound() => Activity.Play(Sounds.flappingbird);

    public void PromoteNextPelican()
    {
        _currentPelicanIndex = (_currentPelicanIndex + 1) % _pelicans.Length;
        if (CurrentPelican is { } current)
        {
            current.AnimateBeingPromoted();
            MoveUp(current, spot: 0, MoveToFrontSeconds);
        }

        if (NextPelican is { } next)
        {
            next.Animate(PelicanMoves.InactiveCrawl);
            MoveUp(next, spot: 1, MoveToSecondPlaceSeconds);
        }
    }

    public void FlyPelicanAway(Pelican pelican)
    {
        Effect.Spawn(Activity, Assets.Common.Effects.SmokePuff, pelican.Position, deleteWhenFinished: true);
        pelican.NewCoroutine(pelican.FlyAwayThenDelete);
        _pelicanFlySound.Play(force: true);
        _pelicans[Array.IndexOf(_pelicans, pelican)] = null;
    }

    /// <summary>Remembers that the current pelican has eaten a fish that it wanted.</summary>
    public void MarkAsFishAte() => _hasAteFish = true;

    /// <summary>Animates the current pelican's response to the fish that has reached it. After the right fish, this also ends the round.</summary>
    /// <param name="onPelicanRejectAnimated">Called shortly before the end of the animation that rejects a wrong fish.</param>
    public void UpdatePelicanAnimation(Action onPelicanRejectAnimated) => NewCoroutine(() => Respond(onPelicanRejectAnimated));

    /// <summary>Calls an action with the pelican that has just been tapped, if any.</summary>
    public void TapOnPelicanDetection(Action<Pelican>? action)
    {
        // This bypasses VelmontInput, because the simulated taps of the automatic players are meant for fish.
        if (!Pointer.WentDown(0) || action == null)
            return;
        var ray = GameCamera.VirtualCameraRender.RayThrough(Pointer.Position);
        if (Scope.Raycast(ray, float.PositiveInfinity, Layers.INTERACT.ToMask()).Physical is not Pelican pelican)
            return;
        ActivityManager.FireManualVocalisation();
        action(pelican);
    }

    private void MoveUp(Pelican pelican, int spot, float seconds) =>
        Glidex.MoveTo(pelican.SceneObject, Spots[spot].Position, seconds, Glidex.EaseType.linear);

    private IEnumerator Respond(Action onPelicanRejectAnimated)
    {
        var pelican = CurrentPelican!;
        if (_hasAteFish)
        {
            _hasAteFish = false;
            yield return pelican.Animate(Rand.NextBool(0.5f) ? PelicanMoves.ActiveEatAccept : PelicanMoves.ActiveEatAcceptCombo);
            pelican.EatFish();
            yield break;
        }

        yield return Math.Max(0, pelican.Animate(PelicanMoves.ActiveEatReject) - AnimationLengthSubtractor);
        onPelicanRejectAnimated();
    }
}

using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Activities.Fishing.Physicals;
using Client.EditorWorldData;
using Client.Physicals;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using PelicanMoves = Client.Animations.Activities.Fishing.Physicals.Pelican.Internals.Animation.PelicanAC.PelicanACAnimations;
using Sounds = Client.FMOD.Banks.Fishing.sfx.Activities.Fishing;

namespace Client.Activities.Fishing;

/// <summary>Keeps the row of pelicans: it hands out the words, and lets all move up when the first has flown.</summary>
public sealed class PelicanManager : ActivityBeat<FishingActivity>
{
    private const int PelicanSpawningTime = 1000;

    private readonly Pelican _pelicanMaster;
    private readonly RuntimeObject[] _spots;
    private readonly Pelican?[] _pelicans;
    private int _currentPelicanIndex;
    private int _currentLearningDataIndex;

    public PelicanManager(FishingActivity activity) : base(activity)
    {
        _pelicanMaster = new Pelican(activity);
        _spots = activity.AreaDetail.Pelicans.Objects!;
        _pelicans = new Pelican?[_spots.Length];
        Effect.Initialize(activity, Assets.Common.Effects.SmokePuff);
    }

    public Pelican? CurrentPelican => _pelicans[_currentPelicanIndex];

    public Pelican? NextPelican => _pelicans[(_currentPelicanIndex + 1) % _pelicans.Length];

    public Pelican? PreviousPelican => _pelicans[(_currentPelicanIndex + _pelicans.Length - 1) % _pelicans.Length];

    public List<CurriculumWord> CurriculumWords { get; private set; } = [];

    /// <summary>Whether a pelican that is tapped says its word.</summary>
    public bool TapPlaySound { get; set; }

    public void SetLearningData(List<CurriculumWord> words)
    {
        Assert.True(
            words.Count >= FishingActivitySettings.TotalPelicanForMatchingGame,
            "There aren't enough learning elements in the LearningDataCollection for each Pelican");
        CurriculumWords = words;
    }

    /// <summary>A routine that fills the row, one pelican after the other.</summary>
    public IEnumerator SpawnPelicans(bool isFirstRound)
    {
        for (var slot = 0; slot < _pelicans.Length; slot++)
        {
            if (_pelicans[slot] != null)
                continue;
            yield return PelicanSpawningTime;
            var spot = isFirstRound ? _spots[slot] : _spots[^1];
            var pelican = _pelicans[slot] = (Pelican)_pelicanMaster.CloneInstantiate(spot.Position, Quaternion.Identity, spot.LocalScale);
            var word = CurriculumWords[_currentLearningDataIndex++ % CurriculumWords.Count];
            pelican.Data = new Pelican.PelicanData(Activity.ActivityData.QuestionType, Activity.AssetsOf(word), word);
            pelican.MoveFromLeftToRight();
            Activity.Play(Sounds.flappingbird);
        }
    }

    public void PromoteNextPelican()
    {
        _currentPelicanIndex = (_currentPelicanIndex + 1) % _pelicans.Length;
        CurrentPelican?.AnimateBeingPromoted();
        CurrentPelican?.MoveTo(_spots[0].Position, seconds: 0.5f);
        NextPelican?.Animate(PelicanMoves.InactiveCrawl);
        NextPelican?.MoveTo(_spots[1].Position, seconds: 1.5f);
    }

    public void FlyPelicanAway(Pelican pelican)
    {
        Activity.Show(Assets.Common.Effects.SmokePuff, pelican.Position);
        Activity.Play(Sounds.flyaway);
        pelican.FlyAwayThenDelete();
        _pelicans[Array.IndexOf(_pelicans, pelican)] = null;
    }

    public override void HandleInput()
    {
        if (!TapPlaySound || FishingControl.Tapped<Pelican>() is not { } pelican)
            return;
        ActivityManager.FireManualVocalisation();
        pelican.PlaySound(mandatory: true);
    }
}

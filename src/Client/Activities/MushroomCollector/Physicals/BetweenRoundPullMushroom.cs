using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;

namespace Client.Activities.MushroomCollector.Physicals;

/// <summary>The whirl in the middle that draws everybody out of the beds before the next question.</summary>
public sealed class BetweenRoundPullMushroom(MushroomActivity activity) : Physical(activity)
{
    /// <summary>Each has a place of its own, so that they don't end up inside each other.</summary>
    private static readonly Vector3[] Places = [new(0, 0, 0.25f), new(0.6f, 0, -0.3f), new(-0.6f, 0, -0.3f)];

    private ParticleSystem _particleSystem = null!;
    private float _slowness;

    public override object PrefabKey => activity.ActivityVariant.CinematicPull;

    public void Appear() => _particleSystem.Play();

    public void Disappear() => _particleSystem.Stop();

    public IEnumerator PullStudents(List<Student> actors)
    {
        _slowness = Settings.InitialPullSpeed;
        Predicate<Student> isFar = actor => Vector3.Distance(actor.Position, Position) > Settings.DistanceToPullAllCharacters;
        for (var time = NewTimerf(Settings.MaxPullTime); !time.IsDeleted && actors.Exists(isFar); Pull(actors))
            yield return null;
        for (var time = NewTimerf(Settings.ExtraPullTime); !time.IsDeleted; Pull(actors))
            yield return null;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _particleSystem = SceneObject.GetBelow<ParticleSystem>(inactiveToo: true)[0];
        Disappear();
    }

    private void Pull(List<Student> actors)
    {
        // The smoothing is reckoned for sixty pictures a second; with fewer, each takes as many steps as it stands for.
        var left = MathF.Pow(LeftAfterAStep(), DeltaTimeSeconds * 60);
        for (var i = 0; i < actors.Count; i++)
            actors[i].Position = Vector3.Lerp(Position + Places[i], actors[i].Position, left);
        _slowness -= Settings.PullSpeedIncreasePerSecond * DeltaTimeSeconds;
    }

    /// <summary>The share of the way that a damped spring leaves.</summary>
    private float LeftAfterAStep()
    {
        var pulled = 2 / (MathF.Max(_slowness, 1) * Glidex.Defaults.updateTimePercentage);
        return (1 + pulled) * MathF.Exp(-pulled);
    }
}

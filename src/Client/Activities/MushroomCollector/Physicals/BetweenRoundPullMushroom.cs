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
    private ParticleSystem _particleSystem = null!;

    public override object PrefabKey => activity.ActivityVariant.CinematicPull;

    public void Appear() => _particleSystem.Play();

    public void Disappear() => _particleSystem.Stop();

    /// <summary>A routine that pulls the actors to the middle. It ends soon after the last one has arrived, or after a few seconds.</summary>
    public IEnumerator PullStudents(List<Actor> actors)
    {
        var pullSpeed = Settings.InitialPullSpeed;
        var time = NewTimerf(Settings.MaxPullTime);
        while (!time.IsDeleted && !HaveAllArrived(actors))
        {
            Pull(actors, ref pullSpeed);
            yield return null;
        }

        time = NewTimerf(Settings.ExtraPullTime);
        while (!time.IsDeleted)
        {
            Pull(actors, ref pullSpeed);
            yield return null;
        }
    }

    public float GetDistance(Transform transform) => Vector3.Distance(transform.Position, Position);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _particleSystem = SceneObject.GetBelow<ParticleSystem>(inactiveToo: true)[0];
        Disappear();
    }

    private bool HaveAllArrived(List<Actor> actors)
    {
        foreach (var actor in actors)
        {
            if (GetDistance(actor.Transform) > Settings.DistanceToPullAllCharacters)
                return false;
        }

        return true;
    }

    /// <param name="pullSpeed">The inertia of the actors, which decreases. Despite its name, a higher value makes them slower.</param>
    private void Pull(List<Actor> actors, ref float pullSpeed)
    {
        foreach (var actor in actors)
            Glidex.MoveUpdate(actor.SceneObject, Position, pullSpeed * DeltaTimeSeconds);
        pullSpeed -= Settings.PullSpeedIncreasePerSecond * DeltaTimeSeconds;
    }
}

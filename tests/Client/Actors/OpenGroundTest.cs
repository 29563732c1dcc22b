using System.Linq;
using System.Numerics;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Velmont.Wrenfold.Shared.Build;

namespace Tests.Actors;

/// <summary>Base of tests in which the child stands in the hub, on open ground.</summary>
public abstract class OpenGroundTest : Areas.WorldTest
{
    protected static StudentManager Crowd => Here.StudentManager;

    /// <param name="withCrowd">Without it nobody gets in the way.</param>
    protected void Enter(bool withCrowd = false)
    {
        Rand.Seed(7);
        StartAndEnter(Product.WrenfoldWorld);
        if (!withCrowd)
            Crowd.ExitArea();
        Put(OpenGround());
    }

    protected void Put(Vector3 place)
    {
        Child.MoveToTransform(place, Rotations.FromEuler(0, 180, 0));
        Wait(1.5f);
    }

    protected T Make<T>(T physical, Vector3 place) where T : Physical
    {
        var loading = physical.NewCoroutine(physical.Load);
        Until(() => loading.IsDeleted);
        physical.Instantiate(place);
        return physical;
    }

    /// <summary>The place nearest to the child with nothing but ground for three metres to each side, and nothing to tap.</summary>
    private static Vector3 OpenGround() => Around(Child.Position, 14).OrderBy(static place => place.Distance2D(Child.Position))
        .First(static middle => Around(middle, 3).All(static place =>
            Navigation.NearestPoint(place, 0.1f, -1, out _)
                && !Physics.RayCast(new Ray(place + new Vector3(0, 9, -3), new Vector3(0, -3, 1)), out _, mask: 1 << Physical.InteractLayer)));

    private static Vector3[] Around(Vector3 middle, int metres) =>
        [.. Enumerable.Range(-metres, 2 * metres + 1).SelectMany(x => Enumerable.Range(-metres / 2, metres + 1).Select(z => middle + new Vector3(x, 0, z)))];
}

using System;
using System.Collections.Generic;
using System.Numerics;
using Client.Activities.Songs.Shows.Documents;
using Client.Physicals;
using Tech.Engine;

namespace Client.Activities.Songs.Shows.OldMac;

/// <summary>Shared helpers for the scene objects of the farm show. Not used at present.</summary>
internal static class FarmPhysicals
{
    /// <summary>The local rotation under which the hat templates sit upright on the head joint.</summary>
    private static readonly Vector3 HatEulerAngles = new(66.27f, 270, 0);

    /// <summary>Creates a master for each animal that is a member of an enumeration of keys, and skips the others.</summary>
    public static Dictionary<string, Physical> CreateMasters<TKey>(Scope scope, IEnumerable<string> animals) where TKey : struct, Enum
    {
        var masters = new Dictionary<string, Physical>();
        foreach (var animal in animals)
        {
            if (!masters.ContainsKey(animal) && DocumentJson.ParseName<TKey>(animal) is { } key)
                masters[animal] = new PhysicalGeneric(scope, key);
        }

        return masters;
    }

    /// <summary>Places and dresses a classmate in the container that carries it about the stage.</summary>
    public static void InstantiateIn(this StudentBot kid, Physical container)
    {
        kid.InstantiateOnStage();
        kid.SetParentAndReset(container.SceneObject);
        kid.ApplyOutfits();
    }

    public static void Wear(this StudentBot kid, Physical hat) => hat.Attach(kid.Layout.HeadJoint, HatEulerAngles, Vector3.One);
}

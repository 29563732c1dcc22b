using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>The base class of components that make their object follow the weighted mean of others, in every frame after layout.</summary>
public abstract class Follower : Component
{
    public List<FollowedSource> Sources { get; set; } = [];

    /// <summary>The offset from the sources' position, in metres.</summary>
    public Vector3 Offset { get; set; }

    /// <summary>Sets the source at an index, growing the list if necessary.</summary>
    public void SetSource(int index, Transform target, float weight = 1)
    {
        while (Sources.Count <= index)
            Sources.Add(new FollowedSource { Weight = 0 });
        Sources[index] = new FollowedSource { Target = target, Weight = weight };
    }

    internal void Follow()
    {
        var position = Vector3.Zero;
        var rotation = default(Quaternion);
        var totalWeight = 0f;
        foreach (var source in Sources)
        {
            if (!source.Target.Exists() || !(source.Weight > 0))
                continue;
            var sourceRotation = source.Target.Rotation;
            // A quaternion and its negation are the same rotation, but their sum is zero.
            rotation += sourceRotation * (Quaternion.Dot(rotation, sourceRotation) < 0 ? -source.Weight : source.Weight);
            position += source.Target.Position * source.Weight;
            totalWeight += source.Weight;
        }

        if (totalWeight > 0)
            Place(position / totalWeight, Quaternion.Normalize(rotation));
    }

    internal override void OnActivated() => InterfaceModule.Current.Followers.Add(this);

    internal override void OnDeactivated() => InterfaceModule.Current.Followers.Remove(this);

    /// <summary>Moves the object, given the mean position and rotation of its sources.</summary>
    private protected abstract void Place(Vector3 position, Quaternion rotation);
}

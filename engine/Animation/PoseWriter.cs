using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Binds animated properties to an object hierarchy, and remembers their original values.</summary>
internal sealed class PoseWriter(SceneObject root)
{
    private readonly Dictionary<AnimatedValue, BoundValue> _known = [];
    private BoundValue?[] _bound = [];
    private Vector4[] _rest = [];

    /// <summary>The clip set that is currently bound.</summary>
    public ClipSet? Set { get; private set; }

    /// <summary>The original values, in the order of the set.</summary>
    public System.ReadOnlySpan<Vector4> Rest => _rest;

    /// <summary>Binds the properties of a clip set, skipping any whose target is missing.</summary>
    public void Use(ClipSet set)
    {
        Set = set;
        _bound = new BoundValue?[set.Values.Length];
        _rest = new Vector4[_bound.Length];
        for (var i = 0; i < _bound.Length; i++)
        {
            var bound = Bind(set.Values[i]);
            bound?.CaptureRest();
            _bound[i] = bound;
            _rest[i] = bound?.Rest ?? (i < set.RotationCount ? Vector4.UnitW : Vector4.Zero);
        }
    }

    public void Write(Pose pose)
    {
        var values = pose.Values;
        for (var i = 0; i < values.Length; i++)
        {
            if (_bound[i] is { Exists: true } bound)
                bound.Write(values[i]);
        }
    }

    /// <summary>Restores the original value of every property that has been written.</summary>
    public void Restore()
    {
        foreach (var bound in _known.Values)
        {
            if (bound.Exists)
                bound.Restore();
        }
    }

    private BoundValue? Bind(AnimatedValue value)
    {
        if (_known.TryGetValue(value, out var known) && known.Exists)
            return known;
        if (root.Find(value.Path) is not { } thing || Make(thing, value.Property) is not { } bound)
            return null;
        return _known[value] = bound;
    }

    private static BoundValue? Make(SceneObject thing, string property) => property switch
    {
        AnimatedValue.Position => new BoundPositionOrScale(thing.Transform, scale: false),
        AnimatedValue.Scale => new BoundPositionOrScale(thing.Transform, scale: true),
        AnimatedValue.Rotation => new BoundRotation(thing.Transform),
        AnimatedValue.Offset or AnimatedValue.Turn or AnimatedValue.Stretch => new BoundRelativeTransform(thing.Transform, property),
        AnimatedValue.Sprite => BoundSprite.Of(thing),
        AnimatedValue.Active => new BoundActiveFlag(thing),
        _ => MemberOf(thing, property),
    };

    private static BoundMember? MemberOf(SceneObject thing, string property)
    {
        // A virtual camera keeps its field of view in its lens.
        if (property == "FieldOfView" && thing.Get<VirtualCamera>() != null)
            property = "VirtualCamera.Lens.FieldOfView";
        var dot = property.IndexOf('.');
        foreach (var component in thing.Components)
        {
            var type = component.GetType();
            var member = dot > 0 && type.Name == property[..dot] ? property[(dot + 1)..] : property;
            if (MemberAccess.Of(type, member) is { } access)
                return new BoundMember(component, access);
        }

        return null;
    }
}

using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>A scene object's position, rotation and scale, relative to its parent and in the world.</summary>
/// <remarks>Left-handed: x right, y up, z forward; metres and degrees. Yaw 90 looks along +x.</remarks>
public sealed class Transform : Component
{
    private static readonly List<Transform> NoChildren = [];

    private List<Transform> _children = NoChildren;
    private Vector3 _localPosition;
    private Quaternion _localRotation = Quaternion.Identity;
    private Vector3 _localScale = Vector3.One;
    private Matrix4x4 _toWorld = Matrix4x4.Identity;
    private Quaternion _rotation = Quaternion.Identity;
    private Vector3 _mirror = Vector3.One;
    private long _changeNumber;
    private bool _stale = true;

    public Transform? Parent { get; private set; }

    /// <summary>The topmost parent, or this transform if it has none.</summary>
    public Transform Root => Parent?.Root ?? this;

    public Vector3 LocalPosition
    {
        get => _localPosition;
        set
        {
            if (_localPosition == value || IsDestroyed)
                return;
            _localPosition = value;
            MarkChanged();
        }
    }

    public Quaternion LocalRotation
    {
        get => _localRotation;
        set
        {
            var rotation = Rotations.OrIdentity(value);
            if (_localRotation == rotation || IsDestroyed)
                return;
            _localRotation = rotation;
            MarkChanged();
        }
    }

    public Vector3 LocalEuler
    {
        get => Rotations.ToEuler(_localRotation);
        set => LocalRotation = Rotations.FromEuler(value);
    }

    public Vector3 LocalScale
    {
        get => _localScale;
        set
        {
            if (_localScale == value || IsDestroyed)
                return;
            _localScale = value;
            MarkChanged();
        }
    }

    public Vector3 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = Parent == null ? value : Parent.PointToLocal(value);
    }

    public Quaternion Rotation
    {
        get
        {
            Resolve();
            return _rotation;
        }
        set
        {
            if (Parent == null)
            {
                LocalRotation = value;
                return;
            }

            var local = Quaternion.Conjugate(Parent.Rotation) * Rotations.OrIdentity(value);
            LocalRotation = Rotations.Mirror(local, Parent._mirror);
        }
    }

    public Vector3 Euler
    {
        get => Rotations.ToEuler(Rotation);
        set => Rotation = Rotations.FromEuler(value);
    }

    /// <summary>The world scale along the object's own axes; approximate under rotated, non-uniformly scaled parents.</summary>
    public Vector3 Scale
    {
        get
        {
            var straight = ToWorld * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Rotation));
            return new Vector3(straight.M11, straight.M22, straight.M33);
        }
    }

    public Vector3 Forward
    {
        get => Vector3.Transform(Vector3.UnitZ, Rotation);
        set
        {
            if (value.LengthSquared() > 0)
                Rotation = Rotations.Looking(value, Vector3.UnitY);
        }
    }

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    /// <summary>The matrix from local to world space, for row vectors.</summary>
    public Matrix4x4 ToWorld
    {
        get
        {
            Resolve();
            return _toWorld;
        }
    }

    /// <summary>A counter that increases whenever the world pose changes, including through a parent.</summary>
    public long ChangeNumber
    {
        get
        {
            Resolve();
            return _changeNumber;
        }
    }

    public int ChildCount => _children.Count;

    /// <summary>A snapshot of the children, which is safe to iterate while they change.</summary>
    public Transform[] Children => _children.Count == 0 ? [] : _children.ToArray();

    /// <summary>The index among the children of the parent, or among the roots of the scene.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            if (IsDestroyed)
                return;
            var siblings = Siblings;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            HierarchyVersion++;
            Parent?.ChildrenChanged();
        }
    }

    /// <summary>Changes whenever any object gets another parent or place among its siblings.</summary>
    internal static int HierarchyVersion { get; private set; }

    /// <summary>The rectangle on this object, if it is a UI element.</summary>
    internal UiRect? UiRect { get; set; }

    private List<Transform> Siblings => Parent != null ? Parent._children : SceneObject.Scene.RootList;

    public Transform Child(int index) => _children[index];

    public void MoveToFirst() => SiblingIndex = 0;

    public void MoveToLast() => SiblingIndex = int.MaxValue;

    /// <summary>Puts the object below another one, or among the roots of its scene.</summary>
    /// <param name="parent">The new parent, or null.</param>
    /// <param name="keepWorld">Whether the object stays where it is in the world; otherwise its local pose is kept.</param>
    public void SetParent(Transform? parent, bool keepWorld = true)
    {
        if (IsDestroyed || parent == Parent || parent is { IsDestroyed: true })
            return;
        if (parent != null && parent.IsWithin(this))
            throw new InvalidOperationException($"{Name} can't be its own descendant.");

        var position = Position;
        var rotation = Rotation;
        var scale = Scale;
        var scene = parent?.SceneObject.Scene ?? SceneObject.Scene;
        LeaveParent();
        Parent = parent;
        SceneObject.MoveTo(scene);
        if (parent == null)
            scene.RootList.Add(this);
        else
            parent.AddChild(this);
        MarkChanged();
        UiRect?.Fit();
        if (keepWorld)
        {
            Position = position;
            Rotation = rotation;
            LocalScale = parent == null ? scale : Divide(scale, parent.Scale);
        }

        SceneObject.UpdateActive();
    }

    public Vector3 PointToWorld(Vector3 point) => Vector3.Transform(point, ToWorld);

    public Vector3 PointToLocal(Vector3 point)
    {
        var toWorld = ToWorld;
        if (toWorld.IsIdentity)
            return point;
        return Matrix4x4.Invert(toWorld, out var toLocal) ? Vector3.Transform(point, toLocal) : Vector3.Zero;
    }

    /// <summary>Transforms a direction from world space, preserving its length.</summary>
    public Vector3 DirectionToLocal(Vector3 direction) =>
        Vector3.Transform(direction, Quaternion.Conjugate(Rotation));

    /// <summary>Turns the object so that it looks at a point of the world.</summary>
    public void LookAt(Vector3 point) => Forward = point - Position;

    internal Transform? FindChild(ReadOnlySpan<char> name)
    {
        foreach (var child in _children)
        {
            if (name.SequenceEqual(child.SceneObject.Name))
                return child;
        }

        return null;
    }

    /// <summary>Inserts a new object into the hierarchy.</summary>
    internal void AttachNew(Transform? parent)
    {
        Parent = parent;
        if (parent == null)
            SceneObject.Scene.RootList.Add(this);
        else
            parent.AddChild(this);
    }

    internal void CopyPoseFrom(Transform original)
    {
        _localPosition = original._localPosition;
        _localRotation = original._localRotation;
        _localScale = original._localScale;
    }

    /// <summary>Whether this is the given transform or one of its descendants.</summary>
    internal bool IsWithin(Transform other)
    {
        var current = this;
        while (current != null && current != other)
            current = current.Parent;
        return current != null;
    }

    internal void LeaveParent()
    {
        // Search from the end, because short-lived objects were usually added last.
        var siblings = Siblings;
        var index = siblings.LastIndexOf(this);
        if (index >= 0)
            siblings.RemoveAt(index);
        Parent?.ChildrenChanged();
    }

    private void AddChild(Transform child)
    {
        if (_children == NoChildren)
            _children = [];
        _children.Add(child);
        ChildrenChanged();
    }

    private void ChildrenChanged()
    {
        HierarchyVersion++;
        UiRect?.OnChildrenChanged();
    }

    // A stale transform has only stale descendants, so the recursion stops there.
    private void MarkChanged()
    {
        if (_stale)
            return;
        _stale = true;
        foreach (var child in _children)
            child.MarkChanged();
    }

    private void Resolve()
    {
        if (!_stale)
            return;
        _stale = false;
        _changeNumber++;
        var local = Matrix4x4.CreateFromQuaternion(_localRotation);
        local = Matrix4x4.CreateScale(_localScale) * local;
        local.Translation = _localPosition;
        _mirror = new Vector3(_localScale.X < 0 ? -1 : 1, _localScale.Y < 0 ? -1 : 1, _localScale.Z < 0 ? -1 : 1);
        if (Parent == null)
        {
            _toWorld = local;
            _rotation = _localRotation;
            return;
        }

        Parent.Resolve();
        _toWorld = Parent._toWorld.IsIdentity ? local : local * Parent._toWorld;
        // Under a mirrored parent, rotations about the axes in the mirror plane are reversed.
        _rotation = Parent._rotation * Rotations.Mirror(_localRotation, Parent._mirror);
        _mirror *= Parent._mirror;
    }

    /// <summary>Divides two scales. Axes on which the divisor is 0 keep the dividend.</summary>
    private static Vector3 Divide(Vector3 scale, Vector3 by) => new(
        by.X == 0 ? scale.X : scale.X / by.X,
        by.Y == 0 ? scale.Y : scale.Y / by.Y,
        by.Z == 0 ? scale.Z : scale.Z / by.Z);
}

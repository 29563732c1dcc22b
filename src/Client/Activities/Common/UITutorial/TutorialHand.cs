using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Layouts.Activities.Common.UITutorial.TutorialHand;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.Common.UITutorial;

/// <summary>The hand that shows the child what to do. A gesture stays until the returned transient is deleted or another gesture is shown.</summary>
public sealed class TutorialHand(Scope scope) : Physical(scope)
{
    private TutorialHandLayout _layout = null!;
    private Dictionary<GestureType, SceneObject> _gestures = [];
    private Service? _shown;

    public enum GestureType
    {
        None,
        Tapping,
        Pointing,
        NoNo,
        ThumpUp,
        Okay,
        Grasp,
        Flicking,
        TapAndHold,
        Sliding,
        Swipe,
    }

    /// <summary>The object that moves with the hand during a swipe. It can hold a picture or another object.</summary>
    public SceneObject SwipeObject => _layout.SwipeObject;

    public UiImage SwipeObjectImage => SwipeObject.Get<UiImage>()!;

    public override object PrefabKey => Assets.Activities.Common.UITutorial.TutorialHand;

    public override bool CanvasObject => true;

    /// <summary>Shows one gesture and hides all others.</summary>
    public SceneObject? GetHandGesture(GestureType type)
    {
        if (!SceneObject.Exists())
            return null;
        foreach (var (kind, gesture) in _gestures)
            gesture.Active = kind == type;
        return _gestures.GetValueOrDefault(type);
    }

    /// <summary>Shows a gesture over an object in the world, pointing at a target if there is one.</summary>
    public Transient Gesture(GestureType type, SceneObject anchor, SceneObject? targetObject = null, bool follow = false, bool targetInCanvas = false)
    {
        return Show(type, Place, follow ? () => anchor.Exists() : null);

        void Place()
        {
            StandOver(anchor.Transform.Position);
            if (!targetObject.Exists())
                return;
            var target = targetObject.Transform.Position;
            PointAlong(targetInCanvas ? (target - Position).AsVector2() : GameCanvas.WorldToCanvas(target) - LocalPosition.AsVector2());
        }
    }

    /// <summary>Shows a gesture at the present screen position of a point in the world.</summary>
    public Transient Gesture(GestureType type, Vector3 worldPoint) => Show(type, () => StandOver(worldPoint), null);

    /// <summary>Shows a gesture on an element of the canvas, pointing at another element if there is one.</summary>
    public Transient Gesture2D(GestureType type, SceneObject objectA, SceneObject? objectB = null, bool follow = false) =>
        Gesture2DWithOffset(type, objectA, Vector3.Zero, objectB, follow);

    public Transient Gesture2DWithOffset(GestureType type, SceneObject objectA, Vector3 offset, SceneObject? objectB = null, bool follow = false)
    {
        return Show(type, Place, follow ? () => objectA.Exists() && objectA.Active : null);

        void Place()
        {
            Position = objectA.Transform.Position + offset;
            if (objectB.Exists())
                PointAlong((objectB.Transform.Position - objectA.Transform.Position).AsVector2());
        }
    }

    /// <summary>Turns the hand. Later gestures keep the rotation, unless they point at a target.</summary>
    public void SetRotation(Vector3 rotationDegree) => Rotation = Rotations.FromEuler(rotationDegree);

    public List<Service> GetAllDependantsToOmitFromSuspension() => [.. GetDependantsRecursive().OfType<Service>(), this];

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new TutorialHandLayout(SceneObject);
        _gestures = new()
        {
            [GestureType.Tapping] = _layout.Tapping,
            [GestureType.Pointing] = _layout.Pointing,
            [GestureType.NoNo] = _layout.NoNo,
            [GestureType.ThumpUp] = _layout.ThumpUp,
            [GestureType.Okay] = _layout.Okay,
            [GestureType.Grasp] = _layout.Grasp,
            [GestureType.Flicking] = _layout.Flicking,
            [GestureType.TapAndHold] = _layout.TapAndHold,
            [GestureType.Sliding] = _layout.Sliding,
            [GestureType.Swipe] = _layout.Swipe,
        };
        GetHandGesture(GestureType.None);
    }

    /// <param name="place">Moves the hand to its target.</param>
    /// <param name="canFollow">Whether the target still exists, so that the hand can follow it; null for a gesture that stays where it was shown.</param>
    private Service Show(GestureType type, Action place, Func<bool>? canFollow)
    {
        _shown?.Delete();
        var shown = NewService();
        _shown = shown;
        if (GetHandGesture(type) != null)
            place();
        shown.Deleted += _ => GetHandGesture(GestureType.None);
        if (canFollow == null)
            return shown;

        shown.Tick += () =>
        {
            if (SceneObject.Exists() && canFollow())
                place();
            else
                shown.Delete();
        };
        return shown;
    }

    private void StandOver(Vector3 worldPoint) => LocalPosition = new Vector3(GameCanvas.WorldToCanvas(worldPoint), 0);

    private void PointAlong(Vector2 direction) =>
        LocalRotation = Rotations.FromEuler(0, 0, float.RadiansToDegrees(MathF.Atan2(direction.Y, direction.X)) - 90);
}

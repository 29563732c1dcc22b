using System;
using System.Linq;
using System.Numerics;
using Client.Activities.Common.UITutorial;
using Client.Activities.MushroomCollector.Mushrooms;
using Client.Screens;
using Tech.Engine;
using Tech.Flow;
using static Client.Activities.MushroomCollector.MushroomActivity;

namespace Client.Activities.MushroomCollector.Tutorials;

/// <summary>Shows a child who only watches the others pick, often because it has chosen no bed in time, that it can pick what is left.</summary>
public static class PickHint
{
    private const float ChildHeightMetres = 1.4f;

    /// <summary>Half the width of the child's head, divided by the child's height.</summary>
    private const float HalfWidthShare = 0.35f;

    /// <summary>Creates the hint, which ends with the game.</summary>
    public static void Create(MushroomActivity activity) =>
        activity.SetDependant(new HesitationHand(activity, () => IsWaitingForChild(activity), PointAtMushroom));

    /// <summary>Also true during the question: if the wait began only at the harvest, the others would have picked everything when it ends.</summary>
    private static bool IsWaitingForChild(MushroomActivity activity) =>
        activity.MushroomActivityState is ActivityState.AnswerChoicesAppeared or ActivityState.GardenBedsRevealed;

    private static Transient? PointAtMushroom(TutorialHand hand)
    {
        var child = GameWorldRuntime.Player;
        if (child.Controller.DenialOfMoving)
            return null;
        var mushroom = Mushroom.Mushrooms.Where(static one => !IsHiddenByChild(one)).MinBy(one => Vector3.Distance(one.Position, child.Position));
        return mushroom == null
            ? null
            : hand.Gesture(TutorialHand.GestureType.Tapping, mushroom.SceneObject, follow: true).DependsOn(mushroom.Collected!);
    }

    private static bool IsHiddenByChild(Mushroom mushroom)
    {
        var place = GameCanvas.WorldToCanvas(mushroom.Position);
        var feet = GameCanvas.WorldToCanvas(GameWorldRuntime.Player.Position);
        var top = GameCanvas.WorldToCanvas(GameWorldRuntime.Player.Position + Vector3.UnitY * ChildHeightMetres);
        return place.Y > feet.Y && place.Y < top.Y && MathF.Abs(place.X - feet.X) < (top.Y - feet.Y) * HalfWidthShare;
    }
}

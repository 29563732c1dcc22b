using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Physicals;
using Client.Screens;
using Tech.Engine;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Areas.Tutorials;

/// <summary>Points at something in the bedroom until the child has used it. The hand rests while another screen covers the room.</summary>
/// <param name="patience">Seconds from a tap on the thing until the hand comes back, if the child never got there.</param>
public abstract class PointingStep(UITutorialSpots tutorial, InGameFlags doneFlag, float patience) : OnceStep(tutorial, doneFlag)
{
    private const float HandHeight = 1;

    private Transient? _tapping;
    private Transient? _waiting;
    private bool _wasUsed;

    protected static bool IsCovered => ScreenManager.Count > 1;

    protected Area Bedroom => (Area)Tutorial.Scope;

    protected abstract Interactable Target { get; }

    public override void Cleanup()
    {
        ScreenManager.OnScreenPushed -= Rest;
        Target.OnPreInteract -= Tapped;
        Target.OnInteract -= Used;
        Rest();
    }

    protected override IEnumerator Await()
    {
        yield return GeneralDelay;
        // A child who is still in a pose would not follow the tap that the hand asks for.
        while (IsCovered || !GameWorldRuntime.Player.Controller.IsPlayingDefaultAnimation())
            yield return null;
    }

    protected override IEnumerator Begin()
    {
        Target.OnPreInteract += Tapped;
        Target.OnInteract += Used;
        ScreenManager.OnScreenPushed += Rest;
        while (!_wasUsed)
        {
            if (IsCovered)
            {
                yield return null;
                continue;
            }

            yield return _tapping = Point();
            if (!_wasUsed && !IsCovered)
                yield return _waiting = Tutorial.NewTimerf(patience);
        }
    }

    /// <returns>What shows until it is deleted.</returns>
    protected virtual Transient Point()
    {
        // A doorway's own place is on the floor.
        var aim = Bedroom.NewSceneObject("Aim of the hand");
        aim.Transform.Position = Target.Position with { Y = HandHeight };
        var tapping = Tutorial.Hand.Gesture(TutorialHand.GestureType.Tapping, aim, follow: true);
        tapping.Deleted += _ => aim.Destroy();
        return tapping;
    }

    private void Tapped(Actor child) => _tapping?.Delete();

    private void Used(Actor child)
    {
        _wasUsed = true;
        Rest();
    }

    private void Rest()
    {
        _tapping?.Delete();
        _waiting?.Delete();
    }
}

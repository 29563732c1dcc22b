/*
 * Waits for a dialogue to show its first answer button, then points a tapping hand at it until the
 * player answers. Add queues the step, Await polls for the button and Begin runs the gesture. Only
 * a tap on that first button ends the step normally; otherwise Begin tries to queue a new one.
 */
using System.Collections;
using System.Numerics;
using Client.Activities.Common.UITutorial;
using Client.Dialogue;
using Tech.Engine;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Areas.Tutorials;

/// <summary>Shows the player how to answer an NPC.</summary>
public sealed class StartingStorybookWithSquirrel(UITutorialSpots tutorial) : OnceStep(tutorial, Done)
{
    private const InGameFlags Done = InGameFlags.WorldTutorial_DidStartStorybookWithSquirrel;

    /// <summary>The distance of the hand from the middle of the answer, in canvas units.</summary>
    private static readonly Vector3 HandOffset = new(10, 0, 0);

    private static ScopedDialogue? Talk => DialogueManager.Instance?.Dialogue;

    public static StartingStorybookWithSquirrel? Add(UITutorialSpots tutorial)
    {
        if (!IsWanted<StartingStorybookWithSquirrel>(tutorial, Done))
            return null;
        var step = new StartingStorybookWithSquirrel(tutorial);
        tutorial.AddSequence(step);
        return step;
    }

    protected override IEnumerator Await()
    {
        // Null anywhere in this chain is not true either, so the wait also covers the time without
        // a dialogue or HUD.
        while (Talk?.HUD?.Layout.Response1Button.SceneObject.Active != true)
            yield return null;
    }

    protected override IEnumerator Begin()
    {
        var talk = Talk!;
        var expected = talk.HUD!.Layout.Response1Button;
        var wasTapped = false;
        Tutorial.MakeMeOnTopOfEverything();
        var offset = HandOffset * GameCanvas.Canvas.Transform.Scale;
        var tapping = Tutorial.Hand.Gesture2DWithOffset(TutorialHand.GestureType.Tapping, expected.SceneObject, offset, follow: true);
        talk.SetDependant(tapping);
        // The dialogue box removes these handlers together with its own once the player has answered.
        expected.Clicked += () => wasTapped = true;
        // Any answer removes the hand, which ends the wait below; only the first button also sets
        // wasTapped.
        foreach (var button in talk.HUD.Layout.ResponseButtons)
            button.Clicked += tapping.Delete;
        Tutorial.Hand.SetRotation(new Vector3(0, 0, 90));
        yield return tapping;
        Tutorial.Hand.SetRotation(Vector3.Zero);
        yield return GeneralDelay;
        if (wasTapped)
            yield break;
        // Add asks IsWanted again, so the repeat is queued only if the step is still wanted.
        IsInterrupted = true;
        Add(Tutorial);
    }
}

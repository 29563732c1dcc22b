/*
 * Introduces one kind of special mushroom the first time it can be shown. TryAdd queues the step
 * only if such a mushroom exists and its flag is not set; Await then picks the mushroom to show,
 * and Begin explains it and waits until it is gone. End sets the flag, so TryAdd refuses that kind
 * from then on. While the step runs, the classmates ignore mushrooms, and the child cannot move
 * until the tutor has spoken.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Client.Activities.Common.UITutorial;
using Client.Activities.MushroomCollector.Mushrooms;
using Client.Areas;
using Client.Screens;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Activities.MushroomCollector.Tutorials;

/// <summary>The step in which the tutor says what a special mushroom does, and keeps it for the child to pick.</summary>
public sealed class MonkeyIntroducesSpecialMushroom(UITutorialSpots tutorial, MushroomActivity activity, Type specialMushroomType)
    : MushroomBaseTutorial(tutorial, activity)
{
    /// <summary>
    /// Looked up by exact type, so a subclass needs its own entry, although IsInstanceOfType would
    /// match it. A new kind without an entry makes GetKey throw in TryAdd as soon as one of its
    /// mushrooms exists.
    /// </summary>
    private static readonly Dictionary<Type, (InGameFlags Flag, int Line)> Kinds = new()
    {
        [typeof(BoostMushroom)] = (InGameFlags.MushroomActivity_MonkeyHasIntroducedMushroom_BoostMushroom, 7),
        [typeof(MagnetMushroom)] = (InGameFlags.MushroomActivity_MonkeyHasIntroducedMushroom_MagnetMushroom, 8),
        [typeof(IceMushroom)] = (InGameFlags.MushroomActivity_MonkeyHasIntroducedMushroom_IceMushroom, 9),
        [typeof(BombMushroom)] = (InGameFlags.MushroomActivity_MonkeyHasIntroducedMushroom_BombMushroom, 10),
    };

    private Mushroom? _specialMushroom;

    public static InGameFlags GetKey(Type type) =>
        Kinds.TryGetValue(type, out var kind) ? kind.Flag : throw new InvalidOperationException($"GetKey - InGameFlag for {type.Name} is undefiend!");

    public static int GetScriptIdFor(Type type) =>
        Kinds.TryGetValue(type, out var kind) ? kind.Line : throw new InvalidOperationException($"Script ID for {type.Name} is undefiend!");

    public static bool TryAdd(UITutorialSpots tutorial, MushroomActivity activity, Type type)
    {
        var step = typeof(MonkeyIntroducesSpecialMushroom);
        // The check covers the step's class and not the kind: while a step for BoostMushroom is
        // queued or running, one for MagnetMushroom is refused too and has to be tried again
        // later.
        if (activity.SelectedAreaName != AreaNames.Mushroom_World || tutorial.RunningSequence(step) || tutorial.ContainsSequence(step))
            return false;
        if (!Mushroom.Mushrooms.Exists(type.IsInstanceOfType) || Flags.GetFlag(GetKey(type), false))
            return false;
        tutorial.AddSequence(new MonkeyIntroducesSpecialMushroom(tutorial, activity, type));
        return true;
    }

    protected override IEnumerator Await()
    {
        yield return base.Await();
        Predicate<Mushroom> isOfThisKind = specialMushroomType.IsInstanceOfType;
        _specialMushroom = Mushroom.Mushrooms.Find(isOfThisKind);
        // The mushroom that TryAdd saw may be gone when the step's turn comes, so this looks again
        // in each frame. Begin relies on the result not being null.
        while (_specialMushroom == null)
        {
            yield return null;
            _specialMushroom = Mushroom.Mushrooms.Find(isOfThisKind);
        }
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        var mushroom = _specialMushroom!;
        Activity.Collectors.IgnoreMushrooms(true);
        // Set before the script loads, because the game still runs until SuspendActivity and the
        // child could otherwise reach the mushroom unexplained.
        DenyMoving(true);
        yield return LoadScript();
        yield return GeneralDelay;

        Tutorial.RemoveAllSpots();
        Tutorial.AddSpot3D(GameWorldRuntime.Player.SceneObject);
        Tutorial.AddSpot3D(mushroom.SceneObject);
        SuspendActivity();
        yield return PlayMonkeyTutorials(Script, [GetScriptIdFor(specialMushroomType)], fadeBackground: true, monkeyExits: false);
        ResumeActivity();

        DenyMoving(false);
        // The gesture ends with the mushroom, and only then may the classmates pick again.
        if (!mushroom.IsDeleted)
            yield return Tutorial.Hand.Gesture(TutorialHand.GestureType.Tapping, mushroom.SceneObject, follow: true).DependsOn(mushroom);
        Tutorial.RemoveAllSpots();
        Activity.Collectors.IgnoreMushrooms(false);
        yield return MonkeyExits(fadeBackground: true);
    }

    protected override IEnumerator End()
    {
        Flags.Set(GetKey(specialMushroomType), TutorialStateDone);
        yield return base.End();
    }
}

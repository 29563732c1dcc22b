/*
 * Turns each stop on the bulldog's walk into a chore that suits the spot. StayAt runs
 * BehaveSomething as a coroutine of its own, kept in _chore, and waits for it; the chore then
 * plays a series of timed animations through PlayFor. _chore also owns the tools in his hands, so
 * deleting it ends the chore and clears his hands in one step. BeginDialogue relies on this to
 * interrupt him, and both it and Stop return him to the default animation.
 */
using System.Collections;
using System.Collections.Generic;
using Client.Areas;
using Client.Dialogue;
using Client.EditorWorldData;
using Client.Physicals.Characters;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Kitchen = Client.Areas.Generated.KitchenAreaData.Global;
using Moves = Client.Animations.World.Physicals.Actors.Bulldog.BulldogController.BulldogControllerAnimations;

namespace Client.Physicals.ActorActivities;

/// <summary>The behaviour of the bulldog, who walks around the kitchen to cook, work at the table, talk to himself and sleep.</summary>
public sealed class BulldogWanderingAround(Area areaScope, NPC npc) : NPCWanderingAround(areaScope, npc)
{
    /// <summary>
    /// Read by SomeOf for the number of animations and by WorkAtTable to recognise the last one, so
    /// both must use the same value.
    /// </summary>
    private const int Rounds = 3;
    private const int BeforeFirstWalkMs = 1000;
    private const int AfterChoreMs = 1500;
    private const int PauseMs = 1000;
    private const int TalkMs = 2000;
    private const int TableWorkMs = 2333;
    private const int CookingMs = 4000;
    private const int BreakMs = 2000;
    private const int SleepMs = 12_000;

    private static readonly Animation[] CookingAnimations =
        [Moves.CookingIdle1, Moves.CookingIdle2, Moves.CookingIdle3, Moves.CookingIdle4, Moves.CookingIdle5];
    private static readonly Animation[] PositiveTalkingAnimations = [Moves.TalkPositive1, Moves.TalkPositive2, Moves.TalkPositive3, Moves.TalkPositive4];
    private static readonly Animation[] NegativeTalkingAnimations = [Moves.TalkNegative1, Moves.TalkNegative2, Moves.TalkNegative3, Moves.TalkNegative4];
    private static readonly Animation[] AtTableAnimations =
        [Moves.CookingIdle3, Moves.CookingIdle5, Moves.IdleBreak1, Moves.IdleBreak2, Moves.IdleBreak3, Moves.IdleBreak4];

    // Created with the behaviour, so that they load with the area.
    private readonly Knife _knife = new(areaScope);
    private readonly Pan _pan = new(areaScope);
    private readonly Spoon _spoon = new(areaScope);
    /// <summary>
    /// Null until the first chore, and still set after a chore has ended, until the next one
    /// replaces it.
    /// </summary>
    private Transient? _chore;

    public override ActorNames ActorName => ActorNames.Bulldog;

    protected override Animation AttentionAnimation => Moves.Attention;

    protected override RuntimeObjectGroup Path => Kitchen.ChefPositionGroup;

    public override void Stop()
    {
        base.Stop();
        // Played last, so that he does not stay in the pose of an interrupted chore, such as
        // sleeping.
        Play(ActorAnimations.Default);
    }

    /// <summary>Puts the tools for a cooking animation into the left (A) and right (B) hand. Call it only during a chore, whose end removes them.</summary>
    public Pair<Physical?, Physical?> CreateBulldogProps(Animation animation)
    {
        var layout = ((Bulldog)Actor).Layout;
        if (animation == Moves.CookingIdle1)
            return new(Hold(_pan, layout.LeftHand), Hold(_spoon, layout.RightHand));
        // Animations 2 and 4 need the knife, in the right hand only; 3 and 5 need no tool, so both
        // halves of the pair are null.
        var cuts = animation == Moves.CookingIdle2 || animation == Moves.CookingIdle4;
        return new(null, cuts ? Hold(_knife, layout.RightHand) : null);
    }

    protected override void BeginDialogue(DialogueSequence dialogue)
    {
        // Otherwise he would continue to cook, or fall asleep, during the dialogue.
        _chore?.Delete();
        // The deleted chore no longer reaches the end of BehaveSomething, which would have reset
        // the animation.
        Play(ActorAnimations.Default);
        base.BeginDialogue(dialogue);
    }

    protected override IEnumerator StartInternal()
    {
        // The radar has already made him static if the player is near.
        if (WanderingEnabled)
            Actor.ActorController.SetAsMobile();
        yield return BeforeFirstWalkMs;
    }

    protected override IEnumerator StayAt(RuntimeObject spot)
    {
        // With wandering disabled he skips the chore, and the stay lasts only the 1500 ms below.
        if (WanderingEnabled)
        {
            // Not immediately, because the tools are attached to _chore.
            _chore = Run.NewCoroutine(() => BehaveSomething(spot), startImmediate: false);
            yield return _chore;
        }

        yield return AfterChoreMs;
    }

    /// <summary>Returns three random animations, none twice in a row.</summary>
    private static IEnumerable<Animation> SomeOf(Animation[] animations)
    {
        var last = ActorAnimations.Default;
        for (var round = 0; round < Rounds; round++)
        {
            last = Rand.RandomItem(animations, exclude: last);
            yield return last;
        }
    }

    private IEnumerator BehaveSomething(RuntimeObject spot)
    {
        // Spots that are not named here, including any added to the group later, are for cooking.
        if (spot == Kitchen.ChefPositionGroup_Pos9Talk || spot == Kitchen.ChefPositionGroup_Pos10Talk)
            yield return Talk();
        else if (spot == Kitchen.ChefPositionGroup_Pos7Table || spot == Kitchen.ChefPositionGroup_Pos8Table)
            yield return WorkAtTable();
        else if (spot == Kitchen.ChefPositionGroup_Pos11Sleep)
            yield return Sleep();
        else
            yield return Cook();
        // Cook and WorkAtTable end on their last random animation, which would otherwise continue
        // during the wait in StayAt.
        Play(ActorAnimations.Default);
    }

    private IEnumerator Talk()
    {
        yield return PlayFor(ActorAnimations.Dialogue, TalkMs);
        // The mood is drawn once, before the loop, so all three animations are negative or all
        // three are positive. With the dialogue animation before and after, the talk takes 5 ×
        // 2000 = 10,000 ms.
        foreach (var animation in SomeOf(Rand.NextBool(0.5f) ? NegativeTalkingAnimations : PositiveTalkingAnimations))
            yield return PlayFor(animation, TalkMs);
        yield return PlayFor(ActorAnimations.Dialogue, TalkMs);
    }

    private IEnumerator WorkAtTable()
    {
        var done = 0;
        foreach (var animation in SomeOf(AtTableAnimations))
        {
            yield return PlayFor(animation, TableWorkMs);
            // Pauses between animations but not after the last: done is 1 and 2 at the pauses,
            // then 3 ends the loop, which gives 3 × 2333 + 2 × 1000 = 8999 ms.
            if (++done < Rounds)
                yield return PlayFor(ActorAnimations.Default, PauseMs);
        }
    }

    private IEnumerator Sleep()
    {
        yield return PlayFor(Moves.IdleBreak3, BreakMs);
        yield return PlayFor(ActorAnimations.Default, PauseMs);
        yield return PlayFor(Moves.IdleSleep, SleepMs);
        yield return PlayFor(ActorAnimations.Default, PauseMs);
        yield return PlayFor(Moves.IdleBreak4, BreakMs);
    }

    private IEnumerator Cook()
    {
        foreach (var animation in SomeOf(CookingAnimations))
        {
            var props = CreateBulldogProps(animation);
            yield return PlayFor(animation, CookingMs);
            // Removes the tools before the next animation brings its own; if the chore is cut
            // short here, its deletion removes them instead.
            props.A?.Delete();
            props.B?.Delete();
        }
    }

    private Physical Hold(Physical master, SceneObject hand)
    {
        // Hands out a clone, so that the loaded master remains for later rounds when the chore
        // deletes its tools.
        var prop = _chore!.SetDependant(master.Clone());
        prop.SetParentAndReset(hand);
        return prop;
    }

    /// <summary>
    /// Starts the animation at once and returns the time to wait. The caller must yield the result,
    /// or the next animation replaces this one immediately.
    /// </summary>
    private int PlayFor(Animation animation, int milliseconds)
    {
        Play(animation);
        return milliseconds;
    }
}

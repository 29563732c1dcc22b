using System;
using System.Collections;
using Client.Physicals;
using Client.Screens;
using Tech.Engine;
using Tech.Flow;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentSpellfightingAnimController.StudentSpellfightingAnimControllerAnimations;
using Sfx = Client.FMOD.Banks.Monster.sfx.Activities.Monster;

namespace Client.Activities.Monster.Inputs;

/// <summary>Base of the inputs with which the child answers the monster's question, by swiping or by speaking.</summary>
public abstract class IInput(MonsterActivity activity) : Physical(activity)
{
    public enum InputResultType
    {
        Correct = 0,
        Incorrect = 1,
    }

    /// <summary>Raised once for each attempt, after the monster has reacted.</summary>
    public event Action<InputResultType>? OnResult;

    /// <summary>Whether each attempt gets a new clone of the input.</summary>
    public virtual bool RespawnEachRound => true;

    /// <summary>The stop point at which the input was last presented.</summary>
    internal int _monsterStopPoint { get; private set; }

    protected MonsterActivity Activity { get; } = activity;

    /// <summary>The encounter to which the input belongs.</summary>
    protected MonsterEncounter Encounter => Activity.ActiveEncounter!;

    public static void PlayerCastsSpell()
    {
        GameWorldRuntime.Player.Controller.SetAnimFloat(Moves.Parameters.SpellSize, 1);
        PlayOnPlayer(Moves.SpellFightingCasting);
    }

    public static void PlayerReactsYay() => PlayOnPlayer(Moves.SpellfightingYay);

    public static void PlayerReactsNay() => PlayOnPlayer(Moves.SpellfightingNay);

    public static void PlayerBackToIdle() => PlayOnPlayer(Moves.SpellFightingIdle);

    public void PlayerThrowsSpell(bool correct)
    {
        Activity.PlaySound(Sfx.PlayerThrowSpell);
        PlayOnPlayer(correct ? Moves.SpellFightingCastMaxLaunch : Moves.SpellfightingCastFail);
    }

    /// <summary>Begins an attempt.</summary>
    /// <returns>A transient that the encounter waits for before it checks the result.</returns>
    public virtual Transient Present(int monsterStopPoint)
    {
        _monsterStopPoint = monsterStopPoint;
        return DeletedTransient();
    }

    /// <summary>Ends an attempt.</summary>
    /// <returns>A transient that the encounter waits for; with null it waits for one frame.</returns>
    public abstract Transient? Cleanup();

    /// <summary>Not used at present.</summary>
    public virtual void LostFocus()
    {
    }

    /// <summary>Not used at present.</summary>
    public virtual void GainFocus()
    {
    }

    public virtual void HandleInput()
    {
    }

    public void RegisterInputResult(InputResultType result) => OnResult?.Invoke(result);

    /// <summary>A routine in which a star flies from the monster. Null at the second and third stop point, where no star is won.</summary>
    protected IEnumerator? AwardStar() =>
        _monsterStopPoint == MonsterActivity.FirstStopPoint ? Activity.StarAccumulation.AddStarFrom(Encounter.Monster) : null;

    /// <summary>Runs an action when a barrier has ended, unless the input is deleted first.</summary>
    /// <remarks>A handler of the barrier's <c>Deleted</c> event would also run when the player quits the game.</remarks>
    protected Transient After(Barrier barrier, Action action)
    {
        return NewCoroutine(Wait);

        IEnumerator Wait()
        {
            yield return barrier;
            action();
        }
    }

    private static void PlayOnPlayer(Animation animation) =>
        GameWorldRuntime.Player.Controller.PlayAnimation(animation, crossfadeDuration: Actor.UsualCrossfadeSeconds);
}

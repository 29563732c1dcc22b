using System;
using System.Collections;
using System.Collections.Generic;
using Tech.Flow;

namespace Client.Activities.Common.UITutorial;

/// <summary>Base of the tutor's steps that follow the states of one kind of activity.</summary>
/// <typeparam name="TActivity">The main loop of the activity.</typeparam>
/// <typeparam name="TState">The enumeration of the activity's states.</typeparam>
public abstract class TutorialActivitySequence<TActivity, TState>(UITutorialSpots tutorial, TActivity activity)
    : TutorialMonkeySequence(tutorial, activity)
    where TActivity : ActivityMainLoop
    where TState : struct, Enum
{
    protected TActivity Activity { get; } = activity;

    protected abstract TState CurrentActivityState { get; }

    /// <summary>A routine that ends in the first frame in which the activity is in the given state.</summary>
    public IEnumerator WaitUntil(TState state) => new WaitUntil(() => IsActivityIn(state));

    /// <summary>A routine that ends in the first frame in which the activity is not in the given state.</summary>
    public IEnumerator WaitWhile(TState state) => new WaitUntil(() => !IsActivityIn(state));

    private bool IsActivityIn(TState state) => EqualityComparer<TState>.Default.Equals(CurrentActivityState, state);
}

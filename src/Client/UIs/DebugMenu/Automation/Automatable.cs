using System;
using System.Collections.Generic;
using Tech.Flow;
using Tech.General;

namespace Client.UIs.DebugMenu;

/// <summary>The hook through which an activity or a widget lets automation act for the child or the teacher.</summary>
/// <remarks>
/// At each decision point the owner lists what the user could do. It can wait for the returned transient, which is already deleted while
/// automation is off. A pending action outlives the owner, so each action must check that its widget still exists.
/// </remarks>
public sealed class Automatable
{
    /// <summary>Seconds between a decision point and its action.</summary>
    public float PerActionDelay { get; set; } = 1;

    public bool AutomationEnabled => DebugMenuController._worldAutomate;

    /// <summary><see cref="PerActionDelay"/> in milliseconds.</summary>
    public long DelayAsLong => (long)(PerActionDelay * 1000);

    /// <summary>Decides at random whether to answer correctly. The chance is the intelligence in the automation parameters.</summary>
    public bool TryForCorrectAnswer() =>
        Rand.NextBool(DebugMenuController.AutomationParameters?.Intelligence ?? AutomationParameters.DefaultIntelligence);

    /// <summary>Runs the action once, after the delay or as soon as the returned transient is deleted.</summary>
    public Transient RunAction(Action action)
    {
        if (!AutomationEnabled)
            return Transient.DeletedTransient();
        var timer = new Timer(DelayAsLong);
        timer.Deleted += _ => action();
        return timer;
    }

    public Transient RequiresAction(Action action) => RunAction(action);

    /// <summary>Runs one of the actions, picked at random. An empty list runs nothing.</summary>
    public Transient RequiresAction(List<Action> actions) =>
        AutomationEnabled && actions.Count > 0 ? RunAction(Rand.RandomItem(actions)) : Transient.DeletedTransient();

    /// <summary>Runs one of the actions, picked at random. The array must not be empty. Not used at present.</summary>
    public Transient RequiresAction(params Action[] actions) =>
        AutomationEnabled ? RunAction(Rand.RandomItem(actions)) : Transient.DeletedTransient();

    /// <summary>Not used at present.</summary>
    public Transient RequiresAction(params AutomationAction[] actions) => RequiresAction(new AutomationActions(actions));

    /// <summary>Runs the first correct action if <see cref="TryForCorrectAnswer"/> returns true, otherwise a random one. An empty list runs nothing.</summary>
    public Transient RequiresAction(AutomationActions actions)
    {
        if (!AutomationEnabled || actions.Count == 0)
            return Transient.DeletedTransient();
        var answersCorrectly = actions.Exists(action => action.IsCorrect) && TryForCorrectAnswer();
        return RunAction(actions.GetAnswer(answersCorrectly ? true : null).Action);
    }
}

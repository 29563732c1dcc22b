using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;

namespace Client.UIs.DebugMenu;

/// <summary>The possible actions of one decision point, in the order in which they were added.</summary>
public sealed class AutomationActions : List<AutomationAction>
{
    public AutomationActions()
    {
    }

    public AutomationActions(IEnumerable<AutomationAction> actions) : base(actions)
    {
    }

    public void Add(Action action, bool isCorrect) => Add(new AutomationAction(action, isCorrect));

    /// <summary>Picks the first correct action for true, a random incorrect one for false, and any one for null.</summary>
    public AutomationAction GetAnswer(bool? getCorrectAnswer = null) => getCorrectAnswer switch
    {
        true => this.First(action => action.IsCorrect),
        false => Rand.RandomItem(this.Where(static action => !action.IsCorrect)),
        null => Rand.RandomItem(this),
    };
}

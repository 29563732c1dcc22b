using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Activities2D.ActivitySettings;
using Client.Activities.Activities2D.MemoryMatch.Physicals;
using Client.UIs.DebugMenu;

namespace Client.Activities.Activities2D.MemoryMatch;

// Automatic play through the automation hook.
public sealed partial class MemoryMatchActivity
{
    private const float BetweenTurnsSeconds = 1;
    private const float CardPressSeconds = 0.25f;

    private readonly Automatable _automation = new();

    internal bool IsAutomated => _automation.AutomationEnabled;

    /// <summary>A routine that plays one turn. It ends at once while automatic play is off.</summary>
    public IEnumerator RunAutomation()
    {
        if (!IsAutomated)
            yield break;
        yield return BetweenTurnsSeconds;
        yield return AutomateCard();
        yield return AutomateCard();
    }

    /// <summary>One action for each hidden card. It is marked as correct if it completes a pair with the card that has been turned.</summary>
    public AutomationActions GetActions()
    {
        var actions = new AutomationActions();
        Grid?.ApplyToAll(card =>
        {
            if (card.CurrentState == Card.CardState.FaceDown)
                actions.Add(ClickCard(card), FirstSelectedCard?.PairID == card.PairID);
        });
        return actions;
    }

    /// <summary>An action that presses a card and releases it a moment later.</summary>
    public Action ClickCard(Card card) => () =>
    {
        if (card.IsDeleted)
            return;
        card.OnMouseDown();
        card.NewScheduleOncef(CardPressSeconds, () =>
        {
            card.OnMouseUp();
            card.OnMouseUpIgnoringRaycast();
        });
    };

    /// <summary>A routine that turns a card, and waits until another one can be turned.</summary>
    private IEnumerator AutomateCard()
    {
        yield return _automation.RequiresAction(GetActions());
        while (Grid?.AllCards.Exists(static card => card is { IsDeleted: false, CurrentState: Card.CardState.FaceDownPressedIn }) == true)
            yield return null;
        while (CardInteractionInProgress)
            yield return null;
    }

    private IEnumerator AutomateSettings(IEnumerable<PrimaryButton> modeButtons)
    {
        yield return _automation.RequiresAction(modeButtons.Select(button => OnSettingsPage(button.Press)).ToList());
        yield return _automation.RequiresAction(OnSettingsPage(_settingsPage.Continue));
    }

    private Action OnSettingsPage(Action action) => () =>
    {
        if (!_settingsPage.IsDeleted)
            action();
    };
}

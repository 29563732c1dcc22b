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

    /// <summary>A routine that plays one turn.</summary>
    public IEnumerator RunAutomation()
    {
        if (!IsAutomated)
            yield break;
        yield return BetweenTurnsSeconds;
        yield return AutomateCard();
        yield return AutomateCard();
    }

    /// <summary>One action for each hidden card. The one that completes the pair of the card already turned is correct.</summary>
    public AutomationActions GetActions()
    {
        var actions = new AutomationActions();
        foreach (var card in Grid.AllCards.Where(static card => card.CurrentState == Card.CardState.FaceDown))
            actions.Add(ClickCard(card), _sequence.FirstSelectedCard is { } first && Card.IsPair(first, card));
        return actions;
    }

    /// <summary>An action that presses a card and lets go of it a moment later.</summary>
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

    private IEnumerator AutomateCard()
    {
        while (!WaitsForCard && Grid.HasCards && !_wantsShuffle)
            yield return null;
        yield return _automation.RequiresAction(GetActions());
        while (Grid.AllCards.Any(static card => card.CurrentState == Card.CardState.FaceDownPressedIn) && IsAutomated)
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

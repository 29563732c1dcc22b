using System.Collections;
using Tech.Engine;
using Tech.Flow;

namespace Client.UIs.DebugMenu;

/// <summary>The base class of automatic players, each of which runs a routine to get past one screen of the World edition.</summary>
/// <typeparam name="TScreen">The screen to get past.</typeparam>
/// <typeparam name="TScreenPhysical">The physical that the screen shows.</typeparam>
/// <typeparam name="TAutomationVal">The input of the routine.</typeparam>
public abstract class AutoUI<TScreen, TScreenPhysical, TAutomationVal>
    where TScreen : Screen
    where TScreenPhysical : Physical
{
    private bool _doingAutomation;

    protected static AutomationParameters? _automationParameters => DebugMenuController.AutomationParameters;

    /// <summary>Starts the routine if the screen is on top and the routine is not running yet.</summary>
    /// <returns>Whether this player is busy.</returns>
    public bool DoAutomation()
    {
        if (ScreenManager.Current is not TScreen || !WrenfoldApp.IsWorld || CustomCancelCheck())
            return false;
        if (_doingAutomation)
            return true;
        _doingAutomation = true;
        new Coroutine(() => AutomationRoutine(GenerateValue())).Deleted += _ => _doingAutomation = false;
        return true;
    }

    protected virtual bool CustomCancelCheck() => false;

    protected virtual TAutomationVal? GenerateValue() => default;

    /// <summary>Waits until the top screen has loaded.</summary>
    protected virtual IEnumerator AutomationRoutine(TAutomationVal? val)
    {
        while (ScreenManager.Current is { IsLoading: true })
            yield return null;
    }
}

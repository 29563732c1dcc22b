using System.Collections;
using Client.Account;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.SetupFlow;

/// <summary>Asks for what must be known before an edition starts. It asks nothing yet and goes on without an account.</summary>
public sealed class SetupFlow(BuildProduct product) : Screen
{
    private const string EnteredKey = "SetupFlowPreviouslyEntered";

    public static bool FirstTimeSetupCompleted
    {
        get => Preferences.GetInt(EnteredKey) == 1;
        set => Preferences.SetInt(EnteredKey, value ? 1 : 0);
    }

    public override bool ShouldShowLoadingIcon => false;

    protected override void CreatePhysicals()
    {
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        NewCoroutine(ContinueOffline);
    }

    private IEnumerator ContinueOffline()
    {
        yield return new PelloraAuthSequence().Initialise(product);
        yield return Pellora.ContinueOffline();
        FirstTimeSetupCompleted = true;
        ScreenManager.Back(this);
    }
}

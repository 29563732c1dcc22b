/*
 * Drives an animated sign-in indicator that starts hidden and appears with the first call of
 * Display. Each call shows the object and fires the trigger of the new state; Connected and Failed
 * also start a timer that hides it again.
 */
using System;
using Client.Layouts.Screens.Common.ConnectionIndicator.ConnectionIndicator;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens.Common;

/// <summary>Shows the progress of a sign-in. The result is hidden again after a few seconds.</summary>
public sealed class ConnectionIndicator(Scope scope) : Physical(scope)
{
    private const int ResultVisibleMs = 10_000;

    private ConnectionIndicatorLayout _layout = null!;
    private Timer? _hiding;

    public override object PrefabKey => Assets.Screens.Common_.ConnectionIndicator.ConnectionIndicator;

    public void Display(ConnectionIndicatorState state)
    {
        if (!Enum.IsDefined(state))
            throw new ArgumentOutOfRangeException(nameof(state), state, null);
        // A pending timer would also hide the newer state: after Failed, a Connecting shown 4 s
        // later would vanish after 6 s.
        _hiding?.Delete();
        SceneObject.Active = true;
        _layout.Animator.SetTrigger(state.ToString());
        if (state is ConnectionIndicatorState.Connected or ConnectionIndicatorState.Failed)
            _hiding = NewScheduleOnce(ResultVisibleMs, () => SceneObject.Active = false);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new ConnectionIndicatorLayout(SceneObject);
        Display(ConnectionIndicatorState.Standby);
        // Has to follow Display, which makes the object active.
        SceneObject.Active = false;
    }
}
